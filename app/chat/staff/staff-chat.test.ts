/*
 * Runs the staff chat's actions against a whole app with a backend in memory, and checks what ends
 * up in the store and in the hotel's rooms. Before each test a member of staff signs in and a
 * property is loaded, so the tests start from the same state. They dispatch an action, wait for
 * the state to show its outcome, and then compare. Some replace the hotel's fetch or shut the
 * backend to bring about lost answers, and those with fake timers move the clock by hand.
 */
import { accountActions } from '#/account/account-slice';
import { openApp, staff } from '#/core/testing';
import { propertyActions } from '#/property/property-slice';
import type { OutgoingMessage } from './staff-chat-records';
import { staffChatActions } from './staff-chat-slice';

const HOUSEKEEPING = 502;
const EVERYBODY = 504;

let app: ReturnType<typeof openApp>;
beforeEach(async () => {
  app = openApp();
  await app.started();
  await app.signIn(staff);
  app.dispatch(propertyActions.propertyGetAllDataRequest({ id: 12 }));
  // The room and contact lists send the property's id, so the tests wait until the property is
  // there.
  await app.until(({ property }) => property.info);
});
// Real timers come back before the app closes, so a test with fake ones leaves no stopped clock to
// the next.
afterEach(() => {
  vi.useRealTimers();
  app.close();
});

/**
 * The id defaults to 'mine-1', so two calls without an id stand for the same message sent twice. A
 * test that needs separate messages has to pass its own ids.
 */
const send = (message: Partial<OutgoingMessage>) =>
  app.dispatch(
    staffChatActions.requestSendMessage({ data: { id: 'mine-1', chatRoomId: HOUSEKEEPING, type: 'text', ...message } }),
  );
const settled = () => app.until(({ staffMenus }) => !staffMenus.sendMessageFetching);

/**
 * Waits for the fetching flag to drop, which happens on failure as well; without a payload the
 * result is an empty list.
 */
async function messagesIn(chatRoomId: number, page = 1) {
  app.dispatch(staffChatActions.requestGetMessage({ data: { chatRoomId, page } }));
  const { staffMenus } = await app.until((state) => !state.staffMenus.getMessageFetching);
  return staffMenus.getMessagePayload?.messages ?? [];
}
const textsIn = async (room: number) => (await messagesIn(room)).map(({ content }) => content?.text);

it('lists rooms and people page by page, and finds them by name', async () => {
  app.dispatch(staffChatActions.requestGroupsChat({ page: 2 }));
  app.dispatch(staffChatActions.requestContactList({ search: 'mira & co' }));
  const { staffMenus } = await app.until((state) => state.staffMenus.groupsChatPayload);
  expect(staffMenus.groupsChatPayload).toMatchObject({ current_page: 2, total_pages: 2 });
  expect(staffMenus.groupsChatPayload?.chat_rooms).toHaveLength(2);
  // The list checked below has to be the answer to this search and not to the earlier one with the
  // ampersand.
  app.dispatch(staffChatActions.requestContactList({ search: 'mira' }));
  const { contacts } =
    (await app.until((state) => state.staffMenus.contactListPayload)).staffMenus.contactListPayload ?? {};
  expect(contacts).toEqual([expect.objectContaining({ name: 'Mira Kovač', chat_room_id: '' })]);
});

