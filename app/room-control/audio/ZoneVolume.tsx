/*
 * Draws one audio zone with its name, level, slider and mute key, either as a column or as a
 * block. Both forms take their state from `useVolume`, which reads the level and mute from the
 * store and puts a level that is being dragged in front. Sliding changes only what is shown, and
 * letting go sends the level through the shared keys. What the store then holds comes back through
 * the selectors.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import { spokenName } from '#/i18n/spoken-names';
import { translate } from '#/i18n/translate';
import { imageRegistry } from '#/theme/image-registry';
import { getScreenHeight, getScreenWidth, metrics } from '#/theme/metrics';
import { AppText } from '#/widgets/AppText';
import { LevelSlider } from '#/widgets/sliders/LevelSlider';
import { TvButton } from '#/widgets/TvButton';
import { styles } from './AudioControl.styles';
import { useAudioColors } from './audio-colors';
import { type AudioZone, type createVolumeKeys, isMuted, LOUDEST, levelOf } from './audio-zones';

/**
 * Of a range up to 1000, so one step is one per cent.
 */
const STEP = 10;
/**
 * Limits the key on wide screens: at 800 with two zones, 0.18 gives 144 and 0.8 of 400 gives 320,
 * so 96 wins.
 */
const WIDEST_KEY = 96;

interface Props {
  zone: AudioZone;
  keys: ReturnType<typeof createVolumeKeys>;
  /** Of one zone, in points. */
  width: number;
}

const pictureOf = (isSilent: boolean) => (isSilent ? imageRegistry.tvVeylaUnmute : imageRegistry.tvVeylaVolume);

function useVolume({ zone, keys }: Props) {
  const [held, setHeld] = useState<number>();
  // 0 while the zone is muted, whatever level is still stored for it.
  const kept = useAppSelector((state) => levelOf(zone, state));
  const isSilent = useAppSelector((state) => isMuted(zone, state));
  // `??` and not `||`, as a slider dragged down to 0 must show 0 and not the kept level.
  const level = held ?? kept;
  // Levels run to 1000, so 253 reads as 25.3 %.
  const percent = Math.round(level) / 10;
  return {
    label: level ? `${translate('VOLUME_FULL_WORD')} ${percent} %` : (translate('MUTE') ?? ''),
    slider: {
      label: zone.name,
      value: kept,
      max: LOUDEST,
      step: STEP,
      onSlide: setHeld,
      onRelease: (released: number) => keys.setLevel(zone, released),
    },
    isSilent,
    level,
    muteKey: {
      'aria-label': `${zone.name}, ${isSilent ? spokenName('unmute') : translate('MUTE')}`,
      // Decided by the store and not by `held`, so a drag to 0 doesn't turn the key over before it
      // is let go.
      onPress: () => (isSilent ? keys.unmute(zone) : keys.mute(zone)),
    },
  };
}

/** A zone as a column, its slider upright. */
export function UprightZone(props: Props) {
  const { label, slider, isSilent, level, muteKey } = useVolume(props);
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  const colors = useAudioColors();
  return (
    <View style={styles.column}>
      <AppText noTranslate numberLines={2} style={styles.name}>
        {props.zone.name}
      </AppText>
      <AppText noTranslate aria-live="polite" style={styles.level}>
        {label}
      </AppText>
      <LevelSlider
        {...slider}
        length={getScreenHeight(isLandscape) * 0.35}
        thumbColor={level ? colors.on : colors.off}
        heldColor={colors.on}
      />
      <TvButton
        {...muteKey}
        width={Math.min(getScreenWidth() * 0.18, props.width * 0.8, WIDEST_KEY)}
        iconType="Image"
        icon={pictureOf(isSilent)}
        iconSize={50}
        bgIconColor={colors.key}
        borderColor={colors.ring}
        animatedPressColor={colors.highlight}
      />
    </View>
  );
}

/** A zone as a block, its slider lying. */
export function LyingZone(props: Props) {
  const { label, slider, isSilent, muteKey } = useVolume(props);
  const { on, off } = useAudioColors();
  // On a phone 400 wide the key is 48 and the slider 320 - 72 = 248, which leaves 24 between them.
  const key = getScreenWidth() * (metrics.isTablet ? 0.07 : 0.12);
  return (
    <View>
      <View style={styles.row}>
        <AppText noTranslate color={on} style={styles.name}>
          {props.zone.name}
        </AppText>
        <AppText noTranslate aria-live="polite" color={on} style={styles.level}>
          {label}
        </AppText>
      </View>
      <View style={styles.row}>
        <TvButton
          {...muteKey}
          width={key}
          iconType="Image"
          icon={pictureOf(isSilent)}
          iconSize={60}
          iconColor={isSilent ? off : on}
          bgIconColor={isSilent ? on : off}
          borderColor="transparent"
        />
        <LevelSlider
          {...slider}
          isLying
          length={props.width - key * 1.5}
          thumbColor={on}
          filledColor={on}
          trackColor={off}
        />
      </View>
    </View>
  );
}
