import { type Context, Hono } from 'hono';
import { cors } from 'hono/cors';
import type { Id } from '#/core/records';
import { answerTo, welcome } from './data/chats';
import { hotels } from './data/hotels';
import { speak } from './data/nodes';
import type { Hotel } from './hotel';
import { fieldsOf } from './http';
import type { Pushes } from './pushes';
import { authorizeUser } from './sessions';
import { readSigned, sign } from './signed';

/** How long the front desk takes to answer, in milliseconds. */
const ANSWERS_AFTER = 2000;
/** Then the hotel answers by itself again. */
const DESK_LEFT_AFTER = 15_000;
const PAGE = 50;
const DAY = 86_400_000;

/** The chat service's name for a hotel's chat; the brand's own has no hotel. */
export const chatIdOf = (propertyId?: Id) => `solvera-chat${propertyId ? `-${propertyId}` : ''}`;

/** Each platform knows the same chat by a name of its own. */
export const chatIdsOf = (propertyId?: Id) => {
  const id = chatIdOf(propertyId);
  return { smooch_app_id: id, smooch_integrations: { android_id: `${id}-android`, ios_id: `${id}-ios` } };
};
const plainId = (id = '') => id.replace(/-(android|ios)$/, '');

/** Opens one guest's conversation in one chat. */
export const chatToken = (userId: Id, propertyId?: Id) => sign({ chat: chatIdOf(propertyId), user: String(userId) });

interface Message {
  id: string;
  role: 'appUser' | 'appMaker';
  name?: string;
  type: 'text';
  text: string;
  /** Seconds since 1970. */
  received: number;
}

interface Talk {
  chat: string;
  userId: Id;
  /** The oldest first. */
  messages: Message[];
  unread: number;
}

/** The outside service that carries what guests and hotels write to each other. */
export function createGuestChat(pushes: Pushes) {
  const talks = new Map<string, Talk>();

  /** A guest of the first hotel finds its welcome of yesterday. */
  function begin(chat: string, userId: Id) {
    const talk: Talk = { chat, userId, messages: [], unread: 0 };
    const house = hotels(speak('en')).find(({ id }) => chatIdOf(id) === chat);
    if (house?.id === 12) write(talk, 'appMaker', welcome(house.name, speak('en')), 'Samir', Date.now() - DAY);
    return talk;
  }

  function talkOf(chat: string, userId: Id) {
    const key = `${chat} ${userId}`;
    const talk = talks.get(key) ?? begin(chat, userId);
    talks.set(key, talk);
    return talk;
  }

  /** No two messages have the same time. */
  function write({ messages }: Talk, role: Message['role'], text: string, name?: string, time = Date.now()) {
    const last = messages.at(-1)?.received ?? 0;
    const received = Math.max(time, Math.round(last * 1000) + 1) / 1000;
    const message: Message = { id: crypto.randomUUID(), role, name, type: 'text', text, received };
    messages.push(message);
    return message;
  }

  /** When somebody at the front desk last had the guests' chats in front of them. */
  let seenAt = 0;

  return {
    talkOf,
    /** Those in which a guest has written, the last one first; for whoever now answers them. */
    openDesk() {
      seenAt = Date.now();
      const lastOf = ({ messages }: Talk) => messages.at(-1)?.received ?? 0;
      const hasAsked = ({ messages }: Talk) => messages.some(({ role }) => role === 'appUser');
      return [...talks.values()].filter(hasAsked).toSorted((a, b) => lastOf(b) - lastOf(a));
    },
    isDeskTaken: () => Date.now() - seenAt < DESK_LEFT_AFTER,
    /** A guest writes. */
    ask: (chat: string, userId: Id, text: string, time?: number) =>
      write(talkOf(chat, userId), 'appUser', text, undefined, time),
    /** The hotel writes, and calls the guest's phone. */
    answer(chat: string, userId: Id, text: string, name = 'Samir', time?: number) {
      const talk = talkOf(chat, userId);
      talk.unread += 1;
      const message = write(talk, 'appMaker', text, name, time);
      pushes.toUser(userId, {
        command: 'update_badge',
        title: hotels(speak('en')).find(({ id }) => chatIdOf(id) === chat)?.name ?? 'Solvera Hotels',
        body: text,
        smooch_user_id: String(userId),
        smooch_integration_id: chat,
      });
      return message;
    },
    /** Those who have written to a hotel, or have been written to. */
    hasBegun: (chat: string, userId: Id) => (talks.get(`${chat} ${userId}`)?.messages.length ?? 0) > 0,
  };
}

