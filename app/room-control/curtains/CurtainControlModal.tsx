/*
 * Shows a sheet for one curtain, with a slider, level keys and tilt keys as far as its
 * configuration has them. Level and tilt come from the device's state; a key or the released
 * slider gives a new figure, which goes to `ask` as a command. Without a device in the route no
 * slider or keys appear.
 */
import { View } from 'react-native';
import { spokenName } from '#/i18n/spoken-names';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { ControlSheet, SheetButton, useSheetSizes } from '#/room-control/ControlSheet';
import { useControlColors } from '#/room-control/control-colors';
import { useDeviceState } from '#/room-control/device-state';
import { LevelSlider } from '#/widgets/sliders/LevelSlider';
import { styles } from './CurtainModal.styles';
import { type CurtainKey, END_KEYS, HIGHEST, LEVEL_KEYS, TILT_KEYS } from './curtain-keys';

/**
 * For a curtain that names no step of its own.
 */
const STEP = 10;

interface KeysProps {
  keys: CurtainKey[];
  value: number;
  step: number;
  /**
   * Used only with more than two keys; fewer keep their own height.
   */
  height: number;
  onChange: (value: number) => void;
}

/** Four of them stand as high as the slider. */
const Keys = ({ keys, value, step, height, onChange }: KeysProps) => (
  <View style={[styles.column, keys.length > 2 && { height }]}>
    {keys.map(({ name, picture, next, isLit }) => (
      <SheetButton
        key={name}
        name={spokenName(name)}
        iconType="Image"
        icon={picture}
        isLit={isLit?.(value)}
        onPress={() => onChange(next(value, step))}
      />
    ))}
  </View>
);

/** How far one curtain is open, and how its slats stand. */
export function CurtainControlModal({ navigation, route }: ScreenProps<'CurtainControlModal'>) {
  const { component_uid: uid = '', name = '', config } = route.params?.device ?? {};
  const { state, ask } = useDeviceState(uid);
  const { slider } = useSheetSizes();
  const colors = useControlColors();

  // A state not known yet reads as 0, so the curtain is shown as closed.
  const { LEVEL: level = 0, TILT: tilt = 0 } = state;
  const setLevel = (to: number) => ask(`LEVEL ${uid} ${to}`, { LEVEL: to });
  const setTilt = (to: number) => ask(`TILT ${uid} ${to}`, { TILT: to });

  // Needed for the slider too: `sliderAvailable` alone shows none.
  const hasLevels = Boolean(config?.discreetLevelAvailable);
  const hasTilt = Boolean(config?.tiltAvailable);
  const hasSlider = Boolean(config?.sliderAvailable);
  // '25' gives 25; a missing, unreadable or zero step gives 10.
  const step = Number(config?.discreetLevelStep) || STEP;
  // A step as large as the range leaves nothing between the ends, so `END_KEYS` take the place of
  // `LEVEL_KEYS`; a slider or tilt rules this out.
  const isOpenOrClosed = step === HIGHEST && !hasTilt && !hasSlider;
  // Any level above 0 is open, even 1.
  const status = translate(level > 0 ? 'CURTAIN_OPEN' : 'CURTAIN_CLOSE');

  return (
    <ControlSheet title={name} status={tilt ? `${status} | Tilt ${tilt}` : status} onClose={navigation.goBack}>
      <View style={styles.columns}>
        {hasLevels && hasSlider && (
          <LevelSlider
            label={name}
            value={level}
            max={HIGHEST}
            step={step}
            length={slider}
            thumbColor={colors.buttonOff}
            heldColor={colors.buttonOn}
            onRelease={setLevel}
          />
        )}
        {hasLevels && (
          <Keys
            keys={isOpenOrClosed ? END_KEYS : LEVEL_KEYS}
            value={level}
            step={step}
            height={slider}
            onChange={setLevel}
          />
        )}
        {hasTilt && (
          <Keys
            keys={TILT_KEYS}
            value={tilt}
            step={Number(config?.tiltStep) || STEP}
            height={slider}
            onChange={setTilt}
          />
        )}
      </View>
    </ControlSheet>
  );
}
