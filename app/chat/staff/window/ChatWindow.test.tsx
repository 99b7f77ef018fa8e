import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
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
afterEach(() => {
  cleanup();
  app.close();
});

const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
const navigation = { goBack: vi.fn() } as unknown as Parameters<typeof ChatWindow>[0]['navigation'];

function open(more: ChatWindowParams = {}) {
  const params = { itemId: HOUSEKEEPING, groupName: 'Housekeeping', ...more };
  render(
    <Provider store={app.store}>
      <SafeAreaProvider initialMetrics={initialMetrics}>
        <ChatWindow navigation={navigation} route={{ key: '', name: 'ChatWindow', params }} />
      </SafeAreaProvider>
      <AlertHost />
    </Provider>,
  );
  return screen.findByText('104 is ready.');
}
const press = async (name: string) => fireEvent.click(await screen.findByRole('button', { name }));

it('silences a room once that is confirmed and done, and hands back what has changed', async () => {
  const onGoBack = vi.fn();
  await open({ onGoBack });
  await press('Mute');
  await press('OK');
  await screen.findByRole('button', { name: 'Unmute' });
  await press('Done');
  expect(onGoBack.mock.calls).toEqual([
    [{ mute: 'true', chatRoomId: HOUSEKEEPING }],
    [{ unreadMessage: 0, chatRoomId: HOUSEKEEPING }],
  ]);
  expect(navigation.goBack).toHaveBeenCalledOnce();
});

it('asks again for its messages when somebody else’s question took their place', async () => {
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
  open().catch(() => {});
  await screen.findByText(/something went wrong/);
  fireEvent.change(screen.getByRole('textbox'), { target: { value: 'Hello' } });
  await press('Send');
  await screen.findByText('Not Delivered');
  cleanup();
  expect(app.state().staffMenus.sendMessageError).toBeNull();
});
