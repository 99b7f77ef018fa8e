import type { Id } from '#/core/records';

/** What a window tells the list that it was opened from. */
export interface RoomChange {
  chatRoomId: Id;
  unreadMessage?: number;
  mute?: 'true' | 'false';
}

export interface ChatWindowParams {
  /** The room; nothing while two people have none yet. */
  itemId?: Id;
  contactId?: Id;
  /** The title. */
  groupName?: string;
  /** The list that it was opened from is asked for again when it closes. */
  fromScreen?: 'Group' | 'Contact';
  onGoBack?: (change: RoomChange) => void;
  /** Something was written at this time, in Unix seconds. */
  updateTimeStamp?: (written: { timestamp: number; chatRoomId: Id }) => void;
}
