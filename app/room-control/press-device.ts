/*
 * Turns a press on a device's tile into one effect. `pressOf` finds the rule for the kind of
 * device and gets back a plain description of a command, a sheet or a drawer, or undefined where a
 * press does nothing. `pressDevice` then carries that description out, so the choice can be tested
 * without a hub or a screen.
 */
import { fieldOf } from '#/core/presets';
import type { RoomComponent } from '#/hub/pairing/pairing-slice';
import { sendCommand } from '#/hub/send-command';
import { navigate, openWindowSlideControl } from '#/navigation/navigation-service';

type Sheet = 'LightControlModal' | 'FanControlModal' | 'CurtainControlModal' | 'CurtainSwitchModal';

/** A command for the hub, the sheet with the device's own buttons, or the drawer that tints the windows. */
type Press = { command: string } | { sheet: Sheet } | { drawer: 'window-slide' };

type Rule = (uid: string, config: Record<string, unknown> | undefined) => Press | undefined;

/** What a press on a device's tile does, by kind of device. */
const rules: Partial<Record<string, Rule>> = {
  // The default makes a missing config count as an empty one, which opens the sheet. A config that
  // has keys, but none of those asked for here, gives no press.
  light(uid, config = {}) {
    if (config.toggle) return { command: `POWER ${uid} TOGGLE` };
    const isPlain = Object.keys(config).length === 0;
    return isPlain || config.dimmable || config.toggleUpDown ? { sheet: 'LightControlModal' } : undefined;
  },
  scene(_, config) {
    const command = fieldOf(config, 'hub_command');
    return typeof command === 'string' && command ? { command } : undefined;
  },
  curtain(uid, config) {
    // Unlike a light, a curtain without a config does nothing, while an empty config opens the
    // switch sheet.
    if (!config) return undefined;
    if (config.toggle) return { command: `POWER ${uid} TOGGLE` };
    return {
      sheet: config.tiltAvailable || config.discreetLevelAvailable ? 'CurtainControlModal' : 'CurtainSwitchModal',
    };
  },
  fan: () => ({ sheet: 'FanControlModal' }),
  window(uid, config) {
    if (!config) return { command: `WINDOW ${uid} ON` };
    if (config.toggle) return { command: `WINDOW ${uid} TOGGLE` };
    // Anything but an array counts as no modes. `['CLEAR']` becomes `WINDOW uid-1 CLEAR`, and a
    // second mode opens the drawer instead.
    const modes: unknown[] = Array.isArray(config.mode) ? config.mode : [];
    if (modes.length > 1) return { drawer: 'window-slide' };
    return modes[0] ? { command: `WINDOW ${uid} ${modes[0]}` } : undefined;
  },
};

/**
 * `Object.hasOwn` keeps a kind such as `toString` from finding an inherited method. A null config
 * becomes undefined here, because a default parameter, as in `light`, doesn't replace null.
 */
export const pressOf = ({ component_type: kind, component_uid: uid, config }: RoomComponent) =>
  Object.hasOwn(rules, kind) ? rules[kind]?.(uid, config ?? undefined) : undefined;

interface Pressing {
  send?: (command: string) => void;
  navigation?: Parameters<typeof openWindowSlideControl>[0];
}

export function pressDevice(device: RoomComponent, { send = sendCommand, navigation }: Pressing = {}) {
  const press = pressOf(device);
  if (!press) return;
  if ('sheet' in press) navigate(press.sheet, { device });
  else if ('drawer' in press) openWindowSlideControl(navigation, { device });
  else send(press.command);
}
