import { call, delay, race as firstOf, put, take } from 'typed-redux-saga';
import { callBackend, race } from '#/core/backend/backend';
import { record } from '#/core/backend/expected';
import { GET } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import { startupActions } from '#/core/launch/startup-slice';
import { metaInfoActions } from '#/core/meta-info-slice';
import { featureActions } from '#/core/state/feature-actions';
import { flushKeptState } from '#/core/state/persistence';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { defineWorker, onLatest } from '#/core/state/worker';
import { checkRtlLanguage } from '#/core/utils/device-tests';
import { exitApp } from '#/platform/app-life';
import { isRTL, setNextDirection } from '#/platform/direction';
import { existLanguage } from './exist-language';
import { languageActions } from './language-slice';
import { switchLanguage } from './translate';

function* setLanguage({ currentLanguage }: Action<typeof languageActions.requestSetLanguage>) {
  // Kept before its texts are there: whatever is loaded from now on already comes in the new language.
  yield* put(languageActions.setLanguageComplete(currentLanguage));
  yield* call(switchLanguage, currentLanguage);
  yield* put(featureActions.clearRequestAutoPairTimestamp());
  if (!config.enableCompanyApp) yield* put(metaInfoActions.requestMobileLaunch());
}

/** Whether everything that the hotel words itself has come in the language that was just set. */
function* newHotelData() {
  yield* take(metaInfoActions.requestMobileLaunch.type);
  const brand = yield* race('MOBILE_LAUNCH');
  if (!currentState().property.info) return Boolean(brand.success);
  yield* put(featureActions.requestPropertyGuestServices({ counter: 0, enablePolling: false }));
  const property = yield* race('PROPERTY_GUEST_SERVICES');
  return Boolean(brand.success && property.success);
}

/** Nobody looks at a busy mark for longer: what is missing then comes after the next start. */
const LONGEST_WAIT = 10_000;

/** The next start has to find the language, its direction and the hotel's data in it. */
function* restartInLanguage({ currentLanguage }: Action<typeof languageActions.requestRestartInLanguage>) {
  setNextDirection(!isRTL());
  yield* put(languageActions.requestSetLanguage(currentLanguage));
  if (!config.enableCompanyApp) {
    const { isComplete } = yield* firstOf({ isComplete: call(newHotelData), isLate: delay(LONGEST_WAIT) });
    yield* put(languageActions.setOwesHotelTexts(!isComplete));
  }
  // Whoever sets it may not have come that far, and what is kept now is what the next start finds.
  yield* put(languageActions.setLanguageComplete(currentLanguage));
  yield* call(startAnew);
}

function* askAgain() {
  if (currentState().language.owesHotelTexts) yield* put(metaInfoActions.requestMobileLaunch());
}

/** The hotel can be reached again: it hasn't said everything yet. */
function* bringOwedTexts() {
  const { language, property } = currentState();
  if (!language.owesHotelTexts) return;
  if (property.info) yield* put(featureActions.requestPropertyGuestServices({ counter: 0, enablePolling: true }));
  else yield* put(languageActions.setOwesHotelTexts(false));
}

function* startAnew() {
  try {
    yield* call(flushKeptState);
    yield* call(exitApp);
  } catch {
    yield* put(languageActions.restartInLanguageFailure());
  }
}

/**
 * The layout runs as the spoken language does, not as the device's own. A start that finds it otherwise turns it round
 * and begins again, once: a device that doesn't follow isn't asked for ever.
 */
export function* turnLayout() {
  const { supportedLanguages, turnedFor } = currentState().language;
  const code = existLanguage();
  const isKnown = Object.keys(supportedLanguages ?? {}).length > 0;
  if (!isKnown || !checkRtlLanguage(code) || turnedFor === code) return;
  setNextDirection(!isRTL());
  yield* put(languageActions.layoutTurned(code));
  yield* call(startAnew);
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
  onLatest(startupActions.startupComplete, askAgain),
  onLatest(metaInfoActions.mobileLaunchSuccess, bringOwedTexts),
);
