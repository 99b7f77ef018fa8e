import { fieldOf } from '#/core/presets';
import type { RoomComponent } from '#/hub/pairing/pairing-slice';
import { sendCommand } from '#/hub/send-command';
import { navigate } from '#/navigation/navigation-service';

/** A command for the hub, or the sheet with the device's own buttons. */
type Press = { command: string } | { sheet: 'LightControlModal' };

type Rule = (uid: string, config: Record<string, unknown>) => Press | undefined;

/** What a press on a device's tile does, by kind of device. */
const rules: Partial<Record<string, Rule>> = {
  light(uid, config) {
    if (config.toggle) return { command: `POWER ${uid} TOGGLE` };
    const isPlain = Object.keys(config).length === 0;
    return isPlain || config.dimmable || config.toggleUpDown ? { sheet: 'LightControlModal' } : undefined;
  },
  scene(_, config) {
    const command = fieldOf(config, 'hub_command');
    return typeof command === 'string' && command ? { command } : undefined;
  },
};

export const pressOf = ({ component_type: kind, component_uid: uid, config }: RoomComponent) =>
  Object.hasOwn(rules, kind) ? rules[kind]?.(uid, config ?? {}) : undefined;

export function pressDevice(device: RoomComponent, send: (command: string) => void = sendCommand) {
  const press = pressOf(device);
  if (!press) return;
  if ('sheet' in press) navigate(press.sheet, { device });
  else send(press.command);
}
