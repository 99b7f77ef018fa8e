/*
 * A table of devices, each with its kind, its config and the press that `pressOf` must give for
 * it. Nothing is sent or opened, since `pressOf` only describes the press.
 */
import { pressOf } from './press-device';

const sheet = { sheet: 'LightControlModal' };

// Several rows differ in one detail to mark a boundary: one window mode gives a command, two give
// the drawer, an empty list gives nothing. The `toString` row stands for a kind that is no rule
// but is a method every object inherits.
it.each([
  ['light', undefined, sheet],
  ['light', {}, sheet],
  ['light', { dimmable: true }, sheet],
  ['light', { toggleUpDown: true }, sheet],
  ['light', { toggle: true, dimmable: true }, { command: 'POWER uid-1 TOGGLE' }],
  ['light', { other: true }, undefined],
  ['scene', { hub_command: 'SCENE dusk' }, { command: 'SCENE dusk' }],
  ['scene', { hub_command: 5 }, undefined],
  ['curtain', undefined, undefined],
  ['curtain', {}, { sheet: 'CurtainSwitchModal' }],
  ['curtain', { discreetLevelAvailable: true }, { sheet: 'CurtainControlModal' }],
  ['curtain', { toggle: true, tiltAvailable: true }, { command: 'POWER uid-1 TOGGLE' }],
  ['fan', undefined, { sheet: 'FanControlModal' }],
  ['window', undefined, { command: 'WINDOW uid-1 ON' }],
  ['window', { toggle: true, mode: ['CLEAR', 'MAXIMUM'] }, { command: 'WINDOW uid-1 TOGGLE' }],
  ['window', { mode: ['CLEAR'] }, { command: 'WINDOW uid-1 CLEAR' }],
  ['window', { mode: ['CLEAR', 'MAXIMUM'] }, { drawer: 'window-slide' }],
  ['window', { mode: [] }, undefined],
  ['tv', {}, undefined],
  ['toString', {}, undefined],
])('a press on a %s with %j', (component_type, config, expected) => {
  expect(pressOf({ component_type, component_uid: 'uid-1', config })).toEqual(expected);
});
