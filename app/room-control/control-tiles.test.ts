/*
 * Checks which tiles a room gets, and in which order, for different presets and kinds of device.
 */
import { stateWith } from '#/core/utils/test-state';
import { controlTiles } from './control-tiles';

const all = {
  app_feature_enable_tv_remote: '1',
  app_feature_enable_hvac: '1',
  app_feature_enable_roomdevice: true,
  app_feature_enable_curtain: '1',
  app_feature_enable_fan: '1',
  app_feature_enable_audio_zones: '1',
};
const kinds = ['tv', 'ac', 'light', 'curtain', 'fan', 'window'];
const audio_zones = [{ ip_address: '10.0.0.1' }];

// A curtain or fan alone also brings the lighting tile, and the audio zones come from the room's
// presets, not its devices. Without feature presets only the windows are left, as their tile asks
// for none.
it.each([
  [all, kinds, ['TV_REMOTE', 'TEMPERATURE', 'LIGHTING', 'CURTAIN', 'FAN', 'VOLUME_CONTROLS', 'SMART_WINDOWS']],
  [all, ['curtain'], ['LIGHTING', 'CURTAIN', 'VOLUME_CONTROLS']],
  [{ ...all, app_feature_enable_fan: '', app_feature_enable_audio_zones: false }, ['fan'], ['LIGHTING']],
  [undefined, kinds, ['SMART_WINDOWS']],
])('with the presets %j a room with %j has the tiles %j', (presets, types, expected) => {
  const components = types.map((component_type) => ({ component_type, component_uid: component_type }));
  const room = { devices: [{ components }], presets: { audio_zones } };
  const state = stateWith({ property: { presets }, pairingRoom: { info: { room } } });
  expect(controlTiles(state).map(({ label }) => label)).toEqual(expected);
});
