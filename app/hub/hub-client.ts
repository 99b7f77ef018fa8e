import type { MqttClient } from 'mqtt';
import { currentState, getStore } from '#/core/state/store';
import { isBrowser } from '#/platform/device/device';
import { randomUUID } from '#/platform/random';
import { type HubConnection, hubActions } from './hub-slice';
import { hubPlace, openTransport } from './hub-transport';

const KEEPALIVE = 5;
/** For a whole attempt: the pass, the address and the connection. */
const CONNECT_TIMEOUT = 30_000;
const SUBSCRIBE_TIMEOUT = 5000;

interface Link {
  topic: string;
  /** This device among those in the room. */
  id: string;
  client: MqttClient;
}

/** Two windows of one browser are two devices to the hub, or they would throw each other out. */
const windowName = randomUUID();

/** Everybody in the room reads this device's name: it says nothing, and opens nothing. */
function ownName() {
  if (isBrowser) return windowName;
  const kept = currentState().hub.deviceName;
  if (kept) return kept;
  const name = randomUUID();
  getStore()?.dispatch(hubActions.setDeviceName(name));
  return name;
}

/** The only connection; the last `connect` decides which. */
let link: Link | undefined;
let newest = 0;

function report(state: HubConnection) {
  if (state === 'CONNECTED') getStore()?.dispatch(hubActions.onHubStateConnected());
  getStore()?.dispatch(hubActions.onHubState(state));
}

/** The command text in a message from somebody else in the room. */
export function commandFrom(payload: string, ownId: string) {
  try {
    const { id, d } = JSON.parse(payload) ?? {};
    return id !== ownId && typeof d === 'string' ? d : undefined;
  } catch {
    return undefined;
  }
}

const opened = (client: MqttClient) =>
  new Promise<void>((resolve, reject) => {
    client.once('connect', () => resolve());
    client.on('error', reject);
    client.once('close', () => reject(new Error('The connection was closed')));
  });

function within<Result>(limit: number, work: Promise<Result>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const timeout = new Promise<never>((_, reject) => {
    timer = setTimeout(reject, limit, new Error('No answer'));
  });
  return Promise.race([work, timeout]).finally(() => clearTimeout(timer));
}

export function disconnect() {
  newest += 1;
  const last = link;
  link = undefined;
  last?.client.end(true);
  report('DISCONNECTED');
}

/** True once the room can be heard. */
async function openLink(isOvertaken: () => boolean) {
  const place = hubPlace();
  const [mqtt, { url, ...login }] = await Promise.all([import('mqtt'), openTransport(place)]);
  if (isOvertaken()) return false;

  report('CONNECTING');
  const id = ownName();
  const client = mqtt.connect(url, {
    ...login,
    clientId: id,
    clean: true,
    protocolVersion: 4,
    keepalive: KEEPALIVE,
    connectTimeout: CONNECT_TIMEOUT,
    // A new connection takes a newly signed address, so the worker opens it.
    reconnectPeriod: 0,
    // A tap that can't be sent now must not switch a lamp minutes later.
    queueQoSZero: false,
    timerVariant: 'native',
    transformWsUrl: () => url,
  });
  link = { topic: place.topic, id, client };
  client.once('close', () => isOvertaken() || disconnect());
  client.on('message', (_topic, payload) => {
    const command = commandFrom(payload.toString(), id);
    if (command !== undefined) getStore()?.dispatch(hubActions.onHubMsg(command));
  });
  await opened(client);
  await within(SUBSCRIBE_TIMEOUT, client.subscribeAsync(`${place.topic}#`, { qos: 1 }));
  if (isOvertaken()) return false;
  report('CONNECTED');
  return true;
}

/** Opens the way to the paired room's hub in place of any other. */
export async function connect() {
  disconnect();
  const own = newest;
  const isOvertaken = () => own !== newest;
  try {
    return await within(CONNECT_TIMEOUT, openLink(isOvertaken));
  } catch {
    if (!isOvertaken()) disconnect();
    return false;
  }
}

/** False also for a connection that went silent while the device slept. */
export const isConnected = () =>
  Boolean(link?.client.connected && Date.now() < link.client.keepaliveManager?.keepaliveTimeoutTimestamp);

/** Sends a command text once; false when it didn't go out. */
export async function send(text: string) {
  if (!link) report('DISCONNECTED');
  if (!link || !isConnected()) return false;
  const { client, id, topic } = link;
  report('ACTIVITY');
  try {
    await client.publishAsync(topic, JSON.stringify({ id, d: text }));
    if (link?.client === client) report('CONNECTED');
    return true;
  } catch {
    if (link?.client === client) disconnect();
    return false;
  }
}