export type GuestChat = ReturnType<typeof createGuestChat>;

/** The chats that the backend lists for a guest: the first hotel's, and those that have begun. */
export const guestChatRoutes = (hotel: Hotel) =>
  new Hono().get('/v4/smooch_app_tokens', async (c) => {
    const { fields, person, refusal } = await authorizeUser(hotel, c, ['brand_id']);
    if (refusal) return refusal;
    const { id: userId } = person.info;
    const chats = hotels(speak(fields.language))
      .filter(({ id }) => id === 12 || hotel.guestChat.hasBegun(chatIdOf(id), userId))
      .map(({ id, name, icon }) => {
        const last = hotel.guestChat.talkOf(chatIdOf(id), userId).messages.at(-1);
        return {
          company_id: 5,
          brand_id: 6,
          property_id: id,
          hotel_name: name,
          hotel_icon: icon,
          brand_system_icon: icon,
          ...chatIdsOf(id),
          smooch_user_jwt: chatToken(userId, id),
          last_message_body: last?.text ?? '',
          last_message_received_at: Math.floor(last?.received ?? 0),
        };
      });
    return c.json(chats);
  });

/** The service itself, as the app talks to it. */
export function chatService(hotel: Hotel) {
  const { guestChat } = hotel;

  function talkFor(c: Context) {
    const { app, user = '' } = c.req.param();
    const token = readSigned<{ chat: string; user: string }>(c.req.header('authorization')?.replace('Bearer ', ''));
    const chat = plainId(app);
    return token?.chat === chat && token.user === user ? { chat, user, talk: guestChat.talkOf(chat, user) } : undefined;
  }
  const refuse = (c: Context) => c.json({ error: { code: 'unauthorized' } }, 401);

  return new Hono()
    .use(cors())
    .use(hotel.troubles.meet)
    .get('/v1.1/apps/:app/appUsers/:user/messages', (c) => {
      const found = talkFor(c);
      if (!found) return refuse(c);
      const { messages, unread } = found.talk;
      const before = Number(c.req.query('before') ?? Number.POSITIVE_INFINITY) / 1000;
      const earlier = messages.filter(({ received }) => received < before);
      return c.json({ messages: earlier.slice(-PAGE).reverse(), conversation: { unreadCount: unread } });
    })
    .post('/v1.1/apps/:app/appUsers/:user/messages', async (c) => {
      const found = talkFor(c);
      if (!found) return refuse(c);
      const { role, text } = await fieldsOf(c);
      if (role !== 'appUser' || typeof text !== 'string' || !text.trim()) return c.json({ error: {} }, 400);
      const { chat, user } = found;
      const say = speak(c.req.header('accept-language')?.slice(0, 2));
      console.log(`Guest ${user} writes: ${text}`);
      if (!guestChat.isDeskTaken())
        setTimeout(() => guestChat.answer(chat, user, answerTo(text, say)), ANSWERS_AFTER).unref();
      return c.json({ message: guestChat.ask(chat, user, text) }, 201);
    })
    .post('/v1.1/apps/:app/appusers/:user/conversation/read', (c) => {
      const found = talkFor(c);
      if (!found) return refuse(c);
      found.talk.unread = 0;
      return c.json({});
    });
}
