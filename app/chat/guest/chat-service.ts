import { RequestFailure } from '#/core/backend/response-check';
import { execute, GET, type Method, POST } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import type { GuestMessage } from './window/thread';

/** Milliseconds that the chat service gets for an answer. */
const TIMEOUT = 30_000;

/** One guest's place in one chat of the service, with what opens it. */
export interface ChatAccess {
  appId: string;
  userId: string;
  token?: string | null;
}

interface SentMessage {
  id?: string;
  /** The guest's own are an "appUser"'s. */
  role?: string;
  name?: string;
  text?: string;
  /** Seconds since 1970. */
  received?: number;
}

export interface MessagesReply {
  /** The newest first. */
  messages?: SentMessage[];
  conversation?: { unreadCount?: number };
}

/** Answers what the chat service says; throws whatever is no such answer. The token goes nowhere else. */
async function ask<Reply extends object>(
  { appId, userId, token }: ChatAccess,
  method: Method,
  place: `${'appUsers' | 'appusers'}/${string}`,
  body?: object,
): Promise<Reply> {
  if (!config.smoochBackendUrl) throw new RequestFailure('');
  const path = place.replace('/', `/${encodeURIComponent(userId)}/`);
  const { ok, status, data, problem } = await execute(
    `${config.smoochBackendUrl}v1.1/apps/${encodeURIComponent(appId)}/${path}`,
    method,
    body,
    { skipPinning: true, timeout: TIMEOUT },
    { authorization: `Bearer ${token}` },
  );
  if (!ok) throw new RequestFailure(problem ?? '', status, data);
  if (data && typeof data !== 'object') throw new RequestFailure('', status, data);
  return (data ?? {}) as Reply;
}

/** The last messages before a time, with how many of all are unread. */
export const fetchMessages = (access: ChatAccess, before = Date.now()) =>
  ask<MessagesReply>(access, GET, 'appUsers/messages', { before });

export const sendText = (access: ChatAccess, text: string) =>
  ask<{ message?: SentMessage }>(access, POST, 'appUsers/messages', { role: 'appUser', type: 'text', text });

export const markRead = (access: ChatAccess) => ask(access, POST, 'appusers/conversation/read');

/** What can be shown of the messages. */
export const readMessages = (messages: readonly SentMessage[] = [], userId = ''): GuestMessage[] =>
  messages.flatMap(({ id, role, name, text, received }) => {
    if (typeof text !== 'string' || !text || typeof received !== 'number') return [];
    const isOwn = role === 'appUser';
    return {
      _id: id ?? `${received} ${role} ${text}`,
      text,
      createdAt: received * 1000,
      user: { _id: isOwn ? userId : 'hotel', name: isOwn ? undefined : name },
    };
  });
