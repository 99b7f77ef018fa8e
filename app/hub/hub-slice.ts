/*
 * Holds what the app knows of the hub: the state of the link, the devices of the paired room, what
 * these are doing, the TV channels and the offer to cast. The client and its worker report the
 * link through these actions, and command texts reach the device states through the merge
 * functions of the protocol. Some actions change nothing here and serve as signals to workers.
 * Entering another room drops the states of the former one, because device keys repeat from room
 * to room.
 */
import type { Id } from '#/core/records';
import { defineActions, defineReducer } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import type { PairingReply, RoomComponent } from '#/hub/pairing/pairing-slice';
import {
  type HvacState,
  type LightControlState,
  mergeHvac,
  mergeLightControl,
  mergeTv,
  mergeWindow,
  type TvState,
  type WindowState,
} from './hub-protocol';
import { type ChannelCategory, rearrangeChannels, type TvChannel } from './tv-channels';

/** "ACTIVITY" while a command is on its way. */
export type HubConnection = 'DISCONNECTED' | 'CONNECTING' | 'CONNECTED' | 'ACTIVITY';

/** A device of the paired room as its control shows it. */
export interface DeviceEntry {
  /**
   * The second word of a command text, such as "tv-1", and the key under which the state maps
   * below hold the device.
   */
  key: string;
  label?: string;
  config: Record<string, unknown>;
}

/** A heading of the room's components, or a single one, with what belongs to it. */
export type Zone = RoomComponent & { devices?: RoomComponent[] };

/**
 * Every field is optional: undefined means not known yet, or forgotten on a change of room.
 */
export interface HubState {
  hubState?: HubConnection;
  /** When the last connection was begun, in milliseconds. */
  hubLastConnectedTime?: number;
  /** What this phone is called among those in the room. */
  deviceName?: string;

  /** The room whose devices these are. */
  roomId?: Id;
  tvs?: DeviceEntry[];
  /**
   * A copy of the choice beside the list, not a position in it: `setTvs` alone leaves it as it
   * was.
   */
  currentTv?: DeviceEntry;
  hvacs?: DeviceEntry[];
  currentHvac?: DeviceEntry;
  windows?: RoomComponent[];
  zones?: Zone[];
  scenes?: RoomComponent[];

  /** What the devices do, by device key. */
  hvacState?: Record<string, HvacState>;
  /**
   * Lamps, fans and curtains share this map; the beginning of the key tells them apart.
   */
  lightControlState?: Record<string, LightControlState>;
  tvState?: Record<string, TvState>;
  windowsState?: Record<string, WindowState>;

  /**
   * True from a request until its success or failure.
   */
  channelFetching?: boolean;
  channelError?: string;
  channels?: Record<string, TvChannel[]>;
  channelCategories?: ChannelCategory[];
  currentChannelCategory?: ChannelCategory;
  /**
   * The channels of `currentChannelCategory`; the reducer sets the two together.
   */
  currentChannels?: TvChannel[];

  /** "created" once the hub has accepted this device as a source of pictures for the TV. */
  castingStatus?: 'created';
}

/**
 * Empty, so the first pairing finds no `roomId` and counts as a change of room.
 */
export const INITIAL_STATE: HubState = {};

/**
 * The reducer below names each action by its type, in capitals: `onHubState` arrives as
 * ON_HUB_STATE.
 */
export const hubActions = defineActions({
  /** One command text: a verb, mostly a device key, and an argument. */
  requestSendMsgToHub: (hubMsg: string) => ({ hubMsg }),
  /** A command text from the hub, or from another phone in the room. */
  onHubMsg: (hubCommand: string) => ({ hubCommand }),
  // DISCONNECTED also wakes the worker that holds the link, which then plans the next attempt.
  onHubState: (hubState: HubConnection) => ({ hubState }),
  // Sent just before the state CONNECTED, so also after each command that went out, not only when
  // a link opens.
  onHubStateConnected: () => ({}),
  // Somebody needs the hub now. It cuts a pause short, and replaces a link that is up with a new
  // one.
  reConnectAws: () => ({}),
  // Ends the link until `reConnectAws` or a new pairing asks for one.
  disconnectAws: () => ({}),
  checkHub: () => ({}),
  // Sent at the start of an attempt, whether or not it succeeds.
  hubLastConnectedTime: () => ({}),
  setDeviceName: (deviceName: string) => ({ deviceName }),
  /** For the folio's worker; a bill isn't kept here. */
  onFolioMsg: (folioMsg: string) => ({ folioMsg }),
  onExpressCheckoutMsg: (expressCheckoutMsg: string) => ({ expressCheckoutMsg }),

  setTvs: (tvs: DeviceEntry[]) => ({ tvs }),
  setCurrentTv: (currentTv: DeviceEntry) => ({ currentTv }),
  setHvacs: (hvacs: DeviceEntry[]) => ({ hvacs }),
  setCurrentHvac: (hvac: DeviceEntry) => ({ hvac }),
  setWindows: (windows: RoomComponent[]) => ({ windows }),
  setZones: (zones: Zone[]) => ({ zones }),
  setScenes: (scenes: RoomComponent[]) => ({ scenes }),

  // The merge actions carry the whole command text; the protocol's functions find the device and
  // the change in it. A text they can't use leaves the states as they were.
  mergeHvacState: (command: string) => ({ command }),
  mergeLightControlState: (command: string) => ({ command }),
  mergeTvState: (command: string) => ({ command }),
  mergeWindowsState: (command: string) => ({ command }),
  // Has no case in this reducer: the volume levels are kept with the meta info.
  mergeAudioState: (command: string) => ({ command }),

  channelRequest: () => ({}),
  channelSuccess: (channelPayload: TvChannel[]) => ({ channelPayload }),
  channelFailure: (channelError: string) => ({ channelError }),
  // Null or nothing clears the choice.
  setCurrentChannelCategory: (currentChannelCategory?: ChannelCategory | null) => ({ currentChannelCategory }),

  requestCasting: (requestCastingAction?: { counter?: number }) => ({ requestCastingAction }),
  setCastingStatus: (status: 'created') => ({ status }),
  resetCasting: () => ({}),
  resetHubState: () => ({}),
  resetDevices: () => ({}),
  // This and the next share their types with the pairing's own actions, so the reducer here
  // answers when those are dispatched.
  pairToRoomSuccess: (pairingPayload: PairingReply) => ({ pairingPayload }),
  unpairRoomSuccess: () => ({}),
});

