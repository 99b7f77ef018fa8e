/*
 * Tests how a room's groups are cut into zones, first with a filter for curtains and then through
 * the lighting's own choice of kinds. Rooms and results are written as short strings, which `room`
 * and `written` translate from and to the real structures.
 */
import type { RoomDevice } from '#/hub/pairing/pairing-slice';
import { lightingZones } from './lights/lighting';
import { zonesOf } from './zone-list';

/** "Living: light, curtain" → a heading and devices; each group of the room is one text. */
const room = (...groups: string[]): RoomDevice[] =>
  groups.map((group) => ({
    components: group.split(' ').map((word) => {
      // A colon makes the word a heading of type `text`. For a device the first digit is dropped
      // from the type but stays in the uid, so `light1` is a `light` with the uid `light1`.
      const isHeading = word.endsWith(':');
      const name = word.replace(':', '');
      return { component_type: isHeading ? 'text' : name.replace(/\d/, ''), component_uid: name, name };
    }),
  }));

const written = (zones: ReturnType<typeof zonesOf>) =>
  zones.map(({ name, devices }) => `${name}: ${devices.map((device) => device.component_uid).join(' ')}`);

// A heading doesn't reach into the next group: in `A:` followed by a group with `curtain1`, the
// curtain has no place. Of two headings in a row, the second gets the devices and the first
// disappears.
it.each([
  [['Living: light1 curtain1 Bed: curtain2'], ['Living: curtain1', 'Bed: curtain2']],
  [['curtain1 Living: curtain2'], ['Living: curtain2']],
  [['Lights: light1 Blinds: curtain1'], ['Blinds: curtain1']],
  [['A: B: curtain1 curtain2'], ['B: curtain1 curtain2']],
  [
    ['A: curtain1 B:', 'C: curtain2'],
    ['A: curtain1', 'C: curtain2'],
  ],
  [['A:', 'curtain1'], []],
  [['A: light1', 'light2'], []],
])('of %j the curtains stand in %j', (groups, expected) => {
  expect(written(zonesOf(room(...groups), (kind) => kind === 'curtain'))).toEqual(expected);
});

it('a room that is not there has no zones, nor has a group without devices', () => {
  expect([zonesOf(undefined, () => true), zonesOf([{}], () => true)]).toEqual([[], []]);
});

// Curtains and fans fall out of the lighting. Zone `A` of the second row has nothing else, so it
// goes too, and the devices of the third row have no heading before them.
it.each([
  [['A: light1 curtain1 scene1 fan1 tv1'], ['A: light1 scene1 tv1']],
  [['A: curtain1 B: window1 siri_voice_command'], []],
  [['light1 scene1'], []],
])('of %j the lighting shows %j', (groups, expected) => {
  expect(written(lightingZones(room(...groups)))).toEqual(expected);
});
