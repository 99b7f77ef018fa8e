/*
 * Checks how answers from the chat service are merged into a conversation and how the hotel's news
 * is counted. Lists are given newest first, as a thread holds them.
 */
import { countSince, type GuestMessage, newThread, shownMessages, type Thread, withNewest, withOlder } from './thread';

const ME = '7';
/**
 * The text serves as _id unless another is given, so equal texts mean the same message.
 */
const message = (createdAt: number, text: string, _id = text, user = ME): GuestMessage => ({
  _id,
  text,
  createdAt,
  user: { _id: user },
});
const threadOf = (...messages: GuestMessage[]): Thread => ({ ...newThread(ME), messages });
const textsOf = (thread: Thread) => shownMessages(thread).map(({ text }) => text);

it('keeps what has just been sent when an older look for news answers late', () => {
  const sent = threadOf(message(2000, 'Hello'));
  // 1500 isn't later than 2000, so nothing is cut off and 'Hello' stays, though the answer lacks
  // it.
  expect(textsOf(withNewest(sent, [message(1500, 'Welcome', 'w', 'hotel')]))).toEqual(['Hello', 'Welcome']);
});

it('begins anew where the newest messages don’t reach back to those that are known', () => {
  const known = { ...threadOf(message(2000, 'Long ago')), hasOldest: true };
  // Both are unknown and later than 2000, so messages may lie between: 'Long ago' goes and
  // hasOldest is taken back.
  expect(withNewest(known, [message(9000, 'New'), message(8000, 'Also new')])).toMatchObject({
    messages: [{ text: 'New' }, { text: 'Also new' }],
    hasOldest: false,
  });
});

it('tells apart what came within the same second', () => {
  const unsent = { ...message(5100, 'Two', 'local'), status: 'sending' as const, since: 5000 };
  const thread = { ...threadOf(message(5000, 'One')), unsent: [unsent] };
  // The arrival at 5000 is not before since, and the text is equal, so the unsent 'Two' goes and
  // is shown once.
  expect(textsOf(withNewest(thread, [message(5000, 'Two'), message(5000, 'One')]))).toEqual(['Two', 'One']);
  const held = threadOf(message(5000, 'Three'), message(5000, 'Two'));
  // Ids decide and not times: 'Two' is known, so only 'One' is added.
  expect(textsOf(withOlder(held, [message(5000, 'Two'), message(5000, 'One')]))).toEqual(['Three', 'Two', 'One']);
});

it('counts what the hotel has written since somebody looked', () => {
  const last = message(2000, 'Hello');
  const thread = threadOf(message(4000, 'Mine'), message(3000, 'Theirs', 't', 'hotel'), last);
  // Two are later than 2000, but 'Mine' is the guest's own.
  expect(countSince(thread, last)).toBe(1);
});
