/*
 * Runs the idle time through a table of hotel and brand presets, laid over the reducers' initial
 * state.
 */
import { reducers } from '#/core/state/root';
import { idleTime } from './idle-clock';

const initial = reducers(undefined, { type: '' });
const presets = (app_dockclock_timeout?: unknown) => ({ presets: { app_dockclock_timeout } });

// A hotel whose presets lack the key still hides the brand's 9 minutes. The last row would be
// 99999 × 60,000 = 5,999,940,000 ms and is cut to the longest timer.
it.each([
  ['the hotel’s minutes', presets('5'), presets('9'), 300_000],
  ['the brand’s without a hotel', {}, presets(9), 540_000],
  ['a minute without any presets', {}, {}, 60_000],
  ['a minute for a hotel without the preset', presets(), presets('9'), 60_000],
  ['a minute for what is no number', presets('soon'), {}, 60_000],
  ['none at all', presets('0'), {}, 0],
  ['as long as a timer can wait', presets('99999'), {}, 2 ** 31 - 1],
])('waits for a touch: %s', (_case, property, brand, milliseconds) => {
  const state = {
    ...initial,
    startup: { startupComplete: true },
    property: { ...initial.property, ...property },
    brand,
  };
  expect(idleTime(state)).toBe(milliseconds);
  // Before start-up is complete the presets don't count, whatever they say.
  expect(idleTime({ ...state, startup: { startupComplete: false } })).toBe(60_000);
});
