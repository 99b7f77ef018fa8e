import { defineActions, defineReducer } from '#/core/slice';

export type HubConnection = 'DISCONNECTED' | 'CONNECTING' | 'CONNECTED' | 'ACTIVITY';

/** A device of the paired room as its control shows it. */
export interface DeviceEntry {
  key: string;
  label?: string;
  config: Record<string, unknown>;
}

export interface HubState {
  hubState?: HubConnection;
  currentTv?: DeviceEntry;
  currentHvac?: DeviceEntry;
}

export const INITIAL_STATE: HubState = {};

export const hubActions = defineActions({
  onHubState: (hubState: HubConnection) => ({ hubState }),
});

export const reducer = defineReducer<HubState, typeof hubActions>(INITIAL_STATE, {
  ON_HUB_STATE: (state, { hubState }) => ({ ...state, hubState }),
});
