/*
 * Drives the hotel search, its hook and the screens around it against an app from openApp, with a
 * backend that a test can close. A test calls show first: it fills the shared `app`, puts the
 * device in one known place and renders the screen under the app's store. The tests then press and
 * type, and read the outcome from the screen, the store and the recorded requests. Navigation is
 * recorded in two places: `navigation` is the prop a screen gets, `moves` is what reaches the root
 * navigator.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, cleanup, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react';
import type { ComponentType, ReactNode } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { openApp } from '#/core/testing';
import { NavigatorReference } from '#/navigation/navigation-service';
import { BottomTabs } from '#/navigation/tabs/BottomTabs';
import { AlertHost } from '#/platform/touch/alert';
import { OptionsMapsModal } from '#/property/OptionsMapsModal';
import { propertyActions } from '#/property/property-slice';
import { ListSearchHotel } from './ListSearchHotel';
import { SelectHotelModal } from './SelectHotelModal';
import { useHotelSearch } from './use-hotel-search';

const NO_INSETS = { top: 0, right: 0, bottom: 0, left: 0 };
const Stack = createStackNavigator();
/**
 * The tabs need a navigator around them, and the route bears the name that openLobby and
 * startAtLobby lead to.
 */
const SignedIn = () => (
  <NavigationContainer>
    <Stack.Navigator screenOptions={{ headerShown: false }}>
      <Stack.Screen name="MainScreen" component={BottomTabs} />
    </Stack.Navigator>
  </NavigationContainer>
);
const TRIESTE = { latitude: 45.652, longitude: 13.77 };

/**
 * Both are set anew for each test, and afterEach needs both: the root is left and the app closed
 * there.
 */
let app: ReturnType<typeof openApp>;
let leaveRoot: () => void;
const moves = vi.fn();
const navigation = { navigate: vi.fn(), goBack: vi.fn() };

/**
 * `kept` goes to openApp before the start, for tests that need a hotel or an account in the store
 * from the first render; `params` becomes the route's.
 */
async function show(screenOf: ComponentType<never>, params = {}, kept: Parameters<typeof openApp>[0] = {}) {
  app = openApp(kept);
  await app.started();
  // Calls back at once, so no test has to wait for a position.
  const getCurrentPosition = (found: PositionCallback) =>
    found({ coords: TRIESTE, timestamp: 0 } as GeolocationPosition);
  vi.stubGlobal('navigator', {
    geolocation: { getCurrentPosition },
    permissions: { query: async () => ({ state: 'granted' }) },
    userAgent: '',
  });
  const Screen = screenOf as ComponentType<object>;
  const props = { navigation, route: { key: '', name: '', params } };
  render(
    <Provider store={app.store}>
      <SafeAreaInsetsContext value={NO_INSETS}>
        <Screen {...props} />
      </SafeAreaInsetsContext>
      <AlertHost />
    </Provider>,
  );
}

const press = (name: string | RegExp) => act(async () => fireEvent.click(screen.getByRole('button', { name })));
const type = (value: string) => act(async () => fireEvent.change(screen.getByRole('searchbox'), { target: { value } }));
/**
 * Reduces the recorded requests to texts in the order they were sent. A search for “bern” reads
 * “page 1 of bern”; one without a text has null there, which the filter drops, and reads “page 1”.
 */
const searches = () =>
  app.requests
    .filter(({ path }) => path.includes('search_properties'))
    .map(({ path }) => new URLSearchParams(path.split('?')[1]))
    .map((fields) => [`page ${fields.get('page')}`, fields.get('search_string')].filter(Boolean).join(' of '));

// The mocks live as long as the module, so calls counted in one test would spoil
// toHaveBeenCalledOnce in the next.
beforeEach(() => {
  vi.clearAllMocks();
  leaveRoot = NavigatorReference({ dispatch: moves, isReady: () => true } as never);
});
// Real timers come back first, in case a test failed while its timers were held; the screens go
// before the app whose store they read.
afterEach(() => {
  vi.useRealTimers();
  cleanup();
  leaveRoot();
  app.close();
});

