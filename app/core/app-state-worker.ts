/*
 * Acts on each reported change of the app's state: it turns the dock clock on or off, and on a
 * return to the front it resets the pull-to-refresh state. Fixed tablets and guests' own devices
 * take different paths, and only a fixed tablet that is active gets the clock.
 */
import { call, put } from 'typed-redux-saga';
import { appStateActions } from '#/core/app-state-slice';
import { featureActions } from '#/core/feature-actions';
import { isFixedDevice, metaInfoActions } from '#/core/meta-info-slice';
import type { Action } from '#/core/slice';
import { defineWorker, onLatest } from '#/core/worker';
import { platformName } from '#/platform/device';
import { goAndroidFullScreen } from '#/platform/full-screen';

/** The clock screen belongs to an in-room tablet that somebody could look at. */
function* appStateChanged({ appState }: Action<typeof appStateActions.appStateChanged>) {
  // The flag disables, so `true` means no clock. A fixed tablet loses it at 'inactive', other
  // devices at 'background'.
  if (appState === 'inactive' && isFixedDevice()) yield* put(metaInfoActions.isDisableDockClock(true));
  if (appState === 'background' && !isFixedDevice()) yield* put(metaInfoActions.isDisableDockClock(true));
  if (appState !== 'active') return;

  yield* put(featureActions.pullToRequestReset());
  if (isFixedDevice()) {
    // The failure is swallowed here, since otherwise it would end the worker's run before the
    // clock is enabled again below.
    if (platformName === 'android') yield* call(() => goAndroidFullScreen().catch(() => {}));
    yield* put(metaInfoActions.isDisableDockClock(false));
  } else {
    yield* put(metaInfoActions.isDisableDockClock(true));
    // Only a device that isn't fixed asks for its device data again when it comes to the front.
    yield* put(metaInfoActions.checkDeviceDataRequest());
  }
}

export const appStateWorker = defineWorker(onLatest(appStateActions.appStateChanged, appStateChanged));
