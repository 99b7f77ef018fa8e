/*
 * Holds the keys, rockers and segments from which the remote tables are put together. They are
 * plain shared constants: a remote that needs another command, face or gate spreads one into a new
 * object, and changing one here changes each remote that takes it over. A spread copy also keeps
 * the gate, unless it sets `gate: undefined` as the MVI remote does for its menu key.
 */
import { imageRegistry } from '#/theme/image-registry';
import type { Key, Rocker, Segment } from './remote-table';

// Keys that several remotes have.

export const power: Key = { label: 'TV_POWER', face: { icon: 'power-off' }, command: 'POWER ON/OFF' };
export const otherTvs: Key = { label: 'TV', face: { icon: 'television' }, does: 'choose TV' };
/**
 * Has a command and a gate, so remotes that want just its picture, as HeroApps does for its source
 * key, take `input.face` alone.
 */
export const input: Key = {
  label: 'INPUT',
  face: { iconType: 'Image', icon: imageRegistry.input_icon },
  command: 'KEYPAD INPUT',
  gate: 'app_feature_tvremote_input',
};

export const menu: Key = {
  label: 'MENU',
  face: { icon: 'th-large' },
  command: 'KEYPAD MENU',
  gate: 'app_feature_tvremote_menu',
};
export const guide: Key = {
  label: 'GUIDE',
  face: { icon: 'tasks' },
  command: 'KEYPAD GUIDE',
  gate: 'app_feature_epg_data',
};
export const movies: Key = {
  label: 'MOVIES',
  face: { icon: 'film' },
  command: 'KEYPAD MOVIES',
  gate: 'app_feature_tvremote_movies',
};
/**
 * Some TVs know this key by another command, so HeroApps and Zazad override "KEYPAD RETURN" with
 * "KEYPAD BACK".
 */
export const back: Key = {
  label: 'BACK',
  face: { icon: 'repeat' },
  command: 'KEYPAD RETURN',
  gate: 'app_feature_tvremote_back',
};
/**
 * Without a face, the label is written on the key itself.
 */
export const ok: Key = { label: 'TV_OK', command: 'KEYPAD ENTER' };

/**
 * The verb goes with the half that is pressed: the upper one stands for "VOLUME" with "UP", the
 * lower one for "VOLUME" with "DOWN".
 */
export const volume: Rocker = { label: 'VOLUME', verb: 'VOLUME', up: { icon: 'plus' }, down: { icon: 'minus' } };
export const channel: Rocker = {
  label: 'CHANNEL',
  verb: 'CHANNEL',
  up: { icon: 'chevron-up' },
  down: { icon: 'chevron-down' },
};
/** The same with pictures of arrows. */
export const pictured = (rocker: Rocker): Rocker => ({
  ...rocker,
  up: { iconType: 'Image', icon: imageRegistry.tvVeylaArrowUp },
  down: { iconType: 'Image', icon: imageRegistry.tvVeylaArrowDown },
});

/**
 * "ON/OFF" turns on what the TV reports, so this key suits TVs that tell their mute state. While
 * muted, it shows the label and face of `whenOn` instead.
 */
export const mute: Key = {
  label: 'MUTE',
  face: { iconType: 'IonIcon', icon: 'md-volume-high' },
  command: 'MUTE ON/OFF',
  whenOn: { label: 'UNMUTE', face: { iconType: 'IonIcon', icon: 'md-volume-off' } },
};
/** For a TV that doesn't tell whether it is muted. */
export const muteKey: Key = {
  label: 'MUTE',
  face: { iconType: 'IonIcon', icon: 'md-volume-off' },
  command: 'KEYPAD MUTE',
};
export const digits: Key = { label: 'DIGITS', face: { icon: 'th' }, does: 'show digits' };

export const captions: Key = { label: 'TV_CAPTIONS', command: 'KEYPAD CC', gate: 'app_feature_tvremote_cc' };
/**
 * Sends the same command as `back` but has a gate of its own, so a hotel can hide one and keep the
 * other.
 */
export const last: Key = { label: 'LAST', command: 'KEYPAD RETURN', gate: 'app_feature_tvremote_last' };

/** The four keys that TV pages speak of by their colours. */
export const colorKeys = (red: string, green: string, yellow: string, blue: string): Segment[] => [
  { name: 'TV_RED', argument: 'RED', face: red },
  { name: 'TV_GREEN', argument: 'GREEN', face: green },
  { name: 'TV_YELLOW', argument: 'YELLOW', face: yellow },
  { name: 'TV_BLUE', argument: 'BLUE', face: blue },
];
export const rewind: Segment = { name: 'TV_REWIND', argument: 'REWIND', glyphs: ['backward'] };
export const play: Segment = { name: 'TV_PLAY', argument: 'PLAY', glyphs: ['play'] };
/**
 * Its argument is "PLAY", the same as that of `play`; the two differ in name and glyphs.
 */
export const playOrPause: Segment = { name: 'TV_PLAY_OR_PAUSE', argument: 'PLAY', glyphs: ['pause', 'play'] };
export const pause: Segment = { name: 'TV_PAUSE', argument: 'PAUSE', glyphs: ['pause'] };
export const stop: Segment = { name: 'TV_STOP', argument: 'STOP', glyphs: ['stop'] };
export const forward: Segment = { name: 'TV_FORWARD', argument: 'FORWARD', glyphs: ['forward'] };
