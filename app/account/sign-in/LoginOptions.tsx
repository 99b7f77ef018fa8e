import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { accountActions } from '#/account/account-slice';
import { setFireBaseAnalytics } from '#/core/analytics';
import { switchLevelPresets } from '#/core/levels';
import { fieldOf } from '#/core/presets';
import { unSubscribeLastUser } from '#/core/push-channels';
import { useChanged, useReportMounted } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/store';
import { navigateToAuth } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { leaveSignIn } from './after-sign-in';
import { LoginOptionType } from './LoginOptionType';
import { StaffLoginOptions } from './StaffLoginOptions';
import { useCompletedSignIn } from './sign-in-hooks';
import { socialFailure } from './social-failure';
import { showSignInError } from './use-social-sign-in';

/** The ways into the app. Also finishes a sign-in with an outside identity, which began here. */
export function LoginOptions({ navigation }: ScreenProps<'LoginOptions'>) {
  const dispatch = useAppDispatch();
  const isFocused = useIsFocused();
  const presets = useAppSelector(switchLevelPresets);
  const isHidden = Boolean(fieldOf(presets?.app_feature_enable_hide_signup_signin_option, 'enable'));

  useReportMounted();
  useCompletedSignIn(navigation, ['facebook', 'line', 'apple'], leaveSignIn);

  useEffect(() => {
    setFireBaseAnalytics('LOGIN_SCREEN');
    dispatch(accountActions.resetSignUp());
    dispatch(accountActions.resetLoginFailure());
    unSubscribeLastUser();
  }, [dispatch]);

  useEffect(() => {
    if (isHidden && isFocused) navigateToAuth('UnderMaintenance');
  }, [isHidden, isFocused]);

  useChanged(useAppSelector(socialFailure), (failure) => failure && showSignInError(failure));

  const Options = presets?.app_feature_enable_staff_login ? StaffLoginOptions : LoginOptionType;
  return <Options navigation={navigation} />;
}
