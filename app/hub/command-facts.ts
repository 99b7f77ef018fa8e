/** What a text says of its device, by field; nothing where only the room knows how it ends, as with a toggle. */
export type Facts = Record<string, string | undefined>;

/** A command or an answer about something that the room reports. */
export interface Statement {
  device: string;
  verb: string;
  facts: Facts;
}

/** What a room reports, by kind of device. Other verbs, such as the keys of a remote, are only pressed. */
const REPORTED: Partial<Record<string, string[]>> = {
  light: ['POWER', 'DIM'],
  fan: ['SPEED'],
  curtain: ['LEVEL', 'TILT'],
  ac: ['POWER', 'THERMOSTAT', 'MODE', 'ECO', 'FAN', 'DISPLAY'],
  tv: ['POWER', 'MUTE'],
  window: ['WINDOW'],
};

const TURN = / (TOGGLE|UP|DOWN)$|^WINDOW \S+ ON$/;

/** A level tells also whether the light is on. */
const powerAt = (level: string) => ({ POWER: Number(level) > 0 ? 'ON' : 'OFF' });

/** "AMP 10.1.1.21 zone 1 vol 40" or "… mute"; the amplifier answers "AMP STATE 10.1.1.21 vol 40 MUTED". */
function ofAmplifier(text: string): Statement | undefined {
  const [, device = '', level, mute = ''] = /^AMP STATE (\S+) vol (\S+)( MUTED)?$/i.exec(text) ?? [];
  if (device) return { device, verb: 'AMP', facts: { level, mute: mute ? 'mute' : 'unmute' } };
  const [, address = '', volume, word] = /^AMP (\S+) zone \S+ (?:vol (\S+)|(mute|unmute))$/.exec(text) ?? [];
  return address ? { device: address, verb: 'AMP', facts: { level: volume, mute: word } } : undefined;
}

/** Where a curtain goes, which the room answers as a level. */
const MOVES: Partial<Record<string, Facts>> = {
  OPEN: { LEVEL: '100' },
  CLOSE: { LEVEL: '0' },
  STOP: { LEVEL: undefined },
};

export function statementIn(text: string): Statement | undefined {
  const [verb = '', device = '', argument] = text.split(' ');
  if (verb === 'AMP') return ofAmplifier(text);
  const move = Object.hasOwn(MOVES, verb) && MOVES[verb];
  if (move) return { device, verb: 'LEVEL', facts: move };
  const kind = device.split('-')[0]?.toLowerCase() ?? '';
  const isReported = Object.hasOwn(REPORTED, kind) && REPORTED[kind]?.includes(verb);
  if (!isReported || !argument) return undefined;
  const fact = TURN.test(text) ? undefined : argument;
  return { device, verb, facts: { [verb]: fact, ...(verb === 'DIM' && powerAt(argument)) } };
}

const isSame = (one: string, other: string) => one === other || Number(one) === Number(other);

/** Whether both can be true. */
export const agree = (one: Facts, other: Facts) =>
  Object.entries(one).every(([field, fact]) => {
    const otherFact = other[field];
    return fact === undefined || otherFact === undefined || isSame(fact, otherFact);
  });
