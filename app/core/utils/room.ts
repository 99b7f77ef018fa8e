/*
 * Sorts the paired room's components into lists by kind, then decides from such lists which
 * control button to show. The first function reads the store for the devices already chosen and
 * for the audio zones; the second works from its arguments alone. A kind counts for the button
 * when its preset is on and something of it is present. Because a curtain, fan or window is also
 * listed as a light, the lighting preset affects the result for those as well.
 */
import type { Presets } from '#/core/records';
import { currentState } from '#/core/state/store';
import type { DeviceEntry } from '#/hub/hub-slice';
import type { RoomDevice } from '#/hub/pairing/pairing-slice';
import type { PropertyState } from '#/property/property-slice';
import { imageRegistry, type Picture } from '#/theme/image-registry';

/** One of the room's audio amplifiers, as its presets list them. */
export interface Amplifier {
  ip_address: string;
  zones?: { zone: string; name?: string; max_volume?: number }[];
}

/** The paired room's devices by kind. `lights` holds everything that is neither a TV nor an air conditioner. */
export function getTvsTemperaturesLightsData(devices?: readonly RoomDevice[] | null, state = currentState()) {
  // Missing devices and devices without components both add nothing, so the lists below are empty
  // rather than undefined.
  const components = (devices ?? []).flatMap((device) => device.components ?? []);
  const entriesOf = (fits: (type: string) => boolean): DeviceEntry[] =>
    components
      .filter(({ component_type }) => fits(component_type))
      .map(({ component_uid, name, config }) => ({ key: component_uid, label: name, config: config ?? {} }));

  const tvs = entriesOf((type) => type === 'tv');
  const hvacs = entriesOf((type) => type === 'ac');
  // currentTv and currentHvac are first choices for a state that has none yet: undefined means
  // that one is already chosen, or that the room has no such device. The audio zones come from the
  // room's presets, not from the components, but stay empty when no devices are given.
  return {
    tvs,
    hvacs,
    lights: entriesOf((type) => type !== 'tv' && type !== 'ac'),
    curtains: entriesOf((type) => type === 'curtain'),
    fans: entriesOf((type) => type === 'fan'),
    windows: entriesOf((type) => type === 'window'),
    currentTv: state.hub.currentTv ? undefined : tvs[0],
    currentHvac: state.hub.currentHvac ? undefined : hvacs[0],
    audioZones: ((devices && state.pairingRoom.info?.room?.presets?.audio_zones) || []) as Amplifier[],
  };
}

/**
 * Only the length of these lists is read, so their items can be of any type.
 */
type Devices = readonly unknown[] | null | undefined;

export interface RoomControlButton {
  iconName: string | Picture;
  /** Which control the button opens; "room-control" is the list of them all. */
  roomDeviceName: string;
  /**
   * False when no kind is both enabled and present; the icon and control are filled in even then.
   */
  shouldShowRoomControl: boolean;
}

/** One kind of device gets its own icon and control; several share one list. */
export function roomControlVisibility(
  presets: Presets | null | undefined,
  tvs: Devices,
  hvacs: Devices,
  lights: Devices,
  curtains: Devices,
  fans: Devices,
  property?: Pick<PropertyState, 'guestServices'> | null,
): RoomControlButton {
  const rows = property?.guestServices?.lobby?.children ?? [];
  // Scenes make the lighting control useful in a room without a single light, but an empty scenes
  // row doesn't count.
  const hasScenes = rows.some(({ tag, children }) => tag === 'scenes' && children?.length);
  // The order of these rows doesn't change the outcome, as a row's own icon and name are used when
  // it is the sole match.
  const kinds: [preset: string, isPresent: unknown, iconName: string | Picture, roomDeviceName: string][] = [
    ['app_feature_enable_tv_remote', tvs?.length, 'tv', 'tv-remote'],
    ['app_feature_enable_hvac', hvacs?.length, 'thermometer', 'HVAC'],
    ['app_feature_enable_roomdevice', lights?.length || hasScenes, 'lightbulb-o', 'lighting'],
    ['app_feature_enable_curtain', curtains?.length, imageRegistry.shade_open2, 'curtain'],
    ['app_feature_enable_fan', fans?.length, 'fan', 'fan'],
  ];
  const [first, second] = kinds.filter(([preset, isPresent]) => presets?.[preset] && isPresent);
  // Covers both none and several. A TV and an air conditioner, both enabled, give the sliders icon
  // and a visible button; no match gives the same icon, hidden.
  if (!first || second) {
    return { iconName: 'sliders', roomDeviceName: 'room-control', shouldShowRoomControl: Boolean(first) };
  }
  const [, , iconName, roomDeviceName] = first;
  return { iconName, roomDeviceName, shouldShowRoomControl: true };
}
