/*
 * Checks the pure functions that turn command texts into state and actions, without a connection
 * or a store. Tables pair a text with its result: first the merging of one command into known
 * states, then an amplifier's report, then the choice of actions for a text, and last the
 * unpacking of a message. Many rows are texts that are broken or meant for another kind of device,
 * which must leave everything as it was.
 */
import { commandFrom } from './hub-client';
import { expectationOf, reactionsTo } from './hub-messages';
import { audioZonesIn, mergeHvac, mergeLightControl, mergeTv, mergeWindow } from './hub-protocol';

describe('merging a command', () => {
  const lit = { 'light-5': { POWER: true, DIM: 90 } };

  // `DIM` is held within 0 and 255 and decides `POWER`: 300 becomes 255 and on, -4 becomes 0 and
  // off. Switching off keeps the 90, so that switching on can return to it. A toggle counts as off
  // until the hub answers.
  it.each([
    ['POWER light-5 ON', undefined, { 'light-5': { POWER: true, DIM: 255 } }],
    ['POWER light-5 OFF', lit, { 'light-5': { POWER: false, DIM: 90 } }],
    ['POWER light-5 TOGGLE', lit, { 'light-5': { POWER: false, DIM: 90 } }],
    ['DIM light-5 300', lit, { 'light-5': { POWER: true, DIM: 255 } }],
    ['DIM light-5 -4', lit, { 'light-5': { POWER: false, DIM: 0 } }],
    ['DIM light-5 bright', lit, lit],
    ['DIM light-5', lit, lit],
    ['SPEED fan-1 HIGH', lit, { ...lit, 'fan-1': { SPEED: 'HIGH' } }],
    ['LEVEL curtain-2 150', { 'curtain-2': { TILT: 5 } }, { 'curtain-2': { TILT: 5, LEVEL: 100 } }],
    ['OPEN curtain-2', undefined, undefined],
    ['POWER tv-1 ON', lit, lit],
  ])('for the lights, fans and curtains: %s', (command, known, merged) => {
    expect(mergeLightControl(known, command)).toEqual(merged);
  });

  // A key of another kind creates no entry, even if it is the name of something every object
  // inherits, like "constructor".
  it.each([
    ['THERMOSTAT ac-1 23.5', { 'ac-1': { THERMOSTAT: 23.5 } }],
    ['TEMP ac-1 warm', undefined],
    ['POWER ac-1 TOGGLE', { 'ac-1': { POWER: false } }],
    ['MODE ac-1 COOL', { 'ac-1': { MODE: 'COOL' } }],
    ['POWER constructor ON', undefined],
  ])('for the air conditioning: %s', (command, merged) => {
    expect(mergeHvac(undefined, command)).toEqual(merged);
  });

  it('for a television leaves out the channel', () => {
    const known = mergeTv(undefined, 'MUTE tv-1 ON');
    expect(known).toEqual({ 'tv-1': { MUTE: 'ON' } });
    // `toBe`, not `toEqual`: a text that changes nothing hands back the very same object.
    expect(mergeTv(known, 'CHANNEL tv-1 105')).toBe(known);
  });

  // "INTELLIGENCE" sets the flag but leaves `mode` at CLEAR, the last choice made by hand.
  it('for a window remembers what was last chosen by hand', () => {
    const known = mergeWindow(undefined, 'WINDOW window-3 CLEAR');
    expect(mergeWindow(known, 'WINDOW window-3 INTELLIGENCE')).toEqual({
      'window-3': { intelligence: true, mode: 'CLEAR' },
    });
  });
});

/**
 * Zone 3 has no maximum, so a level for it can't be computed; it appears below only when muted.
 */
const amplifiers = [
  { ip_address: '10.0.0.1', zones: [{ zone: '1', max_volume: 80 }, { zone: '2', max_volume: 120 }, { zone: '3' }] },
  { ip_address: '10.0.0.2', zones: [{ zone: '4', max_volume: 80 }] },
];

// 40 of 80 gives 500 and 40 of 120 gives 333.33, on a scale of 1000. Without a maximum, 40 / 0 and
// 0 / 0 aren't finite and the zone is left out.
it.each([
  ['AMP STATE 10.0.0.1 vol 40', { audioZones1: 500, audioZones2: 333.33 }, 'unmute'],
  ['AMP STATE 10.0.0.1 VOL 40 MUTED', { audioZones1: 0, audioZones2: 0, audioZones3: 0 }, 'mute'],
  ['AMP STATE 10.0.0.1 vol 0', { audioZones1: 0, audioZones2: 0 }, 'mute'],
  ['AMP QUERY 10.0.0.1', {}, ''],
  ['AMP STATE 10.0.0.9 vol 40', {}, ''],
])('reads an amplifier’s report: %s', (report, levels, status) => {
  const mutes = Object.fromEntries(Object.keys(levels).map((zone) => [zone, status]));
  expect(audioZonesIn(report, amplifiers)).toEqual({ levels, mutes });
});

// The first match in each of two lists counts, so a folio text that names a TV yields two actions.
// "CREATED CASTING" matches the casting entry, but "created" has to be the second word.
it.each([
  ['POWER light-5 ON', ['MERGE_LIGHT_CONTROL_STATE']],
  ['FOLIO for tv-1', ['ON_FOLIO_MSG', 'MERGE_TV_STATE']],
  ['EXPRESS_CHECKOUT_READY', ['ON_EXPRESS_CHECKOUT_MSG']],
  ['MODE ac-1 COOL', ['MERGE_HVAC_STATE']],
  ['AMP STATE 10.0.0.1 vol 40', ['MERGE_AUDIO_STATE']],
  ['Casting Created', ['SET_CASTING_STATUS']],
  ['CREATED CASTING', []],
  ['WINDOW WINDOW-3 CLEAR', ['MERGE_WINDOWS_STATE']],
  ['QUERY', []],
])('knows what "%s" is about', (text, types) => {
  expect(reactionsTo(text).map(({ type }) => type)).toEqual(types);
});

// Windows are missing from the expectations: their state waits for the hub's report.
it.each([
  ['POWER light-5 TOGGLE', 'MERGE_LIGHT_CONTROL_STATE'],
  ['MUTE tv-1 ON', 'MERGE_TV_STATE'],
  ['WINDOW window-3 CLEAR', undefined],
])('expects of "%s" what it says', (command, type) => {
  expect(expectationOf(command)?.type).toBe(type);
});

// A message without an id counts as somebody else's. "null" is valid JSON without fields, while a
// bare QUERY fails to parse; both are ignored.
it.each([
  ['{"id":"room","d":"QUERY"}', 'QUERY'],
  ['{"d":"QUERY"}', 'QUERY'],
  ['{"id":"me","d":"QUERY"}', undefined],
  ['{"id":"room","d":5}', undefined],
  ['null', undefined],
  ['QUERY', undefined],
])('hears %s as %s', (payload, command) => {
  expect(commandFrom(payload, 'me')).toBe(command);
});
