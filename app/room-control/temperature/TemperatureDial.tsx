/*
 * Draws a round slider with the reading and two arrows inside it and a hint at its foot. The
 * temperature isn't kept here: `value` comes in, the slider hands the figure to show to its child
 * function, and changes leave through `step` from the arrows or `turnTo` from the slider. Arrows,
 * margins and most text are sized as shares of the dial, which is itself a share of the screen's
 * width.
 */
import { Image } from 'expo-image';
import { TouchableOpacity, View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import { isIpad } from '#/core/utils/device-tests';
import { spokenName } from '#/i18n/spoken-names';
import { type TranslationKey, translate } from '#/i18n/translate';
import { leftToRight } from '#/platform/direction';
import { imageRegistry, type Picture } from '#/theme/image-registry';
import { getScreenWidth, metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { CircularSlider } from '#/widgets/sliders/CircularSlider';
import type { Limits } from './setpoint';
import { styles } from './TemperatureControl.styles';

const brand = typography.style.temperatureControl;

/**
 * Half of the screen's width on a tablet or in landscape, otherwise four fifths: an upright phone
 * 400 wide gets a dial of 320.
 */
export function useDialSize() {
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  // The width is asked for at each render. Since `isLandscape` comes from the store, turning the
  // phone renders the dial again and the new width is used.
  return getScreenWidth() * (isLandscape || metrics.isTablet ? 0.5 : 0.8);
}

interface ArrowProps {
  name: string;
  picture: Picture;
  /** The dial's unit of measure. */
  size: number;
  tint: string | undefined;
  onPress: () => void;
}

/**
 * The area to press is half as wide again as the picture. With a `size` of 64 it is 96 wide, and
 * both are 51.2 high.
 */
const Arrow = ({ name, picture, size, tint, onPress }: ArrowProps) => (
  <TouchableOpacity
    role="button"
    aria-label={name}
    onPress={onPress}
    style={[styles.arrow, { width: size * 1.5, height: size * 0.8 }]}
  >
    <Image source={picture} contentFit="contain" tintColor={tint} style={{ width: size, height: size * 0.8 }} />
  </TouchableOpacity>
);

interface Props {
  /**
   * The scale is left out because the dial only counts between two numbers. `readout` turns a
   * number into the text for the scale shown.
   */
  limits: Omit<Limits, 'scale'>;
  value: number;
  /** What the dial shows, as it is read. */
  readout: (shown: number) => string;
  caption: string;
  hint: TranslationKey;
  colors: { knob?: string; text?: string };
  /** Only the dial: no figures, no arrows. */
  isBare?: boolean;
  /**
   * Only the direction is passed, and the caller works out the next temperature from its own
   * setpoint and limits.
   */
  step: (direction: 1 | -1) => void;
  /**
   * Gets the new temperature itself, on the same scale as `limits` and `value`.
   */
  turnTo: (value: number) => void;
}

/** A dial around a temperature that can be read from the bed. */
export function TemperatureDial({
  limits,
  value,
  readout,
  caption,
  hint,
  colors,
  isBare = false,
  step,
  turnTo,
}: Props) {
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  const size = useDialSize();
  // The unit for everything inside. A dial of 320 gives 64, so the temperature is 57.6 high and
  // the caption 16.
  const part = size / 5;
  // Without arrows the reading is the only thing in the middle, and `centred` then replaces the
  // spacing meant for three items.
  const hasArrows = !brandIsRuvel();

  // Takes the figure as an argument instead of using `value`, so that the text follows what the
  // slider passes as `shown`.
  const reading = (shown: number) => (
    <View style={styles.reading}>
      <AppText
        noTranslate
        numberLines={1}
        ellipsizeMode="head"
        color={colors.text}
        style={[styles.setTo, { fontSize: part / 4 }, brand.textTempSetTo]}
      >
        {caption}
      </AppText>
      <View {...leftToRight} style={styles.degrees}>
        <AppText noTranslate color={colors.text} style={[styles.temperature, { fontSize: part * 0.9 }, brand.textTemp]}>
          {`${readout(shown)}°`}
        </AppText>
      </View>
    </View>
  );

  // The margin of one `part` on each side keeps the content inside the ring: of 320 points, 192
  // are left. A bare dial has no child at all, yet the slider still turns and the hint is still
  // shown.
  return (
    <View>
      <CircularSlider
        label={translate('TEMPERATURE')}
        width={size}
        height={size}
        minTemp={limits.lowest}
        maxTemp={limits.highest}
        step={limits.step}
        value={value}
        btnColor={colors.knob}
        btnSize={isIpad() && brandIsRuvel() ? 30 : 0}
        isLandscape={isLandscape}
        onChange={turnTo}
      >
        {(shown) =>
          !isBare && (
            <View style={[styles.middle, { margin: part }, !hasArrows && styles.centred]}>
              {hasArrows && (
                <Arrow
                  name={spokenName('warmer')}
                  picture={brand.buttonUp?.image || imageRegistry.hvacArrowUp}
                  size={part}
                  tint={colors.text}
                  onPress={() => step(1)}
                />
              )}
              {reading(shown)}
              {hasArrows && (
                <Arrow
                  name={spokenName('colder')}
                  picture={brand.buttonDown?.image || imageRegistry.hvacArrowDown}
                  size={part}
                  tint={colors.text}
                  onPress={() => step(-1)}
                />
              )}
            </View>
          )
        }
      </CircularSlider>
      <AppText
        numberLines={2}
        color={colors.text}
        style={[styles.hint, { width: size * 0.85, fontSize: part * 0.23 }, brand.textTitle]}
      >
        {hint}
      </AppText>
    </View>
  );
}
