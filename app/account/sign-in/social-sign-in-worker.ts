/*
 * Signs people in by an outside identity, along two ways that share `socialLogin`. One hands over
 * what Apple or Facebook gave and either welcomes the user at once or keeps a job in the state,
 * which `requestSocialLogin` then polls by a timer. The other, for LINE and Microsoft, gets its
 * token in a single reply. Somebody unknown is led to the sign-up form, except from Microsoft, and
 * failures end as texts in the account state.
 */
import { call, put } from 'typed-redux-saga';
import type { AccountInfo, SocialLoginResult, SocialProfile, TokenRecord } from '#/account/account-records';
import { type AccountState, accountActions, getUserOrPublicToken } from '#/account/account-slice';
import { completeSignIn, lastPosition, welcome } from '#/account/session/session';
import { huaweiPushFields } from '#/core/backend/app-token';
import { askBackend } from '#/core/backend/ask-backend';
import { callRestApi, race } from '#/core/backend/backend';
import { type Expected, record } from '#/core/backend/expected';
import { adviceFor } from '#/core/backend/failure-reason';
import { errorIn, validateOrThrowApiResponse } from '#/core/backend/response-check';
import { type ApiResponse, GET, POST } from '#/core/backend/rest-client';
import { callRefreshToken } from '#/core/backend/user-token';
import { config } from '#/core/config';
import { dezAuthentication } from '#/core/presets';
import { startTimeOutFunction, stopTimeOutFunction } from '#/core/retry-timers';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { getPassword } from '#/core/utils/passwords';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import { platformName } from '#/platform/device/device';
import { getLineProfile } from './social-profiles';

const POLL_EVERY = 3000;
/**
 * Counts run from 0 to 19, so twenty polls have nineteen pauses of three seconds between them:
 * about 57 seconds, plus the time of the requests themselves.
 */
const MOST_POLLS = 20;

/**
 * Status and error have to agree: a 404 for another reason goes on to `dataOf` like any other
 * reply.
 */
const isUnknownUser = (response: ApiResponse) => response.status === 404 && errorIn(response.data) === 'user_not_found';

/** A refusal here is about the outside identity, so it ends nobody's session as other refusals do. */
function dataOf<Data>(response: ApiResponse, isExpected: Expected<Data>) {
  const error = errorIn(response.data);
  // Thrown before the common check can see it. A 401 that names no error still goes there.
  if (error && response.status === 401) throw new Error(String(error));
  return validateOrThrowApiResponse(response, isExpected);
}

type LoginJob = NonNullable<AccountState['jobIdPayload']>;

/** Hands an outside identity to the backend. */
function* socialLogin(identity: object) {
  // Has to come before the token is read below, or a token that has run out would be sent.
  yield* call(callRefreshToken);
  // The identity is spread last, so its fields win over shared ones of the same name.
  return yield* call(askBackend, 'v5/users/social_login', POST, {
    ...(yield* call(huaweiPushFields)),
    access_token: getUserOrPublicToken(),
    brand_id: config.brandId,
    platform: platformName,
    ...lastPosition(),
    ...identity,
  });
}

/** With what Apple or Facebook has given the options screen. */
export function* requestJobId({ jobIdAction }: Action<typeof accountActions.requestJobId>) {
  const { provider = 'apple', identityToken = '', providerCode = '', ...ids } = jobIdAction;
  // Apple tells a name only the first time somebody signs in to an app, so the one kept in the
  // state is used.
  const { firstName = '', lastName = '', email = '' } = currentState().account.firstLastName ?? {};
  try {
    const response = yield* call(socialLogin, {
      provider,
      provider_token: identityToken,
      provider_profile_id: (provider === 'facebook' ? ids.facebookUserId : ids.providerProfileId) ?? '',
      provider_code: providerCode,
      first_name: firstName,
      last_name: lastName,
      email,
    });
    if (isUnknownUser(response)) {
      // The whole reply is kept, not a text, which is how `socialFailure` tells a newcomer from a
      // fault.
      yield* put(accountActions.jobIdFailure(response));
      navigate('SignUp');
    } else if (dezAuthentication()) {
      // The job has to be in the state before polling starts, since `requestSocialLogin` reads its
      // id from there.
      yield* put(accountActions.jobIdSuccess(dataOf(response, record<LoginJob>('job_id'))));
      yield* put(accountActions.requestSocialLogin({ counter: 0, provider }));
    } else {
      yield* call(welcome, dataOf(response, record<AccountInfo>('id')));
    }
  } catch (error) {
    yield* put(accountActions.jobIdFailure(adviceFor(error)));
  }
}

