import { put } from 'typed-redux-saga';
import { config } from '#/core/config';
import { languageActions, type SupportedLanguages } from './language-slice';

/** A company's app offers the languages of the hotel that is open. */
export function* offerLanguages(languages?: SupportedLanguages) {
  if (!config.enableCompanyApp || !languages) return;
  yield* put(languageActions.setSupportedLanguages(languages));
  yield* put(languageActions.setPropertySupportedLanguages(languages));
}
