/*
 * Runs the staff's chat screen in a navigator and a store, against the backend that openApp
 * brings. Each test calls openFor to sign somebody in and draw the screen, then acts through the
 * page, the store or the backend and reads the result from labels, sent requests or backend
 * records. The tests share the variable app, which openFor fills and afterEach closes, so openFor
 * has to come first.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, render, screen, within } from '@testing-library/react';
import { Provider } from 'react-redux';
import { guest, openApp, staff } from '#/core/testing';
import { AlertHost } from '#/platform/touch/alert';
import { propertyActions } from '#/property/property-slice';
import { staffChatScreens } from '../routes';
import { staffChatActions } from '../staff-chat-slice';

const Stack = createStackNavigator();

let app: ReturnType<typeof openApp>;
afterEach(() => app.close());

async function openFor(person: typeof staff | typeof guest) {
  app = openApp();
  await app.started();
  await app.signIn(person);
  app.dispatch(propertyActions.propertyGetAllDataRequest({ id: 12 }));
  // The screen is drawn only after the property's data has reached the store.
  await app.until(({ property }) => property.info);
  // The history starts with the lobby beneath the screen, so that going back has somewhere to
  // lead; the guest's test counts on it.
  render(
    <Provider store={app.store}>
      <NavigationContainer initialState={{ index: 1, routes: [{ name: 'Lobby' }, { name: 'StaffConnect' }] }}>
        <Stack.Navigator screenOptions={{ headerShown: false, animation: 'none' }}>
          <Stack.Screen name="Lobby">{() => 'The lobby'}</Stack.Screen>
          <Stack.Screen name="StaffConnect" component={staffChatScreens.StaffConnect} />
          <Stack.Screen
            name="OptionsGroupsChatModal"
            component={staffChatScreens.OptionsGroupsChatModal as never}
            options={{ presentation: 'transparentModal' }}
          />
        </Stack.Navigator>
      </NavigationContainer>
      <AlertHost />
    </Provider>,
  );
}

/**
 * Only groups have a menu, so these labels give the order of the groups; with no group drawn, the
 * query throws instead of returning an empty list.
 */
const names = () => screen.getAllByLabelText(/^Menu, /).map((menu) => menu.getAttribute('aria-label'));

it('puts the room that was just written in first, and silences a group', async () => {
  await openFor(staff);
  await screen.findByLabelText('Menu, Housekeeping');
  expect(names()[0]).toBe('Menu, Front desk');

  const { teamRooms } = app.backend.hotel;
  const room = teamRooms.find(2003, 502);
  if (!room) throw new Error('No such room');
  // The new message reaches the screen as a push, so the channel has to be heard first; a message
  // sent earlier could pass unnoticed and leave the order as it was.
  await vi.waitFor(() => expect(app.backend.hotel.pushes.heard()).toContain('mobile_user_2001'));
  teamRooms.take(room, 2003, { type: 'text', text: '102 is ready too.' });
  await screen.findByText(/102 is ready too/);
  expect(names().slice(0, 2)).toEqual(['Menu, Housekeeping', 'Menu, Front desk']);

  fireEvent.click(screen.getByLabelText('Menu, Housekeeping'));
  const settings = await screen.findByLabelText('Group Chat Settings');
  // An answer about another room changes nothing here.
  await act(() => {
    // The open card belongs to room 502 and this answer to 505; without the comparison of room ids
    // the payload would close the card.
    app.dispatch(staffChatActions.requestChatRoomMute({ data: { chatRoomId: 505, isMuted: true } }));
    return app.until(({ staffMenus }) => staffMenus.chatRoomMutePayload);
  });
  // The first press fails and brings the alert while the card stays; once the trouble has ended,
  // the same button succeeds and the card closes.
  app.backend.hotel.troubles.make('error', '/update_chat_room_user');
  fireEvent.click(within(settings).getByText(/^mute$/i));
  fireEvent.click(await screen.findByText('OK'));
  app.backend.hotel.troubles.end();
  fireEvent.click(within(settings).getByText(/^mute$/i));
  await vi.waitFor(() => expect(screen.queryByLabelText('Group Chat Settings')).toBeNull());
  expect(app.backend.hotel.teamRooms.listFor(2001).find(({ id }) => id === 502)?.mute).toBe(true);
});

it('searches in the list that is shown, and goes on in what was found', async () => {
  await openFor(staff);
  await screen.findByLabelText('Menu, Front desk');
  fireEvent.click(screen.getByLabelText(/^Search *$/));
  // The spaces are trimmed before the request, so the search is for "kitchen" alone.
  fireEvent.change(screen.getByTestId('textInput'), { target: { value: ' kitchen ' } });
  await vi.waitFor(() => expect(names()).toEqual(['Menu, Kitchen']));
  fireEvent.change(screen.getByTestId('textInput'), { target: { value: 'nobody' } });
  await screen.findByText(/No groups found/);
  expect(app.requests.at(-1)?.path).toContain('search=nobody');
  fireEvent.click(screen.getAllByLabelText('Refresh')[0] as HTMLElement);
  // One request comes from typing and one from the refresh, which has to keep the search.
  await vi.waitFor(() => expect(app.requests.filter(({ path }) => path.includes('search=nobody'))).toHaveLength(2));
});

it('shows a guest nothing of it', async () => {
  await openFor(guest);
  await vi.waitFor(() => expect(screen.queryByTestId('screen-loading')).toBeNull());
  expect(screen.queryByText('Staff Connect')).toBeNull();
  screen.getByText('The lobby');
  // The guest is back in the lobby, and no list of rooms was asked for on the way.
  expect(app.requests.filter(({ path }) => path.includes('chat_rooms'))).toEqual([]);
});
