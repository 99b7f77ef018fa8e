import { call, put } from 'typed-redux-saga';
import { isStaff } from '#/core/roles';
import { currentState } from '#/core/state/store';
import { platformName } from '#/platform/device/device';
import { showIconBadge } from '#/platform/kits/icon-badge';
import { type Conversation, guestChatActions, unreadIn } from './guest-chat-slice';

/** What staff have to see to: requests, guests' chats, and their own group chats. */
function staffCount({ account, property, staffMenus } = currentState()) {
  const { open_fulfillments = 0, live_chat_messages = 0 } = account.info?.unread_numbers ?? {};
  const told = staffMenus.triggerGroupsChatAction?.dataNotifications?.resource_chat_unread;
  const inGroups = Number.parseInt(String(told ?? property.info?.resource_chat_unread ?? 0), 10);
  return open_fulfillments + live_chat_messages + (inGroups || 0);
}

/** The number at the app's icon. On Android it goes away as soon as a guest chat list has nothing unread. */
export function setIconBadge({ badgeNumber = 0 }: { badgeNumber?: number }) {
  const isRemoved = platformName === 'android' && !badgeNumber;
  return showIconBadge(isRemoved ? 0 : isStaff() ? staffCount() : badgeNumber || 0);
}

export function* countUnread(conversations: readonly Conversation[]) {
  const unread = unreadIn(conversations);
  yield* call(setIconBadge, { badgeNumber: unread });
  yield* put(guestChatActions.setCountMessage(unread));
}
