import { useRef } from 'react';
import { Animated } from 'react-native';
import { isBrowser } from '#/platform/device/device';

const GROW = 1000;
const FADE = 1200;

/** A disc that lights up over a key after a press. `play` starts it, also anew in the midst of it. */
export function usePressPulse(color: string | undefined, diameter: number) {
  const opacity = useRef(new Animated.Value(0)).current;
  const scale = useRef(new Animated.Value(1)).current;
  const move = (value: Animated.Value, toValue: number, duration: number) =>
    Animated.timing(value, { toValue, duration, useNativeDriver: !isBrowser });

  function play() {
    if (!color) return;
    Animated.sequence([move(opacity, 1, GROW), move(opacity, 0, FADE)]).start();
    Animated.sequence([move(scale, 1.1, GROW), move(scale, 1, GROW)]).start();
  }

  const disc = color ? (
    <Animated.View
      style={{
        width: diameter,
        height: diameter,
        borderRadius: diameter / 2,
        backgroundColor: color,
        opacity,
        transform: [{ scale }],
      }}
    />
  ) : null;
  return { play, disc };
}
