import { currentState, getStore } from '#/core/store';
import { getTvsTemperaturesLightsData } from '#/core/utils/room';
import { hubActions } from './hub-slice';

const roomDevices = ({ pairingRoom } = currentState()) => getTvsTemperaturesLightsData(pairingRoom.info?.room?.devices);

/** Lists the paired room's TVs anew; the first one becomes the current one when none is. */
export function findTvs() {
  const { tvs, currentTv } = roomDevices();
  const found = currentState().pairingRoom.unpairingFetching ? [] : tvs;
  if (currentTv && found.length) getStore()?.dispatch(hubActions.setCurrentTv(currentTv));
  getStore()?.dispatch(hubActions.setTvs(found));
  return found;
}

/** The same for the air conditioners. A current one that has been renamed takes its new name. */
export function findHvacs() {
  const { hvacs, currentHvac } = roomDevices();
  const held = currentState().hub.currentHvac;
  const renamed = hvacs.find(({ key, label }) => key === held?.key && label !== held.label);
  const current = renamed ?? currentHvac;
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
