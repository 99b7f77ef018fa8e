/*
 * Checks where pressTab leads: each row hands its changes to stateWith, presses one tab and
 * compares what navigate was called with.
 */
import type { Store } from 'redux';
import { setMockStore } from '#/core/state/store';
import { stateWith } from '#/core/utils/test-state';
import { pressTab } from './tab-press';

const guest = { info: { id: 7, email_verified: true } };
const wheel = { presets: { app_brand_explore_scroll_wheel: '1' } };
const room = { info: { room: { number: '101' } } };

afterEach(() => setMockStore(undefined));

it.each([
  ['Home', {}, ['Home']],
  ['Home', { brand: wheel }, ['ExploreScroller']],
  ['Home', { brand: wheel, pairingRoom: room }, ['Home']],
  ['MainLobby', {}, ['MainLobby', { searchHotel: true }]],
  ['MessageList', {}, ['Auth', { screen: 'LoginOptions' }]],
  ['MessageList', { account: guest }, ['MessageList']],
  ['UserProfile', {}, ['Auth', { screen: 'LoginOptions' }]],
  ['UserProfile', { account: guest }, ['UserProfile']],
] as const)('the tab %s with %j leads to %j', (tab, changes, place) => {
  setMockStore({ getState: () => stateWith(changes) } as Store);
  const navigate = vi.fn();
  pressTab(tab, { navigate });
  // Comparing the whole list of calls also proves that there was just one, so ExploreScroller has
  // to come without the language modal.
  expect(navigate.mock.calls).toEqual([place]);
});
