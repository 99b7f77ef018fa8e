/*
 * Shows promotion slides while an account is signed in, and leaves by one of three ways. When
 * autoLoginFetching ends and account info is there, exploreMore runs by itself; after the wait has
 * grown too long, a button offers the same function; and swiping on past the last picture goes
 * back. The slide position comes from useSlides and is shared by the moving row, the dots and the
 * hidden state of the slides.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { setFireBaseAnalytics } from '#/core/analytics';
import { getPresetByKey } from '#/core/presets';
import { useChanged } from '#/core/screen-hooks';
import { currentState, useAppSelector } from '#/core/state/store';
import { goToScreenWithLogin } from '#/core/utils/account-routes';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { AppButton } from '#/widgets/AppButton';
import { BusyLayer } from '#/widgets/BusyLayer';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { useSlides } from '#/widgets/slides/use-slides';
import { firstScreen } from '../sign-in/after-sign-in';
import { useSearchNearby } from '../sign-in/sign-in-hooks';
import { Dots } from './Dots';
import { styles } from './LandingPage.styles';
import { PromotionSlide } from './PromotionSlide';

/** So long an account may take before somebody is offered to go on without it. */
const PATIENCE = 15_000;

/**
 * Translation keys, as in LATE. They replace the texts of the slides in the 'page' look only; on
 * cards each slide keeps its own promise.
 */
const WAITING = { header: 'JUST_ONE_MOMENT', detail: 'PLEASE_WAIT_CREATING_ACCOUNT' };
const LATE = { header: 'BE_OUR_GUEST', detail: 'APOLOGIES_TAKING_LONGER' };

/**
 * Entries without a picture are dropped before anything is counted, so slide numbers follow what
 * is left: of three entries with the second one empty, two slides remain, and the last index is 1.
 */
const pictures = imageRegistry.bypassSignUpImages.flatMap(({ bypass_image }) => (bypass_image ? [bypass_image] : []));

/** Entertains a new guest while the account is made and signed in. */
export function BypassSignUp({ navigation }: ScreenProps<'BypassSignUp'>) {
  const [isLate, setLate] = useState(false);
  const presets = useAppSelector((state) => state.brand.presets);
  const isSigningIn = useAppSelector((state) => Boolean(state.account.autoLoginFetching));
  const isSearching = useAppSelector(
    ({ location, property }) => location.gpsLocationFetching || property.nearestPropertiesFetching,
  );
  const brandColor = getPresetByKey(null, presets, 'app_brand_color_primary', color.primary);
  // Only this exact style fills the page. Any other value, or presets that are not there yet,
  // gives cards.
  const look = presets?.app_brand_landing_page_style === 'full page style' ? 'page' : 'card';
  const { active, place, show, swipe, width, forwards } = useSlides({
    last: pictures.length - 1,
    leadOn: () => navigation.goBack(),
  });
  // Interpolation goes on in a straight line beyond the range given, so two points serve any
  // number of slides: at a width of 400, place 2 gives 800 times forwards.
  const translateX = place.interpolate({ inputRange: [0, 1], outputRange: [0, forwards * width] });

  const exploreMore = useSearchNearby(() => {
    // Read from the store at the time of the call, since a value taken during render could date
    // from before the search. An empty list has length 0 and counts as nothing nearby.
    const isNearby = currentState().property.nearestPropertiesPayload?.length;
    const wheel = presets?.app_brand_explore_scroll_wheel;
    // The scroll wheel preset goes before the search result; with neither, firstScreen decides.
    goToScreenWithLogin(wheel ? 'ExploreScroller' : isNearby ? 'MainLobby' : firstScreen());
  });

  useEffect(() => {
    setFireBaseAnalytics('BYPASS_SIGN_UP_SCREEN');
    // Started once per mount and cleared on leaving, so it cannot fire for a screen that is gone.
    const timer = setTimeout(() => setLate(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  // A sign-in that ends without account info moves nobody on; the guest stays until the button
  // appears.
  useChanged(isSigningIn, (isUnderWay) => !isUnderWay && currentState().account.info && exploreMore());

  return (
    <SafeAreaView edges={['left', 'right', 'bottom']} style={[styles.screen, { backgroundColor: brandColor }]}>
      <StatusBarStyle screenName="bypass-sign-up" />
      <View {...swipe} style={[styles.slides, swipe.style]}>
        {look === 'card' && (
          <LinearGradient colors={['#ffffff', 'rgba(211, 211, 211, 1)']} style={StyleSheet.absoluteFill} />
        )}
        <Animated.View style={[styles.row, { transform: [{ translateX }] }]}>
          {pictures.map((picture, index) => (
            <View key={String(index)} aria-hidden={index !== active} style={{ width }}>
              <PromotionSlide
                picture={picture}
                position={index}
                look={look}
                texts={look === 'page' ? (isLate ? LATE : WAITING) : undefined}
              />
            </View>
          ))}
        </Animated.View>
        <Dots names={pictures.map((_, index) => `NEW_PROMO${index + 1}_HEADER`)} active={active} onPress={show} />
      </View>
      <AppButton
        preset="FULL_WIDTH_BUTTON"
        label={isLate ? 'EXPLORE_MORE' : ''}
        aria-hidden={!isLate}
        resourceType="Brand"
        uppercase
        bgColor={brandColor}
        disabled={!isLate}
        onPress={exploreMore}
      />
      {isSearching && (
        <BusyLayer
          color={getPresetByKey(null, presets, 'app_loading_icon_color', color.primary)}
          veil={color.blackOpacity40Percent}
        />
      )}
    </SafeAreaView>
  );
}
