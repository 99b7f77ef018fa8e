import { metaInfoActions } from '#/core/meta-info-slice';
import { currentState, getStore } from '#/core/store';
import { getTvsTemperaturesLightsData } from '#/core/utils/room';
import { sendCommand } from '#/hub/send-command';

/** Every zone that the paired room's amplifiers play in. */
function zonesOfRoom(state = currentState()) {
  const { audioZones } = getTvsTemperaturesLightsData(state.pairingRoom.info?.room?.devices, state);
  return audioZones.flatMap(({ ip_address: address, zones = [] }) =>
    zones.map(({ zone }) => ({ address, zone: zone || 1, key: `audioZones${zone}` })),
  );
}

/** Whether the room is silent, as far as is known. */
export const areZonesMuted = (state = currentState()) =>
  zonesOfRoom(state).every(({ key }) => state.metaInfo.audioZonesStatus[key] !== 'unmute');

/** Turns the sound on or off in all zones, whatever each of them does now. */
export function turnZones() {
  const turn = areZonesMuted() ? 'unmute' : 'mute';
  for (const { address, zone, key } of zonesOfRoom()) {
    getStore()?.dispatch(metaInfoActions.setMuteAudioZones({ [key]: turn }));
    if (address) sendCommand('AMP', address, 'zone', zone, turn);
  }
}
