import { metaInfoActions } from '#/core/meta-info-slice';
import { dayBrightness } from '#/fixed-device/clock/day-brightness';
import { setScreenBrightness } from '#/platform/device/brightness';
import { clearWebData } from '#/platform/pages/web-data';
import { type Commands, send } from './command';

/** The next guest finds nothing of the last one's, in no page either. */
const changeGuest = (status: 'check_in' | 'check_out') => () => {
  setScreenBrightness(dayBrightness(status === 'check_in'));
  send(metaInfoActions.requestRestartApp({ status }));
  clearWebData().catch(() => {});
};

const restart = () => send(metaInfoActions.requestRestartApp());

/** What only a room's tablet does. */
export const tabletCommands: Commands = {
  check_in: changeGuest('check_in'),
  check_out: changeGuest('check_out'),
  device_information: () => send(metaInfoActions.fixedDeviceStatusRequest()),
  device_restart: restart,
  device_move: restart,
  device_replace: restart,
  device_delete: restart,
  locate_device: () => send(metaInfoActions.isLockDevice(true)),
  unlock_device: () => send(metaInfoActions.isLockDevice(false)),
};

/** It isn't one of a room yet. */
export const newTabletCommands: Commands = { device_add: restart };
