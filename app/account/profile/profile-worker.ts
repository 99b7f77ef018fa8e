import { call, put, race, type SagaGenerator, take } from 'typed-redux-saga';
import type { AccountInfo } from '#/account/account-records';
import { accountActions } from '#/account/account-slice';
import { neighbourActions } from '#/account/session/neighbour-actions';
import { keepToken } from '#/account/session/session';
import { callRestApi } from '#/core/backend/backend';
import { record } from '#/core/backend/expected';
import { adviceFor } from '#/core/backend/failure-reason';
import { messageOf } from '#/core/backend/response-check';
import { GET, PUT, toQuery } from '#/core/backend/rest-client';
import { callRefreshToken, getProfileId, getUserToken } from '#/core/backend/user-token';
import { config } from '#/core/config';
import { isFixedDevice } from '#/core/meta-info-slice';
import { dezAuthentication } from '#/core/presets';
import { getAllChannel } from '#/core/push/push-channels';
import { startTimeOutFunction } from '#/core/retry-timers';
import { isStaff } from '#/core/roles';
import { featureActions } from '#/core/state/feature-actions';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { existLanguage } from '#/i18n/exist-language';
import { getCurrentLanguage, switchLanguage, translate } from '#/i18n/translate';
import { showAlert } from '#/platform/touch/alert';
import { profileForm } from './profile-form';

/** The loyalty provider takes this long to refresh a profile; a push message may say so earlier. */
const SECOND_READ_AFTER = 30_000;

function* askProfile(more: object) {
  yield* call(callRefreshToken);
  const query = { access_token: getUserToken(), brand_id: config.brandId, profile_id: getProfileId(), ...more };
  return yield* callRestApi('v4/users/profile', GET, query, record<AccountInfo>('id'));
}

/** What was asked for before a change was saved may come after it, and be the old record: it is read anew. */
function* readProfile(more: object = {}): SagaGenerator<AccountInfo> {
  while (true) {
    const { user } = yield* race({
      user: call(askProfile, more),
      isChanged: take(accountActions.updateProfileSuccess.type),
    });
    if (user) return user;
  }
}

export function* requestUserProfile() {
  try {
    const user = yield* call(readProfile);
    yield* call(keepToken, user.token_body);
    yield* put(accountActions.userProfileSuccess(user));
    if (dezAuthentication()) startTimeOutFunction('requestUserProfileNightStay', SECOND_READ_AFTER);
  } catch (error) {
    yield* put(accountActions.userProfileFailure(messageOf(error)));
    // A token without a user is a sign-in that stopped half-way.
    const { info, token } = currentState().account;
    if (token && !info) yield* put(accountActions.loginFailure(adviceFor(error)));
  }
}

export function* requestUserProfileNightStay() {
  try {
    const user = yield* call(readProfile, { action: 'get_updated_profile' });
    yield* put(accountActions.userProfileSuccess(user));
    yield* put(accountActions.userProfileNightStaySuccess());
    yield* call(switchLanguage, existLanguage());
  } catch (error) {
    yield* put(accountActions.userProfileNightStayFailure(messageOf(error)));
  }
}

export function* requestUpdateProfile({
  requestUpdateProfileAction: update,
}: Action<typeof accountActions.requestUpdateProfile>) {
  try {
    const { info, loginProvider } = currentState().account;
    if (!info) throw new Error('INVALID_ACTION_OBJECT');
    yield* call(callRefreshToken);
    // An account without a language keeps the one that its owner reads.
    const language = update.language || getCurrentLanguage();
    const query = toQuery({
      access_token: getUserToken(),
      language,
      brand_id: config.brandId,
      profile_id: getProfileId(),
    });
    const form = yield* call(profileForm, { ...update, language }, info, loginProvider);
    const path = `v4/users/${encodeURIComponent(info.id)}?${query}`;
    yield* put(accountActions.updateProfileSuccess(yield* callRestApi(path, PUT, form, record<AccountInfo>('id'))));
  } catch (error) {
    showAlert(translate('ERROR'), `Update failed with error :\n${adviceFor(error)}`);
    yield* put(accountActions.updateProfileFailure(messageOf(error)));
  }
}

/** A staff user works in a hotel of theirs; another one that happens to be open is left. */
function* openOwnHotel() {
  const { account, property } = currentState();
  const hotels = account.info?.properties_info ?? [];
  const current = property.info?.actions?.property_id;
  const [first] = hotels;
  if (first?.property_id && !hotels.some(({ property_id }) => property_id === current)) {
    yield* put(featureActions.propertyGetAllDataRequest({ id: first.property_id }));
  }
}

/** Somebody has signed in, or their record has been read again. */
export function* handleUserProfileSuccess() {
  const isStaffPhone = isStaff() && !isFixedDevice();
  // Before anything that takes time: the sign-in screens wait for the hotel once it has been asked for.
  if (isStaffPhone) yield* call(openOwnHotel);
  // The hotel answers in the account's language from now on. Whoever has chosen none goes on reading theirs.
  if (currentState().account.info?.language) yield* call(switchLanguage, existLanguage());
  yield* put(featureActions.requestSubscribeToPusher(yield* call(getAllChannel)));
  if (isFixedDevice()) yield* put(neighbourActions.requestFixedDeviceConversations());
  else if (isStaffPhone) yield* put(featureActions.requestConversations());
}
