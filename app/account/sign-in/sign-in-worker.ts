/*
 * Turns what somebody signs in with into a request, and the answer into a session or a failure in
 * the account state. Password, Facebook, LINE and PIN sign-ins ask for a token and pass it to
 * completeSignIn. A loyalty sign-in starts a job and leaves its outcome to requestAutoLogin, while
 * an in-room tablet looks up its guest and repeats that through a named timer. The exported sagas
 * catch their own errors and put an action instead, so a failed sign-in doesn't end the saga that
 * runs them.
 */
import { call, delay, put } from 'typed-redux-saga';
import type { LoginProvider, LoginRequest, SocialProfile, TokenRecord } from '#/account/account-records';
import { accountActions } from '#/account/account-slice';
import { completeSignIn, lastPosition } from '#/account/session/session';
import { clientCredentials, getAppToken, huaweiPushFields } from '#/core/backend/app-token';
import { askBackend } from '#/core/backend/ask-backend';
import { callRestApi } from '#/core/backend/backend';
import { record } from '#/core/backend/expected';
import { adviceFor } from '#/core/backend/failure-reason';
import { validateOrThrowApiResponse } from '#/core/backend/response-check';
import { type ApiResponse, execute, GET, POST } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import { getDeviceUIDForCore } from '#/core/launch/device-identity';
import { isFixedDevice, metaInfoActions } from '#/core/meta-info-slice';
import { dezAuthentication } from '#/core/presets';
import { startTimeOutFunction, stopTimeOutFunction } from '#/core/retry-timers';
import { signedInStatus } from '#/core/roles';
import { featureActions } from '#/core/state/feature-actions';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import { appVersion, getDeviceKey, platformName } from '#/platform/device/device';
import { clearWebData } from '#/platform/pages/web-data';
import { getFacebookProfile, getLineProfile } from './social-profiles';
import { signUpFromFacebook } from './social-sign-in-worker';

const AUTO_LOGIN_AFTER = 5000;
const GUEST_LOOKUPS = 3;
const GUEST_LOOKUP_EVERY = 5000;

const aToken = record<TokenRecord>('access_token');

/**
 * An answer may come without data; the empty object then lets both fields read as undefined.
 */
const refusalOf = ({ data }: ApiResponse) => (data ?? {}) as { error?: string; error_description?: string };

/**
 * Null for other providers, which the code below takes to mean that no outside identity is
 * involved.
 */
async function profileAt(provider?: LoginProvider) {
  if (provider === 'facebook') return getFacebookProfile();
  return provider === 'line' ? getLineProfile() : null;
}

/**
 * One body serves the three kinds of sign-in. An e-mail sign-in leaves uid, provider and both
 * provider fields null; LINE fills the first two, and Facebook all four. A company's app asks for
 * the user scope where a brand's app names its brand.
 */
function* passwordGrant({ provider, email, password, profileId }: LoginRequest, person: SocialProfile | null) {
  const isFacebook = provider === 'facebook';
  return {
    email,
    password,
    uid: person?.userId ?? null,
    provider: person ? provider : null,
    extra_data: { profile_id: profileId ?? null },
    provider_profile_id: isFacebook ? person?.userId : null,
    provider_token: isFacebook ? (person?.profile.provider_token ?? '') : null,
    ...clientCredentials(),
    grant_type: 'password',
    ...lastPosition(),
    ...(config.enableCompanyApp ? { scope: 'user' } : { brand_id: config.brandId }),
    app_version: appVersion,
    platform: platformName,
    ...(yield* call(huaweiPushFields)),
  };
}

/** By an e-mail address and a password, or as the person that Facebook or LINE knows. */
export function* requestLogin({ loginAction }: Action<typeof accountActions.requestLogin>) {
  const { provider } = loginAction;
  try {
    const person = yield* call(profileAt, provider);
    // Put before the request, so the profile has already been handed over when an unknown LINE
    // user is sent on to SignUp.
    yield* put(accountActions.setSocialMediaProfile(person));
    const body = yield* call(passwordGrant, loginAction, person);
    const response = yield* call(execute, 'oauth/token', POST, body);
    const { error, error_description } = refusalOf(response);
    // Not when the backend can't be reached: only it can say that it doesn't know somebody.
    const isUnknown = person && response.status && response.status >= 400 && response.status < 500;

    // Has to come before isUnknown: 403 lies between 400 and 499 too, and a Facebook user who
    // still has to verify would otherwise be signed up anew.
    if (response.status === 403) throw new Error(translate('NON_VERIFIED_USER_LOGIN_ERROR'));
    // Ahead of isUnknown for the same reason, as a 401 is within that range. This error hands over
    // to the Microsoft sign-in and is not reported as a failure.
    if (response.status === 401 && error === 'microsoft_azure_user') {
      yield* put(accountActions.microsoftLogin(true));
    } else if (isUnknown && provider === 'line') {
      // No session comes of this branch. A LINE user completes the sign-up on its screen, while a
      // Facebook user is signed up below from the profile and the body already built.
      yield* put(accountActions.loginSocialSuccess());
      navigate('SignUp');
    } else if (isUnknown) {
      yield* call(completeSignIn, yield* signUpFromFacebook(person, body));
    } else if (!response.ok && error_description) {
      // The backend's own words are preferred; an answer that failed without any goes on to the
      // check in the last branch.
      throw new Error(error_description);
    } else {
      yield* call(completeSignIn, validateOrThrowApiResponse(response, aToken));
      yield* put(metaInfoActions.staffSessionExpired(false));
    }
  } catch (error) {
    yield* put(accountActions.loginFailure(adviceFor(error)));
  }
}

