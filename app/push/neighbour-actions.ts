import type { Id } from '#/core/records';
import { defineActions } from '#/core/state/slice';

interface RoomQuery {
  data: { chatRoomId?: Id; page: number; accessFrom: string };
}

/**
 * What a push asks of other features. Each creator also stands in the table of the slice that answers to it, and so has
 * the same type there.
 */
export const neighbourActions = defineActions({
  requestFixedDeviceConversations: () => ({}),
  setBadgeNumber: (badgeNumber: number) => ({ badgeNumber }),

  requestGetMessage: (getMessageAction: RoomQuery) => ({ getMessageAction }),
  getLatestChatGroupContact: (latestChatGroupContactAction: RoomQuery) => ({ latestChatGroupContactAction }),
  resetTriggerGroupChat: () => ({}),
  triggerGroupsChat: (triggerGroupsChatAction: { dataNotifications: object }) => ({ triggerGroupsChatAction }),
  triggeredGroupsChat: () => ({}),
  storeTitleGroupChat: (title: string) => ({ titleGroupChat: { titleGroupChat: title } }),
  requestGetStatusMessage: (getStatusMessageAction: { data: { messageId?: Id; counter: number } }) => ({
    getStatusMessageAction,
  }),
});
