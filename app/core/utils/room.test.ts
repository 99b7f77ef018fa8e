/*
 * Checks how a room's components are sorted into kinds, and which button those kinds lead to. The
 * second table feeds the sorted lists straight into roomControlVisibility, so it also covers the
 * overlap between lights and curtains.
 */
import { imageRegistry } from '#/theme/image-registry';
import { getTvsTemperaturesLightsData, roomControlVisibility } from './room';
import { stateWith } from './test-state';

const component = (component_type: string) => ({
  component_uid: `${component_type}-1`,
  component_type,
  name: component_type,
});
const device = (...types: string[]) => ({ components: types.map(component) });
/**
 * What a component of this type should turn into: its uid becomes the key, its name the label, and
 * the missing config an empty object.
 */
const entry = (type: string) => ({ key: `${type}-1`, label: type, config: {} });

test('a room’s devices by kind; whatever is no TV and no air conditioner also counts as a light', () => {
  const audio_zones = [{ ip_address: '10.0.0.9' }];
  const state = stateWith({
    pairingRoom: { info: { room: { presets: { audio_zones } } } },
    hub: { currentHvac: entry('ac') },
  });
  const sorted = getTvsTemperaturesLightsData([device('tv', 'curtain'), device('ac', 'scene')], state);
  expect(sorted).toEqual({
    tvs: [entry('tv')],
    hvacs: [entry('ac')],
    lights: [entry('curtain'), entry('scene')],
    curtains: [entry('curtain')],
    fans: [],
    windows: [],
    currentTv: entry('tv'),
    currentHvac: undefined,
    audioZones: audio_zones,
  });
  // Without devices the audio zones are empty too, even though this state's presets list one.
  expect(getTvsTemperaturesLightsData(undefined, state)).toMatchObject({ tvs: [], lights: [], audioZones: [] });
});

const presets = {
  app_feature_enable_tv_remote: true,
  app_feature_enable_hvac: true,
  app_feature_enable_roomdevice: true,
  app_feature_enable_curtain: true,
  app_feature_enable_fan: true,
};
/**
 * Scenes count as lighting when a lobby row tagged "scenes" has at least one child.
 */
const withScenes = {
  guestServices: {
    lobby: {
      id: 1,
      tag: 'lobby',
      node_type: 'lobby',
      children: [{ id: 2, tag: 'scenes', node_type: '', children: [{ id: 3, tag: '', node_type: '' }] }],
    },
  },
};

// A curtain is in both the lights and the curtains, so with both presets on it makes two kinds and
// gets the shared list. With the curtain preset alone it keeps its own icon. A TV without its
// preset counts as nothing, and the button is hidden.
test.each([
  ['a TV alone', ['tv'], presets, undefined, ['tv', 'tv-remote', true]],
  ['a TV whose remote is off', ['tv'], {}, undefined, ['sliders', 'room-control', false]],
  ['a curtain, which is also a light', ['curtain'], presets, undefined, ['sliders', 'room-control', true]],
  [
    'a curtain without the lights',
    ['curtain'],
    { app_feature_enable_curtain: true },
    undefined,
    [imageRegistry.shade_open2, 'curtain', true],
  ],
  ['scenes in the lobby', [], presets, withScenes, ['lightbulb-o', 'lighting', true]],
])(
  'the room-control button of %s',
  (_case, types, own, property, [iconName, roomDeviceName, shouldShowRoomControl]) => {
    const { tvs, hvacs, lights, curtains, fans } = getTvsTemperaturesLightsData([device(...types)], stateWith({}));
    expect(roomControlVisibility(own, tvs, hvacs, lights, curtains, fans, property)).toEqual({
      iconName,
      roomDeviceName,
      shouldShowRoomControl,
    });
  },
);
