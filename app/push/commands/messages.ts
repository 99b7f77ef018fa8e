/*
 * Carries out the commands that concern conversations, requests and unread counts. Most handlers
 * dispatch to the chat and account slices and leave the loading to them. What a message brings is
 * read through helpers such as `numberIn` and `idIn`, while the state decides whether it applies:
 * the role, the open hotel, the screen in front. A colleague's message takes the longest path,
 * through the badge, the list of rooms and, if its room is on screen, the messages themselves.
 */
import { accountActions } from '#/account/account-slice';
import { guestChatActions } from '#/chat/guest/guest-chat-slice';
import { staffChatActions } from '#/chat/staff/staff-chat-slice';
import { hearNews } from '#/chat/voice/hear-news';
import { isFixedDevice } from '#/core/meta-info-slice';
import { idIn, innerData, numberIn, type PushRequest, textIn } from '#/core/push/push-data';
import { showBadge } from '#/core/push/push-handlers';
import type { Id } from '#/core/records';
import { isStaff, signedInStatus } from '#/core/roles';
import { currentState } from '#/core/state/store';
import { openMyRequest } from '#/navigation/navigation-service';
import { type Commands, send } from './command';

function refreshConversations() {
  // A fixed device asks each time; any other one skips it while an earlier fetch is still running.
  if (isFixedDevice()) send(guestChatActions.requestFixedDeviceConversations());
  else if (!currentState().smooch.fetching) send(guestChatActions.requestConversations());
}

/** The list is that of the hotel that is open. */
function showNewRequest() {
  if (!signedInStatus() || !currentState().property.info) return;
  send(accountActions.requestMyHistory());
  openMyRequest(undefined);
}

/** The app's icon shows the sum of what staff have to see to. */
const count =
  (what: 'unreadLiveChats' | 'unreadFulfillments') =>
  ({ data }: PushRequest) => {
    // The count goes into the state before the badge is drawn, since `showBadge` is handed no
    // number. A size of '3' for `unreadFulfillments` replaces the old count rather than adding to
    // it.
    send(accountActions.setUnreadNumbers({ [what]: numberIn(data.size) }));
    showBadge();
  };

/** Whether the chat window shows that room. What is loaded of another one would count as read. */
function isRead(room?: Id, { metaInfo, staffMenus } = currentState()) {
  // The room last asked for wins over the one last loaded, and with neither known the message's
  // own room is assumed. Compared as text, a stored 7 matches a '7' from the message.
  const shown = staffMenus.getMessageAction?.data.chatRoomId ?? staffMenus.getMessagePayload?.chat_room_id ?? room;
  return metaInfo.onScreenName === 'chat-window' && String(shown) === String(room);
}

/** A colleague has written in one of the staff's rooms. */
function takeStaffMessage({ data, title }: PushRequest) {
  if (!isStaff()) return;
  const news = innerData(data);
  const room = idIn(news.chat_room_id);
  const query = { data: { chatRoomId: room, page: 1, accessFrom: 'push-notifications' as const } };
  // The messages are fetched just for a room in view; for any other, the steps below update the
  // badge and the list alone.
  if (isRead(room)) send(staffChatActions.requestGetMessage(query));
  send(guestChatActions.setBadgeNumber(numberIn(news.resource_chat_unread)));
  send(staffChatActions.getLatestChatGroupContact(query));
  send(staffChatActions.resetTriggerGroupChat());
  send(staffChatActions.triggerGroupsChat({ dataNotifications: news }));
  send(staffChatActions.triggeredGroupsChat());
  send(staffChatActions.storeTitleGroupChat({ titleGroupChat: textIn(title) }));
  hearNews(news);
}

/**
 * Two commands feed the same live chat count, so whichever comes last sets it.
 */
export const messageCommands: Commands = {
  update_badge: refreshConversations,
  new_fulfillment: showNewRequest,
  new_message: takeStaffMessage,
  live_chat: count('unreadLiveChats'),
  unread_messages_counter: count('unreadLiveChats'),
  unread_fulfillments_counter: count('unreadFulfillments'),
};
