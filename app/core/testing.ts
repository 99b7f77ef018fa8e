import { createStore } from '#/core/create-store';
import type { RootState } from '#/core/root';
import { startupActions } from '#/core/startup-slice';
import { setMockStore } from '#/core/store';
import { serveInProcess } from '../../sandbox/in-process';

type Changes = { [Slice in keyof RootState]?: Partial<RootState[Slice]> };

/** What an earlier run of the app would have left on the device. */
export function keepOnDevice(kept: Changes, layout = '3.1') {
  localStorage.setItem('reducerVersion', layout);
  for (const [name, slice] of Object.entries(kept)) localStorage.setItem(`primary.${name}`, JSON.stringify(slice));
}

/**
 * The app without its screens: the real store with every worker, on the hotel's own code. Ends with `close`.
 */
export function openApp(kept: Changes = {}) {
  localStorage.clear();
  if (Object.keys(kept).length) keepOnDevice(kept);
  const backend = serveInProcess();
  const { store, workers } = createStore();
  const actions: { type: string }[] = [];

  /** Waits until the state is as expected; fails with the test's own time-out. */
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
    ...backend,
    backend,
    store,
    actions,
    state: () => store.getState(),
    dispatch: store.dispatch,
    until,
    started: () => until((state) => state.startup.startupComplete),
    close() {
      workers.cancel();
      setMockStore(undefined);
      vi.unstubAllGlobals();
    },
    startupActions,
  };
}
