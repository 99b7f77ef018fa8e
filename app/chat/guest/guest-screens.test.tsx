import { act, cleanup, fireEvent, screen } from '@testing-library/react';
import { accountActions } from '#/account/account-slice';
import { openChatData } from '#/core/levels';
import { aMoment, openApp } from '#/core/testing';
import { getNavigation, goBack, navigateToBottomTab } from '#/navigation/navigation-service';
import { showScreens } from '#/navigation/testing';
import { propertyActions } from '#/property/property-slice';
import { pressButton } from '#/widgets/top-bar/top-bar-actions';
import { chatIdOf } from '../../../sandbox/guest-chat';
import { guestChatActions } from './guest-chat-slice';

const GUEST = 1001;
const HARBOUR = chatIdOf(12);

let app: ReturnType<typeof openApp>;
beforeEach(async () => {
  app = openApp();
  await app.started();
  await app.signIn();
  app.dispatch(propertyActions.propertyGetAllDataRequest({ id: 12 }));
  await app.until(({ property }) => property.info);
});
afterEach(() => {
  cleanup();
  app.close();
});

const placeNow = () => getNavigation()?.getCurrentRoute()?.name;

async function openChat() {
  await showScreens(app);
  act(() => {
    app.dispatch(guestChatActions.requestOpenChatWindow(openChatData()));
  });
  await screen.findByText(/Welcome to Solvera Harbour/);
}

it('opens the last chat that was tapped, and sends again what didn’t arrive', async () => {
  app.backend.hotel.guestChat.answer(HARBOUR, GUEST, 'Your room is ready.');
  await showScreens(app);
  act(() => navigateToBottomTab('MessageList'));
  const rows = await screen.findAllByText(/^Solvera (Hotels|Harbour)$/);
  for (const row of rows) fireEvent.click(row);
  const field = await screen.findByLabelText('Message');
  expect(app.state().smooch.openThread).toBe(HARBOUR);

  app.backend.isOpen = false;
  fireEvent.change(field, { target: { value: 'On our way!' } });
  fireEvent.click(screen.getByRole('button', { name: 'Send' }));
  const failed = await screen.findByText('Not sent. Tap to try again.');
  app.backend.isOpen = true;
  fireEvent.click(failed);
  await vi.waitFor(() => expect(screen.queryByText('Not sent. Tap to try again.')).toBeNull());
  await vi.waitFor(() =>
    expect(app.backend.hotel.guestChat.talkOf(HARBOUR, GUEST).messages.at(-1)?.text).toBe('On our way!'),
  );
});

it.each([
  ['the menu', 'solvera://nodescreen?property_id=12&node_id=1242', 'Roof pool', 'FullPage'],
  ['the web', 'https://harbour.example/menu', 'https://harbour.example/menu', 'OpenWebView'],
])('opens a page of %s from a link, and leads back to the chat', async (_, link, name, route) => {
  app.backend.hotel.guestChat.answer(HARBOUR, GUEST, `Have a look: ${link}.`);
  await openChat();
  fireEvent.click(screen.getByRole('link', { name }));
  await vi.waitFor(() => expect(placeNow()).toBe(route));
  act(() => goBack());
  await vi.waitFor(() => expect(placeNow()).toBe('GuestChat'));
  await vi.waitFor(() => expect(app.state().smooch).toMatchObject({ reopenChatWindow: false }));
});

it('lets whoever wants to go home from such a page go home', async () => {
  app.backend.hotel.guestChat.answer(HARBOUR, GUEST, 'solvera://nodescreen?property_id=12&node_id=1242');
  await openChat();
  fireEvent.click(screen.getByRole('link', { name: 'Roof pool' }));
  await vi.waitFor(() => expect(placeNow()).toBe('FullPage'));
  const request = vi.spyOn(guestChatActions, 'requestOpenChatWindow');
  act(() => pressButton.home({}));
  await vi.waitFor(() => expect(placeNow()).toBe('Lobby'));
  await aMoment();
  expect(request).not.toHaveBeenCalled();
});

it('lets nobody write where the hotel doesn’t answer, and closes at sign-out', async () => {
  const { info } = app.state().property;
  app.dispatch(propertyActions.setPropertyData({ info: info && { ...info, enable_live_chat: false } }));
  await openChat();
  expect(screen.queryByLabelText('Message')).toBeNull();
  expect(screen.getByText('You can only read in this chat.')).toBeTruthy();
  act(() => {
    app.dispatch(accountActions.requestLogout());
  });
  await vi.waitFor(() => expect(placeNow()).not.toBe('GuestChat'));
  expect(screen.queryByText(/Welcome to Solvera Harbour/)).toBeNull();
});
