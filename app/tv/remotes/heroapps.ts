/*
 * Builds four remote tables for one kind of TV: with the TV's own sound or the room's amplifiers,
 * and each of these again in the Veyla look. Shared keys are changed by spreading them into new
 * objects, so other remotes that use them keep theirs. The full Veyla table is the base of its
 * amplifier variant, which swaps the keys at hand and the factors. The plain pair has no such tie,
 * so a change to one must be repeated in the other.
 */
import { imageRegistry } from '#/theme/image-registry';
import {
  back,
  channel,
  colorKeys,
  digits,
  forward,
  input,
  menu,
  mute,
  ok,
  otherTvs,
  pause,
  pictured,
  play,
  power,
  rewind,
  volume,
} from './keys';
import { heroAppsLook, plainLook, veylaLook } from './looks';
import { roomyFactors, veylaAmpFactors, veylaFactors } from './remote-sizes';
import type { Key, RemoteTable, Segment } from './remote-table';

/**
 * Keeps the label, icon and gate of `menu`, so the preset that can hide the menu key can hide this
 * one too.
 */
const home: Key = { ...menu, command: 'KEYPAD HOME' };
const homeAsMenu: Key = { ...home, label: 'TV_MENU' };
const goBack: Key = { ...back, command: 'KEYPAD BACK' };

const ORANGE = '#E78E46';

/** A colour's dots, as on the TV's own remote. */
const dotted = (keys: Segment[]) => keys.map((key, place) => ({ ...key, dots: place + 1 }));

export const heroApps: RemoteTable = {
  name: 'HeroApps',
  header: [power, otherTvs, input],
  hand: [{ ...volume, unmutes: true }, [mute, digits], channel],
  controls: {
    corners: [
      { label: 'AUDIO_ZONE', face: { icon: 'volume-up' }, does: 'open audio' },
      { label: 'SOURCE', face: input.face, command: 'KEYPAD SOURCE', gate: 'app_feature_epg_data' },
      home,
      goBack,
    ],
    ok,
  },
  extras: [dotted(colorKeys('#cb202e', '#008636', '#eae948', '#053be6')), [rewind, play, forward, pause]],
  digits: {
    verb: 'KEYPAD',
    sides: [
      { label: 'PREV', command: 'KEYPAD PREV', color: ORANGE },
      { label: 'NEXT', command: 'KEYPAD NEXT', color: ORANGE },
    ],
  },
  factors: roomyFactors,
  look: heroAppsLook,
};

const audio: Key = {
  label: 'VOLUME_CONTROLS',
  face: { iconType: 'Image', icon: imageRegistry.audioZonesIcon },
  does: 'open audio',
};
/**
 * `command` must be cleared here, or the spread would leave "MUTE ON/OFF" on a key meant for the
 * zones.
 */
const muteZones: Key = { ...mute, command: undefined, does: 'mute zones' };

/** The sound comes from the room's amplifiers, not from the TV. */
export const heroAppsAmp: RemoteTable = {
  name: 'HeroApps with amplifiers',
  header: [power, input],
  hand: [[audio, muteZones], channel],
  controls: { isStreaming: true, corners: [undefined, undefined, homeAsMenu, goBack], ok },
  factors: roomyFactors,
  look: plainLook,
};

/**
 * Face and `whenOn` belong together: with the face alone, a spread over `mute` would still switch
 * to the shared IonIcon.
 */
const speaker: Pick<Key, 'face' | 'whenOn'> = {
  face: { iconType: 'Image', icon: imageRegistry.tvVeylaVolume },
  whenOn: { label: 'UNMUTE', face: { iconType: 'Image', icon: imageRegistry.tvVeylaUnmute } },
};

/**
 * A title header has no list of keys, so `power` goes into the controls. The two undefined corners
 * are the upper ones, which the streaming inputs take.
 */
export const heroAppsVeyla: RemoteTable = {
  name: 'HeroApps for Veyla',
  header: 'title',
  hand: [pictured(volume), [{ ...mute, ...speaker }], pictured(channel)],
  controls: { power, isStreaming: true, corners: [undefined, undefined, homeAsMenu, goBack], ok },
  factors: veylaFactors,
  look: veylaLook,
};

/**
 * `hand` is replaced whole, as a spread doesn't merge arrays. `speaker` comes after `muteZones` so
 * that its pictures win.
 */
export const heroAppsAmpVeyla: RemoteTable = {
  ...heroAppsVeyla,
  name: 'HeroApps with amplifiers for Veyla',
  hand: [
    [
      { ...audio, face: speaker.face, delay: 1000, isSentence: true },
      { ...muteZones, ...speaker },
    ],
    pictured(channel),
  ],
  factors: veylaAmpFactors,
};
