/*
 * Lets somebody set the brightness with a slider, or send it to 0 with the moon. It keeps no level
 * of its own: the level arrives as a fraction, the slider works in whole percent, and a choice
 * goes back through onChoose as a fraction again. The sun is a picture and does nothing.
 */
import { Image } from 'expo-image';
import { Pressable, View } from 'react-native';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import { translate } from '#/i18n/translate';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { AppText } from '#/widgets/AppText';
import { LevelSlider } from '#/widgets/sliders/LevelSlider';
import { styles } from './BrightnessControls.styles';

const USUAL = { thumbColor: color.white, filledColor: color.deepBlueSkyColor, trackColor: color.white50Percent };
const OF_RUVEL = { thumbColor: '#FCFAF7', filledColor: '#FCFAF7', trackColor: '#3B4044' };

interface Props {
  /** From 0 to 1. */
  level: number;
  length: number;
  onChoose: (level: number) => void;
}

/** For somebody who wants it darker or brighter than the clock makes it. */
export function BrightnessControls({ level, length, onChoose }: Props) {
  // Serves both sliding and letting go. The test is for undefined and not for truth, because 0 is
  // a valid choice; 81 becomes 0.81.
  const choose = (percent?: number) => percent !== undefined && onChoose(percent / 100);
  // The slider's value is rounded since fractions do not multiply exactly: 0.29 * 100 gives
  // 28.999999999999996, and must show as 29.
  return (
    <View style={styles.row}>
      <Pressable role="button" aria-label={translate('DARKEN_SCREEN')} onPress={() => onChoose(0)} style={styles.moon}>
        <Image source={imageRegistry.moonButtonRuvel} tintColor={color.white} style={styles.picture} />
      </Pressable>
      <View style={styles.slider}>
        <AppText numberLines={1} style={styles.label}>
          BRIGHTNESS
        </AppText>
        <LevelSlider
          {...(brandIsRuvel() ? OF_RUVEL : USUAL)}
          isLying
          label={translate('BRIGHTNESS')}
          value={Math.round(level * 100)}
          max={100}
          step={1}
          length={length}
          onSlide={choose}
          onRelease={choose}
        />
      </View>
      <Image source={imageRegistry.sunButtonRuvel} tintColor={color.white} style={styles.picture} />
    </View>
  );
}
