import type { UnknownAction } from 'redux';
import { isStaff } from '#/core/roles';
import { featureActions } from '#/core/state/feature-actions';
import { getStore } from '#/core/state/store';
import { checkRtlLanguage } from '#/core/utils/device-tests';
import { showAlert } from '#/platform/touch/alert';
import { existLanguage } from './exist-language';
import { languageActions } from './language-slice';
import { spokenName } from './spoken-names';
import { translate } from './translate';

/** In a company's app the left menu chooses for the company's own pages or for the hotel's. */
export type LanguageLevel = 'company' | 'property';

const dispatchAll = (actions: UnknownAction[]) => {
  for (const action of actions) getStore()?.dispatch(action);
};

const keepForLevel = (code: string, level?: LanguageLevel) => {
  if (!level) return [];
  const { requestSetCompanyLanguage, requestSetPropertyLanguage } = languageActions;
  return [level === 'company' ? requestSetCompanyLanguage(code) : requestSetPropertyLanguage(code)];
};

/** Everything that the hotel words itself comes again in the new language. */
const reload = (level?: LanguageLevel) => [
  featureActions.requestBrandGuestServices(),
  level
    ? featureActions.pullToRequest()
    : featureActions.requestPropertyGuestServices({ counter: 0, enablePolling: true }),
  featureActions.autoPairRequest(),
  ...(isStaff() ? [] : [featureActions.requestConversations()]),
];

/** Switches to the language and closes the list it was chosen from; one that turns the layout round asks for a restart. */
export function chooseLanguage(code: string, close: () => void, level?: LanguageLevel) {
  const turns = checkRtlLanguage(code);
  if (code === existLanguage() && !turns) return;

  if (!turns) {
    dispatchAll([...keepForLevel(code, level), languageActions.requestSetLanguage(code), ...reload(level)]);
    close();
    return;
  }
  const restart = () => {
    dispatchAll([...keepForLevel(code, level), languageActions.requestRestartInLanguage(code)]);
    close();
  };
  showAlert(translate('RESTART_REQUIRED'), translate('CONFIRMATION_CHANGE_LANGUAGE'), [
    { text: translate('CANCEL'), style: 'cancel' },
    { text: spokenName('quit'), onPress: restart },
  ]);
}
