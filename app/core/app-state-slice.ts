/*
 * Holds the last state that was reported for the app, in front or behind, so that workers and
 * plain functions can ask for it without listening to the platform themselves.
 */
import { defineActions, defineReducer } from '#/core/slice';
import { currentState } from '#/core/store';

export type AppStateName = 'active' | 'inactive' | 'background';

export interface AppStateState {
  /**
   * Absent until the first `appStateChanged`, so a reader must not take a missing value for
   * 'background'.
   */
  appState?: AppStateName;
}

export const INITIAL_STATE: AppStateState = {};

export const appStateActions = defineActions({
  appStateChanged: (appState: AppStateName) => ({ appState }),
});

export const reducer = defineReducer<AppStateState, typeof appStateActions>(INITIAL_STATE, {
  APP_STATE_CHANGED: (state, { appState }) => ({ ...state, appState }),
});

export const currentAppState = (state = currentState()) => state.appState.appState;
