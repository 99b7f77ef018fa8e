/*
 * Tests the time format, the recorder, the player, the uploads and the queue of the default room.
 * Sound and the voice kit are mocked: the mocks note what would be heard, and let a test end a
 * sound or press the headset's button by hand. The last group opens the app with a backend of its
 * own for each test, signs in as staff and watches state, requests and the same list of sounds.
 * Because the mocks are shared, what they noted is cleared before each test.
 */
import { openApp, staff } from '#/core/testing';
import type { OutgoingMessage } from '../staff/staff-chat-records';
import { staffChatActions } from '../staff/staff-chat-slice';
import { autoPlayDefaultGroupVoice } from './auto-play';
import { lengthOf, openRecorder } from './recorder';
import { createVoicePlayer } from './voice-player';
import { millisToMinutesAndSeconds } from './voice-time';

/** What a person would hear, as it happens. */
const heard = vi.hoisted(() => [] as string[]);
/** Ends the sound that plays. */
const ends = vi.hoisted(() => new Map<string, () => void>());
/**
 * A promise under an address holds that sound back until the test resolves it; other sounds open
 * without waiting.
 */
const loads = vi.hoisted(() => new Map<string, Promise<void>>());
vi.mock('#/platform/sound/player', () => ({
  async openSound(source: string, { onEnd = () => {} } = {}) {
    // Any address with "missing" in it is a sound that can't be had.
    if (source.includes('missing')) throw new Error('Not found');
    await loads.get(source);
    ends.set(source, onEnd);
    const note = (what: string) => () => {
      // The recorder's beep is left out, so the list holds spoken messages alone.
      if (!source.includes('beep')) heard.push(`${what} ${source}`);
    };
    // A length of 4.6 seconds becomes a maxDurationTime of 4 in the player.
    return { length: 4.6, position: 1.5, play: note('play'), pause: note('pause'), close: note('close') };
  },
}));

/**
 * press is whatever listener subscribed last, and does nothing once that one has unsubscribed.
 */
const kit = vi.hoisted(() => ({
  press: (_event: object) => {},
  onEvent(listener: (event: object) => void) {
    kit.press = listener;
    return () => {
      kit.press = () => {};
    };
  },
  startVox: vi.fn(async () => {}),
  stopVox: vi.fn(async () => ({ filePath: 'blob:voice', duration: 3800.9, size: 60_000 })),
}));
// vi.mock is hoisted above the imports and this factory reads kit while they load, so kit has to
// come from vi.hoisted; a plain const would not be set yet.
vi.mock('#/platform/sound/voice-kit', () => ({ mobileVoiceChat: kit }));

beforeEach(() => {
  heard.length = 0;
  loads.clear();
  // Forgets the calls, but startVox and stopVox go on answering as before.
  vi.clearAllMocks();
});
const heardSoFar = (...expected: string[]) => vi.waitFor(() => expect(heard).toEqual(expected));

it.each([
  [0, '0:00'],
  [5000, '0:05'],
  [59_999, '0:59'],
  [60_000, '1:00'],
  [754_000, '12:34'],
])('writes %d milliseconds as %s', (time, text) => {
  expect(millisToMinutesAndSeconds(time)).toBe(text);
});

// The rows stand on both sides of each limit. On Android 1800 - 800 leaves the 1000 ms that are
// just enough, 1799 leaves 999, and 25,000 bytes are not more than SMALLEST. On iOS neither beep
// nor size counts.
it.each([
  ['android', 1800, 25_001, 1000],
  ['android', 1799, 90_000, undefined],
  ['android', 9000, 25_000, undefined],
  ['ios', 1000, 0, 1000],
  ['ios', 999, 90_000, undefined],
] as const)('takes on %s a recording of %d ms and %d bytes for %s', (platform, duration, size, length) => {
  expect(lengthOf({ filePath: '', duration, size }, platform)).toBe(length);
});

