import { fork } from 'redux-saga/effects';
import { call, delay, join, put, race, spawn } from 'typed-redux-saga';
import { waitForStartupToComplete } from '#/core/backend/backend';
import { messageOf } from '#/core/backend/response-check';
import { startupActions } from '#/core/launch/startup-slice';
import { isFixedDevice, metaInfoActions } from '#/core/meta-info-slice';
import { isUserChannel } from '#/core/push/push-channels';
import { askOnAndroid } from '#/core/push/push-handlers';
import { isStaff } from '#/core/roles';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { defineWorker, onLatest } from '#/core/state/worker';
import { checkTimeStamp } from '#/core/timestamps';
import { commands } from './commands';
import { neighbourActions } from './neighbour-actions';
import { type PushData, textIn } from './push-data';
import { listen, subscribe, unsubscribe } from './push-service';
import { pushActions } from './push-slice';
import { send } from './send';

/** The system's question puts the app aside: its return must not ask again. */
const PAUSE = 30;

function* initPushNotification() {
  if (!checkTimeStamp(currentState().pushNotifications.timestampInitPush, PAUSE)) return;
  yield* put(pushActions.setTimestampInitPush());
  askOnAndroid();
}

/** The service may be slow to answer: the channel counts as subscribed meanwhile. */
const ANSWER_WITHIN = 1000;
const REPORT_AFTER = 5000;

function* failureOf(work: Generator) {
  try {
    yield* call(() => work);
  } catch (error) {
    return error;
  }
}

function* requestSubscribeToPusher({ subscribedPusherChannels }: Action<typeof pushActions.requestSubscribeToPusher>) {
  for (const channel of subscribedPusherChannels) {
    const subscribing = yield* spawn(failureOf, subscribe(channel));
    const { failure } = yield* race({ failure: join(subscribing), isLate: delay(ANSWER_WITHIN) });
    if (failure)
      return yield* put(
        pushActions.subscribePusherFailure(`Subscribe to ${channel} failed with ${messageOf(failure)}`),
      );
    if (!isUserChannel(channel)) continue;
    yield* delay(REPORT_AFTER);
    if (isFixedDevice()) yield* put(metaInfoActions.fixedDeviceStatusRequest());
  }
}

function* requestUnsubscribePusher({ channels }: Action<typeof pushActions.requestUnsubscribePusher>) {
  for (const channel of channels) yield* call(unsubscribe, channel);
}

/** What came through the push service has reached the app, and nobody has opened it yet. */
function bring(data: PushData) {
  if (isStaff())
    send(neighbourActions.setBadgeNumber(currentState().account.info?.unread_numbers?.live_chat_messages ?? 0));
  const { title, body } = data;
  send(
    pushActions.handlePushNotificationRequest({
      title: textIn(title),
      body: textIn(body),
      data,
      user_interaction: false,
    }),
  );
}

function* handlePushNotificationRequest({
  handlePushNotificationRequestPayload: push,
}: Action<typeof pushActions.handlePushNotificationRequest>) {
  yield* waitForStartupToComplete();
  const command = commands.get(push.data.command);
  if (command) yield* call(command, push);
}

export const pushWorker = defineWorker(
  onLatest(startupActions.startup, initPushNotification),
  onLatest(pushActions.initPushNotification, initPushNotification),
  onLatest(pushActions.requestSubscribeToPusher, requestSubscribeToPusher),
  onLatest(pushActions.requestUnsubscribePusher, requestUnsubscribePusher),
  onLatest(pushActions.handlePushNotificationRequest, handlePushNotificationRequest),
  fork(listen, bring),
);
