/*
 * Checks what a window shows by sending store actions through the slice's own reducer and giving
 * the states before and after to follow, as the window's hook does. A test is a list of steps:
 * store actions, messages written here, or a request to send one again. These are folded into one
 * conversation, which most tests compare as a short line of ids, the oldest first, with an
 * exclamation mark after what wasn't delivered.
 */
import type { ChatMessage, MessagesRequest, OutgoingMessage } from '../staff-chat-records';
import { INITIAL_STATE, reducer, staffChatActions } from '../staff-chat-slice';
import { emptyRoom, follow, imageList, type LocalMessage, sendingAgain, withOwn } from './conversation';

const ROOM = 501;
/**
 * Must differ from the 2002 that the hotel's messages come from: a waiting message is matched with
 * news by its sender as well as its text.
 */
const ME = 2001;

/** A message of the hotel's: its number, and the second in which it came. */
const from = (id: number, second = id, content: ChatMessage['content'] = { type: 'text', text: `${id}` }) => ({
  id,
  received_at: second,
  content,
  sender: { id: 2002, name: 'Nora' },
});
/**
 * The text equals the id, so that news with the text "a" from ME can be taken for this message.
 * Its time of 99,000 ms lies after the latest news used here, second 41 or 41,000 ms, which keeps
 * a waiting message below them when they are sorted.
 */
const mine = (id: string, more: Partial<LocalMessage> = {}): LocalMessage => ({
  _id: id,
  createdAt: 99_000,
  text: id,
  user: { _id: ME },
  isOnlyHere: true,
  ...more,
});

/**
 * The kinds are told apart by their keys alone: a message has _id, a repeat has again, and a store
 * action has neither.
 */
type Step = ReturnType<(typeof staffChatActions)[keyof typeof staffChatActions]> | LocalMessage | { again: string };

/** A page as the hotel answers it. */
function page(messages: ChatMessage[], asked: MessagesRequest = {}, more: object = {}) {
  // What is asked comes last and wins, even when it is undefined: that is how a question without a
  // room is made.
  const data = { chatRoomId: ROOM, accessFrom: 'chat-window', page: 1, ...asked } as const;
  // The request has to go first, because follow reads from it which room was asked about and
  // whether the answer is a page or news.
  return [
    staffChatActions.requestGetMessage({ data }),
    staffChatActions.getMessageSuccess({
      messages,
      chat_room_id: data.chatRoomId,
      current_page: data.page,
      total_pages: 3,
      ...more,
    }),
  ];
}
const news = (...messages: ChatMessage[]) => page(messages, { accessFrom: 'push-notifications' });
const data = (id: string): OutgoingMessage => ({ id, chatRoomId: ROOM });
/**
 * The outgoing data carry the local id and the reply the hotel's number. This pairs them even when
 * replies come out of order.
 */
const sent = (id: string, message: ChatMessage) => staffChatActions.sendMessageSuccess({ message }, data(id));
const failed = (id: string) => staffChatActions.sendMessageFailure('Failed', data(id));

/** What a window shows after all this, the oldest first. */
function after(steps: Step[], room: number | undefined = ROOM) {
  // Leaving the room out, or passing undefined, gives ROOM. A window without a room is therefore
  // opened with 0, which emptyRoom turns into undefined.
  let shown = emptyRoom(room);
  let state = INITIAL_STATE;
  for (const step of steps) {
    if ('_id' in step) shown = withOwn(shown, step);
    else if ('again' in step) shown = sendingAgain(shown, mine(step.again));
    else {
      // Both states are kept, since follow acts only on what differs between them.
      const now = reducer(state, step);
      shown = follow(shown, state, now);
      state = now;
    }
  }
  return shown;
}

const texts = ({ localMessages }: ReturnType<typeof after>) =>
  localMessages
    .map(({ _id, error }) => `${_id}${error ? '!' : ''}`)
    .reverse()
    .join(' ');

// Each row holds a name, the steps and the expected line. For news of one second, 3 and 2 both
// came in second 2: the sort leaves equals in the order of the page, 3 before 2, and turned round
// that reads "1 2 3". Where the own message "a" proves to have arrived, news 2 has its text and
// sender, so the waiting copy goes and only 2 is left.
it.each<[string, Step[], string]>([
  ['a first page', page([from(3), from(2)]), '2 3'],
  ['an earlier page above it', [...page([from(3), from(2)]), ...page([from(2), from(1)], { page: 2 })], '1 2 3'],
  ['news below it, in time order', [...page([from(2), from(1)]), ...news(from(4), from(3), from(2))], '1 2 3 4'],
  ['news of the same second as they came', [...page([from(1)]), ...news(from(3, 2), from(2, 2), from(1))], '1 2 3'],
  [
    'no news of another room',
    [...page([from(1)]), ...page([from(9)], { chatRoomId: 7, accessFrom: 'push-notifications' })],
    '1',
  ],
  ['a message on its way', [...page([from(1)]), mine('a')], '1 a'],
  ['it under the hotel’s number', [...page([from(1)]), mine('a'), sent('a', from(2))], '1 2'],
  [
    'it once, though news of it came first',
    [...page([from(1)]), mine('a'), ...news(from(2), from(1)), sent('a', from(2))],
    '1 2',
  ],
  [
    'it once, though news of it came later',
    [...page([from(1)]), mine('a'), sent('a', from(2)), ...news(from(3), from(2), from(1))],
    '1 2 3',
  ],
  ['each reply at its own message', [mine('a'), mine('b'), sent('b', from(5)), failed('a')], 'a! 5'],
  [
    'what wasn’t delivered, also after news',
    [...page([from(1)]), mine('a'), failed('a'), ...news(from(2), from(1))],
    '1 2 a!',
  ],
  [
    'it once when it proves to have arrived',
    [
      ...page([from(1)]),
      mine('a'),
      failed('a'),
      ...news({ ...from(2, 2, { type: 'text', text: 'a' }), sender: { id: ME } }, from(1)),
    ],
    '1 2',
  ],
  [
    'it once when it had arrived before its answer got lost',
    [
      ...page([from(1)]),
      mine('a'),
      ...news({ ...from(2, 2, { type: 'text', text: 'a' }), sender: { id: ME } }, from(1)),
      failed('a'),
    ],
    '1 2',
  ],
  [
    'it without its mark while it is sent again',
    [mine('a'), mine('b'), failed('a'), { again: 'a' }, failed('b')],
    'a b!',
  ],
  ['it as any other once it has arrived', [mine('a'), failed('a'), { again: 'a' }, sent('a', from(4))], '4'],
  [
    'a picture that the hotel couldn’t open',
    [mine('a'), sent('a', from(4)), staffChatActions.getStatusMessageFailure({ id: 4 })],
    '4!',
  ],
  [
    'a colleague’s voice unmarked, though it can’t be heard yet',
    [
      ...page([from(4, 4, { type: 'recording', audio: 'https://a.example/4.m4a' })]),
      staffChatActions.getStatusMessageFailure({ id: 4 }),
    ],
    '4',
  ],
])('shows %s', (_, steps, shown) => {
  expect(texts(after(steps))).toBe(shown);
});

