import type { Id } from '#/core/records';

/** What every message has, whoever carries it. */
export interface ListedMessage {
  _id: Id;
  /** Milliseconds since 1970. */
  createdAt: number;
  user: { _id?: Id; name?: string; avatar?: string };
}

const startOfDay = (time: number) => new Date(time).setHours(0, 0, 0, 0);

export const isSamePerson = (one?: Id, other?: Id) => one != null && other != null && String(one) === String(other);

/** How a message stands to the one above it. */
export function placeBelow(message: ListedMessage, above?: ListedMessage) {
  const startsDay = !above || startOfDay(above.createdAt) !== startOfDay(message.createdAt);
  return { startsDay, isFollowing: !startsDay && isSamePerson(above?.user._id, message.user._id) };
}

const DAY = 86_400_000;

/** By how many days a time lies back; a night may be an hour shorter or longer. */
export const daysAgo = (time: number, now = Date.now()) => Math.round((startOfDay(now) - startOfDay(time)) / DAY);
