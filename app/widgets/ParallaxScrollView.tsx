/*
 * Scrolls content under a header that lags behind, driven by one animated offset.
 */
import { type ReactNode, type Ref, useState } from 'react';
import { Animated, type ColorValue, type ScrollView } from 'react-native';
import { useNativeDriver } from '#/platform/touch/motion';

interface Props {
  ref?: Ref<ScrollView>;
  /** Moves at a third of the scroll speed, and grows when it is pulled down. */
  parallaxHeader: ReactNode;
  parallaxHeaderHeight: number;
  backgroundColor?: ColorValue;
  children: ReactNode;
}

export function ParallaxScrollView({
  ref,
  parallaxHeader,
  parallaxHeaderHeight: height,
  backgroundColor,
  children,
}: Props) {
  // Kept in state so that renders share one value; a new one would lose the scroll position.
  const [offset] = useState(() => new Animated.Value(0));
  const [follow] = useState(() =>
    Animated.event([{ nativeEvent: { contentOffset: { y: offset } } }], { useNativeDriver }),
  );
  // At least 1, so the three input points stay distinct for a header without height.
  const span = Math.max(height, 1);
  const along = (outputRange: number[]) =>
    offset.interpolate({ inputRange: [-span, 0, span], outputRange, extrapolate: 'clamp' });
  // With a height of 300, scrolling by 300 shifts the header down 200, so it leaves by 100.
  // Pulling down by 300 triples it, and the shift of -300 holds its lower edge against the
  // content.
  const transform = [{ translateY: along([-span, 0, span / 1.5]) }, { scale: along([3, 1, 1]) }];

  return (
    <Animated.ScrollView
      ref={ref}
      onScroll={follow}
      scrollEventThrottle={16}
      keyboardShouldPersistTaps="handled"
      showsVerticalScrollIndicator={false}
      style={{ backgroundColor }}
    >
      <Animated.View style={{ height, transform }}>{parallaxHeader}</Animated.View>
      {children}
    </Animated.ScrollView>
  );
}
