import type { View } from 'react-native';
import type { WheelListener } from './desk-input';

export type { WheelListener };

const TYPED_IN = 'input, textarea, select';

/** The listener tells whether the key meant something to it. */
export function onKey(listener: (key: string) => boolean) {
  const onKeyDown = (event: KeyboardEvent) => {
    const { key, target, ctrlKey, metaKey, altKey, defaultPrevented } = event;
    const isMeant = !(defaultPrevented || ctrlKey || metaKey || altKey);
    if (!isMeant || (target instanceof Element && target.matches(TYPED_IN))) return;
    if (listener(key)) event.preventDefault();
  };
  document.addEventListener('keydown', onKeyDown);
  return () => document.removeEventListener('keydown', onKeyDown);
}

/** Some mice count lines, not points. */
const LINE = 16;

export function onMouseWheel(view: View | null, listener: WheelListener) {
  const element = view as unknown as HTMLElement | null;
  const onWheel = (event: WheelEvent) => {
    // Or a pinch on a laptop's touch pad would enlarge the whole app.
    event.preventDefault();
    const { left, top, width, height } = (event.currentTarget as HTMLElement).getBoundingClientRect();
    const turn = event.deltaY * (event.deltaMode === WheelEvent.DOM_DELTA_LINE ? LINE : 1);
    listener(turn, event.clientX - left - width / 2, event.clientY - top - height / 2);
  };
  element?.addEventListener('wheel', onWheel, { passive: false });
  return () => element?.removeEventListener('wheel', onWheel);
}

/** Whoever has a mouse has a keyboard. */
export const hasKeyboard = () => window.matchMedia('(hover: hover) and (pointer: fine)').matches;
