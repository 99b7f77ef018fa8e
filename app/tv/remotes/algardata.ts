/*
 * Describes a remote that builds on razuve but brings its own header, hand keys and look.
 */
import { channel, digits, guide, input, mute, otherTvs, power, volume } from './keys';
import { plainLook } from './looks';
import { razuve } from './razuve';
import type { RemoteTable } from './remote-table';

export const algardata: RemoteTable = {
  ...razuve,
  name: 'Algardata',
  header: [power, otherTvs, input],
  hand: [volume, [mute, digits], channel],
  controls: {
    ...razuve.controls,
    corners: [undefined, undefined, guide, { label: 'TV_HOME', face: { icon: 'repeat' }, command: 'KEYPAD HOME' }],
  },
  digits: { verb: 'KEYPAD', isToggled: true, isKept: true },
  // Takes the plain look and exchanges one colour, that of the power key while the TV is on.
  look: (hotel) => ({ ...plainLook(hotel), power: { ...plainLook(hotel).power, on: hotel.primary } }),
};
