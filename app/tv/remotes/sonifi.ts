/*
 * Describes the Sonifi remote as one table of mostly shared keys. Its corners run from top left to
 * bottom right: menu, guide, back, exit. OK is labelled "SELECT" but sends the usual "KEYPAD
 * ENTER", and INFO stands in a row of its own above the media keys, as a text instead of glyphs.
 */
import {
  back,
  channel,
  digits,
  forward,
  guide,
  input,
  menu,
  mute,
  otherTvs,
  playOrPause,
  power,
  rewind,
  volume,
} from './keys';
import { plainLook } from './looks';
import { roomyFactors } from './remote-sizes';
import type { RemoteTable } from './remote-table';

export const sonifi: RemoteTable = {
  name: 'Sonifi',
  header: [power, otherTvs, input],
  hand: [{ ...volume, unmutes: true }, [mute, digits], channel],
  controls: {
    corners: [
      menu,
      guide,
      back,
      { label: 'EXIT', face: { icon: 'sign-out' }, command: 'KEYPAD EXIT', gate: 'app_feature_tvremote_exit' },
    ],
    ok: { label: 'SELECT', command: 'KEYPAD ENTER' },
  },
  extras: [[{ name: 'INFO', argument: 'INFO', isText: true }], [rewind, playOrPause, forward]],
  digits: { verb: 'KEYPAD' },
  factors: roomyFactors,
  look: plainLook,
};
