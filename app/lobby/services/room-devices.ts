import { askFirst } from '#/core/ask-first';
import type { GuestServiceNode } from '#/core/service-tree';
import { currentState, getStore } from '#/core/state/store';
import { findHvacs, findTvs } from '#/hub/find-devices';
import { type DeviceEntry, hubActions, type Zone } from '#/hub/hub-slice';
import type { RoomComponent, RoomDevice } from '#/hub/pairing/pairing-slice';
import { sendCommand } from '#/hub/send-command';
import {
  navigate,
  openAudioControl,
  openLightingControl,
  openTemperatureControl,
  openTvRemoteControl,
} from '#/navigation/navigation-service';
import { showAlert } from '#/platform/touch/alert';
import { pressDevice } from '#/room-control/press-device';
import type { NodeRun } from './node-call';

interface Control extends Pick<NodeRun, 'navigation'> {
  /** The uid of the device that a node names. */
  componentName?: string;
}

/** The device that a node names, unless it is the current one already. */
const chosen = (devices: readonly DeviceEntry[], name?: string, current?: DeviceEntry) =>
  devices.find(({ key }) => key === name && key !== current?.key);

export function checkTvRemote({ componentName, navigation }: Control) {
  const tvs = findTvs();
  if (!tvs.length) return showAlert('TV not found!');
  const tv = chosen(tvs, componentName, currentState().hub.currentTv);
  if (tv) getStore()?.dispatch(hubActions.setCurrentTv(tv));
  getStore()?.dispatch(hubActions.channelRequest());
  openTvRemoteControl(navigation);
}

export function checkHvac({ componentName, navigation }: Control) {
  const hvacs = findHvacs();
  if (!hvacs.length) return showAlert('AC not found!');
  const hvac = chosen(hvacs, componentName, currentState().hub.currentHvac);
  if (hvac) getStore()?.dispatch(hubActions.setCurrentHvac(hvac));
  openTemperatureControl(navigation);
}

export function checkAudioZones({ navigation }: Control) {
  const zones = currentState().pairingRoom.info?.room?.presets?.audio_zones;
  if (!Array.isArray(zones) || !zones.length) return showAlert('Audio Zones not found.');
  openAudioControl(navigation);
}

const OWN_ZONE = ['curtain', 'fan', 'light', 'window', 'text'];
const ELSEWHERE = ['tv', 'ac'];

/**
 * Sorts a room's devices into the zones and scenes that its controls show. Once a header has been seen, a device
 * without a control of its own belongs to the zone before it.
 */
export function getZonesScenes(devices?: readonly RoomDevice[] | null) {
  const zones: Zone[] = [];
  const scenes: RoomComponent[] = [];
  let hasHeader = false;
  for (const component of (devices ?? []).flatMap(({ components }) => components ?? [])) {
    const type = component.component_type;
    hasHeader ||= type === 'text';
    if (type === 'scene') scenes.push({ ...component });
    else if (OWN_ZONE.includes(type)) zones.push({ ...component });
    else if (!ELSEWHERE.includes(type) && hasHeader) {
      const last = zones.at(-1);
      if (last) last.devices = [...(last.devices ?? []), { ...component }];
    }
  }
  return { zones, scenes };
}

/** The zone, or the device below one, that a node names. */
export const checkComponent = (
  { data }: Pick<GuestServiceNode, 'data'>,
  zones: readonly Zone[] | null | undefined = currentState().hub.zones,
): RoomComponent | undefined =>
  zones
    ?.flatMap((zone) => [zone, ...(zone.devices ?? [])])
    .find(({ component_uid }) => component_uid === data?.components);

/** The zones that the controls work with; they are taken from the room when nobody has needed them yet. */
function roomZones(devices: readonly RoomDevice[]) {
  const held = currentState().hub.zones;
  if (held) return held;
  const { zones, scenes } = getZonesScenes(devices);
  if (zones.length) getStore()?.dispatch(hubActions.setZones(zones));
  if (scenes.length) getStore()?.dispatch(hubActions.setScenes(scenes));
  return zones;
}

type Send = (...command: Parameters<typeof sendCommand>) => void;

interface Press extends Pick<NodeRun, 'navigation'> {
  send: Send;
}

/** What a tap on a device does, by the kind of device. */
const PRESS: Record<string, (device: RoomComponent, press: Press) => void> = {
  light: pressDevice,
  fan: pressDevice,
  window: pressDevice,
  curtain(device) {
    const hasLevels = device.config?.tiltAvailable || device.config?.discreetLevelAvailable;
    navigate(hasLevels ? 'CurtainControlModal' : 'CurtainSwitchModal', { device });
  },
  text: (_, { navigation }) => openLightingControl(navigation),
};

/** Runs a node that stands for one device of the room. */
export function checkLegacyComponent({
  node,
  navigation,
  isBrandLobby,
  isFromOutside,
}: Pick<NodeRun, 'node' | 'navigation' | 'isBrandLobby' | 'isFromOutside'>) {
  const devices = currentState().pairingRoom.info?.room?.devices;
  if (!devices) return navigate('PairToRoomModal', { isBrandLobby });
  const device = checkComponent(node, roomZones(devices));
  const send: Send = (...command) => askFirst({ isFromOutside }, device?.name ?? '', () => sendCommand(...command));
  if (device) PRESS[device.component_type]?.(device, { navigation, send });
  else openLightingControl(navigation);
}
