import { useEffect } from 'react';
import { accountActions } from '#/account/account-slice';
import { config } from '#/core/config';
import { switchLevelInformation } from '#/core/levels';
import { fieldOf } from '#/core/presets';
import { getStore, useAppSelector } from '#/core/state/store';
import { platformName } from '#/platform/device/device';
import { microsoft } from '#/platform/kits/social-sign-in';
import { isNotConfigured, showSignInError } from './use-social-sign-in';

/** How iOS reports that the person has closed the page. */
const CLOSED = 'The operation couldn’t be completed.';

async function signIn() {
  const dispatch = getStore()?.dispatch;
  // At once, so that a later change doesn't start a second one.
  dispatch?.(accountActions.microsoftLogin(false));
  const company = switchLevelInformation();
  try {
    const { accessToken } = await microsoft.signIn({
      issuer: `${config.microsoftAuthority}/${fieldOf(company, 'microsoft_tenant_id')}/v2.0`,
      clientId: String(fieldOf(company, 'microsoft_application_id') ?? ''),
      redirectUrl: platformName === 'ios' ? config.microsoftAuthRedirectUrlIos : config.microsoftAuthRedirectUrlAndroid,
      scopes: config.microsoftScopes,
    });
    dispatch?.(accountActions.userSocialLogin({ provider: 'microsoft_azure', provider_token: accessToken, email: '' }));
  } catch (error) {
    const message = error instanceof Error ? error.message : '';
    if (message && !message.includes(CLOSED)) showSignInError(isNotConfigured(error) ? message : undefined);
    dispatch?.(accountActions.resetLoginFailure());
  }
}

/** Staff whose accounts are kept at Microsoft sign in there once the backend says so. */
export function useMicrosoftSignIn() {
  const isWanted = useAppSelector((state) => state.account.microsoftFetching);
  useEffect(() => {
    if (isWanted) signIn();
  }, [isWanted]);
}
