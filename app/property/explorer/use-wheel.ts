import { useEffect, useRef, useState } from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView } from 'react-native';
import { useNativeDriver } from '#/platform/touch/motion';
import { rowAt } from './explorer-rows';

/** A wheel that nobody has touched for so long comes to rest. */
const REST = 500;

/**
 * A list that comes to rest with a whole row in front, by whatever it was turned: a finger, a mouse wheel or a key. The
 * row that it was turned to is told.
 */
export function useWheel(rowHeight: number, count: number, onRest: (row: number) => void) {
  const list = useRef<ScrollView>(null);
  const [place] = useState(() => new Animated.Value(0));
  const latest = useRef({ rowHeight, count, onRest });
  latest.current = { rowHeight, count, onRest };
  const turning = useRef<{ offset: number; row: number; isHeld?: boolean; timer?: ReturnType<typeof setTimeout> }>({
    offset: 0,
    row: 0,
  });
  useEffect(() => () => clearTimeout(turning.current.timer), []);

  function turnTo(row: number) {
    turning.current.row = row;
    list.current?.scrollTo({ y: row * latest.current.rowHeight, animated: true });
  }

  function rest() {
    const { offset, row: front } = turning.current;
    const wheel = latest.current;
    if (!wheel.count) return;
    const row = rowAt(offset, wheel.rowHeight, wheel.count);
    if (Math.abs(offset - row * wheel.rowHeight) > 1) turnTo(row);
    turning.current.row = row;
    if (row !== front) wheel.onRest(row);
  }
  function restSoon() {
    clearTimeout(turning.current.timer);
    if (!turning.current.isHeld) turning.current.timer = setTimeout(rest, REST);
  }

  const [onScroll] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: place } } }], {
      useNativeDriver,
      listener({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) {
        turning.current.offset = nativeEvent.contentOffset.y;
        restSoon();
      },
    }),
  );

  const hold = () => {
    clearTimeout(turning.current.timer);
    turning.current.isHeld = true;
  };
  const letGo = () => {
    turning.current.isHeld = false;
    restSoon();
  };

  return {
    place,
    turnTo,
    list: {
      ref: list,
      onScroll,
      scrollEventThrottle: 16,
      onScrollBeginDrag: hold,
      onScrollEndDrag: letGo,
      onMomentumScrollEnd: restSoon,
      onTouchStart: hold,
      onTouchEnd: letGo,
    },
  };
}
