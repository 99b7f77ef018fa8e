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

/** What the last guest had open in the room is closed with their stay: a page in it may still know them. */
function* closeScreens() {
  const isRestarting = currentState().metaInfo.restartAppFetching;
  if (!isFixedDevice() || isRestarting || isInFront('Auth', getNavigation()?.getRootState())) return;
  yield* call(deepReplace, 'MainLobby');
}

/** What an in-room tablet does for itself, month after month. */
export const careWorker = defineWorker(
  onEvery(metaInfoActions.fixedDeviceStatusRequest, reportStatus),
  onLatest(appStateActions.appStateChanged, () => reportStatus()),
  onLatest(metaInfoActions.requestRestartApp, requestRestartApp),
  onLatest(accountActions.logoutSuccess, closeScreens),
);