/** Asks once how far the loyalty provider is, and again a little later. */
export function* requestSocialLogin({ socialLoginAction }: Action<typeof accountActions.requestSocialLogin>) {
  const { counter = 0, provider = 'apple' } = socialLoginAction ?? {};
  try {
    yield* call(callRefreshToken);
    const { data_type = '', job_id = '' } = currentState().account.jobIdPayload ?? {};
    const response = yield* call(askBackend, 'v5/users/social_login_result', GET, {
      access_token: getUserOrPublicToken(),
      brand_id: config.brandId,
      data_type,
      job_id,
    });
    // Only an unfinished job is asked about again. Any other status ends the polling at once.
    if (response.status !== 200) throw new Error('Failed');
    // No field is required, so a reply without a status simply counts as unfinished.
    const result = dataOf(response, record<SocialLoginResult>());
    if (result.status === 'finish') {
      stopTimeOutFunction('socialLoginRequest');
      yield* put(accountActions.socialLoginSuccess(result));
      if (result.account_status === 'user_not_found') navigate('SignUp');
      else if (result.account_status === 'email_exist') navigate('AppleIdLinkModal', { provider });
      else if (result.user) yield* call(welcome, result.user);
    } else if (counter + 1 < MOST_POLLS) {
      // The provider travels with the count, because the dialog for linking accounts needs it
      // however late the job finishes.
      startTimeOutFunction('socialLoginRequest', POLL_EVERY, counter + 1, { provider });
    } else {
      throw new Error('Failed');
    }
  } catch (error) {
    stopTimeOutFunction('socialLoginRequest');
    yield* put(accountActions.socialLoginFailure(adviceFor(error)));
  }
}

/** In one step: LINE, and Microsoft for staff. */
export function* userSocialLogin({ userSocialLoginAction }: Action<typeof accountActions.userSocialLogin>) {
  const { provider, provider_token, email } = userSocialLoginAction;
  try {
    // Only LINE is asked here, as Microsoft's token comes with the action. A cancelled LINE log-in
    // throws and ends as a failure, whose text `socialFailure` then leaves out.
    const person = provider === 'line' ? yield* call(getLineProfile) : null;
    // Stored before the request, so the sign-up form finds it if the person proves unknown. For
    // Microsoft the null clears an earlier profile.
    yield* put(accountActions.setSocialMediaProfile(person));
    const response = yield* call(socialLogin, {
      provider,
      provider_token: provider_token || person?.profile.provider_token,
      provider_code: person?.userId ?? null,
      first_name: person?.profile.first_name ?? null,
      email,
    });
    if (!isUnknownUser(response)) {
      yield* call(completeSignIn, dataOf(response, record<AccountInfo>('token_body')).token_body);
    } else if (provider === 'microsoft_azure') {
      // Staff can't sign themselves up, so an unknown one gets a failure and stays where they are.
      throw new Error(translate('SOMETHING_WRONG'));
    } else {
      yield* put(accountActions.userSocialLoginSuccess(response));
      navigate('SignUp');
    }
  } catch (error) {
    yield* put(accountActions.userSocialLoginFailure(adviceFor(error)));
  }
}

/** For somebody whom Facebook knows and the backend doesn't: an account first, then the same token request again. */
export function* signUpFromFacebook({ userId, profile }: SocialProfile, tokenRequest: object) {
  // Sign-up demands a password and its confirmation, which Facebook doesn't supply, so one is made
  // here for both.
  const password = getPassword();
  yield* put(
    accountActions.requestSignUp({
      first_name: profile.first_name,
      last_name: profile.last_name,
      email: profile.email,
      password,
      confirm_password: password,
      avatar: profile.picture,
      language: 'en',
      uid: userId,
      provider_profile_id: userId,
      provider_token: profile.provider_token ?? '',
    }),
  );
  // Waits for the outcome of the sign-up just requested. Without success there is no account, and
  // the token request would find nobody again.
  const { success } = yield* race('SIGN_UP');
  if (!success) throw new Error('Facebook signup failed');
  return yield* callRestApi('oauth/token', POST, tokenRequest, record<TokenRecord>('access_token'));
}
