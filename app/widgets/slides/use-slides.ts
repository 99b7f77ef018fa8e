import { useState } from 'react';
import { Animated, useWindowDimensions } from 'react-native';
import { isRTL } from '#/platform/direction';
import { glide } from '#/platform/touch/motion';
import { useSwipe } from './use-swipe';

/** A shorter swipe turns nothing. */
const SWIPE = 50;
const DURATION = 300;

interface Options {
  /** The one shown first. */
  first?: number;
  /** Without it the slides go round, and their count goes on. */
  last?: number;
  /** From one slide to the next; the window's width unless it is given. */
  width?: number;
  /** A swipe led to this one. */
  onTurn?: (slide: number) => void;
  /** A swipe beyond the last one leads on. */
  leadOn?: () => void;
}

/** Slides side by side, turned by a swipe or by `show`. */
export function useSlides({
  first = 0,
  last = Number.POSITIVE_INFINITY,
  width: ownWidth,
  onTurn,
  leadOn,
}: Options = {}) {
  const windowWidth = useWindowDimensions().width;
  const width = ownWidth ?? windowWidth;
  const [active, setActive] = useState(first);
  const [isSwiping, setSwiping] = useState(false);
  /** The slide in front; a fraction while one makes room for another. */
  const [place] = useState(() => new Animated.Value(first));
  const forwards = isRTL() ? 1 : -1;
  const lowest = Number.isFinite(last) ? 0 : Number.NEGATIVE_INFINITY;

  function show(slide: number, isAnimated = true) {
    const target = Math.min(Math.max(slide, lowest), last);
    glide(place, target, isAnimated ? DURATION : 0);
    setActive(target);
  }

  const swipe = useSwipe({
    onMove(distance) {
      setSwiping(true);
      place.setValue(Math.min(Math.max(active + (forwards * distance) / width, lowest), last + 1));
    },
    onEnd(distance) {
      setSwiping(false);
      // A page that isn't measured yet has no width.
      const turns = width ? Math.max(1, Math.round(Math.abs(distance) / width)) : 1;
      const next = active + (Math.abs(distance) < SWIPE ? 0 : Math.sign(forwards * distance) * turns);
      show(next, next <= last);
      if (next !== active) onTurn?.(Math.min(Math.max(next, lowest), last));
      if (next > last) leadOn?.();
    },
  });

  return { active, isSwiping, place, show, swipe, width, forwards };
}
