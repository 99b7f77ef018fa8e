/*
 * Runs the hotel lobby in a real store and navigator, from the search for a hotel to the pages,
 * staff rows, links and upgrade notice that depend on its data. openLobby starts an app with
 * optional device state and route parameters, and load then brings in a hotel by its id. The full
 * page and the upgrade screen are the real ones, so the tests follow a press or a state change
 * through to what the guest sees.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import { Provider } from 'react-redux';
import { openApp } from '#/core/testing';
import { UpgradeAppModal } from '#/core/UpgradeAppModal';
import { FullPage } from '#/lobby/pages/FullPage';
import { goBack, NavigatorReference } from '#/navigation/navigation-service';
import { AlertHost } from '#/platform/touch/alert';
import { brandActions } from '#/property/brand-slice';
import { propertyActions } from '#/property/property-slice';
import { MainLobby } from './MainLobby';

const Stack = createStackNavigator();

let app: ReturnType<typeof openApp>;
afterEach(() => {
  cleanup();
  app.close();
});

/**
 * The second argument becomes the lobby's route parameters, which is how a test passes in a link
 * or the screen the guest came from. The alert host stands beside the navigator because the
 * confirmation dialogs are looked up in the same document.
 */
async function openLobby(device?: Parameters<typeof openApp>[0], params = {}) {
  app = openApp(device);
  await app.started();
  render(
    <Provider store={app.store}>
      <NavigationContainer ref={(handle) => (handle ? NavigatorReference(handle) : undefined)}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Lobby" component={MainLobby as never} initialParams={params} />
          <Stack.Screen name="FullPage" component={FullPage as never} />
          <Stack.Screen name="UpgradeAppModal" component={UpgradeAppModal} />
        </Stack.Navigator>
      </NavigationContainer>
      <AlertHost />
    </Provider>,
  );
}

/**
 * Requests the hotel as the app would and waits until the store no longer reports fetching. The
 * void drops what the dispatch returns, so that act is not handed a value it could take for
 * something to wait on.
 */
const load = async (id: number) => {
  act(() => void app.dispatch(propertyActions.propertyGetAllDataRequest({ id })));
  await act(() => app.until(({ property }) => !property.fetching));
};
const press = (name: string | RegExp) => fireEvent.click(screen.getByRole('button', { name }));
/**
 * Lists the accessible names of all buttons in the order they are in the document; a button
 * without a label gives null.
 */
const rows = () => screen.getAllByRole('button').map((button) => button.getAttribute('aria-label'));

it('leads to a hotel first, then to what the hotel offers', async () => {
  await openLobby();
  expect(screen.getByRole('button', { name: /search hotel/i })).toBeTruthy();
  await load(12);
  expect(screen.getByRole('heading', { name: 'Solvera Harbour' })).toBeTruthy();

  press(/^Dining/);
  press('Molo restaurant');
  const page = (await screen.findByTitle('Molo restaurant')) as HTMLIFrameElement;
  expect(page.srcdoc).toContain('cooked over a wood fire');
  // Scripts may run in the page, but without the same-origin permission the browser gives it an
  // origin of its own, apart from the app's.
  expect(page.getAttribute('sandbox')).toBe('allow-scripts');
});

it.each([
  ['home-brand', true],
  ['email-login', false],
])('looks for hotels around a guest who comes from %s: %s', async (onScreenName, isExpected) => {
  await openLobby({ metaInfo: { onScreenName, internetOn: true } });
  // Either value shows that a search was begun: it is still running, or it has already failed.
  // Neither is set if none was started.
  const { nearestPropertiesFetching, nearestPropertiesError } = app.state().property;
  expect(Boolean(nearestPropertiesFetching || nearestPropertiesError)).toBe(isExpected);
});

it('gives the staff of a hotel their own rows, there alone', async () => {
  // The role is tied to hotel 12 by its type_id, which is why the rows show there and are gone
  // once hotel 14 is loaded.
  const staff = { id: 2001, role: 'frontdesk', roles: [{ name: 'frontdesk', type: 'Property' as const, type_id: 12 }] };
  await openLobby({ account: { info: { ...staff, unread_numbers: { open_fulfillments: 3, live_chat_messages: 0 } } } });
  await load(12);
  // The count of 3 becomes part of the label, while a count of zero adds nothing: the chats row is
  // plain 'Guest chats'.
  expect(rows()).toEqual(expect.arrayContaining(['Requests, 3', 'Guest chats', 'Pairing codes', 'Team chat']));
  await load(14);
  expect(rows()).not.toContain('Guest chats');
});

// The device knows only the hotel's id at first, not its pages, so the linked page cannot be there
// at once. The lookup waits for it, and the test itself requests nothing.
it('opens the page that a link names, once its hotel is there', async () => {
  await openLobby(
    { property: { info: { id: 12, smooch_user_jwt: null } }, account: { info: { id: 1001 } } },
    {
      deepLink: { nodeId: '1231' },
    },
  );
  expect(await screen.findByTitle('Molo restaurant')).toBeTruthy();
});

it('switches nothing for a link before the guest agrees', async () => {
  const scene = {
    id: 77,
    tag: '',
    node_type: 'action',
    title: 'Good night',
    data: { action: { action_type: 'hub_command', data: { command: 'SCENE 1' } } },
  };
  // The lobby is put into the state directly, with the linked action as its only row, and the
  // paired room belongs to the same hotel, 12.
  const lobby = { id: 1, tag: 'lobby', node_type: 'list', children: [scene] };
  await openLobby(
    { property: { info: { id: 12 }, guestServices: { lobby } }, pairingRoom: { info: { room: { property_id: 12 } } } },
    { deepLink: { nodeId: '77' } },
  );
  const dispatch = vi.spyOn(app.store, 'dispatch');
  // Matches on the command alone, whatever else the action carries.
  const command = expect.objectContaining({ hubMsg: 'SCENE 1' });
  // Waiting for the dialog comes first. Otherwise the next check could pass simply because the
  // link had not been handled yet.
  await screen.findByRole('alertdialog', { name: 'Good night' });
  expect(dispatch).not.toHaveBeenCalledWith(command);
  press('Continue');
  expect(dispatch).toHaveBeenCalledWith(command);
});

it('asks for a newer app as soon as the brand wants one, and again whenever that is waved away', async () => {
  await openLobby();
  // A function, so that each check looks at the screen as it is then; a stored result would go
  // stale.
  const asks = () => screen.queryByRole('button', { name: /go to store/i });
  expect(asks()).toBeNull();
  act(() => void app.dispatch(brandActions.setBrandData({ presets: { app_talven_minimum_version: '99.0' } })));
  expect(asks()).toBeTruthy();
  // Goes back through the navigation service, which has the navigator's handle from openLobby.
  act(goBack);
  await waitFor(() => expect(asks()).toBeTruthy());
});

it('asks for a newer app at once where it starts in the lobby', async () => {
  // Here the wanted version is in the state before the first render, so the notice must not depend
  // on seeing the presets change.
  await openLobby({ property: { presets: { app_talven_minimum_version: '99.0' } } });
  expect(await screen.findByRole('button', { name: /go to store/i })).toBeTruthy();
});