describe('a recorder', () => {
  const listen = () => {
    const told = { onStart: vi.fn(), onSpoken: vi.fn(), onFailed: vi.fn() };
    return { ...told, close: openRecorder(told) };
  };
  const start = () => kit.press({ headsetPressed: 'start' });
  const stop = () => kit.press({ headsetPressed: 'stop' });

  it('hands over what was said between two presses, once', async () => {
    const { onStart, onSpoken, close } = listen();
    start();
    // A press passes through a timer and the recorder's queue of steps, so its effect has to be
    // waited for.
    await vi.waitFor(() => expect(kit.startVox).toHaveBeenCalledWith('1'));
    expect(onStart).toHaveBeenCalledOnce();
    stop();
    // A second stop changes nothing: after the first, isRecording is false and stop returns before
    // it reaches stopVox.
    stop();
    // 3800.9 ms are rounded down to 3800, and Android's beep takes off 800: 3000.
    await vi.waitFor(() =>
      expect(onSpoken.mock.calls).toEqual([[{ audio: '1.m4a', filePath: 'blob:voice', audioDuration: 3000 }]]),
    );
    expect(kit.stopVox).toHaveBeenCalledOnce();
    close();
  });

  it('frees the microphone when its window closes, and keeps nothing', async () => {
    const { onSpoken, close } = listen();
    start();
    await vi.waitFor(() => expect(kit.startVox).toHaveBeenCalled());
    // close marks the recorder as closed before it queues the last stop. So stopVox still runs,
    // but the file is forgotten instead of handed over.
    close();
    await vi.waitFor(() => expect(kit.stopVox).toHaveBeenCalled());
    expect(onSpoken).not.toHaveBeenCalled();
  });
});

describe('a player', () => {
  it('ends the last message for a new one, and goes on where it paused', async () => {
    const player = createVoicePlayer();
    await player.play(1, 'one');
    await player.play(2, 'two');
    player.pause();
    expect(player.getState().playingId).toBeUndefined();
    // The paused sound is still open, so the same id plays on without a close in between.
    await player.play(2, 'two');
    expect(player.getState()).toMatchObject({ playingId: 2, maxDurationTime: 4 });
    // The end of a sound calls the player's stop, which closes it and clears playingId.
    ends.get('two')?.();
    expect(player.getState().playingId).toBeUndefined();
    expect(heard).toEqual(['play one', 'close one', 'play two', 'pause two', 'play two', 'close two']);
  });

  it('leaves out one that can’t be had, or that comes too late', async () => {
    const player = createVoicePlayer();
    await player.play(1, 'missing');
    expect(player.getState().playingId).toBeUndefined();
    let arrive = () => {};
    loads.set('late', new Promise((resolve) => (arrive = resolve)));
    // This call waits in openSound while the next one raises turn. When its sound arrives, its own
    // turn is out of date, and it closes the sound unplayed.
    const late = player.play(2, 'late');
    await player.play(3, 'three');
    arrive();
    await late;
    expect(heard).toEqual(['play three', 'close late']);
    expect(player.getState().playingId).toBe(3);
    // Ends the interval that the third message started, which would otherwise tick on after the
    // test.
    player.stop();
  });
});

