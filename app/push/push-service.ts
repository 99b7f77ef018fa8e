import { buffers, channel as openChannel } from 'redux-saga';
import { call, delay, put, race, take } from 'typed-redux-saga';
import { callBackend } from '#/core/backend/backend';
import { type Expected, record } from '#/core/backend/expected';
import { isRefusal } from '#/core/backend/response-check';
import { POST } from '#/core/backend/rest-client';
import { config } from '#/core/config';
import { appStateActions } from '#/core/launch/app-state-slice';
import { metaInfoActions } from '#/core/meta-info-slice';
import { fieldOf } from '#/core/presets';
import type { PushData } from '#/core/push/push-data';
import { getDeviceKey } from '#/platform/device/device';

interface Heard {
  newest: number;
  messages: { message: unknown }[];
}

interface Ear {
  /** Whoever has heard nothing yet listens from this moment on. */
  since: number;
  /** The last message up to which the channel has been heard. */
  last?: number;
}

/** What this device listens to. */
const channels = new Map<string, Ear>();
const changes = openChannel<true>(buffers.sliding(1));

/** What is sent while the app starts, and asks for everything else, isn't lost. */
const START = 15_000;
let startedAt = 0;

const instance_id = config.pusherBeamsInstanceId;

/** A tablet's channel is named after its id, which is no secret: its key proves that it is the one. */
function* askService<Reply>(path: string, fields: object, isExpected?: Expected<Reply>) {
  const device_key = yield* call(getDeviceKey);
  return yield* callBackend(`v5/pushes/${path}`, POST, { instance_id, device_key, ...fields }, isExpected);
}

/** Throws when the service refuses. Out of its reach, the device goes on trying on its own. */
export function* subscribe(channel: string) {
  // A build without a push service hears nothing.
  if (!instance_id) return;
  if (!channels.has(channel)) {
    const isStarting = Date.now() - startedAt < START;
    channels.set(channel, { since: isStarting ? startedAt : Date.now() });
    yield* put(changes, true);
  }
  try {
    yield* askService('subscribe', { channel });
  } catch (error) {
    if (!isRefusal(error)) return;
    yield* unsubscribe(channel);
    throw error;
  }
}

export function* unsubscribe(channel: string) {
  if (channels.delete(channel)) yield* put(changes, true);
}

/** A message that this device has been sent before; it is refused to all others. */
export function* read(id: number, ownChannels: string[]) {
  const reply = yield* askService('read', { id, channels: ownChannels }, record<{ message: PushData }>('message'));
  return reply.message;
}

/** Seconds between attempts to reach the service. */
const PAUSES = [1, 2, 5, 10, 30];

/** The network has changed, or somebody looks at the app again: what was asked before may never be answered. */
const isBack = (action: object) =>
  fieldOf(action, 'type') === metaInfoActions.isInternetAvailable.type
    ? fieldOf(action, 'internetOn') === true
    : fieldOf(action, 'type') === appStateActions.appStateChanged.type && fieldOf(action, 'appState') === 'active';

function* ask() {
  const now = Date.now();
  // Clocks differ, and are set; so a moment is told as how long ago it was: below zero, unlike a message's number.
  const heard = [...channels].map(([name, { last, since }]) => [name, last ?? Math.min(since - now, -1)]);
  return yield* askService('listen', { channels: Object.fromEntries(heard) }, record<Heard>('newest', 'messages'));
}

/** Brings each message as it comes, for as long as the app runs. The service answers when there is one, or after a while. */
export function* listen(bring: (message: unknown) => unknown) {
  channels.clear();
  startedAt = Date.now();
  let failures = 0;
  while (true) {
    if (!channels.size) yield* take(changes);
    try {
      const { heard } = yield* race({ heard: call(ask), changed: take(changes), isBack: take(isBack) });
      failures = 0;
      if (!heard) continue;
      for (const ear of channels.values()) ear.last = heard.newest;
      for (const { message } of heard.messages) yield* call(bring, message);
    } catch {
      const pause = PAUSES[failures] ?? PAUSES.at(-1) ?? 0;
      failures += 1;
      yield* race([delay(pause * 1000), take(changes), take(isBack)]);
    }
  }
}
