import { findNodeByType, type GuestServiceNode } from '#/core/service-tree';
import { currentState } from '#/core/state/store';

const groupChats = ({ property, staffMenus } = currentState()) =>
  staffMenus.triggerGroupsChatAction?.dataNotifications?.resource_chat_unread ??
  property.info?.resource_chat_unread ??
  0;

/** How much waits behind a node: open requests, unread messages. */
export function badgeNumber({ node_type }: Pick<GuestServiceNode, 'node_type'>, state = currentState()) {
  const { open_fulfillments = 0, live_chat_messages = 0 } = state.account.info?.unread_numbers ?? {};
  if (node_type === 'fulfillment_table') return open_fulfillments;
  if (node_type === 'live_chat_table') return live_chat_messages;
  return node_type === 'group_chat' ? groupChats(state) : 0;
}

/** The same for a row, which may have the group chat somewhere inside. */
export const rowBadgeNumber = (row: GuestServiceNode, state = currentState()) =>
  row.node_type === 'lobby_row' && 'id' in findNodeByType(row, 'group_chat')
    ? groupChats(state)
    : badgeNumber(row, state);