it('brings a message to its room once, also when it is sent again after a lost answer', async () => {
  await messagesIn(HOUSEKEEPING);
  send({ text: 'Towels for 101' });
  send({ text: 'Towels for 101' });
  const { staffMenus } = await settled();
  // Both sends carried the same id, so a single entry may remain.
  expect(staffMenus.arrayOfStatusMessages).toEqual([
    expect.objectContaining({ localId: 'mine-1', content: { type: 'text', text: 'Towels for 101' } }),
  ]);

  const { fetch } = app.backend.hotel;
  // The request reaches the hotel before the error is thrown, so the hotel has the message while
  // the app believes that sending failed.
  app.backend.hotel.fetch = async (request) => {
    const isSent = request.method === 'POST' && request.url.endsWith('/v5/messages');
    const answer = await fetch(request);
    if (isSent) throw new TypeError('Failed to fetch');
    return answer;
  };
  send({ id: 'mine-2', text: 'And a robe' });
  await app.until((state) => state.staffMenus.sendMessageError?.some(({ id }) => id === 'mine-2'));
  app.backend.hotel.fetch = fetch;
  // The four include the towels and the robe, which proves that the robe arrived although its
  // answer was lost.
  expect(await textsIn(HOUSEKEEPING)).toHaveLength(4);
  const room = app.backend.hotel.teamRooms.find(2003, HOUSEKEEPING);
  // Twenty newer messages push the robe off the first page of 15, so sending it again can't rely
  // on that page alone to find it. The room then holds 24 messages: 15 on page one and 9 on page
  // two.
  for (let number = 0; room && number < 20; number += 1)
    app.backend.hotel.teamRooms.take(room, 2003, { type: 'text', text: 'Wait' });
  send({ id: 'mine-2', text: 'And a robe' });
  await settled();
  const said = [
    ...(await textsIn(HOUSEKEEPING)),
    ...(await messagesIn(HOUSEKEEPING, 2)).map(({ content }) => content?.text),
  ];
  // Messages come newest first. A second robe would stand ahead of the first one, and the result
  // would be the robe twice instead of robe and towels.
  expect(said.filter((text) => text !== 'Wait').slice(0, 2)).toEqual(['And a robe', 'Towels for 101']);
  expect(app.state().staffMenus.arrayOfStatusMessages?.map(({ localId }) => localId)).toEqual(['mine-1', 'mine-2']);
});

// The room already holds a message with this very text. As the first attempt never reached the
// hotel, the second must add a new message and not mistake the old one for its own, which makes
// two in the end.
it('takes no earlier message for one that never left', async () => {
  const text = 'Thanks, I’ll have the keys ready.';
  app.backend.isOpen = false;
  send({ chatRoomId: 501, text });
  await app.until((state) => state.staffMenus.sendMessageError);
  app.backend.isOpen = true;
  send({ chatRoomId: 501, text });
  await settled();
  expect((await textsIn(501)).filter((said) => said === text)).toHaveLength(2);
});

it('names the message that failed while another one arrives', async () => {
  // The blob is plain text offered as an image, which makes this message fail while the other goes
  // through.
  const image = { path: URL.createObjectURL(new Blob(['no picture'], { type: 'text/plain' })), mime: 'text/plain' };
  send({ id: 'bad', type: 'image', image });
  send({ id: 'good', text: 'Hello' });
  // Waits for both outcomes, since either message may be done first.
  const { staffMenus } = await app.until(
    (state) => state.staffMenus.sendMessageError && state.staffMenus.arrayOfStatusMessages,
  );
  expect(staffMenus.sendMessageError?.map(({ id }) => id)).toEqual(['bad']);
  expect(staffMenus.arrayOfStatusMessages?.map(({ localId }) => localId)).toEqual(['good']);
});

it('asks after a picture until it can be opened', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  const image = { path: URL.createObjectURL(new Blob(['jpeg'], { type: 'image/jpeg' })), mime: 'image/jpeg' };
  send({ type: 'image', image });
  const { staffMenus } = await settled();
  const url = staffMenus.sendMessagePayload?.message?.content?.image;
  // Three seconds is the pause the worker keeps between two questions, so this sets off the next
  // one.
  await vi.advanceTimersByTimeAsync(3000);
  const { getStatusMessagePayload } = (await app.until((state) => state.staffMenus.getStatusMessagePayload)).staffMenus;
  expect(getStatusMessagePayload).toMatchObject({ status: 'finished', content: { image: url } });
  expect(await (await fetch(url ?? '')).text()).toBe('jpeg');
});

