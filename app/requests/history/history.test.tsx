/*
 * Renders the list and the detail page against a store with a fixed state, and checks what a guest
 * can read and press. The sandbox's histories serve as records, so list and page are compared on
 * the same data. Navigation is spied on and the clock is faked where a page turn has to wait.
 */
import { cleanup, fireEvent, render, screen } from '@testing-library/react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { createStore } from 'redux';
import { accountActions } from '#/account/account-slice';
import { setMockStore } from '#/core/state/store';
import { stateWith } from '#/core/utils/test-state';
import { isMyRequestInFront, openMyRequestDetail } from '#/navigation/navigation-service';
import { findHistories } from '../../../sandbox/data/histories';
import { MyRequestDetail } from '../detail/MyRequestDetail';
import type { RequestRecord } from '../request-records';
import { MyRequest } from './MyRequest';
import { rowFacts } from './row-facts';

// With spy the real functions still run, but their calls are recorded and single answers can be
// replaced.
vi.mock('#/navigation/navigation-service', { spy: true });

afterEach(() => {
  cleanup();
  // One test fakes the timers and sets a mock store. Both are undone here, so that the next test
  // doesn't inherit them.
  vi.useRealTimers();
  setMockStore(undefined);
});

/**
 * Given at the start, these let SafeAreaProvider render its children at once instead of waiting
 * for a measurement.
 */
const initialMetrics = {
  frame: { x: 0, y: 0, width: 390, height: 844 },
  insets: { top: 0, right: 0, bottom: 0, left: 0 },
};
/**
 * Holds just the few methods that these tests need, hence the cast.
 */
const navigation = { goBack: vi.fn(), setParams: vi.fn(), getParent: () => undefined } as never as Parameters<
  typeof MyRequest
>[0]['navigation'];

/**
 * The reducer returns the same state for every action, so a dispatch can be observed but changes
 * nothing on the screen.
 */
const storeWith = (account = {}) => {
  const state = stateWith({ account, property: { info: { id: 12, enable_mobile_chat: true } } });
  return createStore(() => state);
};

function show(children: React.ReactNode, store = storeWith()) {
  render(
    <Provider store={store}>
      <SafeAreaProvider initialMetrics={initialMetrics}>{children}</SafeAreaProvider>
    </Provider>,
  );
}

/**
 * What is passed in more comes last and can replace the baskets or the page number.
 */
const history = (orderHistoriesPayload: RequestRecord[], more = {}) => ({
  myHistoryPayload: { orderHistoriesPayload, pendingHistoriesPayload: {}, currentPage: 1, ...more },
});

/**
 * The texts pass through untranslated.
 */
const samples = findHistories((text) => text);

it.each(samples.map((record) => [record.title ?? record.fulfillment_type?.title, record]))(
  'shows the same of "%s" in the list and on its page',
  (_, record) => {
    show(<MyRequestDetail navigation={navigation} orderHistoriesPayloadItem={record as RequestRecord} />);
    const { title, price, status, time, place, staff } = rowFacts(record as RequestRecord);
    for (const text of [title, price, status, time, place, staff.name, staff.role]) {
      // Fields that are empty for a record are skipped. A text may stand in several places, so one
      // match is enough.
      if (text) expect(screen.getAllByText(text).length).toBeGreaterThan(0);
    }
  },
);

it('lists what goes on, what is over and what still lies in a basket', () => {
  // The total is in hundredths: 1850 becomes EUR 18.50 in the row, and the time is read as 9:30am.
  const cart = {
    fulfillment_type: { title: 'Beach shop', kind: 'store_order' },
    data: { total: 1850, currency_code: 'EUR', store_name: 'beach' },
    created_at: '2027-01-02T09:30:00',
  };
  const [pillow] = samples;
  const pendingHistoriesPayload = { pending_carts: [cart] };
  show(<MyRequest navigation={navigation} />, storeWith(history(samples, { pendingHistoriesPayload })));
  const headings = screen.getAllByRole('heading').map(({ textContent }) => textContent);
  expect(headings).toEqual(['MY REQUESTS', 'Pending requests', 'Active requests', 'Completed requests']);
  expect(screen.getByRole('button', { name: /Beach shop EUR 18\.50.*9:30am/ })).toBeTruthy();
  fireEvent.click(screen.getByRole('button', { name: /extra pillow/ }));
  expect(navigation.setParams).toHaveBeenCalledWith({ orderHistoriesPayloadItem: pillow });
  expect(openMyRequestDetail).toHaveBeenCalled();
});

it('turns to older requests at the end of the list, but not behind the page of one', () => {
  vi.useFakeTimers();
  // Ten is a full page. With any other number usePages takes the list to be at its end and asks
  // for nothing.
  const store = storeWith(history(samples.slice(0, 10)));
  const dispatch = vi.spyOn(store, 'dispatch');
  // The page turn reads currentState and not the Provider's store, so both must be the same.
  setMockStore(store);
  show(<MyRequest navigation={navigation} />, store);
  function scrollToEnd() {
    // The scrolling element has no name of its own, so each ancestor of a row is scrolled in turn.
    for (
      let view = screen.getByRole('button', { name: /extra pillow/ }).parentElement;
      view;
      view = view.parentElement
    ) {
      // At an offset of 0 isAtEnd is false, however short the list.
      view.scrollTop = 100;
      fireEvent.scroll(view);
    }
    // Lets the pause of 2000 ms pass, after which usePages looks at the last scroll position.
    vi.runAllTimers();
  }
  // Holds for one call only: the first scroll finds another page in front, the second gets the
  // real answer.
  vi.mocked(isMyRequestInFront).mockReturnValueOnce(false);
  scrollToEnd();
  expect(dispatch).not.toHaveBeenCalled();
  scrollToEnd();
  expect(dispatch).toHaveBeenCalledExactlyOnceWith(accountActions.requestMyHistory({ page: 2 }));
});

it.each([
  ['nothing yet', {}, /You currently do not have any/],
  ['a list under way', { myHistoryFetching: true }, undefined],
  ['a list that didn’t come', { myHistoryError: 'NETWORK_ERROR' }, /internet/i],
  ['a failed request', history([{ id: 1, status: 'failed' }]), undefined],
])('says of %s what is true', (_, account, text) => {
  show(<MyRequest navigation={navigation} />, storeWith(account));
  // The empty message must show in the first case and be absent in the others, also where no text
  // is expected.
  expect(screen.queryByText(/You currently do not have any/) === null).toBe(!text?.source.startsWith('You'));
  if (text) expect(screen.getByText(text)).toBeTruthy();
});
