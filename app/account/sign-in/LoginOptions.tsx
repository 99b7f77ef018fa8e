/*
 * Chooses the set of sign-in options that fits the presets, and looks after the sign-in state
 * around it. On mounting it clears away a session that can't be led on, unless an attempt is still
 * open. After that it leads on whoever completes a sign-in, also one begun on the e-mail screen,
 * and shows social failures as they turn up.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { accountActions } from '#/account/account-slice';
import { setFireBaseAnalytics } from '#/core/analytics';
import { switchLevelPresets } from '#/core/levels';
import { fieldOf } from '#/core/presets';
import { unSubscribeLastUser } from '#/core/push/push-channels';
import { useChanged, useReportMounted } from '#/core/screen-hooks';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { navigateToAuth } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { leaveSignIn, signInPhase } from './after-sign-in';
import { LoginOptionType } from './LoginOptionType';
import { LoyaltyLoginOptions } from './LoyaltyLoginOptions';
import { StaffLoginOptions } from './StaffLoginOptions';
import { isWelcome, useCompletedSignIn } from './sign-in-hooks';
import { socialFailure } from './social-failure';
import { showSignInError } from './use-social-sign-in';

/** By whose accounts guests have. */
const OPTIONS: Record<string, typeof LoginOptionType> = {
  DEZ: LoyaltyLoginOptions,
  Cendyn: LoyaltyLoginOptions,
  SynXis: LoyaltyLoginOptions,
};

/**
 * E-mail and Microsoft belong here too, though started on EmailLogin: the answer may come after
 * the person has gone back.
 */
const PROVIDERS = ['facebook', 'line', 'apple', 'email', 'microsoft_azure'] as const;

/** Nobody is left half signed in: whoever stays signed in is led on, anybody else leaves the device whole. */
function beginAnew(dispatch: ReturnType<typeof useAppDispatch>) {
  // An attempt that still waits for its answer must be left alone, or going back from EmailLogin
  // would end it.
  if (isWelcome() || signInPhase() === 'asking') return;
  // With a token the full sign-out runs, which also revokes it; without one only the sign-up needs
  // resetting.
  dispatch(currentState().account.token ? accountActions.requestLogout() : accountActions.resetSignUp());
  dispatch(accountActions.resetLoginFailure());
  unSubscribeLastUser();
}

/** The ways into the app. Also finishes a sign-in that began here, or that somebody has turned their back on. */
export function LoginOptions({ navigation }: ScreenProps<'LoginOptions'>) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const presets = useAppSelector(switchLevelPresets);
  const isHidden = Boolean(fieldOf(presets?.app_feature_enable_hide_signup_signin_option, 'enable'));

  useReportMounted();
  useCompletedSignIn(navigation, PROVIDERS, leaveSignIn);

  useEffect(() => {
    setFireBaseAnalytics('LOGIN_SCREEN');
    beginAnew(dispatch);
  }, [dispatch]);

  // Focus is among the conditions, so the screen leads away again each time somebody returns to
  // it, but not while another covers it.
  useEffect(() => {
    if (isHidden && isFocused) navigateToAuth('UnderMaintenance');
  }, [isHidden, isFocused]);

  // A failure that is cleared is a change as well, and shows nothing.
  useChanged(useAppSelector(socialFailure), (failure) => failure && showSignInError(failure));

  // Staff sign-in outranks the type of account. A missing type becomes the text 'undefined', which
  // is no key of OPTIONS, and so falls to LoginOptionType like an unknown one.
  const Options = presets?.app_feature_enable_staff_login
    ? StaffLoginOptions
    : (OPTIONS[String(presets?.app_authentication_type)] ?? LoginOptionType);
  return <Options navigation={navigation} />;
}
