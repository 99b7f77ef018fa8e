import type { Action } from 'redux';
import { getStore } from '#/core/state/store';

/** At once: a worker's own `put` would let the next message in between. */
export const send = (action: Action) => getStore()?.dispatch(action);
