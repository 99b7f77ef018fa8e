import { useEffect, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { FocusAreaProps } from './FocusArea';

const FADE = 180;

/** Keeps the keyboard out while something lies over the area, and returns it to where it was afterwards. */
export function FocusArea({ isActive, onEscape, isDialog, isTab, children }: FocusAreaProps) {
  const area = useRef<View>(null);
  const left = useRef<Element>(null);

  useLayoutEffect(() => {
    const element = area.current as unknown as HTMLElement;
    element.inert = !isActive;
    element.style.outline = 'none';
    if (!isActive) return;
    const focused = document.activeElement;
    if (!element.contains(focused) && !(isTab && focused?.matches('[role=tab]'))) {
      const target = left.current?.isConnected ? (left.current as HTMLElement) : element;
      target.focus({ preventScroll: true });
    }
    return () => {
      left.current = element.contains(document.activeElement) ? document.activeElement : null;
    };
  }, [isActive, isTab]);

  // A double click that closed what lay over the area, or opened it, presses nothing here.
  useLayoutEffect(() => {
    if (!isActive) return;
    const element = area.current as unknown as HTMLElement;
    const leave = () => element.removeEventListener('click', onClick, true);
    function onClick(event: MouseEvent) {
      if (event.detail < 2) return leave();
      event.preventDefault();
      event.stopPropagation();
    }
    element.addEventListener('click', onClick, true);
    return leave;
  }, [isActive]);

  useLayoutEffect(() => {
    if (!isDialog || matchMedia('(prefers-reduced-motion: reduce)').matches) return;
    (area.current as unknown as HTMLElement).animate?.([{ opacity: 0 }, { opacity: 1 }], FADE);
  }, [isDialog]);

  useEffect(() => {
    if (!isActive || !onEscape) return;
    const element = area.current as unknown as HTMLElement;
    const onKeyDown = (event: KeyboardEvent) => {
      const focused = document.activeElement;
      const isMeant = focused === document.body || element.contains(focused);
      if (event.key !== 'Escape' || event.defaultPrevented || !isMeant || element.closest('[inert]')) return;
      event.preventDefault();
      // The drawers' own package closes every open one when the key comes up.
      document.addEventListener('keyup', (up) => up.stopPropagation(), { capture: true, once: true });
      onEscape();
    };
    // A text field lets no key bubble up.
    document.addEventListener('keydown', onKeyDown, true);
    return () => document.removeEventListener('keydown', onKeyDown, true);
  }, [isActive, onEscape]);

  return (
    <View ref={area} tabIndex={-1} style={styles.area}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flex: 1 },
});