// The faked hotel answers 'uploading' each time. The counter runs from 0 to 9, and after the tenth
// question the worker reports a failure with the message's id instead of setting another timer.
it('gives up on a picture that is never ready, after ten questions', async () => {
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  const { fetch } = app.backend.hotel;
  let asked = 0;
  app.backend.hotel.fetch = (request) => {
    if (!request.url.includes('/get_message')) return fetch(request);
    asked += 1;
    return Response.json({ id: 7, status: 'uploading' });
  };
  app.dispatch(staffChatActions.requestGetStatusMessage({ data: { messageId: 7, counter: 0 } }));
  for (let round = 1; round <= 10; round++) {
    await vi.waitFor(() => expect(asked).toBe(round));
    // setImmediate isn't faked, so this gives the worker a real turn to handle the answer and set
    // its timer. Moving the clock earlier could pass the timer by.
    await new Promise(setImmediate);
    await vi.advanceTimersByTimeAsync(3000);
  }
  await app.until(({ staffMenus }) => staffMenus.getStatusMessageError);
  expect(app.state().staffMenus.getStatusMessageError).toEqual({ id: 7 });
  expect(asked).toBe(10);
});

it('goes back to the former default room when the hotel refuses another', async () => {
  const choose = (chatRoomId: number) => {
    app.dispatch(staffChatActions.setDefaultChatRoom({ data: { chatRoomId, isDefaultChatRoom: true } }));
    return app.until(({ staffMenus }) => !staffMenus.defaultChatRoomFetching);
  };
  await choose(HOUSEKEEPING);
  // The hotel refuses room 1, so the choice has to fall back to 502, the last one it accepted.
  const { staffMenus } = await choose(1);
  expect(staffMenus.defaultChatRoomError).toBe('Chat room not found');
  expect(staffMenus.defaultChatRoomAction?.data.chatRoomId).toBe(HOUSEKEEPING);
});

it('reads 5,000 messages from their end, and marks them as read', async () => {
  const page = await messagesIn(EVERYBODY);
  expect(page).toHaveLength(15);
  expect(page[0]?.content?.text).toMatch(/^Summer party/);
  expect(page.filter(({ first_unread_message }) => first_unread_message)).toHaveLength(1);
  // 5,000 messages at 15 a page fill 333 pages and leave five over, hence 334.
  expect(app.state().staffMenus.getMessagePayload).toMatchObject({ total_pages: 334, chat_room_unread: 0 });
});

it('moves the room with the newest message to the front, and leaves nothing behind at the sign-out', async () => {
  app.dispatch(staffChatActions.requestGroupsChat({ page: 1 }));
  await app.until(({ staffMenus }) => staffMenus.groupsChatPayload);
  const before = app.state().staffMenus.groupsChatPayload;
  const last = before?.chat_rooms?.at(-1)?.id;
  app.dispatch(staffChatActions.getLatestChatGroupContact({ data: { chatRoomId: last } }));
  await app.until(({ staffMenus }) => staffMenus.latestChatGroupContactPayload);
  const { groupsChatPayload } = app.state().staffMenus;
  // The last room of the page moves to the front and the others keep their order. The paging
  // numbers must survive the move.
  expect(groupsChatPayload?.chat_rooms?.map(({ id }) => id)).toEqual([
    last,
    ...(before?.chat_rooms?.slice(0, -1).map(({ id }) => id) ?? []),
  ]);
  expect(groupsChatPayload).toMatchObject({ current_page: 1, total_pages: 2 });

  // This message is still on its way when the sign-out starts; its outcome must not write anything
  // into the emptied state.
  send({ text: 'Too late' });
  app.dispatch(accountActions.requestLogout());
  await app.until(({ account }) => !account.info);
  expect(app.state().staffMenus).toEqual({});
});

it('lets nobody but staff in', async () => {
  app.dispatch(accountActions.requestLogout());
  await app.until(({ account }) => !account.info);
  // Signing in without the staff account gives a user whom the hotel refuses the list.
  await app.signIn();
  app.dispatch(staffChatActions.requestGroupsChat({ page: 1 }));
  const { staffMenus } = await app.until((state) => state.staffMenus.groupsChatError);
  expect(staffMenus.groupsChatError).toBe('For staff only');
});
