import { useState } from 'react';
import { View } from 'react-native';
import { isRTL } from '#/platform/direction';
import { color } from '#/theme/color';
import { lying, THUMB, upright } from './LevelSlider.styles';
import { useSliderInput } from './slider-input';

interface Props {
  label: string;
  value: number;
  max: number;
  step: number;
  /** From end to end. */
  length: number;
  /** It runs as the language does then, and else from the bottom to the top. */
  isLying?: boolean;
  /** The thumb's colours, at rest and while it is held. */
  thumbColor?: string;
  heldColor?: string;
  /** The track's colours below and above the thumb. */
  filledColor?: string;
  trackColor?: string;
  /** Where the thumb is while it is held; nothing once it is let go. */
  onSlide?: (value?: number) => void;
  /** Where the thumb was let go. */
  onRelease: (value: number) => void;
}

/** Slides from 0 to `max`, by finger, mouse, keyboard or screen reader. */
export function LevelSlider({
  label,
  value,
  max,
  step,
  length,
  isLying,
  thumbColor = color.borderGray,
  heldColor = thumbColor,
  filledColor = color.blackOpacity75Percent,
  trackColor = '#DBDBDB',
  onSlide,
  onRelease,
}: Props) {
  const [held, setHeld] = useState<number>();
  const way = length - THUMB;
  const shown = held ?? value;
  const share = shown / max;

  const styles = isLying ? lying : upright;
  const side = isLying ? 'width' : 'height';
  const isMirrored = isLying && isRTL();

  /** Both ends can be reached, whatever the step. */
  const snap = (wanted: number) => (wanted >= max ? max : Math.max(0, Math.round(wanted / step) * step));

  function slide(next?: number) {
    setHeld(next);
    onSlide?.(next);
  }

  const input = useSliderInput({
    label,
    value: shown,
    text: `${Math.round(share * 100)} %`,
    max,
    step,
    isMirrored,
    valueAt(x, y) {
      const fromCorner = ((isLying ? x : y) - THUMB / 2) / way;
      return snap((isLying && !isMirrored ? fromCorner : 1 - fromCorner) * max);
    },
    onSlide: slide,
    onRelease(released) {
      slide();
      onRelease(released);
    },
    onCancel: slide,
  });

  return (
    <View {...input} style={[styles.slider, { [side]: length }]}>
      <View pointerEvents="none" style={[styles.track, { backgroundColor: trackColor }]}>
        <View style={{ [side]: `${share * 100}%`, backgroundColor: filledColor }} />
      </View>
      <View
        pointerEvents="none"
        style={[
          styles.thumb,
          { [isLying ? 'start' : 'bottom']: share * way, backgroundColor: held === undefined ? thumbColor : heldColor },
        ]}
      />
    </View>
  );
}