/** Staff type six digits. The brand's client signs them in, in a company's app too. */
export function* requestPinCodeLogin({ loginAction }: Action<typeof accountActions.requestPincodeLogin>) {
  try {
    const response = yield* call(execute, 'oauth/token', POST, {
      pin_code: loginAction.pinCode ?? null,
      client_id: config.clientId,
      client_secret: config.clientSecret,
      grant_type: 'password',
      brand_id: config.brandId,
      app_version: appVersion,
      platform: platformName,
      ...(yield* call(huaweiPushFields)),
    });
    yield* call(completeSignIn, validateOrThrowApiResponse(response, aToken));
    // Refusals count in a row, so a success starts afresh: after two wrong PINs and a right one
    // the count is 0, and three tries are open again.
    yield* put(accountActions.setCountPincode(0));
    yield* put(accountActions.clearErrorPincode());
  } catch {
    // PinCodeLogin and PinCodeContact compare this with MOST_REFUSALS: with 2 stored, 3 is written
    // and the PIN page closes. A missing count starts at 1.
    yield* put(accountActions.setCountPincode((currentState().account.countPincode ?? 0) + 1));
    yield* put(accountActions.setErrorPincode());
  }
}

/** What ties an outside identity to the loyalty account that signs in. */
function linkFields(provider?: LoginProvider) {
  // An empty object adds nothing when spread, so outside this kind of authentication, or with a
  // provider other than Apple or Facebook, extra_data carries the profile_id alone.
  if (!dezAuthentication() || (provider !== 'apple' && provider !== 'facebook')) return {};
  const { socialLoginPayload, jobIdAction } = currentState().account;
  return {
    provider_profile_id: socialLoginPayload?.provider_profile_id ?? '',
    provider_token: jobIdAction?.identityToken ?? '',
    provider,
  };
}

interface LoginJob {
  registered_token: string;
  job_id: string;
}

/** With a loyalty account. The backend works on it in the background; the automatic sign-in asks for the outcome. */
export function* requestBackgroundLogin({ loginAction }: Action<typeof accountActions.requestBackgroundLogin>) {
  const { provider, email, password, profileId } = loginAction;
  try {
    const response = yield* call(askBackend, 'v5/users/background_login', POST, {
      email,
      password,
      brand_id: config.brandId,
      extra_data: { profile_id: profileId ?? null, ...linkFields(provider) },
      access_token: yield* call(getAppToken),
    });
    // Answered here with a return, since an error thrown in this block would end in the catch and
    // show the general LOGIN_ERROR instead of the advice on verifying.
    if (response.status === 403) {
      yield* put(accountActions.loginFailure(translate('NON_VERIFIED_USER_LOGIN_ERROR')));
      return;
    }
    const job = validateOrThrowApiResponse(response, record<LoginJob>('registered_token', 'job_id'));
    yield* put(accountActions.backgroundLoginSuccess(job));
    // Leaves the job five seconds before its outcome is first asked for; retry 0 marks that first
    // time.
    yield* delay(AUTO_LOGIN_AFTER);
    const { registered_token: registeredToken, job_id: jobId } = job;
    yield* put(accountActions.requestAutoLogin({ registeredToken, jobId, profileId, retry: 0 }));
  } catch {
    yield* put(accountActions.loginFailure(translate('LOGIN_ERROR')));
  }
}

/**
 * The timer is stopped first, so that no lookup still waiting goes off once the room has been
 * given up.
 */
function* releaseRoom() {
  stopTimeOutFunction('requestGetUser');
  yield* put(featureActions.unpairRoomSuccess());
  yield* put(accountActions.requestLogout());
}

/** Empty while nobody has checked in. */
interface RoomGuest {
  user_token?: string;
  token_body?: TokenRecord;
}

/** On an in-room tablet: the guest who has checked in to the room. */
export function* requestGetUser({ requestGetUserAction }: Action<typeof accountActions.requestGetUser>) {
  const { counter = 0, status } = requestGetUserAction ?? {};
  try {
    // Thrown so that it ends in getUserFailure, as the other failures here do.
    if (!isFixedDevice()) throw new Error('not an in-room device');
    // Whatever the backend answers, the guest has left.
    if (status === 'check_out') {
      yield* call(releaseRoom);
      return;
    }
    // What the last guest has left behind goes first.
    if (signedInStatus()) {
      // Starts the lookup again with the same counter, so clearing out the last guest doesn't use
      // up one of the tries.
      startTimeOutFunction('requestGetUser', 0, counter);
      yield* put(accountActions.requestLogout());
      return;
    }
    const query = {
      access_token: yield* call(getAppToken),
      device_uid: yield* call(getDeviceUIDForCore),
      device_key: yield* call(getDeviceKey),
    };
    const found = yield* callRestApi('v4/mobile/get_user', GET, query, record<RoomGuest>());
    // A room without a guest is an ordinary answer and no error: it leads to another try, not to
    // the catch.
    if (found.user_token) {
      stopTimeOutFunction('requestGetUser');
      // Visitors may have used its web pages since.
      yield* call(clearWebData);
      yield* call(completeSignIn, found.token_body);
      yield* put(accountActions.loginSocialSuccess());
    } else if (counter + 1 < GUEST_LOOKUPS) {
      // Counter 0 leads to 1 and 1 to 2, five seconds apart. At 2 the sum is 3, no longer below
      // GUEST_LOOKUPS, so the third empty answer releases the room.
      startTimeOutFunction('requestGetUser', GUEST_LOOKUP_EVERY, counter + 1);
    } else {
      yield* call(releaseRoom);
    }
  } catch {
    // Unlike an empty room, an error starts no further lookup from here and leaves the pairing as
    // it is.
    yield* put(accountActions.getUserFailure());
  }
}
