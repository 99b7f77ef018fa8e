/*
 * Builds the Zazad remote and its Ruvel variant, which spreads the first table and replaces what
 * looks different. Both share the media row, the TV key and the back key, so a changed command
 * there reaches both. The digits, factors, category preset and casting are set once, in the first
 * table, and hold for the second as well.
 */
import { imageRegistry } from '#/theme/image-registry';
import {
  back,
  captions,
  channel,
  colorKeys,
  digits,
  forward,
  guide,
  last,
  menu,
  mute,
  otherTvs,
  playOrPause,
  power,
  rewind,
  stop,
  volume,
} from './keys';
import { ruvelLook, zazadLook } from './looks';
import { zazadFactors } from './remote-sizes';
import type { Key, RemoteTable } from './remote-table';

const media = [rewind, playOrPause, stop, forward];
/**
 * The Ruvel remote shows this same key under the label "MOVIES", still with "KEYPAD TV".
 */
const tv: Key = { label: 'TV', face: { icon: 'tv' }, command: 'KEYPAD TV' };
const goBack: Key = { ...back, command: 'KEYPAD BACK' };

/**
 * Captions and last clear their gates, so no preset hides them beside the 0.
 */
export const zazad: RemoteTable = {
  name: 'Zazad',
  header: [power, otherTvs],
  hand: [volume, [mute, digits], channel],
  controls: { corners: [guide, tv, menu, goBack], ok: { label: 'TV_OK', command: 'KEYPAD OK' } },
  extras: [colorKeys('#cb202e', '#008636', '#eae948', '#053be6'), media],
  digits: {
    verb: 'KEYPAD',
    sides: [
      { ...captions, gate: undefined },
      { ...last, command: 'KEYPAD LAST', gate: undefined },
    ],
  },
  categoryPreset: 'FULL_WIDTH_BUTTON_2',
  offersCasting: true,
  factors: zazadFactors,
  look: zazadLook,
};

/**
 * The type admits just those registry names that begin with "ruvelTvremote", so a misspelt picture
 * fails to compile. `as const` keeps `iconType` the literal 'Image' rather than any string.
 */
const picture = (name: `ruvelTvremote${string}` & keyof typeof imageRegistry) =>
  ({ iconType: 'Image', icon: imageRegistry[name] }) as const;

/**
 * The spread is shallow: `controls` has to spread the first table's controls again, or OK would be
 * lost with the new corners. Each key is spread before its picture, so that the picture wins and
 * the command and gate stay.
 */
export const zazadRuvel: RemoteTable = {
  ...zazad,
  name: 'Zazad for Ruvel',
  header: [
    power,
    { label: 'TV_LIFT', face: { iconType: 'Svg', icon: 'tvLift' }, does: 'lift TV', isSentence: true },
    otherTvs,
  ],
  hand: [
    { ...volume, up: picture('ruvelTvremotePlus'), down: picture('ruvelTvremoteMinus') },
    [
      {
        ...mute,
        face: picture('ruvelTvremoteUnmute'),
        whenOn: { label: 'UNMUTE', face: picture('ruvelTvremoteMute') },
      },
      { ...digits, face: picture('ruvelTvremoteDigits') },
    ],
    { ...channel, up: picture('ruvelTvremoteUp'), down: picture('ruvelTvremoteDown') },
  ],
  controls: {
    ...zazad.controls,
    corners: [
      { ...guide, face: picture('ruvelTvremoteGuide') },
      { ...tv, label: 'MOVIES', face: picture('ruvelTvremoteMovies') },
      { ...menu, face: picture('ruvelTvremoteMenu') },
      { ...goBack, face: picture('ruvelTvremoteBack') },
    ],
  },
  extras: [colorKeys('#9C4329', '#23554A', '#D9B174', '#4C6698'), media],
  look: ruvelLook,
};
