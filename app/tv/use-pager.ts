import { useEffect, useRef, useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent, ScrollView } from 'react-native';
import { firstOfBurst } from '#/core/utils/press-gates';
import { platformName } from '#/platform/device/device';

/** The controls, and below them the channels. */
export type Page = 0 | 1;

/** Milliseconds after which a page that a key asked for has come, and after which a drag has ended. */
const MOVE = 1000;
const SETTLE = 1500;
const GATE = platformName === 'ios' ? 100 : 10;

/** Which page a drag leads to, as soon as it goes clearly one way. */
export function pageAhead(offset: number, before: number, page: number, height: number): Page | undefined {
  if (offset > height * 0.05 && offset < page && offset > before) return 1;
  if (offset < page * 0.95 && offset < before) return 0;
  return offset > page ? 1 : undefined;
}

/** Two pages below each other, of which one is at the top: the first one is `page` high, of a list that is `height` high. */
export function usePager(page: number, height: number) {
  const list = useRef<ScrollView>(null);
  const [isAtChannels, setAtChannels] = useState(false);
  const offset = useRef(0);
  const timers = useRef<Record<'move' | 'settle', ReturnType<typeof setTimeout> | undefined>>({
    move: undefined,
    settle: undefined,
  });

  const scrollTo = (target: Page) => list.current?.scrollTo({ y: target * page, animated: true });
  const latest = useRef(scrollTo);
  latest.current = scrollTo;
  const [gated] = useState(() =>
    firstOfBurst(GATE, (target: Page, isChosen: boolean) => {
      latest.current(target);
      if (isChosen) setAtChannels(target === 1);
    }),
  );

  useEffect(() => {
    const { current } = timers;
    return () => {
      clearTimeout(current.move);
      clearTimeout(current.settle);
    };
  }, []);

  /** Until the page has come, the way there isn't taken for a drag. */
  function beginMove() {
    clearTimeout(timers.current.move);
    timers.current.move = setTimeout(() => {
      timers.current.move = undefined;
    }, MOVE);
  }

  function goTo(target: Page) {
    beginMove();
    gated(target, false);
    setAtChannels(target === 1);
  }

  function onScroll({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
    const top = Math.floor(page);
    const now = Math.floor(nativeEvent.contentOffset.y);
    const before = offset.current;
    offset.current = Math.min(now, top);
    clearTimeout(timers.current.settle);
    timers.current.settle = setTimeout(() => gated(offset.current > top / 2 ? 1 : 0, true), SETTLE);
    const target = timers.current.move ? undefined : pageAhead(now, before, top, height);
    if (target !== undefined) gated(target, true);
  }

  return { list, isAtChannels, setAtChannels, beginMove, scrollTo, goTo, onScroll };
}
