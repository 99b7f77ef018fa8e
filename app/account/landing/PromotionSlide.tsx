/*
 * Lays out one promotion, a picture with a heading and a text, as a card or as a full page. Look
 * picks the style sheet, and landscape puts the two side by side instead of one above the other.
 * Only the 'page' look is shaded; 'bright page' shares its sheet but in portrait lets the picture
 * fill the whole slide.
 */
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import { isRTL } from '#/platform/direction';
import type { Picture } from '#/theme/image-registry';
import { AppText } from '#/widgets/AppText';
import type { LandingLook } from './landing-slides';
import { cardStyles, pageStyles } from './PromotionSlide.styles';

/**
 * Black without opacity, so the fade towards BLACK changes the opacity and not the hue.
 */
const CLEAR = 'rgba(0, 0, 0, 0.0)';
const BLACK = 'rgba(0, 0, 0, 1)';

/** The picture melts into the dark on which the texts stand: below it, or beside it on a tablet that lies down. */
function Shade({ isWide }: { isWide: boolean }) {
  // Texts follow the picture in reading direction, so the dark end lies right, or left where the
  // script runs from right to left.
  const [x, end] = isRTL() ? [1, 0] : [0, 1];
  return (
    <LinearGradient
      colors={[CLEAR, CLEAR, BLACK]}
      locations={[0, isWide ? 0.72 : 0.6, 1]}
      {...(isWide && { start: { x, y: 0 }, end: { x: end, y: 0 } })}
      style={pageStyles.shade}
    />
  );
}

interface PromotionSlideProps {
  picture: Picture;
  position: number;
  look: LandingLook;
  /** In place of the promise that belongs to the picture: translation keys. */
  texts?: { header: string; detail: string };
}

export function PromotionSlide({ picture, position, look, texts }: PromotionSlideProps) {
  const isWide = useAppSelector((state) => Boolean(state.metaInfo.isLandscape));
  const styles = look === 'card' ? cardStyles : pageStyles;
  // Positions count from 0 but the translation keys from 1: position 0 reads NEW_PROMO1_HEADER and
  // NEW_PROMO1_TEXT.
  const name = `NEW_PROMO${position + 1}`;
  return (
    <View style={styles.slide}>
      <View testID={`promo-${position}`} style={[styles.content, isWide && styles.wide]}>
        <View style={isWide ? styles.sidePicture : look === 'bright page' ? pageStyles.wholePicture : styles.picture}>
          <Image source={picture} contentFit="cover" style={styles.image} />
          {look === 'page' && <Shade isWide={isWide} />}
        </View>
        <View style={[styles.texts, isWide && styles.sideTexts]}>
          <AppText role="heading" style={styles.header}>
            {texts?.header ?? `${name}_HEADER`}
          </AppText>
          <AppText style={styles.text}>{texts?.detail ?? `${name}_TEXT`}</AppText>
        </View>
      </View>
    </View>
  );
}
