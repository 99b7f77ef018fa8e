/*
 * Opens the TV cards one at a time over a real store and checks what they leave behind: the hub
 * state, the commands sent and the call to goBack. open() seeds a room with two TVs and two
 * channel categories and returns ways to press and to look. Timers are faked, so the lift's ride
 * takes no real time.
 */
import { act, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
import { createStore, type UnknownAction } from 'redux';
import { type RootState, reducers } from '#/core/state/root';
import { setMockStore } from '#/core/state/store';
import { stateWith } from '#/core/utils/test-state';
import type { ScreenProps } from '#/navigation/screen-props';
import { SelectTvModal } from './SelectTvModal';
import { TvChannelModal } from './TvChannelModal';
import { TvLiftModal } from './TvLiftModal';

/**
 * One mock serves all the tests, so beforeEach must clear its calls; otherwise
 * toHaveBeenCalledOnce would count those of earlier tests.
 */
const navigation = { goBack: vi.fn() };
beforeEach(() => {
  vi.useFakeTimers();
  navigation.goBack.mockClear();
});
afterEach(() => {
  setMockStore(undefined);
  vi.useRealTimers();
});

const tv = (component_uid: string, name: string) => ({ component_type: 'tv', component_uid, name });

function open(Card: typeof SelectTvModal | typeof TvChannelModal | typeof TvLiftModal, params: object = {}) {
  const sent: unknown[] = [];
  const categories = [
    { key: 'ALL', label: 'ALL CHANNELS' },
    { key: 'News', label: 'NEWS' },
  ];
  const state = stateWith({
    pairingRoom: { info: { room: { devices: [{ components: [tv('tv-1', 'Bedroom'), tv('tv-2', 'Study')] }] } } },
    hub: { channels: { News: [{ name: 'Adria', ch_no: 1 }] }, channelCategories: categories },
  });
  const store = createStore((before: RootState = state, action: UnknownAction) => {
    if ('hubMsg' in action) sent.push(action.hubMsg);
    return reducers(before, action);
  });
  setMockStore(store);
  // The three cards take different route params, so one type is used for them all to let JSX
  // accept the same props.
  const Shown = Card as typeof TvLiftModal;
  const props = { navigation, route: { params } } as unknown as ScreenProps<'TvLiftModal'>;
  render(
    <Provider store={store}>
      <Shown {...props} />
    </Provider>,
  );
  // hub is a function so that each call reads the state of that moment, after the presses.
  return { sent, hub: () => store.getState().hub, press: (name: string) => fireEvent.click(screen.getByText(name)) };
}

it('the chosen TV is the one that remotes drive', () => {
  const { press, hub } = open(SelectTvModal);
  // The state given to open() names no current TV; with the card open it is the first of the room.
  expect(hub().currentTv?.key).toBe('tv-1');
  press('Study');
  expect(hub().currentTv?.key).toBe('tv-2');
  expect(navigation.goBack).toHaveBeenCalledOnce();
});

it.each([
  ['TvChannels', 'Adria'],
  ['Others', undefined],
])('a category chosen for %s lists %s', (modalType, name) => {
  const { press, hub } = open(TvChannelModal, { modalType, modalTitle: 'Filter' });
  press('NEWS');
  // 'Others' closes the card without storing the category, so no channel is listed and the name is
  // undefined.
  expect(hub().currentChannels?.[0]?.name).toBe(name);
  expect(navigation.goBack).toHaveBeenCalledOnce();
});

it('a lift takes no further order for the twenty seconds of its ride', () => {
  const { sent } = open(TvLiftModal, { tvId: 'tv-2', label: 'Study' });
  const ride = (way: string) => fireEvent.click(screen.getByRole('button', { name: way }));
  expect(screen.getByRole('heading').textContent).toBe('TV LIFT - Study');
  ride('Up');
  ride('Down');
  ride('Reset');
  // One millisecond short of the full ride Down must still be refused; the next millisecond frees
  // the lift.
  act(() => vi.advanceTimersByTime(19_999));
  ride('Down');
  expect(sent).toEqual(['TVLIFT tv-2 UP']);
  act(() => vi.advanceTimersByTime(1));
  ride('Down');
  expect(sent).toEqual(['TVLIFT tv-2 UP', 'TVLIFT tv-2 DOWN']);
});
