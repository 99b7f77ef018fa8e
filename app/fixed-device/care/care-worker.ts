import { call, put, take } from 'typed-redux-saga';
import { accountActions } from '#/account/account-slice';
import { appStateActions } from '#/core/launch/app-state-slice';
import { isFixedDevice, metaInfoActions } from '#/core/meta-info-slice';
import { featureActions } from '#/core/state/feature-actions';
import { currentState } from '#/core/state/store';
import { defineWorker, onEvery, onLatest } from '#/core/state/worker';
import { checkRtlLanguage } from '#/core/utils/device-tests';
import { existLanguage } from '#/i18n/exist-language';
import { languageActions } from '#/i18n/language-slice';
import { deepReplace, getNavigation } from '#/navigation/navigation-service';
import { isInFront } from '#/navigation/tree-state';
import { requestRestartApp } from './restart-worker';
import { reportStatus } from './status-report-worker';

/** Where somebody else is at work already: whoever signs in, or gives the tablet another room. */
const OTHERS_SCREENS = ['Auth', 'FixDeviceConfirmation'];

/** What the last guest had open in the room is closed with their stay: a page in it may still know them. */
function* closeScreens() {
  const root = getNavigation()?.getRootState();
  const isRestarting = currentState().metaInfo.restartAppFetching;
  if (!isFixedDevice() || isRestarting || OTHERS_SCREENS.some((name) => isInFront(name, root))) return;
  yield* call(deepReplace, 'MainLobby');
}

/** Their account names their language. One that runs the other way than the layout takes a new start, once. */
function* speakGuestsLanguage() {
  while (currentState().metaInfo.restartAppFetching) yield* take('*');
  const code = existLanguage();
  const isNew = currentState().language.currentLanguage !== code;
  if (isFixedDevice() && isNew && checkRtlLanguage(code)) yield* put(languageActions.requestRestartInLanguage(code));
}

/** What an in-room tablet does for itself, month after month. */
export const careWorker = defineWorker(
  onEvery(metaInfoActions.fixedDeviceStatusRequest, reportStatus),
  onLatest(appStateActions.appStateChanged, () => reportStatus()),
  onLatest(metaInfoActions.requestRestartApp, requestRestartApp),
  onLatest(accountActions.logoutSuccess, closeScreens),
  onLatest(featureActions.autoPairSuccess, speakGuestsLanguage),
);
