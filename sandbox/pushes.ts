import { EventEmitter, once } from 'node:events';
import { Hono } from 'hono';
import type { Id } from '#/core/records';
import type { Person } from './data/people';
import type { Hotel } from './hotel';
import { type Fields, refuse } from './http';
import { authorize } from './sessions';

/** What a push says: what it asks the app to do, and what a person reads of it. */
export interface PushMessage {
  command?: string;
  title?: string;
  body?: string;
  [field: string]: unknown;
}

interface Sent {
  /** Later ones have higher numbers, also after the hotel was closed. */
  id: number;
  channel: string;
  message: PushMessage;
}

const KEPT = 500;
/** So long a device waits for a message before it asks again, which takes it a moment. */
const PATIENCE = 20_000;
const A_MOMENT = 5000;

const USER = 'mobile_user_';
const DEVICE = 'mobile_device_';

export const deviceChannel = (uid: string) => `${DEVICE}${uid.replace(/[^a-z0-9]/gi, '')}`;

/** Calls phones and tablets, each through its own channel or that of whoever is signed in on it. */
export function createPushes() {
  const events = new EventEmitter<{ sent: [Sent] }>().setMaxListeners(0);
  const sent: Sent[] = [];
  /** When somebody last listened to a channel. */
  const listened = new Map<string, number>();
  const newest = () => Math.max(sent.at(-1)?.id ?? 0, Date.now() - 1);

  function send(channel: string, message: PushMessage) {
    const call = { id: newest() + 1, channel, message };
    sent.push(call);
    sent.splice(0, sent.length - KEPT);
    events.emit('sent', call);
    return call;
  }

  return {
    events,
    newest,
    /** What has been sent to these channels, each since the given message. */
    since(channels: Map<string, number>) {
      for (const channel of channels.keys()) listened.set(channel, Date.now());
      return sent.filter(({ id, channel }) => id > (channels.get(channel) ?? Number.POSITIVE_INFINITY));
    },
    /** The latest first. */
    last: (count: number) => sent.slice(-count).reverse(),
    find: (id: number) => sent.find((call) => call.id === id),
    /** The channels at whose other end somebody is. */
    heard: () => [...listened].filter(([, at]) => Date.now() - at < PATIENCE + A_MOMENT).map(([channel]) => channel),
    send,
    toUser: (userId: Id, message: PushMessage) => send(`${USER}${userId}`, message),
    toDevice: (uid: string, message: PushMessage) => send(deviceChannel(uid), message),
  };
}

export type Pushes = ReturnType<typeof createPushes>;

/** A device subscribes to its channels, and then asks again and again what they bring. */
export function pushRoutes(hotel: Hotel) {
  /** A name alone lets nobody hear what is meant for somebody else. */
  function mayHear(channel: string, { device_key }: Fields, person?: Person) {
    if (!channel.startsWith(DEVICE)) return person !== undefined && channel === `${USER}${person.info.id}`;
    const tablet = hotel.tablets.all().find(({ uid }) => deviceChannel(uid) === channel);
    return !tablet?.key || tablet.key === device_key;
  }

  return new Hono()
    .post('/v5/pushes/subscribe', async (c) => {
      const { fields, person, refusal } = await authorize(hotel, c, ['channel']);
      if (refusal) return refusal;
      if (!mayHear(String(fields.channel), fields, person)) return refuse(c, 403, 'This channel is somebody else’s');
      return c.json({});
    })
    .post('/v5/pushes/read', async (c) => {
      const { fields, person, refusal } = await authorize(hotel, c, ['id', 'channels']);
      if (refusal) return refusal;
      const call = hotel.pushes.find(Number(fields.id));
      const isTheirs =
        call && mayHear(call.channel, fields, person) && (fields.channels as string[]).includes(call.channel);
      return isTheirs ? c.json({ message: call.message }) : refuse(c, 404, 'There is no such message');
    })
    .post('/v5/pushes/listen', async (c) => {
      const { fields, person, refusal } = await authorize(hotel, c, ['channels']);
      if (refusal) return refusal;
      const { events, newest, since } = hotel.pushes;
      // The last message that was heard, or how many milliseconds ago somebody began to listen.
      const asked = Object.entries(fields.channels as Record<string, number>);
      const heard = asked.map(([channel, last]) => [channel, last > 0 ? last : newest() + last] as const);
      const channels = new Map(heard.filter(([channel]) => mayHear(channel, fields, person)));
      const end = AbortSignal.any([c.req.raw.signal, AbortSignal.timeout(PATIENCE)]);
      while (!since(channels).length && !end.aborted) await once(events, 'sent', { signal: end }).catch(() => {});
      return c.json({ newest: newest(), messages: since(channels) });
    });
}
