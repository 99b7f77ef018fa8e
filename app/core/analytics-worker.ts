import { analytics } from '#/platform/analytics';
import { featureActions } from './feature-actions';
import { startupActions } from './startup-slice';
import { currentState } from './store';
import { defineWorker, onLatest } from './worker';

function nameUser() {
  const { info } = currentState().account;
  if (info) analytics.setUserId(String(info.id));
}

export const analyticsWorker = defineWorker(
  onLatest(startupActions.startupComplete, () => analytics.setCollectionEnabled(true)),
  onLatest(featureActions.userProfileSuccess, nameUser),
  onLatest(featureActions.logoutSuccess, () => analytics.setUserId('LOGGED_OUT')),
);