describe('with the hotel', () => {
  let app: ReturnType<typeof openApp>;
  beforeEach(async () => {
    app = openApp();
    await app.started();
    await app.signIn(staff);
  });
  afterEach(() => app.close());

  const ROOM = 501;
  const messageData: OutgoingMessage = { id: 'mine', chatRoomId: ROOM, type: 'recording', audioDuration: 3000 };
  function speak() {
    // The blob has real content, so the test can read back what arrived.
    const filePath = URL.createObjectURL(new Blob(['a voice'], { type: 'audio/mp4' }));
    app.dispatch(
      staffChatActions.requestPreSignedUrl({ data: { chatRoomId: ROOM, path: '1.m4a', filePath, messageData } }),
    );
  }
  // Puts an answer before the backend's own; undefined lets the request through to it.
  const change = (answer: (request: Request) => Response | undefined) => {
    const { fetch } = app.backend.hotel;
    app.backend.hotel.fetch = (request) => answer(request) ?? fetch(request);
  };

  it('brings a recording there, at the second attempt if need be, and sends it once', async () => {
    let attempts = 0;
    // Only a PUT gets as far as attempts++. The first is answered with 503, the second goes
    // through, which makes 2.
    change(({ method }) => (method === 'PUT' && attempts++ === 0 ? new Response(null, { status: 503 }) : undefined));
    speak();
    const { staffMenus } = await app.until((state) => state.staffMenus.arrayOfStatusMessages);
    expect(attempts).toBe(2);
    const [message] = staffMenus.arrayOfStatusMessages ?? [];
    expect(message).toMatchObject({ localId: 'mine', content: { type: 'recording', audio_duration: 3000 } });
    expect(message?.content?.audio).toMatch(/\.m4a$/);
    expect(await (await fetch(message?.content?.audio ?? '')).text()).toBe('a voice');
  });

  it.each(['', '/api/upload', 'http://elsewhere.example/upload', 'ftp://files.example/a'])(
    'brings none to "%s"',
    async (presigned_url) => {
      change(({ url }) => (url.includes('get_presigned_url') ? Response.json({ presigned_url }) : undefined));
      speak();
      const { staffMenus } = await app.until((state) => state.staffMenus.sendMessageError);
      // Whichever check turns the address down, the message is kept among those that failed, and
      // no upload is tried.
      expect(staffMenus.sendMessageError).toEqual([messageData]);
      expect(app.requests.filter(({ method }) => method === 'PUT')).toEqual([]);
    },
  );

  it.each([
    ['ten times "recording"', Array(10).fill('recording'), 'request get status message timeout error'],
    ['"finished" at last', ['recording', 'recording', 'finished'], undefined],
    ['anything else', ['lost'], 'Failed'],
  ])('asks after a recording until it hears %s', async (_, answers, problem) => {
    // setImmediate stays real, because the loop below needs it while the timers stand still.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    let asked = 0;
    change(({ url }) =>
      url.includes('/v5/messages/get_message') ? Response.json({ id: 1, status: answers[asked++] }) : undefined,
    );
    app.dispatch(staffChatActions.requestStatusRecord({ data: { timestamp: 77, counter: 0 } }));
    for (let round = 1; round <= answers.length; round++) {
      await vi.waitFor(() => expect(asked).toBe(round));
      // Lets the reply reach the saga, which then sets its timer. Without this the clock could
      // move on before there is a timer to fire.
      await new Promise(setImmediate);
      await vi.advanceTimersByTimeAsync(3000);
    }
    const { staffMenus } = await app.until(({ staffMenus: { statusRecordFetching } }) => !statusRecordFetching);
    vi.useRealTimers();
    expect(staffMenus.statusRecordError ?? undefined).toBe(problem);
    // The clock has moved another 3 seconds since the last answer, so a request too many would be
    // counted here.
    expect(asked).toBe(answers.length);
  });

  const one = 'https://a.example/one';
  const two = 'https://a.example/two';
  const arrive = (...addresses: string[]) => {
    for (const audio of addresses)
      app.dispatch(
        staffChatActions.getStatusMessageSuccess({
          id: audio,
          status: 'finished',
          content: { type: 'recording', audio },
        }),
      );
    // The action has started playQueue as well; isPlaying lets just one loop go through the queue.
    autoPlayDefaultGroupVoice();
  };

  it('plays what the default room says in order, each once', async () => {
    // The second address is no web address and the third fails to open. Both leave the queue
    // without a sound, so two follows one.
    arrive(one, 'file:///data/secret.m4a', 'https://a.example/missing');
    await heardSoFar(`play ${one}`);
    arrive(two);
    ends.get(one)?.();
    await heardSoFar(`play ${one}`, `close ${one}`, `play ${two}`);
    ends.get(two)?.();
    await app.until(({ staffMenus }) => !staffMenus.audioUrlAction?.length);
    expect(heard).toEqual([`play ${one}`, `close ${one}`, `play ${two}`, `close ${two}`]);
  });

  it('hears at once what a colleague says in the default room, and there alone', async () => {
    const { teamRooms, pushes } = app.backend.hotel;
    app.dispatch(staffChatActions.setDefaultChatRoom({ data: { chatRoomId: ROOM, isDefaultChatRoom: true } }));
    await vi.waitFor(() => expect(pushes.heard()).toContain(`mobile_user_${app.state().account.info?.id}`));
    const say = (room: number, colleague: number, audio: string) => {
      const found = teamRooms.find(colleague, room);
      if (found) teamRooms.take(found, colleague, { type: 'recording', audio });
    };
    say(ROOM, 2002, 'https://a.example/desk');
    // The next call cuts the last one short.
    say(505, 2104, 'https://a.example/kitchen');
    await heardSoFar('play https://a.example/desk');
    ends.get('https://a.example/desk')?.();
    // isPlaying belongs to the module: a loop still at work would reach into the next test.
    await app.until(({ staffMenus }) => !staffMenus.audioUrlAction?.length);
  });

  it('falls silent when somebody signs out', async () => {
    arrive(one, two);
    await heardSoFar(`play ${one}`);
    app.dispatch({ type: 'LOGOUT_SUCCESS' });
    // hear closes a sound as soon as its address is no longer first in the queue, and two is not
    // played after it.
    await heardSoFar(`play ${one}`, `close ${one}`);
  });
});