it('starts anew from news that don’t join what is there, and reads up from them', () => {
  const held = [...page([from(2), from(1)]), ...page([from(0)], { page: 2 }), mine('a'), failed('a')];
  // News 40 and 39 share no number with the loaded 2, 1 and 0, so there is a gap. The old ones go,
  // the undelivered one stays, and page falls from 2 to 1, so that the next question upwards is
  // for page 2.
  const shown = after([...held, ...news(from(40), from(39))]);
  expect(texts(shown)).toBe('39 40 a!');
  // The sent message became 40 and is among the news, but it doesn't count as a join: it was never
  // loaded with its neighbours. So 1 is dropped all the same.
  const overtaking = [...page([from(1)]), mine('b'), sent('b', from(40)), ...news(from(41), from(40), from(39))];
  expect(texts(after(overtaking))).toBe('39 40 41');
  // Here the sent 41 is newer than the highest news, 40, and is kept although the rest starts
  // anew.
  expect(texts(after([...page([from(1)]), mine('b'), sent('b', from(41)), ...news(from(40), from(39))]))).toBe(
    '39 40 41',
  );
  expect(shown).toMatchObject({ page: 1, pages: 3 });
});

it('keeps how far it has read, whatever news come, and learns from its own room alone', () => {
  const steps = [
    ...page([from(3)], {}, { chat_room_unread: 4, mute: true }),
    ...page([from(2)], { page: 2 }, { chat_room_unread: 4, mute: true }),
  ];
  // News answer page 1, but the greater of 2 and 1 is kept. This answer says nothing of muting,
  // which is read as not muted.
  expect(after([...steps, ...news(from(4), from(3))])).toMatchObject({ page: 2, pages: 3, isChatRoomMuted: false });
  const others = page([from(9)], { chatRoomId: 7, accessFrom: 'push-notifications' }, { chat_room_unread: 0 });
  // The answer for room 7 is passed over whole, so its unread count of 0 doesn't replace the 4.
  expect(after([...steps, ...others])).toMatchObject({ room: ROOM, page: 2, unread: 4, isChatRoomMuted: true });
});

it('learns the room of two people from the first answer to its own question', () => {
  const others = page([from(9)], { chatRoomId: 7, accessFrom: 'push-notifications' });
  const own = page([from(1)], { chatRoomId: undefined, contactId: 2002 }, { chat_room_id: 601 });
  // While the room is unknown, only an answer to a chat-window question that named no room is
  // taken. News of room 7 fit neither condition.
  expect(after(others, 0)).toMatchObject({ room: undefined, localMessages: [] });
  expect(after([...others, ...own], 0).room).toBe(601);
});

it('lists pictures from the oldest on, and opens none but from the web', () => {
  const image = (url: string) => ({ type: 'image', image: url }) as const;
  const shown = after([
    ...page([
      from(3, 3, image('https://a.example/3.jpg')),
      from(2, 2, image('file:///etc/hosts')),
      from(1, 1, image('http://a.example/1.jpg')),
    ]),
    mine('a', { image: 'blob:own', mime: 'image/jpeg' }),
    sent('a', from(4, 4, image('https://a.example/4.jpg'))),
  ]);
  // Message 2 is missing because a file address is dropped when it is read. The picture sent from
  // here takes the number 4 but keeps its local address, not the one in the reply.
  expect(imageList(shown.localMessages)).toEqual([
    { url: 'http://a.example/1.jpg', messageId: 1 },
    { url: 'https://a.example/3.jpg', messageId: 3 },
    { url: 'blob:own', messageId: 4 },
  ]);
});

it('takes the line above unread messages away with the first message of one’s own', () => {
  const unread = { ...from(1), first_unread_message: true };
  // The own message goes in at the front, so the one that had the label moves from index 0 to
  // index 1.
  expect(after(page([unread])).localMessages[0]?.unreadMessagesLabel).toBe(true);
  expect(after([...page([unread]), mine('a')]).localMessages[1]?.unreadMessagesLabel).toBe(false);
});