describe('the list of hotels', () => {
  it('searches from three letters on, and once more when it is pulled', async () => {
    await show(ListSearchHotel);
    await screen.findByText('Solvera Bay');
    // Three characters but only two letters: the requests expected below hold no search for it.
    await type('be ');
    await type('bern');
    await screen.findByText('Solvera Old Town');
    expect(screen.queryByText('Solvera Bay')).toBeNull();
    await press('Refresh');
    await screen.findByText('Solvera Old Town');
    expect(searches()).toEqual(['page 1', 'page 1 of bern', 'page 1 of bern']);
  });

  it('goes on with the same search, one page at a time', async () => {
    // Renders nothing, because only the app is wanted here: the hook is rendered by itself below,
    // with a Provider of its own.
    await show(() => null);
    const wrapper = ({ children }: { children: ReactNode }) => <Provider store={app.store}>{children}</Provider>;
    const { result } = renderHook(() => useHotelSearch(), { wrapper });
    act(() => result.current.search('bern'));
    await waitFor(() => expect(result.current.hotels).toHaveLength(1));
    // loadMore returns early when current_page equals total_pages, so the store is told of three
    // pages to let it go on.
    act(() => void app.dispatch(propertyActions.searchPropertiesSuccess({ current_page: 1, total_pages: 3 })));
    act(() => result.current.loadMore());
    // The second call comes while the first is still being answered, and must add neither another
    // page 2 nor a page 3.
    act(() => result.current.loadMore());
    await waitFor(() => expect(result.current.isSearching).toBe(false));
    // Cuts off whatever was searched before the text was typed.
    expect(searches().slice(-2)).toEqual(['page 1 of bern', 'page 2 of bern']);
  });

  it('leads back to all hotels when none is found', async () => {
    await show(ListSearchHotel);
    await type('nowhere');
    await screen.findByText(/couldn't find a partner hotel/);
    await press('See All >>');
    await screen.findByText('Solvera Bay');
  });

  it('says when the network is down, and tries again', async () => {
    await show(ListSearchHotel);
    await screen.findByText('Solvera Bay');
    app.backend.isOpen = false;
    await type('bern');
    await screen.findByText(/check your internet connection/);
    // Has to open before the press, since retry sends the failed question again right away.
    app.backend.isOpen = true;
    await press('Retry');
    await screen.findByText('Solvera Old Town');
  });

  // The flag both opens or closes the backend and decides whether the hotel's name is expected in
  // the store.
  it.each([
    ['once it has loaded', true, undefined],
    ['with a word about the failure', false, /^Can't load property because something went wrong/],
  ])('opens the lobby of the hotel that was chosen last, %s', async (_, isOpen, message) => {
    await show(ListSearchHotel);
    await screen.findByText('Solvera Bay');
    // Holds back just these two timers, from before the first press, so that both hotels are
    // chosen before anything waiting on a timeout goes on. Promises still settle.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    await press(/Solvera Bay/);
    await press(/Solvera Alpine/);
    app.backend.isOpen = isOpen;
    // Runs what is waiting now, not the timers that this sets in turn.
    await act(() => vi.runOnlyPendingTimersAsync());
    // waitFor polls on timers, so it needs the real ones.
    vi.useRealTimers();
    // Two hotels were pressed, but the guest is led on once, and the id below is that of the
    // second.
    await waitFor(() => expect(moves).toHaveBeenCalledOnce());
    expect(JSON.stringify(moves.mock.lastCall)).toContain('MainLobby');
    expect(app.state().property.action).toEqual({ id: 14 });
    expect(app.state().property.info?.name).toBe(isOpen ? 'Solvera Alpine' : undefined);
    if (!message) return expect(screen.queryByRole('alertdialog')).toBeNull();
    screen.getByText(message);
    await press('OK');
  });
});

it('says in the lobby that the hotel which was asked for didn’t come', async () => {
  await show(SignedIn, {}, { property: { info: { id: 12, name: 'Solvera Harbour' } } });
  // Resolves when the load has ended, whether the hotel came or not.
  const load = async (id: number) => {
    act(() => void app.dispatch(propertyActions.propertyGetAllDataRequest({ id })));
    await act(() => app.until(({ property }) => !property.fetching));
  };
  app.backend.isOpen = false;
  // Fails too, but the hotel asked for is the one already shown: useMissedHotel compares the ids,
  // finds 12 and 12, and stays silent. With 14 against 12 it speaks.
  await load(12);
  expect(screen.queryByRole('alertdialog')).toBeNull();
  await load(14);
  expect(screen.getByRole('alertdialog').textContent).toContain("Can't load property because");
});

it('offers the hotel that the guest stands before', async () => {
  await show(SelectHotelModal);
  await screen.findByText(/We have detected your location/);
  // The choice closes the modal and asks for the hotel by its id.
  await press('Solvera Harbour');
  expect(navigation.goBack).toHaveBeenCalledOnce();
  expect(app.state().property.action).toEqual({ id: 12 });
});

it.each([
  ['remembers how a signed-in guest looks at maps', { id: 1001 }, 'browser'],
  ['asks anybody else every time', undefined, undefined],
])('%s', async (_, info, choice) => {
  await show(OptionsMapsModal, { url: 'https://maps.example/place/Bern' }, { account: { info } });
  // A browser gives null for a window it has blocked; the empty object counts as one that opened.
  const open = vi.spyOn(window, 'open').mockReturnValue({} as Window);
  await press('BROWSER');
  await waitFor(() => expect(open).toHaveBeenCalledWith('https://maps.example/place/Bern', '_blank'));
  expect(navigation.goBack).toHaveBeenCalledOnce();
  // Null and undefined both mean that no choice was kept.
  expect(app.state().account.typeOfMap ?? undefined).toBe(choice);
});
