import { type RootState, reducers } from '#/core/state/root';

const initial = reducers(undefined, { type: '' });

/** For tests of rules: a new app's state with the few fields that the case needs. */
export function stateWith(changes: { [Slice in keyof RootState]?: Partial<RootState[Slice]> }): RootState {
  const changed = Object.entries(changes).map(([name, slice]) => [
    name,
    { ...initial[name as keyof RootState], ...slice },
  ]);
  return { ...initial, ...Object.fromEntries(changed) };
}
