/*
 * Asks the device-management agent for its status and id, and puts the answers or error messages
 * into the store. The id is asked for when startup completes and again on request; the status on
 * request alone. On Android both tasks end without an answer, so nothing may wait there for a
 * success or failure.
 */
import { call, delay, put } from 'typed-redux-saga';
import { messageOf } from '#/core/backend/response-check';
import { startupActions } from '#/core/launch/startup-slice';
import { defineWorker, onLatest } from '#/core/state/worker';
import { platformName } from '#/platform/device/device';
import { deviceManagement } from '#/platform/kits/device-management';
import { deviceManagementActions } from './device-management-slice';

const AGAIN_AFTER = 3000;

function* requestSotiStatus() {
  if (platformName === 'android') return;
  try {
    yield* put(deviceManagementActions.sotiStatusSuccess(yield* call(deviceManagement.getStatus)));
  } catch (error) {
    yield* put(deviceManagementActions.sotiStatusFailure(messageOf(error)));
  }
}

/** The agent knows its id a moment after it was asked for its status. */
function* askForId() {
  // The result is dropped; the call is made for its effect on the agent.
  yield* call(deviceManagement.getStatus);
  return yield* call(deviceManagement.getDeviceId);
}

/** On Android the backend names it in its answer to the tablet's report. */
function* requestSotiDeviceId() {
  if (platformName === 'android') return;
  try {
    let answer = yield* askForId();
    // An empty text means "not yet" and earns one more try after 3 seconds. A second empty answer
    // is passed on, and the store then holds null.
    if (answer === '') {
      yield* delay(AGAIN_AFTER);
      answer = yield* askForId();
    }
    yield* put(deviceManagementActions.sotiDeviceIdSuccess(answer));
  } catch (error) {
    // Failing in either try ends up here, so an error is not retried.
    yield* put(deviceManagementActions.sotiDeviceIdFailure(messageOf(error)));
  }
}

export const deviceManagementWorker = defineWorker(
  onLatest(startupActions.startupComplete, requestSotiDeviceId),
  onLatest(deviceManagementActions.requestSotiStatus, requestSotiStatus),
  onLatest(deviceManagementActions.requestSotiDeviceId, requestSotiDeviceId),
);
