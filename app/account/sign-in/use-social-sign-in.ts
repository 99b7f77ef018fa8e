/*
 * Offers the Facebook and Apple buttons their handlers. Each asks the platform's kit for an
 * identity, and `proceed` turns the answer into two actions, the name to keep and the request that
 * the backend's side of the sign-in takes up. Errors from the kits stop here and become an alert
 * or silence, so nothing is dispatched for them.
 */
import type { KeptName, SocialJobRequest } from '#/account/account-records';
import { accountActions } from '#/account/account-slice';
import { useAppDispatch } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { type PlatformName, platformName } from '#/platform/device/device';
import { apple, SocialSignInError } from '#/platform/kits/social-sign-in';
import { randomUUID } from '#/platform/random';
import { showAlert } from '#/platform/touch/alert';
import { getFacebookProfile } from './social-profiles';

type Failure = SocialSignInError['kind'];

/** What the person is told. On Android the kit also reports a change of mind as a failure of other kinds. */
export function appleAlert(kind: Failure | undefined, platform: PlatformName) {
  if (platform === 'ios') {
    return kind === 'invalid-response' || kind === 'failed' ? 'TIMEOUT_DETAIL_WITH_APPLE' : 'SOMETHING_WRONG';
  }
  return kind === 'failed' || kind === 'not-configured' ? 'SOMETHING_WRONG' : undefined;
}

/**
 * Passing undefined brings in the general text. The defaults are translated at each call, so they
 * follow the current language.
 */
export function showSignInError(text = translate('SOMETHING_WRONG'), title = translate('ERROR')) {
  showAlert(title, text, [{ text: translate('OK') }]);
}

export const isNotConfigured = (error: unknown): error is SocialSignInError =>
  error instanceof SocialSignInError && error.kind === 'not-configured';

/** Asks Facebook or Apple who somebody is, and hands the answer to the backend. */
export function useSocialSignIn() {
  const dispatch = useAppDispatch();

  function proceed(name: KeptName, job: SocialJobRequest) {
    // With all three parts empty nothing is kept, so a name from an earlier answer isn't
    // overwritten. It goes before the job, which reads it from the state.
    if (Object.values(name).some(Boolean)) dispatch(accountActions.keepFirstLastName(name));
    dispatch(accountActions.requestJobId(job));
  }

  async function signInWithFacebook() {
    try {
      const { userId, profile } = await getFacebookProfile();
      proceed(
        { firstName: profile.first_name ?? '', lastName: profile.last_name ?? '', email: profile.email ?? '' },
        { provider: 'facebook', identityToken: profile.provider_token, facebookUserId: userId },
      );
    } catch (error) {
      const isCancelled = error instanceof SocialSignInError && error.kind === 'cancelled';
      if (!isCancelled) showSignInError(isNotConfigured(error) ? error.message : undefined);
    }
  }

  async function signInWithApple() {
    try {
      const state = randomUUID();
      const answer = await apple.signIn({ nonce: randomUUID(), state });
      // A state that comes back must be the one sent. A different one counts as 'failed', which
      // gives the timeout text on iOS and the general one on Android.
      if (answer.state !== undefined && answer.state !== state) {
        throw new SocialSignInError('failed', 'The answer belongs to another request.');
      }
      const { identityToken, authorizationCode, userId, firstName = '', lastName = '', email = '' } = answer;
      proceed(
        { firstName, lastName, email },
        { provider: 'apple', identityToken, providerCode: authorizationCode, providerProfileId: userId },
      );
    } catch (error) {
      // Handled before `appleAlert`, because this error's own message says more than the general
      // text.
      if (isNotConfigured(error)) {
        showSignInError(error.message);
        return;
      }
      const text = appleAlert(error instanceof SocialSignInError ? error.kind : undefined, platformName);
      const isTimeout = text === 'TIMEOUT_DETAIL_WITH_APPLE';
      if (text) showSignInError(translate(text), translate(isTimeout ? 'SESSION_TIMEOUT' : 'ERROR'));
    }
  }

  return { signInWithFacebook, signInWithApple };
}
