/*
 * Describes a remote as razuve with its own corners, extra rows and digit settings.
 */
import { back, colorKeys, guide, menu, movies, pause, play } from './keys';
import { razuve } from './razuve';
import type { RemoteTable } from './remote-table';

/**
 * The nested spreads matter: without them `controls` and `digits` would replace razuve's objects
 * whole and lose its other fields.
 */
export const acentic: RemoteTable = {
  ...razuve,
  name: 'Acentic',
  controls: { ...razuve.controls, corners: [guide, movies, menu, back] },
  extras: [
    colorKeys('#cb202e', '#008636', '#fffd56', '#053be6'),
    [
      play,
      pause,
      { name: 'WAKEUP', argument: 'WAKEUP', isText: true },
      { name: 'EXIT', argument: 'EXIT', isText: true },
    ],
  ],
  digits: { ...razuve.digits, verb: 'KEYPAD', isKept: false },
  hasOwnChannels: false,
  isSilent: true,
};
