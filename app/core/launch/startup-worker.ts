import { REMEMBER_REHYDRATED } from 'redux-remember';
import { call, delay, fork, put, race, take } from 'typed-redux-saga';
import { race as raceOutcome } from '#/core/backend/backend';
import { callRefreshToken, getUserToken } from '#/core/backend/user-token';
import { metaInfoActions } from '#/core/meta-info-slice';
import { getAllChannel, isUserChannel, unSubscribeLastUser } from '#/core/push/push-channels';
import { featureActions } from '#/core/state/feature-actions';
import { currentState } from '#/core/state/store';
import { defineWorker, onLatest } from '#/core/state/worker';
import { existLanguage } from '#/i18n/exist-language';
import { turnLayout } from '#/i18n/language-worker';
import { switchLanguage } from '#/i18n/translate';
import { forgetPictures } from '#/platform/pictures/picture-files';
import { startupActions } from './startup-slice';

const STATUS_WAIT = 10_000;
const CHANNELS_AFTER = 2500;

/** What every launch does before the first screen; nothing here can keep the screens from coming. */
function* startup() {
  // The screens begin in the same moment, and also say so: one run serves both.
  yield* delay(0);
  // Its texts come while the hotel is asked.
  switchLanguage(existLanguage());
  yield* put(metaInfoActions.checkDeviceStatusRequest('launch'));
  yield* race([take(metaInfoActions.setDeviceUpdatedStatus.type), delay(STATUS_WAIT)]);
  if (!currentState().metaInfo.allUpdated) {
    yield* put(metaInfoActions.requestMobileLaunch());
    yield* raceOutcome('MOBILE_LAUNCH');
  }
  // The very first screen speaks the language that was chosen last time.
  yield* call(switchLanguage, existLanguage());
  yield* call(turnLayout);
  yield* put(startupActions.startupComplete());
  yield* call(callRefreshToken);
  if (getUserToken()) yield* put(featureActions.autoPairRequest());
}

function* subscribeChannels() {
  if (!(yield* call(getAllChannel)).some(isUserChannel)) unSubscribeLastUser();
  yield* delay(CHANNELS_AFTER);
  // Somebody may have signed in meanwhile.
  yield* put(featureActions.requestSubscribeToPusher(yield* call(getAllChannel)));
}

const startupSequence = defineWorker(
  onLatest(startupActions.startup, startup),
  onLatest(startupActions.startupComplete, subscribeChannels),
);

/** What was kept decides what is asked for, and in which language: nothing begins before it is back. */
export function* startupWorker() {
  yield* take(REMEMBER_REHYDRATED);
  yield* call(forgetPictures);
  yield* fork(startupSequence);
  yield* put(startupActions.startup());
}
