import { metaInfoActions } from '#/core/meta-info-slice';
import { currentState } from '#/core/state/store';
import { setScreenBrightness } from '#/platform/brightness';
import { clearWebData } from '#/platform/pages/web-data';
import { type Commands, send } from './command';

/** How bright the room's screen is then, in percent: the hotel's preset, or else this. */
const BRIGHTNESS = {
  check_in: ['app_brightness_checkin_percentage', 80],
  check_out: ['app_brightness_checkout_percentage', 20],
} as const;

/** The next guest finds nothing of the last one's, in no page either. */
const changeGuest = (status: keyof typeof BRIGHTNESS) => () => {
  const [preset, usual] = BRIGHTNESS[status];
  const percentage = Number.parseFloat(String(currentState().property.presets?.[preset]));
  setScreenBrightness((Number.isNaN(percentage) ? usual : percentage) / 100);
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
