/*
 * Holds what the app knows about push messages: the state of its subscriptions, the last message
 * received and the banner to be shown. The creators wrap their arguments into fields, and the
 * reducer copies these into the state without doing any work of its own on the network. A message
 * comes in through `handlePushNotificationRequest`; `handleMessage` answers to that action and may
 * send a banner back with `setPushNotificationInApp`.
 */
import type { PushRequest } from '#/core/push/push-data';
import { defineActions, defineReducer } from '#/core/state/slice';
import { getTimestamp } from '#/core/timestamps';

/** What an in-room tablet shows of a message. */
export interface PushBannerMessage {
  /**
   * Rises with each banner even within one moment: if the last was 100 and the clock still says
   * 100, the next gets 101. Two equal texts can so be told apart.
   */
  id: number;
  title: string;
  /**
   * The message's body after `withoutAddresses` has gone over it, never empty.
   */
  detail: string;
}

export interface PushState {
  subscribePusherPayload?: null;
  subscribePusherError?: string;
  unsubscribePusherFetching?: boolean;
  unsubscribePusherError?: string;
  /** Whose channel this device was last subscribed to. */
  lastSubscribeUser?: string;
  /** When the listeners were last set up. */
  timestampInitPush?: number;
  /**
   * The whole message, replaced by each new one; there is no queue here.
   */
  handlePushNotificationRequestPayload?: PushRequest;
  /** Waits for the banner. */
  pushNotificationMessage?: PushBannerMessage | null;
}

/**
 * Every field is optional, so nothing needs a value before its first action.
 */
export const INITIAL_STATE: PushState = {};

export const pushActions = defineActions({
  requestSubscribeToPusher: (subscribedPusherChannels: string[]) => ({ subscribedPusherChannels }),
  subscribePusherFailure: (subscribePusherError: string) => ({ subscribePusherError }),
  requestUnsubscribePusher: (channels: string[]) => ({ channels }),
  unsubscribePusherFailure: (unsubscribePusherError: string) => ({ unsubscribePusherError }),
  handlePushNotificationRequest: (handlePushNotificationRequestPayload: PushRequest) => ({
    handlePushNotificationRequestPayload,
  }),
  setPushNotificationInApp: (pushNotificationMessage: PushBannerMessage) => ({ pushNotificationMessage }),
  clearPushNotificationInApp: () => ({}),
  // Stored under another name, `lastSubscribeUser`.
  setLastSubscribeUser: (subscribeUser: string) => ({ subscribeUser }),
  // Has no case in the reducer below, so it leaves this state as it is.
  initPushNotification: () => ({}),
  // Carries no time: the reducer reads the clock when the action arrives.
  setTimestampInitPush: () => ({}),
});

export const reducer = defineReducer<PushState, typeof pushActions>(INITIAL_STATE, {
  REQUEST_SUBSCRIBE_TO_PUSHER: (state) => ({ ...state, subscribePusherPayload: null }),
  SUBSCRIBE_PUSHER_FAILURE: (state, { subscribePusherError }) => ({ ...state, subscribePusherError }),
  REQUEST_UNSUBSCRIBE_PUSHER: (state) => ({ ...state, unsubscribePusherFetching: true }),
  UNSUBSCRIBE_PUSHER_FAILURE: (state, { unsubscribePusherError }) => ({
    ...state,
    unsubscribePusherFetching: false,
    unsubscribePusherError,
  }),
  HANDLE_PUSH_NOTIFICATION_REQUEST: (state, { handlePushNotificationRequestPayload }) => ({
    ...state,
    handlePushNotificationRequestPayload,
  }),
  // A banner that is still waiting gives way to the new one.
  SET_PUSH_NOTIFICATION_IN_APP: (state, { pushNotificationMessage }) => ({ ...state, pushNotificationMessage }),
  // Null says that a banner was cleared, while undefined means that there has been none.
  CLEAR_PUSH_NOTIFICATION_IN_APP: (state) => ({ ...state, pushNotificationMessage: null }),
  SET_LAST_SUBSCRIBE_USER: (state, { subscribeUser }) => ({ ...state, lastSubscribeUser: subscribeUser }),
  SET_TIMESTAMP_INIT_PUSH: (state) => ({ ...state, timestampInitPush: getTimestamp() }),
});
