/*
 * Keeps the analytics kit in step with the session: collection is switched on when startup
 * completes, and the user id follows sign-in and sign-out.
 */
import { startupActions } from '#/core/launch/startup-slice';
import { featureActions } from '#/core/state/feature-actions';
import { currentState } from '#/core/state/store';
import { defineWorker, onLatest } from '#/core/state/worker';
import { analytics } from '#/platform/kits/analytics';

/**
 * Reads the account from the store, not from the action; without account info the earlier id
 * stays.
 */
function nameUser() {
  const { info } = currentState().account;
  if (info) analytics.setUserId(String(info.id));
}

export const analyticsWorker = defineWorker(
  onLatest(startupActions.startupComplete, () => analytics.setCollectionEnabled(true)),
  onLatest(featureActions.userProfileSuccess, nameUser),
  onLatest(featureActions.logoutSuccess, () => analytics.setUserId('LOGGED_OUT')),
);
