/*
 * Creates an account and carries the new user into a session. The provider and its identity come
 * from the account state, the guest's own entries from the action; together they make the form
 * that is posted. The token in the reply is kept before the profile is asked for, because that
 * request is made in the user's name. An error on the way ends as a sign-up failure with advice
 * for the guest.
 */
import { call, put } from 'typed-redux-saga';
import type { AccountInfo, SignUpRequest } from '#/account/account-records';
import { accountActions } from '#/account/account-slice';
import { keepToken, lastPosition } from '#/account/session/session';
import { getAppToken } from '#/core/backend/app-token';
import { callRestApi } from '#/core/backend/backend';
import { record } from '#/core/backend/expected';
import { adviceFor } from '#/core/backend/failure-reason';
import { execute, POST, toQuery } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import { getDeviceUIDForCore } from '#/core/launch/device-identity';
import { authenticationType } from '#/core/presets';
import { featureActions } from '#/core/state/feature-actions';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { getPassword } from '#/core/utils/passwords';
import { switchLanguage } from '#/i18n/translate';
import { appVersion, platformName } from '#/platform/device/device';
import { signUpForm } from './profile-form';

/**
 * Posted with the app's token, since the user's own comes with the reply. The language in this
 * query is fixed; the one that the guest chose travels in the form.
 */
function* createAccount(form: FormData) {
  const { lat, lng } = lastPosition();
  const query = toQuery({
    access_token: yield* call(getAppToken),
    language: 'en',
    ...(!config.enableCompanyApp && { brand_id: config.brandId }),
    lat: String(lat),
    lng: String(lng),
    app_version: appVersion,
    platform: platformName,
  });
  return yield* callRestApi(`v4/users?${query}`, POST, form, record<AccountInfo>('id'));
}

/** Tells the backend which Facebook identity the new account answers to. The account stands, whatever comes of it. */
function* linkFacebook({ uid, provider_profile_id, provider_token }: SignUpRequest) {
  // The identity comes from the request itself, not from the sign-in state that the form may have
  // preferred. Nothing in the reply is used.
  yield* call(execute, 'oauth/token', POST, {
    email: '',
    password: '',
    uid,
    provider: 'facebook',
    provider_profile_id,
    provider_token,
    client_id: config.clientId,
    client_secret: config.clientSecret,
    grant_type: 'password',
    ...lastPosition(),
    brand_id: config.brandId,
    app_version: appVersion,
    platform: 'ios',
  });
}

export function* requestSignUp({ requestSignUpAction }: Action<typeof accountActions.requestSignUp>) {
  try {
    const { loginProvider: provider, jobIdAction, socialLoginPayload } = currentState().account;
    const isOwnAccount = authenticationType() !== 'DEZ';
    // A copy, because a password may be written into it below and the action must stay as it was
    // dispatched.
    const request = { ...requestSignUpAction };
    // These guests may come without a password, yet the form has a field for it. Apple is not
    // listed because its form carries none.
    if (!request.password && isOwnAccount && (provider === 'line' || provider === 'facebook')) {
      request.password = getPassword();
      // The same value twice, so that the confirmation matches.
      request.confirm_password = request.password;
    }
    const form = yield* call(signUpForm, request, {
      provider,
      authenticationType: authenticationType(),
      device_uid: yield* call(getDeviceUIDForCore),
      identityToken: jobIdAction?.identityToken,
      socialProfileId: socialLoginPayload?.provider_profile_id,
    });
    const user = yield* call(createAccount, form);
    const isFacebook = isOwnAccount && provider === 'facebook';
    // Uses `request`, the copy, after the account exists: there is nothing to link before that.
    if (isFacebook) yield* call(linkFacebook, request);

    // Must precede the profile request, which reads the user's token.
    yield* call(keepToken, user.token_body);
    yield* put(accountActions.requestUserProfile());
    yield* put(accountActions.signUpSuccess(user));
    // After a Facebook sign-up this saga neither switches the language nor subscribes to the
    // user's channel.
    if (isFacebook) return;
    // Falls back to 'en' just as the form does, so the app and the new account agree.
    yield* call(switchLanguage, request.language || 'en');
    yield* put(featureActions.requestSubscribeToPusher([`mobile_user_${user.id}`]));
  } catch (error) {
    yield* put(accountActions.signUpFailure(adviceFor(error)));
  }
}
