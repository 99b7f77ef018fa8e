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
import { guestChatActions } from './guest-chat-slice';
import { followListRequests, loadTabletConversations, requestOwnConversations } from './list/conversations-worker';
import { followChatLink } from './window/chat-link-worker';
import { openChat } from './window/open-chat-worker';
import { followConversation, loadOlder, sendAll } from './window/thread-worker';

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
