import { call, delay, race as firstOf, put, take } from 'typed-redux-saga';
import { callBackend, race } from '#/core/backend';
import { config } from '#/core/config';
import { record } from '#/core/expected';
import { featureActions } from '#/core/feature-actions';
import { metaInfoActions } from '#/core/meta-info-slice';
import { flushKeptState } from '#/core/persistence';
import { GET } from '#/core/rest-client';
import type { Action } from '#/core/slice';
import { currentState } from '#/core/store';
import { defineWorker, onLatest } from '#/core/worker';
import { exitApp } from '#/platform/app-life';
import { isRTL, setNextDirection } from '#/platform/direction';
import { languageActions } from './language-slice';
import { switchLanguage } from './translate';

function* setLanguage({ currentLanguage }: Action<typeof languageActions.requestSetLanguage>) {
  // Kept before its texts are there: whatever is loaded from now on already comes in the new language.
  yield* put(languageActions.setLanguageComplete(currentLanguage));
  yield* call(switchLanguage, currentLanguage);
  yield* put(featureActions.clearRequestAutoPairTimestamp());
  if (!config.enableCompanyApp) yield* put(metaInfoActions.requestMobileLaunch());
}

function* newHotelData() {
  yield* take(metaInfoActions.requestMobileLaunch.type);
  yield* call(race, 'MOBILE_LAUNCH');
  if (!currentState().property.info) return;
  yield* put(featureActions.requestPropertyGuestServices({ counter: 0, enablePolling: false }));
  yield* call(race, 'PROPERTY_GUEST_SERVICES');
}

/** The next start has to find the language, its direction and the hotel's data in it. */
function* restartInLanguage({ currentLanguage }: Action<typeof languageActions.requestRestartInLanguage>) {
  setNextDirection(!isRTL());
  yield* put(languageActions.requestSetLanguage(currentLanguage));
  if (!config.enableCompanyApp) yield* firstOf([call(newHotelData), delay(config.apiRequestTimeout)]);
  yield* call(flushKeptState);
  yield* call(exitApp);
}

function* getLanguage() {
  try {
    const languages = yield* callBackend('v4/geolocations/supported_languages', GET, {}, record());
    yield* put(languageActions.getLanguageSuccess(languages));
  } catch (error) {
    yield* put(languageActions.getLanguageFailure(error));
  }
}

export const languageWorker = defineWorker(
  onLatest(languageActions.requestSetLanguage, setLanguage),
  onLatest(languageActions.requestRestartInLanguage, restartInLanguage),
  onLatest(languageActions.requestGetLanguage, getLanguage),
);
