import { fork } from 'redux-saga/effects';
import { put } from 'typed-redux-saga';
import { appStateActions } from '#/core/launch/app-state-slice';
import { isFixedDevice } from '#/core/meta-info-slice';
import { isStaff } from '#/core/roles';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { forSameUser } from '#/core/state/while-same';
import { defineWorker, onFirst, onLatest } from '#/core/state/worker';
import { setIconBadge } from './badge-worker';
import { followChatLink } from './chat-link-worker';
import { followListRequests, loadTabletConversations } from './conversations-worker';
import { guestChatActions } from './guest-chat-slice';
import { openChat, requestOwnConversations } from './open-chat-worker';
import { followConversation, loadOlder, sendAll } from './thread-worker';

/** What came while the app was away shows in the list when it is back. */
function* appStateChanged({ appState }: Action<typeof appStateActions.appStateChanged>) {
  if (appState !== 'active') {
    yield* put(guestChatActions.setRefreshChatList(true));
    return;
  }
  if (!currentState().smooch.refreshChatList) return;
  if (isFixedDevice() || !isStaff()) yield* put(requestOwnConversations());
  yield* put(guestChatActions.setRefreshChatList(false));
}

export const guestChatWorker = defineWorker(
  fork(followListRequests),
  onLatest(appStateActions.appStateChanged, appStateChanged),
  onLatest(guestChatActions.requestFixedDeviceConversations, forSameUser(loadTabletConversations)),
  onLatest(guestChatActions.requestOpenChatWindow, forSameUser(openChat)),
  onLatest(guestChatActions.navigateScreen, forSameUser(followChatLink)),
  onLatest(guestChatActions.setBadgeNumber, setIconBadge),
  onLatest(guestChatActions.setChatWindowStatus, forSameUser(followConversation)),
  onFirst(guestChatActions.requestOlderMessages, forSameUser(loadOlder)),
  onFirst(guestChatActions.sendGuestMessage, forSameUser(sendAll)),
);
