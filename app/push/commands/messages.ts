import { accountActions } from '#/account/account-slice';
import { guestChatActions } from '#/chat/guest/guest-chat-slice';
import { staffChatActions } from '#/chat/staff/staff-chat-slice';
import { isFixedDevice } from '#/core/meta-info-slice';
import type { PushRequest } from '#/core/push/push-handlers';
import { isStaff } from '#/core/roles';
import { currentState } from '#/core/state/store';
import { openMyRequest } from '#/navigation/navigation-service';
import { idIn, innerData, numberIn, textIn } from '../push-data';
import { type Commands, send } from './command';

function refreshConversations() {
  if (isFixedDevice()) send(guestChatActions.requestFixedDeviceConversations());
  else if (!currentState().smooch.fetching) send(guestChatActions.requestConversations());
}

function showNewRequest() {
  send(accountActions.requestMyHistory());
  openMyRequest(undefined);
}

const countChats = ({ data }: PushRequest) =>
  send(accountActions.setUnreadNumbers({ unreadLiveChats: numberIn(data.size) }));

/** A colleague has written in one of the staff's rooms. */
function takeStaffMessage({ data, title }: PushRequest) {
  if (!isStaff()) return;
  const news = innerData(data);
  const room = idIn(news.chat_room_id);
  const query = { data: { chatRoomId: room, page: 1, accessFrom: 'push-notifications' as const } };
  if (currentState().metaInfo.onScreenName === 'chat-window') send(staffChatActions.requestGetMessage(query));
  send(guestChatActions.setBadgeNumber(numberIn(news.resource_chat_unread)));
  send(staffChatActions.getLatestChatGroupContact(query));
  send(staffChatActions.resetTriggerGroupChat());
  send(staffChatActions.triggerGroupsChat({ dataNotifications: news }));
  send(staffChatActions.triggeredGroupsChat());
  send(staffChatActions.storeTitleGroupChat({ titleGroupChat: textIn(title) }));
}

export const messageCommands: Commands = {
  update_badge: refreshConversations,
  new_fulfillment: showNewRequest,
  new_message: takeStaffMessage,
  live_chat: countChats,
  unread_messages_counter: countChats,
  unread_fulfillments_counter: ({ data }) =>
    send(accountActions.setUnreadNumbers({ unreadFulfillments: numberIn(data.size) })),
};
