import { featureActions } from '#/core/feature-actions';
import { startupActions } from '#/core/startup-slice';
import { currentState } from '#/core/store';
import { defineWorker, onLatest } from '#/core/worker';
import { analytics } from '#/platform/analytics';

function nameUser() {
  const { info } = currentState().account;
  if (info) analytics.setUserId(String(info.id));
}

export const analyticsWorker = defineWorker(
  onLatest(startupActions.startupComplete, () => analytics.setCollectionEnabled(true)),
  onLatest(featureActions.userProfileSuccess, nameUser),
  onLatest(featureActions.logoutSuccess, () => analytics.setUserId('LOGGED_OUT')),
);
