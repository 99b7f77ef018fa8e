import { accountActions } from '#/account/account-slice';
import { createStore } from '#/core/state/create-store';
import { isStored } from '#/core/state/kept-state';
import { initialState, type RootState } from '#/core/state/root';
import { setMockStore } from '#/core/state/store';
import type { Hotel } from '../../sandbox/hotel';
import { serveInProcess } from '../../sandbox/in-process';
import type { PushMessage } from '../../sandbox/pushes';

/** Two people whom the hotel knows, as they sign in. */
export const guest = { provider: 'email', email: 'guest@example.com', password: 'Guest-2027' } as const;
export const staff = { provider: 'email', email: 'staff@example.com', password: 'Staff-2027' } as const;

type Changes = { [Slice in keyof RootState]?: Partial<RootState[Slice]> };

/** What no device keeps, the app holds from the start. */
const holding = (changes: Changes) =>
  Object.fromEntries(
    Object.entries(initialState).map(([name, slice]) => [
      name,
      isStored(name as keyof RootState) ? slice : { ...slice, ...changes[name as keyof RootState] },
    ]),
  ) as RootState;

function keepOnDevice(kept: Changes) {
  localStorage.setItem('reducerVersion', '3.1');
  for (const [name, slice] of Object.entries(kept)) localStorage.setItem(`primary.${name}`, JSON.stringify(slice));
}

/** Long enough for what can happen without a further answer. */
export async function aMoment() {
  for (let turn = 0; turn < 20; turn++) await new Promise(setImmediate);
}

/** Holds back the hotel's next answer from a path until it is let go. */
function holdBack(hotel: Hotel, path: string) {
  const { fetch } = hotel;
  let release: (() => void) | undefined;
  hotel.fetch = async (request) => {
    const answer = await fetch(request);
    if (request.url.includes(path) && !release) await new Promise<void>((resolve) => (release = resolve));
    return answer;
  };
  return {
    asked: () => vi.waitFor(() => expect(release).toBeDefined()),
    letGo() {
      release?.();
      return aMoment();
    },
  };
}

/**
 * The app without its screens: the real store with every worker, on the hotel's own code. It finds a new device, one
 * with the given state on it, or 'as left' the one of the app opened before. End it with `close`.
 */
export function openApp(device: Changes | 'as left' = {}, backend = serveInProcess()) {
  if (device !== 'as left') {
    localStorage.clear();
    if (Object.keys(device).length) keepOnDevice(device);
  }
  const end = new AbortController();
  const { store, workers } = createStore(end.signal, device === 'as left' ? initialState : holding(device));

  /** Waits until the state is as expected; the test's own time-out ends a wait in vain. */
  const until = (isReached: (state: RootState) => unknown) =>
    new Promise<RootState>((resolve) => {
      const look = () => {
        if (!isReached(store.getState())) return;
        stop();
        resolve(store.getState());
      };
      const stop = store.subscribe(look);
      queueMicrotask(look);
    });

  return {
    backend,
    requests: backend.requests,
    store,
    state: store.getState,
    dispatch: store.dispatch,
    until,
    holdBack: (path: string) => holdBack(backend.hotel, path),
    /** Calls whoever is signed in, as soon as they listen. */
    async push(message: PushMessage) {
      const { pushes } = backend.hotel;
      const channel = `mobile_user_${store.getState().account.info?.id}`;
      await vi.waitFor(() => expect(pushes.heard()).toContain(channel));
      pushes.send(channel, message);
    },
    started: () => until((state) => state.startup.startupComplete),
    /** As somebody whom the hotel knows; a room that is theirs is found by then. */
    signIn(person: typeof guest | typeof staff = guest) {
      store.dispatch(accountActions.requestLogin(person));
      return until(({ account, pairingRoom }) => account.info && account.token && !pairingRoom.pairingFetching);
    },
    close() {
      workers.cancel();
      end.abort();
      setMockStore(undefined);
      vi.unstubAllGlobals();
    },
  };
}
