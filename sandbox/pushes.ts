import { EventEmitter } from 'node:events';
import type { Id } from '#/core/records';

/** What a push says: what it asks the app to do, and what a person reads of it. */
export interface PushMessage {
  command?: string;
  title?: string;
  body?: string;
  [field: string]: unknown;
}

/** Calls phones and tablets, each through its own channel or that of whoever is signed in on it. */
export function createPushes() {
  const events = new EventEmitter<Record<string, [PushMessage]>>().setMaxListeners(0);
  const send = (channel: string, message: PushMessage) => events.emit(channel, message);
  return {
    /** Each channel's messages, by its name. */
    events,
    send,
    toUser: (userId: Id, message: PushMessage) => send(`mobile_user_${userId}`, message),
    toDevice: (uid: string, message: PushMessage) => send(`mobile_device_${uid.replace(/[^a-z0-9]/gi, '')}`, message),
  };
}

export type Pushes = ReturnType<typeof createPushes>;
