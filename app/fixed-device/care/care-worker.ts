import { call } from 'typed-redux-saga';
import { accountActions } from '#/account/account-slice';
import { appStateActions } from '#/core/launch/app-state-slice';
import { isFixedDevice, metaInfoActions } from '#/core/meta-info-slice';
import { currentState } from '#/core/state/store';
import { defineWorker, onEvery, onLatest } from '#/core/state/worker';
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

/** What an in-room tablet does for itself, month after month. */
export const careWorker = defineWorker(
  onEvery(metaInfoActions.fixedDeviceStatusRequest, reportStatus),
  onLatest(appStateActions.appStateChanged, () => reportStatus()),
  onLatest(metaInfoActions.requestRestartApp, requestRestartApp),
  onLatest(accountActions.logoutSuccess, closeScreens),
);
