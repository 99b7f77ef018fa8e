import { useState } from 'react';
import { fieldOf } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { firstOfBurst } from '#/core/utils/press-gates';
import type { HvacState } from '#/hub/hub-protocol';
import { sendCommand } from '#/hub/send-command';
import { limitsOf, scaleIn, setpointOf, stepped } from './setpoint';

const PAUSE = 200;

/** What can be chosen for a unit, by the verb that chooses it. */
export const OPTIONS = { MODE: 'modes', ECO: 'eco', FAN: 'fanspeeds' } as const;
export type OptionVerb = keyof typeof OPTIONS;

export interface Option {
  /** Shown as it is. */
  title: string;
  command: string;
}

/** The hotel lists them for each unit. */
export function optionsOf(config: Record<string, unknown> | undefined, verb: OptionVerb): Option[] {
  const list = config?.[OPTIONS[verb]];
  return (Array.isArray(list) ? list : []).flatMap((option) => {
    const command = fieldOf(option, 'command');
    return typeof command === 'string' ? [{ title: String(fieldOf(option, 'title') ?? command), command }] : [];
  });
}

const NOT_TOLD: HvacState = {};

/** The unit that is controlled now, and what it does. */
export function useCurrentUnit() {
  const unit = useAppSelector(({ hub }) => hub.currentHvac);
  const state = useAppSelector(({ hub }) => hub.hvacState?.[unit?.key ?? '']) ?? NOT_TOLD;
  return { unit, state, isOn: state.POWER === true };
}

/** The same with its keys. They show what the room has been told, so a press that doesn't go out changes nothing. */
export function useAirConditioner() {
  const { unit, state, isOn } = useCurrentUnit();
  const format = useAppSelector(({ property }) => property.presets?.general_temperature_format);
  const [gate] = useState(() => firstOfBurst(PAUSE, sendCommand));

  const limits = limitsOf(unit?.config);
  const setpoint = setpointOf(state, limits);

  const press = (verb: string, argument: string | number, send = gate) => unit && send(verb, unit.key, argument);

  function set(value: number, send = gate) {
    if (!isOn) press('POWER', 'ON', sendCommand);
    press('THERMOSTAT', value, send);
  }

  return {
    unit,
    isOn,
    limits,
    setpoint,
    mode: optionsOf(unit?.config, 'MODE').find(({ command }) => command === state.MODE)?.title ?? '',
    shownScale: scaleIn(state.DISPLAY ?? format),
    ask: () => gate('QUERY'),
    togglePower: () => press('POWER', isOn ? 'OFF' : 'ON'),
    showScale: (scale: string) => press('DISPLAY', scale),
    step: (direction: 1 | -1) => set(stepped(setpoint, direction, limits)),
    /** The dial has waited for a pause already: the place where the finger came to rest always counts. */
    turnTo(value: number) {
      if (value !== setpoint || !isOn) set(value, sendCommand);
    },
  };
}

export type AirConditioner = ReturnType<typeof useAirConditioner>;
