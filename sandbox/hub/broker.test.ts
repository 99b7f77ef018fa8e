/*
 * Runs real MQTT clients over WebSocket against a freshly opened server, to check who gets into a
 * room's topic and what they hear there. Before a test the guest is paired with room 345, and
 * `phone` signs in with a pass from the same hub. What arrives is collected in `heard`, while the
 * room's own `received` shows which commands reached it. `server` is shared and replaced by the
 * restart test, so `afterEach` closes whichever one is current.
 */
import { connectAsync } from 'mqtt';
import { openServer } from '../server';

const TOPIC = 'b/6/p/12/r/345/';
const OTHER = 'b/6/p/12/r/346/';

let server: Awaited<ReturnType<typeof openServer>>;
beforeEach(async () => {
  server = await openServer();
  server.hotel.hub.pair('guest', 345);
});
afterEach(() => server.close());

async function phone(name: string, token = server.hotel.hub.issuePass('guest', name)?.message.token) {
  const login = { clientId: name, username: name, password: token };
  // With no reconnecting and no retries (the `false` below), a refused phone rejects at once and a
  // closed one stays closed.
  const options = { ...login, reconnectPeriod: 0, timerVariant: 'native' } as const;
  const client = await connectAsync(`${server.url.replace('http', 'ws')}/mqtt`, options, false);
  const heard: string[] = [];
  client.on('message', (_topic, payload) => heard.push(JSON.parse(payload.toString()).d));
  return Object.assign(client, { heard });
}

it('lets several phones into their room, where each hears the others and the room', async () => {
  const [one, other] = await Promise.all([phone('one'), phone('other')]);
  await other.subscribeAsync(`${TOPIC}#`, { qos: 1 });
  // light-2 starts OFF, so TOGGLE is answered with ON; the other phone hears the command first,
  // then the answer.
  await one.publishAsync(TOPIC, JSON.stringify({ id: 'one', d: 'POWER light-2 TOGGLE' }));
  await vi.waitFor(() => expect(other.heard).toEqual(['POWER light-2 TOGGLE', 'POWER light-2 ON']));
});

it('knows its phones again after a restart', async () => {
  const pass = server.hotel.hub.issuePass('guest', 'one');
  await server.close();
  server = await openServer();
  // The new hub has no pairing to issue a pass from, so the old token has to be handed over;
  // `check` rebuilds the pairing from it.
  const client = await phone('one', pass?.message.token);
  await client.subscribeAsync(`${TOPIC}#`, { qos: 1 });
  expect(server.hotel.hub.roomOf('guest')).toBe(345);
});

it.each([
  ['unknown', () => 'guess'],
  [
    'revoked',
    () => {
      const pass = server.hotel.hub.issuePass('guest', 'one');
      server.hotel.hub.unpair('guest');
      return pass?.message.token;
    },
  ],
  [
    'expired',
    () => {
      const pass = server.hotel.hub.issuePass('guest', 'one');
      // A pass must expire later than now, so the exact second of its expiry is already too late.
      // Faking nothing but Date leaves the client's timers running.
      vi.useFakeTimers({ toFake: ['Date'], now: Number(pass?.message.expiry) * 1000 });
      return pass?.message.token;
    },
  ],
])('refuses an %s pass', async (_, token) => {
  await expect(phone('one', token())).rejects.toThrow('Not authorized');
  vi.useRealTimers();
});

it('keeps a phone out of every other room, and out of its own once it has left', async () => {
  const client = await phone('one');
  for (const topic of [`${OTHER}#`, '#', 'b/#']) await expect(client.subscribeAsync(topic)).rejects.toThrow();
  // Listens before publishing, since the connection may close before the next await is over.
  const isClosed = new Promise((resolve) => client.once('close', () => resolve(true)));
  await client.publishAsync(OTHER, JSON.stringify({ d: 'POWER light-2 ON' }));
  expect(await isClosed).toBe(true);
  expect(server.hotel.hub.room(346).received).toEqual([]);

  const again = await phone('one');
  const isOut = new Promise((resolve) => again.once('close', () => resolve(true)));
  server.hotel.hub.unpair('guest');
  expect(await isOut).toBe(true);
});

it('can be slow, and lose what it is sent', async () => {
  const client = await phone('one');
  await client.subscribeAsync(`${TOPIC}#`);
  const room = server.hotel.hub.room(345);
  // The first command uses up the one loss, so `received` holds just the second.
  Object.assign(room, { losses: 1, delay: 20 });
  const send = (d: string) => client.publishAsync(TOPIC, JSON.stringify({ d }));
  await send('POWER light-2 ON');
  await send('POWER light-4 ON');
  await vi.waitFor(() => expect(client.heard.at(-1)).toBe('POWER light-4 ON'));
  expect(room.received).toEqual(['POWER light-4 ON']);
});
