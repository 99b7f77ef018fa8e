/*
 * Decides which control tiles a room gets. `TILES` fixes the order and says for each tile what
 * devices it needs and, where there is one, which preset switches it on. `controlTiles` sorts the
 * paired room's devices into kinds and keeps the tiles that pass both tests. Each tile carries the
 * function that opens its control.
 */
import { currentState } from '#/core/state/store';
import { getTvsTemperaturesLightsData } from '#/core/utils/room';
import type { TranslationKey } from '#/i18n/translate';
import {
  openAudioControl,
  openCurtainControl,
  openFanControl,
  openLightingControl,
  openTemperatureControl,
  openTvRemoteControl,
  openWindowSlideControl,
} from '#/navigation/navigation-service';
import type { DrawerProps } from '#/navigation/screen-props';
import type { keyPictures } from '#/widgets/icons/key-pictures';

/**
 * Taken from the sorting function itself, so a tile can't name a kind it doesn't return.
 */
type Devices = ReturnType<typeof getTvsTemperaturesLightsData>;

export interface ControlTile {
  label: TranslationKey;
  icon: keyof typeof keyPictures;
  /** In per cent of the tile's disc. */
  iconSize?: number;
  /** The tile is there when the room has any of these and the hotel has switched the feature on. */
  devices: keyof Devices;
  /**
   * Left out where no feature switch applies, as for the windows.
   */
  preset?: string;
  open: (navigation: DrawerProps['navigation']) => void;
}

/** Every kind of room control, in the menu's order. */
const TILES: ControlTile[] = [
  {
    label: 'TV_REMOTE',
    icon: 'tvRemote',
    devices: 'tvs',
    preset: 'app_feature_enable_tv_remote',
    open: openTvRemoteControl,
  },
  {
    label: 'TEMPERATURE',
    icon: 'temperature',
    devices: 'hvacs',
    preset: 'app_feature_enable_hvac',
    open: openTemperatureControl,
  },
  {
    label: 'LIGHTING',
    icon: 'lighting',
    devices: 'lights',
    preset: 'app_feature_enable_roomdevice',
    open: (navigation) => openLightingControl(navigation),
  },
  {
    label: 'CURTAIN',
    icon: 'curtain',
    devices: 'curtains',
    preset: 'app_feature_enable_curtain',
    open: openCurtainControl,
  },
  {
    label: 'FAN',
    icon: 'fan',
    devices: 'fans',
    preset: 'app_feature_enable_fan',
    open: openFanControl,
  },
  {
    label: 'VOLUME_CONTROLS',
    icon: 'volumeControl',
    iconSize: 50,
    devices: 'audioZones',
    preset: 'app_feature_enable_audio_zones',
    open: openAudioControl,
  },
  {
    label: 'SMART_WINDOWS',
    icon: 'window',
    devices: 'windows',
    open: (navigation) => openWindowSlideControl(navigation),
  },
];

/**
 * Covers a kind that is missing as well as one that is empty.
 */
const hasAny = (list: unknown) => Array.isArray(list) && list.length > 0;

export function controlTiles(state = currentState()) {
  const devices = getTvsTemperaturesLightsData(state.pairingRoom.info?.room?.devices, state);
  // Any truthy preset counts as on: '1' and true show the tile, '' and false hide it. Without
  // presets at all, a tile that names one is hidden.
  return TILES.filter(
    ({ devices: kind, preset }) => hasAny(devices[kind]) && (!preset || state.property.presets?.[preset]),
  );
}
