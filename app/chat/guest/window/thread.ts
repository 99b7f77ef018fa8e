import type { ListedMessage } from '#/chat/window/message-rows';
import type { Id } from '#/core/records';

export interface GuestMessage extends ListedMessage {
  text: string;
}

/** A message that the guest has written and the hotel hasn't confirmed. */
export interface UnsentMessage extends GuestMessage {
  /** Nobody tries to send one that failed, until the guest asks for it. */
  status: 'sending' | 'failed';
  /** The time of the newest message before it went out: if it arrived all the same, it did so later. */
  since?: number;
}

/** One conversation, as far as it has been read. */
export interface Thread {
  userId: string;
  /** Nothing for the brand's own chat. */
  propertyId?: Id;
  /** Opens it at the chat service. */
  token?: string | null;
  /** The newest first. */
  messages: readonly GuestMessage[];
  unsent: readonly UnsentMessage[];
  /** What the guest was writing. */
  draft?: string;
  /** What the hotel says first to a guest who comes from a page of its menu. */
  greeting?: GuestMessage;
  /** Its newest messages are on their way since it was opened. */
  isOpening?: boolean;
  /** The chat service has answered. */
  isRead?: boolean;
  /** The first message ever is among them. */
  hasOldest?: boolean;
  isLoadingOlder?: boolean;
  /** Why the last look for messages came to nothing. */
  error?: string | null;
}

export const newThread = (userId: string): Thread => ({ userId, messages: [], unsent: [] });

/** Two may have come within the same second. */
const hasArrived = ({ text, since }: UnsentMessage, { createdAt, text: other }: GuestMessage) =>
  since !== undefined && createdAt >= since && text === other;

/** An answer may get lost: what counted as unsent has arrived when it turns up at the chat service. */
function stillUnsent({ unsent, userId }: Thread, fresh: readonly GuestMessage[]) {
  const own = fresh.filter(({ user }) => user._id === userId);
  const left = unsent.filter((message) => {
    const at = own.findIndex((other) => hasArrived(message, other));
    if (at >= 0) own.splice(at, 1);
    return at < 0;
  });
  return left.length === unsent.length ? unsent : left;
}

function unknownOf({ messages }: Thread, sent: readonly GuestMessage[]) {
  const known = new Set(messages.map(({ _id }) => _id));
  return sent.filter(({ _id }) => !known.has(_id));
}

/** Each message once, in order. */
export function addMessages(thread: Thread, sent: readonly GuestMessage[]): Thread {
  const fresh = unknownOf(thread, sent);
  if (!fresh.length) return thread;
  return { ...thread, messages: [...fresh, ...thread.messages].sort((a, b) => b.createdAt - a.createdAt) };
}

/** With what was written before; nothing new among it, and the conversation begins with what is there. */
export function withOlder(thread: Thread, older: readonly GuestMessage[]): Thread {
  const fresh = unknownOf(thread, older);
  return { ...thread, messages: [...thread.messages, ...fresh], hasOldest: !fresh.length };
}

/**
 * The conversation with its newest messages. Where they don't reach back to those that are known, these go: what lies
 * between would be missed, and is read again when somebody looks for it.
 */
export function withNewest(thread: Thread, newest: readonly GuestMessage[]): Thread {
  const fresh = unknownOf(thread, newest);
  if (!fresh.length) return thread;
  const [last] = thread.messages;
  const isCutOff = last && fresh.every(({ createdAt }) => createdAt > last.createdAt) && fresh.length === newest.length;
  const held = isCutOff ? { ...thread, messages: [], hasOldest: false } : thread;
  return { ...addMessages(held, fresh), unsent: stillUnsent(thread, fresh) };
}

export const withoutUnsent = (thread: Thread, id: unknown): Thread => ({
  ...thread,
  unsent: thread.unsent.filter(({ _id }) => _id !== id),
});

export const withUnsent = (thread: Thread, id: unknown, change: Partial<UnsentMessage>): Thread => ({
  ...thread,
  unsent: thread.unsent.map((message) => (message._id === id ? { ...message, ...change } : message)),
});

/** What the window shows: what hasn't arrived stays at the end, where the guest finds it. */
export function shownMessages({ messages, unsent, greeting }: Thread): readonly (GuestMessage | UnsentMessage)[] {
  if (!greeting) return [...unsent, ...messages];
  const isAbove = ({ createdAt }: GuestMessage) => createdAt <= greeting.createdAt;
  const below = messages.findIndex(isAbove);
  const at = below < 0 ? messages.length : below;
  return [...unsent, ...messages.slice(0, at), greeting, ...messages.slice(at)];
}

/** How much the hotel has written since a message. */
export const countSince = ({ messages, userId }: Thread, last?: GuestMessage) =>
  messages.filter(({ createdAt, user }) => createdAt > (last?.createdAt ?? 0) && user._id !== userId).length;
