import { pressOf } from './press-device';

const sheet = { sheet: 'LightControlModal' };

it.each([
  ['light', undefined, sheet],
  ['light', {}, sheet],
  ['light', { dimmable: true }, sheet],
  ['light', { toggleUpDown: true }, sheet],
  ['light', { toggle: true, dimmable: true }, { command: 'POWER uid-1 TOGGLE' }],
  ['light', { other: true }, undefined],
  ['scene', { hub_command: 'SCENE dusk' }, { command: 'SCENE dusk' }],
  ['scene', { hub_command: 5 }, undefined],
  ['tv', {}, undefined],
  ['toString', {}, undefined],
])('a press on a %s with %j', (component_type, config, expected) => {
  expect(pressOf({ component_type, component_uid: 'uid-1', config })).toEqual(expected);
});
