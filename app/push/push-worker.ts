import { put } from 'typed-redux-saga';
import { startupActions } from '#/core/launch/startup-slice';
import { askOnAndroid } from '#/core/push/push-handlers';
import { currentState } from '#/core/state/store';
import { defineWorker, onLatest } from '#/core/state/worker';
import { checkTimeStamp } from '#/core/timestamps';
import { pushActions } from './push-slice';

/** The system's question puts the app aside: its return must not ask again. */
const PAUSE = 30;

function* initPushNotification() {
  if (!checkTimeStamp(currentState().pushNotifications.timestampInitPush, PAUSE)) return;
  yield* put(pushActions.setTimestampInitPush());
  askOnAndroid();
}

export const pushWorker = defineWorker(
  onLatest(startupActions.startup, initPushNotification),
  onLatest(pushActions.initPushNotification, initPushNotification),
);
