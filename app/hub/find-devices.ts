import { currentState, getStore } from '#/core/state/store';
import { getTvsTemperaturesLightsData } from '#/core/utils/room';
import { type DeviceEntry, hubActions } from './hub-slice';

const roomDevices = ({ pairingRoom } = currentState()) => getTvsTemperaturesLightsData(pairingRoom.info?.room?.devices);

/** The device that is controlled now, as the room's record has it, or the room's first; nothing when it is the one held. */
function newCurrent(found: readonly DeviceEntry[], held?: DeviceEntry) {
  const current = found.find(({ key }) => key === held?.key) ?? found[0];
  return JSON.stringify(current) === JSON.stringify(held) ? undefined : current;
}

/** Lists the paired room's TVs anew, and sees to it that one of them is the current one. */
export function findTvs() {
  const { hub, pairingRoom } = currentState();
  const tvs = pairingRoom.unpairingFetching ? [] : roomDevices().tvs;
  const current = newCurrent(tvs, hub.currentTv);
  if (current) getStore()?.dispatch(hubActions.setCurrentTv(current));
  getStore()?.dispatch(hubActions.setTvs(tvs));
  return tvs;
}

/** The same for the air conditioners. */
export function findHvacs() {
  const { hvacs } = roomDevices();
  const current = newCurrent(hvacs, currentState().hub.currentHvac);
  if (current) getStore()?.dispatch(hubActions.setCurrentHvac(current));
  getStore()?.dispatch(hubActions.setHvacs(hvacs));
  return hvacs;
}

/** The windows below a heading, as the window controls list them. */
export function setWindowsComponent() {
  const devices = currentState().pairingRoom.info?.room?.devices ?? [];
  const windows = devices.flatMap((device) => {
    const components = device.components ?? [];
    const heading = components.findIndex(({ component_type }) => component_type === 'text');
    return heading < 0 ? [] : components.slice(heading).filter(({ component_type }) => component_type === 'window');
  });
  getStore()?.dispatch(hubActions.setWindows(windows));
  return windows;
}
