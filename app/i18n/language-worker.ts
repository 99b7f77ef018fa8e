import { call, put } from 'typed-redux-saga';
import { callBackend } from '#/core/backend';
import { config } from '#/core/config';
import { featureActions } from '#/core/feature-actions';
import { metaInfoActions } from '#/core/meta-info-slice';
import { GET } from '#/core/rest-client';
import type { Action } from '#/core/slice';
import { defineWorker, onLatest } from '#/core/worker';
import { languageActions } from '#/i18n/language-slice';
import { switchLanguage } from '#/i18n/translate';

function* setLanguage({ currentLanguage }: Action<typeof languageActions.requestSetLanguage>) {
  yield* call(switchLanguage, currentLanguage);
  yield* put(languageActions.setLanguageComplete(currentLanguage));
  yield* put(featureActions.clearRequestAutoPairTimestamp());
  if (!config.enableCompanyApp) yield* put(metaInfoActions.requestMobileLaunch());
}

function* getLanguage() {
  try {
    yield* put(languageActions.getLanguageSuccess(yield* callBackend('v4/geolocations/supported_languages', GET)));
  } catch (error) {
    yield* put(languageActions.getLanguageFailure(error));
  }
}

export const languageWorker = defineWorker(
  onLatest(languageActions.requestSetLanguage, setLanguage),
  onLatest(languageActions.requestGetLanguage, getLanguage),
);
