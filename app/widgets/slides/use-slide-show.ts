import { useEffect, useEffectEvent } from 'react';
import { Animated } from 'react-native';
import { useSlides } from './use-slides';

interface Options {
  count: number;
  /** How long each slide stays; without it they change by hand only. */
  seconds?: number;
}

/** Slides on top of each other that go round, by themselves and by a swipe. */
export function useSlideShow({ count, seconds }: Options) {
  const { active: turns, isSwiping, place, show, swipe, width, forwards } = useSlides();
  const active = count ? ((turns % count) + count) % count : 0;

  const goOn = useEffectEvent((from: number) => show(from + 1));
  useEffect(() => {
    if (!seconds || isSwiping || count < 2) return;
    const timer = setTimeout(goOn, seconds * 1000, turns);
    return () => clearTimeout(timer);
  }, [seconds, isSwiping, count, turns]);

  /** Each slide comes in from the side that is nearer to its place. */
  function styleOf(index: number) {
    const half = count / 2;
    const start = index + half;
    const distance = place.interpolate({ inputRange: [0, 1], outputRange: [start, start - 1] });
    // A phone's remainder keeps the sign.
    const round = Animated.modulo(Animated.add(Animated.modulo(distance, count), count), count);
    const edge = forwards * half * width;
    return {
      width,
      transform: [{ translateX: round.interpolate({ inputRange: [0, count], outputRange: [edge, -edge] }) }],
    };
  }

  return {
    active,
    swipe: count > 1 ? swipe : undefined,
    styleOf: count > 1 ? styleOf : () => ({ width }),
    show: (index: number) => show(turns + index - active),
  };
}
