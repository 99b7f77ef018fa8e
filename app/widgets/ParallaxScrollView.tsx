import type { ReactNode } from 'react';
import type { ColorValue } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  useAnimatedRef,
  useAnimatedStyle,
  useScrollOffset,
} from 'react-native-reanimated';

interface Props {
  /** Moves at a third of the scroll speed, and grows when it is pulled down. */
  parallaxHeader: ReactNode;
  parallaxHeaderHeight: number;
  backgroundColor?: ColorValue;
  children: ReactNode;
}

export function ParallaxScrollView({ parallaxHeader, parallaxHeaderHeight: height, backgroundColor, children }: Props) {
  const scroll = useAnimatedRef<Animated.ScrollView>();
  const offset = useScrollOffset(scroll);
  const move = useAnimatedStyle(() => {
    const span = Math.max(height, 1);
    const along = (output: number[]) => interpolate(offset.value, [-span, 0, span], output, Extrapolation.CLAMP);
    return { transform: [{ translateY: along([-span / 2, 0, span / 1.5]) }, { scale: along([2, 1, 1]) }] };
  }, [height]);

  return (
    <Animated.ScrollView
      ref={scroll}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor }}
    >
      <Animated.View style={[{ height }, move]}>{parallaxHeader}</Animated.View>
      {children}
    </Animated.ScrollView>
  );
}
