import { defineActions, defineReducer } from '#/core/state/slice';
import { currentState } from '#/core/state/store';

export interface StartupState {
  startupComplete: boolean;
}

export const INITIAL_STATE: StartupState = { startupComplete: false };

/** Many slices answer to `startup`, each by clearing what an interrupted run left behind. */
export const startupActions = defineActions({
  startup: () => ({}),
  startupComplete: () => ({}),
});

export const reducer = defineReducer<StartupState, typeof startupActions>(INITIAL_STATE, {
  STARTUP_COMPLETE: (state) => ({ ...state, startupComplete: true }),
});

export const StartupComplete = (state = currentState()) => state.startup.startupComplete;
