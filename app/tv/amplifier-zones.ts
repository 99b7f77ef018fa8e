import { metaInfoActions } from '#/core/meta-info-slice';
import { currentState, getStore } from '#/core/state/store';
import { isConnected } from '#/hub/hub-client';
import { sendCommand } from '#/hub/send-command';
import { slotOf, zonesOfAmplifiers } from '#/room-control/audio/audio-zones';

const zonesOfRoom = ({ pairingRoom } = currentState()) =>
  zonesOfAmplifiers(pairingRoom.info?.room?.presets?.audio_zones);

/** Whether the room is silent, as far as is known. */
export const areZonesMuted = (state = currentState()) =>
  zonesOfRoom(state).every((zone) => state.metaInfo.audioZonesStatus[slotOf(zone)] !== 'unmute');

/** Turns the sound on or off in all zones, whatever each of them does now. */
export function turnZones() {
  const turn = areZonesMuted() ? 'unmute' : 'mute';
  for (const zone of zonesOfRoom()) {
    // Nobody hears it without a connection.
    if (isConnected()) getStore()?.dispatch(metaInfoActions.setMuteAudioZones({ [slotOf(zone)]: turn }));
    if (zone.address) sendCommand('AMP', zone.address, 'zone', Number(zone.zone) || 1, turn);
  }
}
