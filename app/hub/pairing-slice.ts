/*
 * Holds the state of pairing: the room's information, the pass for the hub link, and the flags and
 * messages of requests. An action's payload goes to the reducer entry whose key is the action's
 * name in upper snake case, as setIotData goes to SET_IOT_DATA. Each entry returns a new object
 * and carries the untouched fields over.
 */
import type { Id, Presets } from '#/core/records';
import { defineActions, defineReducer } from '#/core/slice';

export interface RoomComponent {
  component_uid: string;
  component_type: string;
  name?: string;
  config?: Record<string, unknown>;
  /**
   * Fields not named above can still be read, but as unknown, so they need narrowing before use.
   */
  [field: string]: unknown;
}

export interface RoomDevice {
  components?: RoomComponent[];
  [field: string]: unknown;
}

export interface PairedRoom {
  id?: Id;
  room_id?: Id;
  number?: string;
  room_type?: string;
  property_id?: Id;
  brand_id?: Id;
  company_id?: Id;
  devices?: RoomDevice[];
  presets?: Presets;
  [field: string]: unknown;
}

export interface PairingInfo {
  room?: PairedRoom;
  [field: string]: unknown;
}

/** The pass to the room's hub link. */
export interface IotPass {
  message?: { expiry?: number; [field: string]: unknown };
  [field: string]: unknown;
}

export interface PairingState {
  info?: PairingInfo | null;
  iot?: IotPass | null;
  pairingFetching?: boolean;
  unpairingFetching?: boolean;
  autoPairingFetching?: boolean;
  pairingErrorMessage?: string | null;
  unpairingErrorMessage: string | null;
  requestAutoPairTimestamp?: number;
}

/**
 * The one required field is set; the others stay undefined until an action fills them.
 */
export const INITIAL_STATE: PairingState = { unpairingErrorMessage: null };

export const pairingActions = defineActions({
  setIotData: (iotData: IotPass) => ({ iotData }),
  clearRequestAutoPairTimestamp: () => ({}),
  startup: () => ({}),
});

export const reducer = defineReducer<PairingState, typeof pairingActions>(INITIAL_STATE, {
  SET_IOT_DATA: (state, { iotData }) => ({ ...state, iot: iotData }),
  CLEAR_REQUEST_AUTO_PAIR_TIMESTAMP: (state) => ({ ...state, requestAutoPairTimestamp: 0 }),
  // Resets the request flags and the pairing message, but keeps the room, the pass and
  // unpairingErrorMessage.
  STARTUP: (state) => ({
    ...state,
    pairingFetching: false,
    unpairingFetching: false,
    autoPairingFetching: false,
    pairingErrorMessage: null,
  }),
});
