/*
 * Runs the popup message in a started app with its store and a stack navigator, and checks where
 * its buttons lead and how it goes away. The cases put a message into the store, navigate to it,
 * press or leave, and then wait for the outcome in store and screen. Other takes the place of the
 * target screens and prints route name and parameters as text, which the cases match by pattern.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { Provider } from 'react-redux';
import { metaInfoActions } from '#/core/meta-info-slice';
import { openApp } from '#/core/testing';
import { FullPage } from '#/lobby/pages/FullPage';
import { getNavigation, goBack, NavigatorReference, navigate } from '#/navigation/navigation-service';
import { propertyActions } from '#/property/property-slice';
import { PopupMessage } from './PopupMessage';

const Stack = createStackNavigator();
const Other = ({ route }: { route: { name: string; params?: object } }) => (
  <Text>{`${route.name} ${JSON.stringify(route.params ?? {})}`}</Text>
);

let app: ReturnType<typeof openApp>;
// The hotel's data must be in before a message opens: node links are looked up in its service tree
// and the chat takes its header from it. Lobby is declared first, so the stack starts there and
// the popup has a page to go back to.
beforeEach(async () => {
  app = openApp({ account: { info: { id: 1001 } } });
  await app.started();
  app.dispatch(propertyActions.propertyGetAllDataRequest({ id: 12 }));
  await app.until(({ property }) => property.guestServices && !property.fetching);
  render(
    <Provider store={app.store}>
      <NavigationContainer ref={(handle) => (handle ? NavigatorReference(handle) : undefined)}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="Lobby" component={Other} />
          <Stack.Screen name="PopupMessage" component={PopupMessage} />
          <Stack.Screen name="FullPage" component={FullPage as never} />
          <Stack.Screen name="OpenWebView" component={Other} />
          <Stack.Screen name="MainScreen" component={Other} />
        </Stack.Navigator>
      </NavigationContainer>
    </Provider>,
  );
});
afterEach(() => {
  cleanup();
  app.close();
});

const open = (url: string, type = 'link') =>
  act(() => {
    const actions = [{ type, name: 'Go', url }];
    // Set to true first, so that isOver can tell that leaving the popup has set it back.
    app.dispatch(metaInfoActions.isDisableDockClock(true));
    app.dispatch(metaInfoActions.popupMessageSuccess({ popup_message: { text: '<h1>Tonight<h1>Come', actions } }));
    navigate('PopupMessage');
  });
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));
const isOver = () =>
  vi.waitFor(() => {
    // The payload may be null or undefined once it is reset; ?? null makes both compare equal.
    const { popupMessagePayload, disableDockClock } = app.state().metaInfo;
    expect([popupMessagePayload ?? null, disableDockClock]).toEqual([null, false]);
    expect(screen.queryByRole('heading', { name: 'Tonight' })).toBeNull();
  });

it.each([
  ['a web page', 'https://example.com/tonight', /^OpenWebView .*example\.com\/tonight.*"title":"Go"/],
  ['a screen', 'solvera://hotelscreen/5/6/12', /^MainScreen .*"screen":"MainLobby"/],
  ['nothing that nobody knows', 'solvera://nodescreen?property_id=12&node_id=999', /^Lobby/],
  ['nothing by an address that is none', 'tonight', /^Lobby/],
])('leads to %s', async (_, url, shown) => {
  // The second press falls into the pause after the first, so both together must lead to one
  // place.
  open(url);
  press('Go');
  press('Go');
  await isOver();
  expect(await screen.findByText(shown)).toBeTruthy();
});

it('leads to a page of the hotel’s menu', async () => {
  open('solvera://nodescreen?brand_id=6&property_id=12&node_id=1242');
  press('Go');
  expect(await screen.findByTitle('Roof pool')).toBeTruthy();
  await isOver();
});

it('opens the hotel’s chat once it has made room', async () => {
  open('', 'message');
  press('Go');
  await isOver();
  // The popup is gone before the two seconds that openChat waits are over, so nothing has been
  // asked for yet; the next line waits for the request.
  expect(app.state().smooch.openChatWindowAction).toBeFalsy();
  const { smooch } = await act(() => app.until((state) => state.smooch.openChatWindowAction));
  expect(smooch.openChatWindowAction).toMatchObject({
    smoochUserId: '1001',
    smoochConversationHeader: 'Solvera Harbour',
  });
});

it.each([
  ['at its cross', () => press('Close')],
  ['for good when the guest goes back', () => act(goBack)],
])('goes away %s', async (_, leave) => {
  open('');
  leave();
  await isOver();
});

// The heading is awaited first, since the popup closes itself on sign-out only while it is the
// focused screen.
it('goes with the guest whom it is for', async () => {
  open('tonight');
  await screen.findByRole('heading', { name: 'Tonight' });
  act(() => app.dispatch({ type: 'LOGOUT_SUCCESS' }));
  await vi.waitFor(() => expect(getNavigation()?.getCurrentRoute()?.name).toBe('Lobby'));
});
