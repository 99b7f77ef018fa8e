/*
 * Plays a phone against a simulated room and checks what the lights show when answers come late,
 * out of order or not at all. Tests set the room's delay or losses before they send; levelsOf
 * gathers the levels shown, and room.received tells what reached the room.
 */
import type { RootState } from '#/core/state/root';
import { hubActions } from './hub-slice';
import { openPhoneInRoom } from './testing';

let app: Awaited<ReturnType<typeof openPhoneInRoom>>;
let room: typeof app.room;
beforeEach(async () => {
  app = await openPhoneInRoom();
  room = app.room;
});
afterEach(() => app.leave());

const send = (command: string) => app.dispatch(hubActions.requestSendMsgToHub(command));
const light = (key: string) => (state: RootState) => state.hub.lightControlState?.[key];

/** Every level that the screens show from now on. */
function levelsOf(key: string) {
  const levels = [light(key)(app.state())?.DIM];
  app.store.subscribe(() => {
    const level = light(key)(app.state())?.DIM;
    // Only changes are kept, so a short flash back to an older level would show up as an extra
    // entry.
    if (level !== levels.at(-1)) levels.push(level);
  });
  return levels;
}

/** Waits until the phone has heard what the room has just said, and all before it. */
async function isHeard(text: string) {
  // Call this before sending: it listens from the call on, and would miss a text said earlier.
  await new Promise<void>((resolve) => app.hub.events.on('text', (_, said) => said === text && resolve()));
  room.delay = 0;
  // Serves as a marker: once this later message shows, those before it have been dealt with.
  room.press('light-2');
  await app.until((state) => light('light-2')(state)?.POWER);
}

it('shows what was pressed last, whatever is answered late', async () => {
  const levels = levelsOf('light-5');
  room.delay = 200;
  const last = isHeard('DIM light-5 60');
  for (const level of [20, 0, 60]) send(`DIM light-5 ${level}`);
  await last;
  expect(levels).toEqual([0, 20, 0, 60]);
});

it('isn’t misled by an older answer that comes last', async () => {
  const levels = levelsOf('light-5');
  const last = isHeard('DIM light-5 40');
  room.delay = 200;
  send('DIM light-5 40');
  // The room must have 40 before the delay is lifted; then its answer is the slow one and comes
  // after that to 60.
  await vi.waitFor(() => expect(room.received).toContain('DIM light-5 40'));
  room.delay = 0;
  send('DIM light-5 60');
  await last;
  expect(levels).toEqual([0, 40, 60]);
});

it('shows the switch on the wall at once when the command before it has been answered', async () => {
  send('POWER light-2 ON');
  await vi.waitFor(() => expect(room.state('light-2')).toEqual({ POWER: 'ON' }));
  // The ON is already answered, so OFF counts as news and needn't wait out the 2500 milliseconds.
  room.press('light-2');
  await app.until((state) => light('light-2')(state)?.POWER === false);
});

it.each([
  ['a tap', 'light-1', 'POWER light-1 TOGGLE', { POWER: true }],
  ['a level', 'light-5', 'DIM light-5 80', { POWER: false, DIM: 0 }],
])('asks once, and never repeats the command, when %s gets lost', async (_, key, command, truth) => {
  const before = room.received.length;
  room.losses = 1;
  send(command);
  expect(light(key)(app.state())).not.toMatchObject(truth);
  await app.until((state) => Object.entries(truth).every(([field, is]) => light(key)(state)?.[field as 'DIM'] === is));
  expect(room.received.slice(before)).toEqual(['QUERY']);
});

it('believes the room after a while when it does something else than asked', async () => {
  const levels = levelsOf('light-5');
  const before = room.received.length;
  room.losses = 1;
  send('DIM light-5 60');
  // Makes sure that the loss hits the command and not the press. The 255 is then held back as a
  // doubt and shown when patience ends, without a QUERY.
  await vi.waitFor(() => expect(room.losses).toBe(0));
  room.press('light-5');
  await app.until((state) => light('light-5')(state)?.DIM === 255);
  expect([levels, room.received.slice(before)]).toEqual([[0, 60, 255], []]);
});
