/*
 * Keeps in the store whether the app is active, inactive or in the background. A startup action
 * sets it to active, and each later appStateChanged overwrites it. A fresh state has no value, so
 * currentAppState can return undefined.
 */
import { defineActions, defineReducer } from '#/core/state/slice';
import { currentState } from '#/core/state/store';

export type AppStateName = 'active' | 'inactive' | 'background';

export interface AppStateState {
  appState?: AppStateName;
}

export const INITIAL_STATE: AppStateState = {};

export const appStateActions = defineActions({
  appStateChanged: (appState: AppStateName) => ({ appState }),
  startup: () => ({}),
});

export const reducer = defineReducer<AppStateState, typeof appStateActions>(INITIAL_STATE, {
  APP_STATE_CHANGED: (state, { appState }) => ({ ...state, appState }),
  // Only a change is reported, and the last run ended in the background.
  STARTUP: (state) => ({ ...state, appState: 'active' }),
});

export const currentAppState = (state = currentState()) => state.appState.appState;
