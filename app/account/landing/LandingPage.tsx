/*
 * Shows the promotions one after another and leads to the sign-in options by a swipe past the last
 * or by the skip button. The position from useSlides drives the row, the dots and the arrow keys
 * alike. Behind the promotions lies one blank slide, drawn with the sign-in background, so that
 * the last swipe already uncovers a picture. Coming back to this screen starts the slides anew.
 */
import { useIsFocused } from '@react-navigation/native';
import { Image } from 'expo-image';
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useEffectEvent } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { setFireBaseAnalytics } from '#/core/analytics';
import { switchLevelPresets } from '#/core/levels';
import { fieldOf, getPresetByKey } from '#/core/presets';
import { useChanged, useReportMounted } from '#/core/screen-hooks';
import { useAppSelector } from '#/core/state/store';
import { authenticationBackgroundImage } from '#/core/utils/sign-in-background';
import type { ScreenProps } from '#/navigation/screen-props';
import { onArrowKey } from '#/platform/touch/arrow-keys';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';
import { AppButton } from '#/widgets/AppButton';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { useSlides } from '#/widgets/slides/use-slides';
import { Dots } from './Dots';
import { styles } from './LandingPage.styles';
import { LAST_PROMOTION, landingLook, slides } from './landing-slides';
import { PromotionSlide } from './PromotionSlide';

const SCREEN = 'landing-page';

/**
 * The blank slide at the end gets no dot. With three promotions, slides has four entries, there
 * are three headers, and LAST_PROMOTION is 2, the index of the last header.
 */
const headers = slides.slice(0, -1).map((_, index) => `NEW_PROMO${index + 1}_HEADER`);

/** What the hotel promises, page by page, before anybody has signed in. */
export function LandingPage({ navigation }: ScreenProps<'LandingPage'>) {
  const signIn = () => navigation.navigate('LoginOptions');
  const { active, place, show, swipe, width, forwards } = useSlides({ last: LAST_PROMOTION, leadOn: signIn });
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, forwards * width] });
  const isFocused = useIsFocused();
  const presets = useAppSelector(switchLevelPresets);
  const look = useAppSelector(landingLook);
  const closingPicture = useAppSelector(authenticationBackgroundImage);
  const brandColor = getPresetByKey(null, presets, 'app_brand_color_primary', color.primary);

  useReportMounted();
  useEffect(() => {
    setFireBaseAnalytics('PROMOTION_SCREEN');
  }, []);

  // An empty onScreenName counts as this screen, so the page is taken to be in front before a name
  // has been reported.
  const isInFront = useAppSelector(({ metaInfo }) => (metaInfo.onScreenName || SCREEN) === SCREEN);
  // Acts on the change to being in front only; on leaving, isInFront is false and the slides stay
  // where they are.
  useChanged(isInFront, () => isInFront && show(0, false));

  // An effect event sees the active index and show of the latest render. Called straight from the
  // effect below, they would keep the values from when the page got focus, and each key press
  // would count from the same slide.
  const turn = useEffectEvent((step: number) => show(active + step));
  // Listens only while focused, because the page stays mounted beneath the next one and would turn
  // there unseen. What onArrowKey returns is the cleanup that React runs when focus changes.
  useEffect(() => (isFocused ? onArrowKey((step) => turn(step)) : undefined), [isFocused]);

  function skip() {
    // With the option enabled, skipping leads to the notice in place of the sign-in options.
    const isHidden = fieldOf(presets?.app_feature_enable_hide_signup_signin_option, 'enable');
    navigation.navigate(isHidden ? 'UnderMaintenance' : 'LoginOptions');
  }

  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={[styles.screen, { backgroundColor: brandColor }]}>
      <StatusBarStyle screenName={SCREEN} />
      <View {...swipe} style={[styles.slides, swipe.style]}>
        {look === 'card' && (
          <LinearGradient colors={['#ffffff', 'rgba(211, 211, 211, 1)']} style={StyleSheet.absoluteFill} />
        )}
        <Animated.View style={[styles.row, { transform: [{ translateX }] }]}>
          {slides.map((picture, index) => (
            <View key={String(index)} aria-hidden={index !== active} style={{ width }}>
              {picture ? (
                <PromotionSlide picture={picture} position={index} look={look} />
              ) : (
                <Image source={closingPicture} contentFit="cover" style={styles.closing} />
              )}
            </View>
          ))}
        </Animated.View>
        <Dots names={headers} active={active} onPress={show} />
      </View>
      <AppButton
        testID="skip-button"
        preset="FULL_WIDTH_BUTTON"
        label="SKIP"
        resourceType="Brand"
        uppercase={typography.style.buttonUppercase}
        bgColor={brandColor}
        onPress={skip}
      />
    </SafeAreaView>
  );
}
