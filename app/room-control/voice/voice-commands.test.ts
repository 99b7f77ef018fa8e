/*
 * Tests voice commands at two depths. The first test pairs a phone with a test room and compares
 * what the room receives; the others put a hand-made state and a mocked `dispatch` behind the
 * store, and read the outcome from the calls. Opening links is mocked throughout, so no address is
 * really opened.
 */
import type { Store } from 'redux';
import { setMockStore } from '#/core/state/store';
import { stateWith } from '#/core/utils/test-state';
import type { PairingInfo } from '#/hub/pairing/pairing-slice';
import { openPhoneInRoom } from '#/hub/testing';
import { openLink } from '#/platform/pages/links';
import { checkSiriCommands, getSiriCommands } from './voice-commands';

// The mock has to return a promise, because `openUrl` calls `catch` on the result.
vi.mock('#/platform/pages/links', () => ({ openLink: vi.fn(async () => {}) }));

it('does in the room what each of its phrases says', async () => {
  const app = await openPhoneInRoom();
  const commands = getSiriCommands().filter(({ type }) => type === 'hub');
  // A command with several phrases gives one pair for each, since every phrase has to send it.
  const phrases = commands.flatMap(({ keywords = [], command }) =>
    [keywords].flat().map((phrase) => [phrase, command]),
  );
  expect(phrases).toHaveLength(4);
  // What the room received before the first phrase is left out of the comparison.
  const before = app.room.received.length;
  for (const [phrase] of phrases) expect(checkSiriCommands(phrase?.toUpperCase())).toBe(true);
  // Sending takes time, hence the wait; the order must match as well.
  await vi.waitFor(() => expect(app.room.received.slice(before)).toEqual(phrases.map(([, command]) => command)));
  await app.leave();
});

describe('a phrase', () => {
  const voice = (name: string, config?: Record<string, unknown>) => ({
    component_type: 'siri_voice_command',
    component_uid: name,
    name,
    config,
  });
  // Each entry stands for a case: "Night" has no keywords and goes by its name, a lone string
  // counts as one phrase, "constructor" is a name that every plain object inherits and must not
  // run, and "bare" has no config and is no command.
  const components = [
    voice('Night', { type: 'hub', command: 'ONE' }),
    voice('x', { type: 'hub', keywords: ['night', 'Dark', ''], command: 'TWO' }),
    voice('x', { type: 'hub', keywords: 'dark', command: 'THREE' }),
    voice('x', { type: 'url', keywords: ['map'], command: 'https://example.com' }),
    voice('x', { type: 'constructor', keywords: ['map'], command: 'FOUR' }),
    voice('bare'),
  ];
  const dispatch = vi.fn();
  // Gives one flat list: the returned flag, then the messages to the hub, then the opened
  // addresses.
  const say = (phrase?: string, info: PairingInfo | null = { room: { devices: [{ components }] } }) => {
    dispatch.mockClear();
    vi.mocked(openLink).mockClear();
    const state = stateWith({ pairingRoom: { info } });
    setMockStore({ getState: () => state, dispatch } as unknown as Store);
    const isHeard = checkSiriCommands(phrase);
    return [isHeard, ...dispatch.mock.calls.map(([{ hubMsg }]) => hubMsg), ...vi.mocked(openLink).mock.calls.flat()];
  };
  // Takes the mocked store away again, so that it doesn't reach another test.
  afterEach(() => setMockStore(undefined));

  // "dark " with its space matches nothing and still gives true: the flag tells that there was a
  // phrase and a room, not that a command ran.
  it.each([
    ['NIGHT', [true, 'ONE', 'TWO']],
    ['dark', [true, 'TWO', 'THREE']],
    ['dark ', [true]],
    ['map', [true, 'https://example.com']],
    ['bare', [true]],
    ['', [false]],
  ])('"%s" gives %j', (phrase, expected) => {
    expect(say(phrase)).toEqual(expected);
  });

  it('does nothing without a room', () => {
    expect(say('night', null)).toEqual([false]);
  });
});
