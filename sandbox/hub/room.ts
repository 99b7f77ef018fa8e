import { setTimeout as setTimer } from 'node:timers';
import { allAmplifiers, scenes } from '../data/rooms';
import { pressedOn, tv } from './tv';

/** What a device does: the last argument of each verb. */
type State = Record<string, string>;

const START: Record<string, State> = {
  'light-1': { POWER: 'ON' },
  'light-2': { POWER: 'OFF' },
  'light-3': { POWER: 'OFF' },
  'light-4': { POWER: 'OFF' },
  'light-5': { POWER: 'OFF', DIM: '0' },
  'ac-1': { POWER: 'ON', THERMOSTAT: '21.5', TEMP: '22', MODE: 'COOL', FAN: 'LOW', ECO: 'OFF', DISPLAY: 'C' },
  'ac-2': { POWER: 'OFF', THERMOSTAT: '21', TEMP: '23', MODE: 'COOL', FAN: 'LOW', ECO: 'ON', DISPLAY: 'C' },
  'curtain-1': { LEVEL: '0' },
  'curtain-2': { LEVEL: '50', TILT: '50' },
  'curtain-3': { LEVEL: '100' },
  'fan-1': { SPEED: '0' },
  'fan-2': { SPEED: '1' },
  'window-master': { WINDOW: 'CLEAR' },
  'window-1': { WINDOW: 'CLEAR' },
  'window-2': { WINDOW: 'CLEAR' },
  ...Object.fromEntries(Array.from({ length: 12 }, (_, index) => [`tv-${index + 1}`, tv])),
};

/** Which way a switch goes. */
function turned(argument: string | undefined, isOn: boolean) {
  if (argument === 'TOGGLE') return !isOn;
  return argument === 'ON' || argument === 'UP';
}

/** What a command changes in its device. */
function changeOf(verb: string, argument: string | undefined, state: State): State {
  const pressed = state.CHANNEL && pressedOn(state, verb, argument);
  if (pressed) return pressed;
  const level = (isOpen: boolean) => ({ LEVEL: isOpen ? '100' : '0' });
  switch (verb) {
    case 'OPEN':
    case 'CLOSE':
      return level(verb === 'OPEN');
    case 'STOP':
      return { LEVEL: state.LEVEL ?? '0' };
    case 'POWER': {
      if (state.LEVEL) return level(turned(argument, state.LEVEL !== '0'));
      if (state.SPEED) return { SPEED: turned(argument, state.SPEED !== '0') ? '1' : '0' };
      if (state.WINDOW) return changeOf('WINDOW', argument, state);
      if (!state.POWER) return {};
      const isOn = turned(argument, state.POWER === 'ON');
      return { POWER: isOn ? 'ON' : 'OFF', ...(state.DIM && { DIM: isOn ? '255' : '0' }) };
    }
    case 'DIM':
      return { POWER: Number(argument) > 0 ? 'ON' : 'OFF', DIM: String(argument) };
    case 'WINDOW':
      if (argument === 'ON' || argument === 'TOGGLE') {
        return { WINDOW: state.WINDOW === 'MAXIMUM' ? 'CLEAR' : 'MAXIMUM' };
      }
  }
  return argument && verb in state ? { [verb]: argument } : {};
}

/** One window of the room stands for all. */
const moveTogether = (key: string, other: string) =>
  key === other || (key === 'window-master' && other.startsWith('window-'));

/** A room as its hub runs it: it does what it is told, and says what has changed. */
export function openRoom(say: (text: string) => void) {
  const devices = new Map(Object.entries(structuredClone(START)));
  const volumes = new Map(allAmplifiers.map(({ ip_address }) => [ip_address, { level: '20', isMuted: false }]));

  function answer(text: string) {
    if (room.delay) setTimeout(say, room.delay, text);
    else say(text);
  }

  function report(key: string, changes: State) {
    for (const [verb, argument] of Object.entries(changes)) answer(`${verb} ${key} ${argument}`);
  }

  /** Half a degree at a time, the air follows what is set. */
  const warming = new Set<string>();
  function warm(key: string, state: State) {
    const way = Math.sign(Number(state.THERMOSTAT) - Number(state.TEMP));
    if (!way || state.POWER !== 'ON' || warming.has(key)) return;
    warming.add(key);
    const timer = setTimer(() => {
      warming.delete(key);
      state.TEMP = String(Number(state.TEMP) + way / 2);
      report(key, { TEMP: state.TEMP });
      warm(key, state);
    }, room.inertia);
    timer.unref();
  }

  function reportAll() {
    for (const [key, state] of devices) report(key, state);
    for (const address of volumes.keys()) amplify(['AMP', 'QUERY', address]);
  }

  /** "AMP 10.1.1.21 zone 1 vol 40", "AMP QUERY 10.1.1.21" */
  function amplify(words: string[]) {
    const address = words[words[1] === 'QUERY' ? 2 : 1] ?? '';
    const [verb, level] = words.slice(4);
    const volume = volumes.get(address);
    if (!volume) return;
    if (verb === 'vol' && level) Object.assign(volume, { level, isMuted: false });
    else if (verb) volume.isMuted = verb === 'mute';
    answer(`AMP STATE ${address} vol ${volume.level}${volume.isMuted ? ' MUTED' : ''}`);
  }

  /** Commands that aren't for one device. */
  const wholeRoom = new Map<string, (words: string[]) => void>([
    ['QUERY', reportAll],
    ['GET_FOLIO', () => answer('FOLIO_READY')],
    ['CASTING', () => answer('CASTING CREATED')],
    ['SCENE', ([, name = '']) => scenes.get(name)?.forEach(run)],
    ['AMP', amplify],
  ]);

  function run(text: string) {
    const words = text.split(' ');
    const [verb = '', key = '', argument] = words;
    const state = devices.get(key);
    if (!state) return wholeRoom.get(verb)?.(words);
    const changes = changeOf(verb, argument, state);
    for (const [other, moved] of devices) {
      if (!moveTogether(key, other)) continue;
      Object.assign(moved, changes);
      report(other, changes);
    }
    warm(key, state);
  }

  const room = {
    /** Milliseconds until an answer goes out. */
    delay: 0,
    /** Milliseconds that the air takes for half a degree. */
    inertia: 30_000,
    /** How many of the next commands never arrive. */
    losses: 0,
    /** Every command that has arrived. */
    received: [] as string[],
    /** What a device does now. */
    state: (key: string) => devices.get(key),
    /** Somebody uses the switch on the wall. */
    press: (key: string) => run(`POWER ${key} TOGGLE`),
    /** Somebody sets something else there: "THERMOSTAT ac-1 23". */
    setAtWall: run,
    receive(text: string) {
      if (room.losses > 0) {
        room.losses -= 1;
        return;
      }
      room.received.push(text);
      run(text);
    },
  };
  return room;
}

export type Room = ReturnType<typeof openRoom>;