/**
 * An offer to cast holds for one room, so leaving the room withdraws it too.
 */
const withoutCasting = (state: HubState): HubState => ({ ...state, castingStatus: undefined });

export const reducer = defineReducer<HubState, typeof hubActions>(INITIAL_STATE, {
  ON_HUB_STATE: (state, { hubState }) => ({ ...state, hubState }),
  // Reads the clock, so the same action gives a different state each time.
  HUB_LAST_CONNECTED_TIME: (state) => ({ ...state, hubLastConnectedTime: Date.now() }),
  SET_DEVICE_NAME: (state, { deviceName }) => ({ ...state, deviceName }),

  SET_TVS: (state, { tvs }) => ({ ...state, tvs }),
  SET_CURRENT_TV: (state, { currentTv }) => ({ ...state, currentTv }),
  SET_HVACS: (state, { hvacs }) => ({ ...state, hvacs }),
  SET_CURRENT_HVAC: (state, { hvac }) => ({ ...state, currentHvac: hvac }),
  SET_WINDOWS: (state, { windows }) => ({ ...state, windows }),
  SET_ZONES: (state, { zones }) => ({ ...state, zones }),
  SET_SCENES: (state, { scenes }) => ({ ...state, scenes }),

  // When the text changes nothing, the merge returns the same map, and whoever compares the map
  // alone sees no change.
  MERGE_HVAC_STATE: (state, { command }) => ({ ...state, hvacState: mergeHvac(state.hvacState, command) }),
  MERGE_LIGHT_CONTROL_STATE: (state, { command }) => ({
    ...state,
    lightControlState: mergeLightControl(state.lightControlState, command),
  }),
  MERGE_TV_STATE: (state, { command }) => ({ ...state, tvState: mergeTv(state.tvState, command) }),
  MERGE_WINDOWS_STATE: (state, { command }) => ({ ...state, windowsState: mergeWindow(state.windowsState, command) }),

  // Channels already loaded, and the last error, stay until the answer comes.
  CHANNEL_REQUEST: (state) => ({ ...state, channelFetching: true }),
  // Starts on the first category with the full list, dropping any earlier choice. The first
  // category is "ALL", so the two agree.
  CHANNEL_SUCCESS: (state, { channelPayload }) => {
    const { channels, categories } = rearrangeChannels(channelPayload);
    return {
      ...state,
      channelFetching: false,
      channelError: undefined,
      channels,
      channelCategories: categories,
      currentChannelCategory: categories[0],
      currentChannels: channels.ALL,
    };
  },
  // A list loaded before remains usable after a failed request.
  CHANNEL_FAILURE: (state, { channelError }) => ({ ...state, channelFetching: false, channelError }),
  // Without a key, or before channels are loaded, both fields are cleared. A key that has no
  // channels keeps the category and leaves the list undefined.
  SET_CURRENT_CHANNEL_CATEGORY: (state, { currentChannelCategory: category }) => {
    const isKnown = category?.key && state.channels;
    return {
      ...state,
      currentChannelCategory: isKnown ? category : undefined,
      currentChannels: isKnown ? state.channels?.[category.key] : undefined,
    };
  },

  SET_CASTING_STATUS: (state, { status }) => ({ ...state, castingStatus: status }),
  RESET_CASTING: withoutCasting,
  UNPAIR_ROOM_SUCCESS: withoutCasting,
  // Every room has a "light-1".
  PAIR_TO_ROOM_SUCCESS: (state, { pairingPayload }) => {
    // Pairing again with the same room keeps everything, so its controls don't go blank. Going
    // from room 901 to 902 clears the states; otherwise "light-1" would show the lamp of the
    // former room. The device lists stay until they are set anew.
    const roomId = pairingPayload.info?.room?.room_id;
    return roomId === state.roomId
      ? state
      : {
          ...state,
          roomId,
          currentTv: undefined,
          currentHvac: undefined,
          hvacState: undefined,
          lightControlState: undefined,
          tvState: undefined,
          windowsState: undefined,
        };
  },

  RESET_HUB_STATE: (state) => ({
    ...state,
    zones: undefined,
    scenes: undefined,
    hvacs: undefined,
    hvacState: undefined,
    currentHvac: undefined,
    currentTv: undefined,
    tvs: undefined,
    windowsState: undefined,
  }),
  // Drops only the lists; the chosen TV and air conditioning and all known states stay.
  RESET_DEVICES: (state) => ({
    ...state,
    zones: undefined,
    scenes: undefined,
    hvacs: undefined,
    tvs: undefined,
    windows: undefined,
  }),
});

/**
 * The default is read at each call, so this works both as a selector that is handed a state and as
 * a plain call without one.
 */
export const GetHubStatus = (state = currentState()) => state.hub.hubState;
export const GetHubLastConnection = (state = currentState()) => state.hub.hubLastConnectedTime;
