import { configureStore, Tuple } from '@reduxjs/toolkit';
import { rememberReducer } from 'redux-remember';
import createSagaMiddleware from 'redux-saga';
import { keepState } from './persistence';
import { initialState, reducers, rootWorker } from './root';
import { setMockStore } from './store';

/**
 * Builds the store, starts every worker and begins to restore what was kept. It lives as long as the app, or until `end`;
 * a test may begin with a state of its own.
 */
export function createStore(end?: AbortSignal, preloadedState = initialState) {
  const sagas = createSagaMiddleware();
  const store = configureStore({
    reducer: rememberReducer(reducers),
    preloadedState,
    middleware: () => new Tuple(sagas),
    // The first in line, so that the workers hear when everything is restored.
    enhancers: (defaults) => defaults({ autoBatch: false }).prepend(keepState(initialState, end)),
    devTools: __DEV__,
  });
  const workers = sagas.run(rootWorker);
  setMockStore(store);
  return { store, workers };
}
