import type { Action } from 'redux';
import type { PushRequest } from '#/core/push/push-data';
import { getStore } from '#/core/state/store';

/** What a message has the app do. One that waits for something is a generator; any other is done when it returns. */
export type Command = (push: PushRequest) => unknown;

export type Commands = Readonly<Record<string, Command>>;

/** At once: a worker's own `put` would let the next message in between. */
export const send = (action: Action) => getStore()?.dispatch(action);
