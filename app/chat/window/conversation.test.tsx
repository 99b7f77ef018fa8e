/*
 * Checks a conversation from its date arithmetic up to what is drawn: placeBelow and daysAgo are
 * called directly, while the list, the bubble and the composer are rendered and read through their
 * roles and text. The helpers build messages at fixed local hours, so no result hangs on today's
 * date.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Composer } from './Composer';
import { MessageBubble } from './MessageBubble';
import { MessageList, type MessageProps } from './MessageList';
import { daysAgo, type ListedMessage, placeBelow } from './message-rows';

afterEach(cleanup);

const at = (day: number, hour: number) => new Date(2027, 0, day, hour).getTime();
/**
 * The id is made from the time, so messages in one list need different times to keep their keys
 * apart.
 */
const message = (
  createdAt: number,
  user: number | string | undefined,
  text = '',
): ListedMessage & { text: string } => ({
  _id: `${createdAt}`,
  createdAt,
  user: { _id: user, name: `Person ${user}` },
  text,
});

const Message = (props: MessageProps<ReturnType<typeof message>>) => (
  <MessageBubble {...props} text={props.message.text} />
);

// The second row gives the ids as 1 and '1', which count as one person. Two missing ids don't
// match, though they are equal.
it.each([
  ['the first of all', message(at(5, 9), 1), undefined, true, false],
  ['the same person, the same day', message(at(5, 9), 1), message(at(5, 0), '1'), false, true],
  ['the same person, a day later', message(at(5, 0), 1), message(at(4, 23), 1), true, false],
  ['somebody else', message(at(5, 9), 1), message(at(5, 8), 2), false, false],
  ['two whom nobody knows', message(at(5, 9), undefined), message(at(5, 8), undefined), false, false],
])('places %s', (_, own, above, startsDay, isFollowing) => {
  expect(placeBelow(own, above)).toEqual({ startsDay, isFollowing });
});

it('counts days, not hours', () => {
  // Two hours apart, but midnight lies between them, so it is one day; the 22 hours below stay
  // within one.
  expect(daysAgo(at(4, 23), at(5, 1))).toBe(1);
  expect(daysAgo(at(5, 1), at(5, 23))).toBe(0);
});

it('lists a conversation from the oldest down to the newest, each day under its line', () => {
  const messages = [message(at(5, 9), 1, 'Coming'), message(at(4, 9), 2, 'Who?'), message(at(4, 8), 2, 'Room 101')];
  render(<MessageList messages={messages} userId="1" Message={Message} />);
  // Names are missing where the bubble leaves them out: 'Who?' follows the same sender, and
  // 'Coming' is the user's own, as "1" matches 1.
  expect(screen.getAllByText(/January|Person|Coming|Who|Room/).map(({ textContent }) => textContent)).toEqual([
    expect.stringMatching(/January 4/),
    'Person 2',
    'Room 101',
    'Who?',
    expect.stringMatching(/January 5/),
    'Coming',
  ]);
});

it('offers to send again what wasn’t delivered', () => {
  const onSendAgain = vi.fn();
  render(
    <MessageBubble
      message={message(at(5, 9), 1)}
      text="Hello"
      isOwn
      isFollowing={false}
      isFailed
      onSendAgain={onSendAgain}
    />,
  );
  expect(screen.getByRole('alert').textContent).toBe('Not Delivered');
  fireEvent.click(screen.getByRole('button'));
  expect(onSendAgain).toHaveBeenCalledOnce();
});

it('sends what is written once, and nothing else', () => {
  const onSend = vi.fn();
  render(<Composer onSend={onSend} />);
  const field = screen.getByRole('textbox');
  const send = screen.getByRole('button', { name: 'Send' });
  fireEvent.click(send);
  fireEvent.change(field, { target: { value: ' \n ' } });
  fireEvent.click(send);
  fireEvent.change(field, { target: { value: ' Two towels\nfor 101 ' } });
  fireEvent.click(send);
  // No new text came in between, so this press finds the draft emptied by the one before.
  fireEvent.click(send);
  expect(onSend.mock.calls).toEqual([['Two towels\nfor 101']]);
  expect(field).toHaveProperty('value', '');
});
