import { useState } from 'react';
import { useWindowDimensions } from 'react-native';
import { Gesture } from 'react-native-gesture-handler';
import { clamp, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';
import { isRTL } from '#/platform/direction';

/** A shorter swipe turns nothing. */
const SWIPE = 50;

/** A row of slides as wide as the window, turned by a swipe or by `show`. A swipe beyond the last one leads on. */
export function useSlides(last: number, leadOn: () => void) {
  const { width } = useWindowDimensions();
  const [active, setActive] = useState(0);
  /** The slide in front; a fraction while one makes room for another. */
  const place = useSharedValue(0);
  const forwards = isRTL() ? 1 : -1;

  function show(slide: number, isAnimated = true) {
    const target = clamp(slide, 0, last);
    place.value = isAnimated ? withTiming(target) : target;
    setActive(target);
  }

  function turn(step: number) {
    const isBeyond = active + step > last;
    show(active + step, !isBeyond);
    if (isBeyond) leadOn();
  }

  const swipe = Gesture.Pan()
    .activeOffsetX([-10, 10])
    .onUpdate(({ translationX }) => {
      place.value = clamp(active + (forwards * translationX) / width, 0, last + 1);
    })
    .onEnd(({ translationX }) => {
      scheduleOnRN(turn, Math.abs(translationX) < SWIPE ? 0 : Math.sign(forwards * translationX));
    });

  const rowStyle = useAnimatedStyle(
    () => ({ transform: [{ translateX: forwards * place.value * width }] }),
    [forwards, width],
  );
  return { active, show, swipe, rowStyle, slideStyle: { width } };
}
