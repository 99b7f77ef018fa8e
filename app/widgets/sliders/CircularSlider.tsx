import { Image } from 'expo-image';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useLastPress } from '#/core/screen-hooks';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import dial from '#/widgets/pictures/dial.svg';
import dialOfRuvel from '#/widgets/pictures/dial_ruvel.svg';
import { styles } from './CircularSlider.styles';
import { pointOf, valueAt } from './dial-angles';
import { useSliderInput } from './slider-input';

const PAUSE = 100;
/** Of half the dial's size. */
const RING = 0.85;
/** What lies further in belongs to what is shown in the middle. */
const MIDDLE = 0.6;

interface Props {
  label: string;
  width: number;
  height: number;
  minTemp: number;
  maxTemp: number;
  step?: number;
  value: number;
  btnColor?: string;
  /** The knob's radius; without it the dial's own. */
  btnSize?: number;
  disableSlide?: boolean;
  isLandscape?: boolean;
  /** Hears where the knob has come to rest. */
  onChange: (value: number) => void;
  /** Drawn in the middle, with what the knob shows at the moment. */
  children?: (shown: number) => ReactNode;
}

/** A dial that is turned clockwise in every language, by finger, mouse, keyboard or screen reader. */
export function CircularSlider({
  label,
  width,
  height,
  minTemp: min,
  maxTemp: max,
  step = 1,
  value,
  btnColor,
  btnSize,
  disableSlide,
  isLandscape,
  onChange,
  children,
}: Props) {
  const { pressed, press } = useLastPress(PAUSE, onChange);
  const shown = pressed ?? value;
  const range = { min, max, step };
  const radius = (Math.min(width, height) / 2) * RING;
  const fromMiddle = (x: number, y: number) => [x - width / 2, y - height / 2] as const;

  const input = useSliderInput({
    label,
    value: shown,
    text: String(shown),
    ...range,
    valueAt: (x, y) => valueAt(...fromMiddle(x, y), range),
    isHandle: (x, y) => !disableSlide && Math.hypot(...fromMiddle(x, y)) > radius * MIDDLE,
    onSlide: (next) => disableSlide || press(next),
  });

  const knob = btnSize || width * (isLandscape ? 0.05 : 0.07);
  const { x, y } = pointOf(shown, radius, range);
  return (
    <View style={[styles.dial, { width, height }]}>
      <View {...input} aria-disabled={disableSlide} style={[styles.ring, { borderRadius: width / 2 }]}>
        <View pointerEvents="none" style={styles.picture}>
          <Image source={brandIsRuvel() ? dialOfRuvel : dial} contentFit="contain" style={styles.picture} />
        </View>
        <View
          pointerEvents="none"
          style={[
            styles.knob,
            {
              width: knob * 2,
              height: knob * 2,
              borderRadius: knob,
              backgroundColor: btnColor,
              // Left and right stay where they are in a language that runs the other way.
              transform: [{ translateX: x }, { translateY: y }],
            },
          ]}
        />
      </View>
      {children?.(shown)}
    </View>
  );
}
