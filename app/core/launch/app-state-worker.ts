/*
 * Passes the platform's reports of the app's state on to the store and reacts to them.
 * followPlatform turns each report into an appStateChanged action, and appStateChanged answers
 * that action by switching the dock clock and, on return to the foreground, refreshing what may be
 * stale.
 */
import { eventChannel } from 'redux-saga';
import { fork } from 'redux-saga/effects';
import { call, put, take } from 'typed-redux-saga';
import { isFixedDevice, metaInfoActions } from '#/core/meta-info-slice';
import { featureActions } from '#/core/state/feature-actions';
import type { Action } from '#/core/state/slice';
import { defineWorker, onLatest } from '#/core/state/worker';
import { onAppStateChange } from '#/platform/app-life';
import { platformName } from '#/platform/device/device';
import { goAndroidFullScreen } from '#/platform/device/full-screen';
import { type AppStateName, appStateActions } from './app-state-slice';

/** The clock screen belongs to an in-room tablet that somebody could look at. */
function* appStateChanged({ appState }: Action<typeof appStateActions.appStateChanged>) {
  // A fixed device turns the clock off when inactive, any other one when it goes to the
  // background. A fixed device in the background keeps its setting.
  if (appState === 'inactive' && isFixedDevice()) yield* put(metaInfoActions.isDisableDockClock(true));
  if (appState === 'background' && !isFixedDevice()) yield* put(metaInfoActions.isDisableDockClock(true));
  if (appState !== 'active') return;

  yield* put(featureActions.pullToRequestReset());
  if (isFixedDevice()) {
    if (platformName === 'android') yield* call(goAndroidFullScreen);
    yield* put(metaInfoActions.isDisableDockClock(false));
  } else {
    yield* put(metaInfoActions.isDisableDockClock(true));
    // Time may have passed while the app was away, so the kept data are checked against the
    // backend.
    yield* put(metaInfoActions.checkDeviceDataRequest());
  }
}

function* followPlatform() {
  const changes = eventChannel<AppStateName>(onAppStateChange);
  try {
    while (true) yield* put(appStateActions.appStateChanged(yield* take(changes)));
  } finally {
    // Runs when the saga is cancelled too. Closing the channel ends the subscription to the
    // platform.
    changes.close();
  }
}

export const appStateWorker = defineWorker(
  onLatest(appStateActions.appStateChanged, appStateChanged),
  fork(followPlatform),
);
