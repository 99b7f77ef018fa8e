import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { LoginProvider } from '#/account/account-records';
import { isSingleApp, isSkipAuthenticationFlow, switchLevelPresets } from '#/core/levels';
import { getPresetByKey, isPresetBrandScrollWheel } from '#/core/presets';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { goToScreenWithLogin } from '#/core/utils/account-routes';
import { deepNavigate, getNavigation } from '#/navigation/navigation-service';
import type { Navigation } from '#/navigation/screen-props';
import { propertyActions } from '#/property/property-slice';
import { color } from '#/theme/color';
import { firstScreen, signInPhase } from './after-sign-in';

/** Nobody waits longer for a room that may not even be theirs: it opens when it comes. */
const LONGEST_SETTLING = 10_000;

/** Signed in for good: an account that still waits for its e-mail to be confirmed is shown the way there first. */
export const isWelcome = ({ account } = currentState()) => Boolean(account.token && account.info?.email_verified);

/**
 * Leads on after a sign-in by one of the providers, if the screen is in front by then, and whoever comes to it signed in
 * already.
 */
export function useCompletedSignIn(navigation: Navigation, providers: readonly LoginProvider[], leave: () => void) {
  const isFocused = useIsFocused();
  const phase = useAppSelector((state) =>
    isWelcome(state) || providers.some((provider) => provider === state.account.loginProvider)
      ? signInPhase(state)
      : 'none',
  );
  const answered = useRef<string>(undefined);
  const hasLeft = useRef(false);

  function leaveOnce() {
    if (hasLeft.current) return;
    hasLeft.current = true;
    leave();
  }

  // biome-ignore lint/correctness/useExhaustiveDependencies: each phase is dealt with once
  useEffect(() => {
    const isNews = answered.current !== phase;
    answered.current = phase;
    if (phase === 'none' || phase === 'asking' || !isFocused) hasLeft.current = false;
    if (!navigation.isFocused() || !(isNews || isWelcome())) return;
    if (phase === 'done') leaveOnce();
    if (phase !== 'settling') return;
    const timer = setTimeout(leaveOnce, LONGEST_SETTLING);
    return () => clearTimeout(timer);
  }, [phase, isFocused]);
}

const AT_HOME = ['Home', 'BrandHome'];

/** Lets a visitor look around; the lobby of a hotel nearby opens when one is found while they still are at the start. */
export function useVisitorEntry() {
  const dispatch = useAppDispatch();
  const isWaiting = useRef(false);
  const isSearching = useAppSelector((state) => state.property.nearestPropertiesFetching);

  useEffect(() => {
    if (isSearching || !isWaiting.current) return;
    isWaiting.current = false;
    const isAtHome = AT_HOME.includes(getNavigation()?.getCurrentRoute()?.name ?? '');
    if (isAtHome && currentState().property.nearestPropertiesPayload?.length) goToScreenWithLogin('MainLobby');
  }, [isSearching]);

  return () => {
    if (isPresetBrandScrollWheel()) {
      deepNavigate('ExploreScroller');
      return;
    }
    if (!isSingleApp() && currentState().metaInfo.internetOn !== false) {
      isWaiting.current = true;
      dispatch(propertyActions.requestNearestProperties());
    }
    deepNavigate('MainScreen', { screen: firstScreen() });
  };
}

/** Nobody waits longer for a hotel nearby: it opens when it is found. */
const LONGEST_SEARCH = 10_000;

/** Looks for a hotel nearby, and leads on when that has ended, with one or without. */
export function useSearchNearby(leadOn: () => void) {
  const dispatch = useAppDispatch();
  const [isLeaving, setLeaving] = useState(false);
  const isSearching = useAppSelector((state) => state.property.nearestPropertiesFetching);
  const leave = useEffectEvent(leadOn);

  useEffect(() => {
    if (!isLeaving) return;
    if (!isSearching) return leave();
    const timer = setTimeout(leave, LONGEST_SEARCH);
    return () => clearTimeout(timer);
  }, [isLeaving, isSearching]);

  return () => {
    if (isLeaving) return;
    dispatch(propertyActions.nearestPropertiesSuccess());
    dispatch(propertyActions.requestNearestProperties());
    setLeaving(true);
  };
}

/** Back to where the sign-in was asked for, else to the landing page, if the brand has one. */
export function useWayBack(navigation: Navigation) {
  const hasNoLanding = useAppSelector(isSkipAuthenticationFlow);
  if (navigation.canGoBack()) return () => navigation.goBack();
  return hasNoLanding ? undefined : () => navigation.navigate('LandingPage');
}

/** Which ways in a brand offers beside looking around, and in what colours. */
export function useLoginOffer() {
  const presets = useAppSelector(switchLevelPresets);
  const hasOptions = Boolean(presets?.app_brand_log_in_options ?? true);
  return {
    hasOptions,
    offers: (provider: string) => hasOptions && Boolean(presets?.[`app_feature_enable_login_${provider}`]),
    brandColor: getPresetByKey(null, presets, 'app_brand_color_primary', color.primary),
    barTextColor: getPresetByKey(null, presets, 'app_brand_text_top_nav', color.primary),
    actionColor: getPresetByKey(null, presets, 'app_brand_text_call_to_action', color.white),
  };
}
