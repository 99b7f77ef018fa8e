import type { Action as AnyAction } from 'redux';
import { all, call, type ForkEffect, takeEvery, takeLatest, takeLeading } from 'redux-saga/effects';

type Worker<Taken> = (action: Taken) => unknown;
type Creator<Taken> = ((...args: never[]) => Taken) & { type: string };

/** A fault in one run must not end the watcher, or its feature would stay dead until the next start. */
const guarded = <Taken>(worker: Worker<Taken>) =>
  function* run(action: Taken) {
    try {
      yield call(worker, action);
    } catch (error) {
      console.error(error);
    }
  };

/** Each such action starts the worker; a run still under way for an earlier one is cancelled. */
export const onLatest = <Taken extends AnyAction>(creator: Creator<Taken>, worker: Worker<Taken>): ForkEffect =>
  takeLatest(creator.type, guarded(worker));

/** The same for several actions that share one run. */
export const onLatestOf = (creators: readonly Creator<AnyAction>[], worker: Worker<AnyAction>): ForkEffect =>
  takeLatest(
    creators.map(({ type }) => type),
    guarded(worker),
  );

/** Each such action gets a run of its own. */
export const onEvery = <Taken extends AnyAction>(creator: Creator<Taken>, worker: Worker<Taken>): ForkEffect =>
  takeEvery(creator.type, guarded(worker));

/** Such an action starts the worker unless a run is under way: then its outcome serves both. */
export const onFirst = <Taken extends AnyAction>(creator: Creator<Taken>, worker: Worker<Taken>): ForkEffect =>
  takeLeading(creator.type, guarded(worker));

/** A slice's worker root: all its watchers, listening as long as the store lives. */
export const defineWorker = (...watchers: ForkEffect[]) =>
  function* workerRoot() {
    yield all(watchers);
  };
