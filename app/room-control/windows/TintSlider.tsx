/*
 * Shows one window's tint as a thumb on a vertical track, with a button for each level beside it.
 * The level belongs to the parent; only while a finger or key moves the thumb does `held` stand in
 * for it. Letting go clears `held` and reports the level through `onChange`, and a press on a name
 * reports at once.
 */
import { useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { lastOfBurst } from '#/core/utils/press-gates';
import { translate } from '#/i18n/translate';
import { AppText } from '#/widgets/AppText';
import { KeyIcon } from '#/widgets/icons/KeyIcon';
import { useSliderInput } from '#/widgets/sliders/slider-input';
import { styles, THUMB } from './TintSlider.styles';
import { LEVELS } from './tint';

const DARKEST = LEVELS.length - 1;
/** A keyboard goes one step at a press: only where it comes to rest counts. */
const KEY_PAUSE = 500;

interface Props {
  /** The window's name. */
  label: string;
  /**
   * An index into `LEVELS`, 0 being the lowest stop.
   */
  level: number;
  /**
   * The slider's whole height; it must exceed the thumb's diameter, or the thumb has no way to go.
   */
  length: number;
  onChange: (level: number) => void;
}

/** The tints by name, dark at the top, beside a slider that stops at each. */
export function TintSlider({ label, level, length, onChange }: Props) {
  const [held, setHeld] = useState<number>();
  const shown = held ?? level;
  const { icon, label: name } = LEVELS[shown] ?? LEVELS[0];
  // The thumb's center can't reach the ends, so its way is one diameter shorter than the slider.
  const way = length - THUMB;
  // The distance between two stops, and also a mark's height. Shifting the marks by `(THUMB -
  // between) / 2` puts the top one's center level with the thumb's at its highest.
  const between = way / DARKEST;
  // Kept in state so that all renders share one timer. The handler comes as an argument, because
  // the one from the first render would be out of date.
  const [settle] = useState(() => lastOfBurst(KEY_PAUSE, (letGo: () => void) => letGo()));

  const input = useSliderInput({
    label,
    value: shown,
    text: translate(name),
    max: DARKEST,
    step: 1,
    // `y` counts from the top, levels from the bottom. Were there four levels and a length of 364,
    // `way` would be 300: y = 132 gives (1 - 100 / 300) * 3 = 2. Beyond the ends the result is
    // held to 0 and `DARKEST`.
    valueAt: (_, y) => Math.min(DARKEST, Math.max(0, Math.round((1 - (y - THUMB / 2) / way) * DARKEST))),
    onSlide: setHeld,
    onRelease(released) {
      setHeld(undefined);
      onChange(released);
    },
    onCancel: () => setHeld(undefined),
  });

  // Spread after `input`, so this replaces its `onKeyUp` and delays the release.
  const keys = { onKeyUp: () => settle(input.onKeyUp) };

  return (
    <View style={[styles.control, { height: length }]}>
      <View style={[styles.marks, { marginTop: (THUMB - between) / 2 }]}>
        {LEVELS.map((mark, index) => (
          <TouchableOpacity
            key={mark.mode}
            role="button"
            aria-pressed={index === shown}
            onPress={() => onChange(index)}
            style={[styles.mark, { height: between }]}
          >
            <AppText style={[styles.name, index === shown && styles.shownName]}>{mark.label}</AppText>
            <View style={styles.dot} />
          </TouchableOpacity>
        ))}
      </View>
      <View {...input} {...keys} style={styles.slider}>
        <View pointerEvents="none" style={styles.track} />
        <View pointerEvents="none" style={[styles.thumb, { bottom: (shown / DARKEST) * way }]}>
          <KeyIcon iconType="Svg" icon={icon} size={THUMB / 2} />
        </View>
      </View>
    </View>
  );
}
