/*
 * Raises the opacity of its children from 0 to 1 as soon as isReady holds. While it waits they are
 * mounted but invisible, which lets a picture load and report that it is there.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { glide } from '#/platform/touch/motion';

interface Props {
  duration: number;
  /** Waits with it, for instance until a picture has arrived. */
  isReady?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Appears slowly, once. */
export function FadeIn({ duration, isReady = true, style, children }: Props) {
  // Kept in state to outlast renders; a new value on each render would start at 0 again.
  const [opacity] = useState(() => new Animated.Value(0));
  useEffect(() => {
    if (isReady) glide(opacity, 1, duration);
  }, [opacity, isReady, duration]);
  return (
    <Animated.View pointerEvents="none" style={[style, { opacity }]}>
      {children}
    </Animated.View>
  );
}
