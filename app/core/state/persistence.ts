import { rememberEnhancer } from 'redux-remember';
import { sealedStorage, storage } from '#/platform/storage';
import { isStored, type SliceName, toText } from './kept-state';
import type { RootState } from './root';
import { currentState } from './store';

/** A build with another layout starts anew once instead of reading state that it doesn't understand. */
const LAYOUT = '3.1';
const LAYOUT_KEY = 'reducerVersion';
const PREFIX = 'primary.';

async function readLayout(keys: readonly string[]) {
  const kept = await storage.get(LAYOUT_KEY).catch(() => undefined);
  if (kept === LAYOUT) return;
  // Nothing is thrown away because the storage failed once.
  if (kept !== undefined) await storage.remove(keys);
  storage.set(LAYOUT_KEY, LAYOUT).catch(() => {});
}

/** What stands on the device. Most changes of a slice touch nothing that is kept of it. */
const onDevice = new Map<string, string | null>();

/** A storage that fails, or a key store still locked after a restart, gets these pauses before the app starts without. */
const PAUSES = [200, 800];

/** What couldn't be read. It stays as it is for the next start, unless somebody signs in or out: then it is over. */
const unread = new Set<string>();
let startedFor: unknown;

async function read(key: string, attempt = 0): Promise<string | null> {
  try {
    const text = await sealedStorage.get(key);
    onDevice.set(key, text);
    return text;
  } catch {
    const pause = PAUSES[attempt];
    if (pause === undefined) {
      unread.add(key);
      return null;
    }
    await new Promise((resolve) => setTimeout(resolve, pause));
    return read(key, attempt + 1);
  }
}

function mayOverwrite(key: string) {
  if (unread.size && currentState().account.info?.id !== startedFor) {
    for (const old of unread) onDevice.delete(old);
    unread.clear();
    flushKeptState();
  }
  return !unread.has(key);
}

/** One write after the other, so that the last state is the one that stays. */
let writes: Promise<unknown> = Promise.resolve();

function write(key: string, text: string, end?: AbortSignal) {
  if (!mayOverwrite(key)) return writes;
  const keep = async () => {
    if (end?.aborted || onDevice.get(key) === text) return;
    await sealedStorage.set(key, text);
    onDevice.set(key, text);
  };
  writes = writes.then(keep).catch(() => {});
  return writes;
}

/** Keeps across restarts what `kept-state.ts` names, until the end of the store. */
export function keepState(initialState: RootState, end?: AbortSignal) {
  const names = Object.keys(initialState) as SliceName[];
  const kept = names.filter(isStored);
  // What an earlier version wrote down of the others.
  storage.remove(names.filter((name) => !isStored(name)).map((name) => PREFIX + name)).catch(() => {});
  unread.clear();
  startedFor = undefined;
  const layoutRead = readLayout(kept.map((name) => PREFIX + name)).catch(() => {});

  return rememberEnhancer(
    {
      getItem: (key) => layoutRead.then(() => read(key)),
      setItem: (key, text) => write(key, text, end),
    },
    kept,
    {
      prefix: PREFIX,
      serialize: (slice, name) => toText(slice, name as SliceName),
      unserialize: (text, name) => {
        const initial = initialState[name as SliceName];
        try {
          const slice = { ...initial, ...JSON.parse(text) };
          if (name === 'account') startedFor = slice.info?.id;
          return slice;
        } catch {
          return initial;
        }
      },
    },
  );
}

/** Before the app restarts itself: what was changed last must be there again. */
export async function flushKeptState() {
  const state = currentState();
  for (const name of Object.keys(state) as SliceName[]) {
    if (isStored(name)) write(PREFIX + name, toText(state[name], name));
  }
  await writes;
}
