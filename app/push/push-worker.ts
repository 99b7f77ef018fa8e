import { fork } from 'redux-saga/effects';
import { call, delay, join, put, race, spawn, take } from 'typed-redux-saga';
import { isRefusal, messageOf, RequestFailure } from '#/core/backend/response-check';
import { startupActions } from '#/core/launch/startup-slice';
import { isFixedDevice, metaInfoActions } from '#/core/meta-info-slice';
import { getAllChannel, isUserChannel } from '#/core/push/push-channels';
import { isData } from '#/core/push/push-data';
import { askOnAndroid, handOver, showBadge } from '#/core/push/push-handlers';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { defineWorker, onEvery, onLatest } from '#/core/state/worker';
import { checkTimeStamp } from '#/core/timestamps';
import { takeNotificationId } from '#/platform/kits/notifications';
import { handleMessage } from './handle-message';
import { listen, read, subscribe, unsubscribe } from './push-service';
import { pushActions } from './push-slice';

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

function* refusalOf(channel: string) {
  try {
    yield* call(subscribe, channel);
  } catch (error) {
    const status = error instanceof RequestFailure ? error.status : undefined;
    return `Subscribe to ${channel} failed with status code : ${status} and error : ${messageOf(error)}`;
  }
}

function* requestSubscribeToPusher({ subscribedPusherChannels }: Action<typeof pushActions.requestSubscribeToPusher>) {
  for (const channel of subscribedPusherChannels) {
    const subscribing = yield* spawn(refusalOf, channel);
    const { refusal } = yield* race({ refusal: join(subscribing), isLate: delay(ANSWER_WITHIN) });
    if (refusal) return yield* put(pushActions.subscribePusherFailure(refusal));
    if (!isUserChannel(channel)) continue;
    yield* delay(REPORT_AFTER);
    if (isFixedDevice()) yield* put(metaInfoActions.fixedDeviceStatusRequest());
  }
}

function* requestUnsubscribePusher({ channels }: Action<typeof pushActions.requestUnsubscribePusher>) {
  for (const channel of channels) yield* call(unsubscribe, channel);
}

function bring(message: unknown) {
  if (!isData(message)) return;
  showBadge();
  handOver(message, false);
}

/** A link may have opened the app in place of a notification. It only names the message: what that says, the hotel tells. */
function* openNotification() {
  const id = takeNotificationId();
  if (!id) return;
  try {
    handOver(yield* call(read, id, yield* call(getAllChannel)), true);
  } catch (error) {
    // It is for somebody else, or too old.
    if (!isRefusal(error)) throw error;
  }
}

/** The banner takes one after the other. While the room changes hands, they would go with whoever leaves. */
function* queueBanner({ pushNotificationMessage }: Action<typeof pushActions.setPushNotificationInApp>) {
  while (currentState().metaInfo.restartAppFetching) yield* take('*');
  yield* put(metaInfoActions.keepPushDataNightTime(pushNotificationMessage));
  yield* put(pushActions.clearPushNotificationInApp());
}

export const pushWorker = defineWorker(
  onLatest(startupActions.startup, initPushNotification),
  onLatest(startupActions.startupComplete, openNotification),
  onLatest(pushActions.initPushNotification, initPushNotification),
  onLatest(pushActions.requestSubscribeToPusher, requestSubscribeToPusher),
  onLatest(pushActions.requestUnsubscribePusher, requestUnsubscribePusher),
  onLatest(pushActions.handlePushNotificationRequest, handleMessage),
  onEvery(pushActions.setPushNotificationInApp, queueBanner),
  fork(listen, bring),
);
