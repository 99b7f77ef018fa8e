import { put } from 'typed-redux-saga';
import { askOnAndroid } from '#/core/push-handlers';
import { startupActions } from '#/core/startup-slice';
import { currentState } from '#/core/store';
import { checkTimeStamp } from '#/core/timestamps';
import { defineWorker, onLatest } from '#/core/worker';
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
