import {
  back,
  captions,
  channel,
  digits,
  guide,
  input,
  last,
  menu,
  movies,
  muteKey,
  ok,
  otherTvs,
  power,
  volume,
} from './keys';
import { plainLook } from './looks';
import { plainFactors } from './remote-sizes';
import type { RemoteTable } from './remote-table';

/** Tells nothing of the TV: its keys only turn things over. */
export const razuve: RemoteTable = {
  name: 'Razuve',
  header: [{ ...power, command: 'POWER TOGGLE' }, otherTvs, input],
  hand: [volume, [muteKey, digits], channel],
  controls: { corners: [menu, guide, movies, back], ok },
  digits: { verb: 'KEYPAD', sides: [captions, last], isKept: true },
  hasOwnChannels: true,
  factors: plainFactors,
  look: plainLook,
};
