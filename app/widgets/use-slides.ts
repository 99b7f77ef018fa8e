import { useState } from 'react';
import { Animated, useWindowDimensions } from 'react-native';
import { isRTL } from '#/platform/direction';
import { glide } from '#/platform/motion';
import { useSwipe } from './use-swipe';

/** A shorter swipe turns nothing. */
const SWIPE = 50;
const DURATION = 300;

interface End {
  /** Without it the slides go round, and their count goes on. */
  last?: number;
  /** A swipe beyond the last one leads on. */
  leadOn?: () => void;
}

/** Slides as wide as the window, turned by a swipe or by `show`. */
export function useSlides({ last = Number.POSITIVE_INFINITY, leadOn }: End = {}) {
  const { width } = useWindowDimensions();
  const [active, setActive] = useState(0);
  const [isSwiping, setSwiping] = useState(false);
  /** The slide in front; a fraction while one makes room for another. */
  const [place] = useState(() => new Animated.Value(0));
  const forwards = isRTL() ? 1 : -1;
  const first = Number.isFinite(last) ? 0 : Number.NEGATIVE_INFINITY;

  function show(slide: number, isAnimated = true) {
    const target = Math.min(Math.max(slide, first), last);
    glide(place, target, isAnimated ? DURATION : 0);
    setActive(target);
  }

  const swipe = useSwipe({
    onMove(distance) {
      setSwiping(true);
      place.setValue(Math.min(Math.max(active + (forwards * distance) / width, first), last + 1));
    },
    onEnd(distance) {
      setSwiping(false);
      const next = active + (Math.abs(distance) < SWIPE ? 0 : Math.sign(forwards * distance));
      show(next, next <= last);
      if (next > last) leadOn?.();
    },
  });

  return { active, isSwiping, place, show, swipe, width, forwards };
}
