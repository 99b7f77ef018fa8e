import { NavigationContext } from '@react-navigation/native';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { metaInfoActions } from '#/core/meta-info-slice';
import { openApp, staff } from '#/core/testing';
import { AlertHost } from '#/platform/touch/alert';
import { staffChatActions } from '../staff-chat-slice';
import { ChatWindow } from './ChatWindow';
import type { ChatWindowParams } from './chat-window-params';

const HOUSEKEEPING = 502;

let app: ReturnType<typeof openApp>;
beforeEach(async () => {
  app = openApp();
  await app.started();
  await app.signIn(staff);
});
// The window is unmounted first, while the store it reads from is still running.
afterEach(() => {
  cleanup();
  app.close();
});

/**
 * SafeAreaProvider holds its children back until it knows the insets, and nothing measures them
 * here, so they are given from the start.
 */
const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const focus = { isThere: true, tell: () => {} };
const navigation = {
  goBack: vi.fn(),
  isFocused: () => focus.isThere,
  addListener(_: string, listener: () => void) {
    focus.tell = listener;
    return () => {};
  },
} as unknown as Parameters<typeof ChatWindow>[0]['navigation'];

/** Another page lies on top of the window, or leaves it. */
function cover(isCovered: boolean) {
  // The focus changes before the listener is told, because a listener that asks isFocused must get
  // the new answer.
  focus.isThere = !isCovered;
  act(() => {
    app.dispatch(metaInfoActions.setScreenName(isCovered ? 'gallery' : 'chat-window'));
    focus.tell();
  });
}

/**
 * Resolves once the housekeeping room's message is on screen. Tests that expect something else
 * first either keep the promise for later or swallow its rejection.
 */
function open(more: ChatWindowParams = {}) {
  const params = { itemId: HOUSEKEEPING, groupName: 'Housekeeping', ...more };
  render(
    <Provider store={app.store}>
      <SafeAreaProvider initialMetrics={initialMetrics}>
        <NavigationContext value={navigation as never}>
          <ChatWindow navigation={navigation} route={{ key: '', name: 'ChatWindow', params }} />
        </NavigationContext>
      </SafeAreaProvider>
      <AlertHost />
    </Provider>,
  );
  return screen.findByText('104 is ready.');
}
function write(text: string) {
  fireEvent.change(screen.getByRole('textbox'), { target: { value: text } });
  return press('Send');
}
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

it('silences a room once that is confirmed and done, and hands back what has changed', async () => {
  const onGoBack = vi.fn();
  await open({ onGoBack });
  await press('Mute');
  await press('OK');
  await screen.findByRole('button', { name: 'Unmute' });
  await press('Done');
  // The mute is handed back as soon as it is done, with the flag as text; the unread count follows
  // when the window closes. The order of the two calls is part of the check.
  expect(onGoBack.mock.calls).toEqual([
    [{ mute: 'true', chatRoomId: HOUSEKEEPING }],
    [{ unreadMessage: 0, chatRoomId: HOUSEKEEPING }],
  ]);
  expect(navigation.goBack).toHaveBeenCalledOnce();
});

it('asks again for its messages when somebody else’s question took their place', async () => {
  // Holding back the window's own request leaves time for a question about room 501 to replace it
  // in the store. The window must then ask again, and show its own room's message and none of the
  // other's.
  const first = app.holdBack('/v5/messages');
  const isOpen = open();
  await first.asked();
  const elsewhere = { chatRoomId: 501, page: 1, accessFrom: 'push-notifications' } as const;
  act(() => app.dispatch(staffChatActions.requestGetMessage({ data: elsewhere })));
  await isOpen;
  expect(screen.queryByText(/The taxi/)).toBeNull();
  await first.letGo();
});

it('says when a room can’t be loaded, and forgets what wasn’t sent when it closes', async () => {
  app.backend.isOpen = false;
  // The message that open waits for never appears while the backend is shut, so its rejection is
  // caught here.
  open().catch(() => {});
  await screen.findByText(/something went wrong/);
  await write('Hello');
  await screen.findByText('Not Delivered');
  // Unmounting stands for closing the window, and that alone has to clear the error.
  cleanup();
  expect(app.state().staffMenus.sendMessageError).toBeNull();
});

it('keeps the name of the room that a message led to, whoever writes next', async () => {
  const tell = (titleGroupChat: string) => app.dispatch(staffChatActions.storeTitleGroupChat({ titleGroupChat }));
  tell('Housekeeping');
  await open({ groupName: undefined });
  // The window is already open when the stored title changes, so the heading must keep the name
  // read at the start.
  act(() => void tell('Front desk'));
  screen.getByRole('heading', { name: 'Housekeeping' });
});

it('shows what came while another page lay on top', async () => {
  await open();
  const { teamRooms, pushes } = app.backend.hotel;
  const room = teamRooms.find(2003, HOUSEKEEPING);
  if (!room) throw new Error('No such room');
  // The hotel's news arrives by push, so the message may not be written before the app listens to
  // its channel.
  await vi.waitFor(() => expect(pushes.heard()).toContain('mobile_user_2001'));
  cover(true);
  teamRooms.take(room, 2003, { type: 'text', text: '102 is ready too.' });
  // The store knows of the news by now, so the missing text below is due to the covered window and
  // not to a late push.
  await act(() => app.until(({ staffMenus }) => staffMenus.latestChatGroupContactPayload));
  expect(screen.queryByText('102 is ready too.')).toBeNull();
  cover(false);
  await screen.findByText('102 is ready too.');
});

it('asks again for what a colleague wrote when it didn’t come', async () => {
  await open();
  const { teamRooms, troubles } = app.backend.hotel;
  // Requests for messages fail from here on until the trouble ends, so the push arrives but the
  // page it calls for doesn't.
  troubles.make('error', '/v5/messages');
  const room = teamRooms.find(2003, HOUSEKEEPING);
  if (!room) throw new Error('No such room');
  await vi.waitFor(() => expect(app.backend.hotel.pushes.heard()).toContain('mobile_user_2001'));
  act(() => void app.dispatch(metaInfoActions.setScreenName('chat-window')));
  teamRooms.take(room, 2003, { type: 'text', text: '102 is ready too.' });
  await act(() => app.until(({ staffMenus }) => staffMenus.getMessageError));
  troubles.end();
  // Nothing is pressed or dispatched after the trouble ends; the window has to ask again by
  // itself.
  await screen.findByText('102 is ready too.');
});

it('brings a colleague the first words of all before it knows the room of the two', async () => {
  const first = app.holdBack('/v5/messages');
  // With an empty itemId and just a contact, the window has no room to write to yet, and the
  // answer that could name it is held back.
  open({ itemId: '', contactId: 2104 }).catch(() => {});
  await first.asked();
  await write('Is the soup vegan?');
  const { teamRooms } = app.backend.hotel;
  await vi.waitFor(() => expect(teamRooms.findWith(2001, 2104)?.messages).toHaveLength(1));
  await first.letGo();
  // Once the late answer is in, the message sent meanwhile may appear neither twice nor as failed.
  expect(screen.getAllByText('Is the soup vegan?')).toHaveLength(1);
  expect(screen.queryByText('Not Delivered')).toBeNull();
});
