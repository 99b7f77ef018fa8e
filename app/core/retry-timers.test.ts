/*
 * Checks the named timers under a fake clock, against a mock store that only records what is
 * dispatched to it. Each test arms names, moves the clock by hand and compares the whole list of
 * recorded actions, so a surplus action fails a test just as a missing one does. The order in the
 * list is the order in which the timers went off.
 */
import type { Store, UnknownAction } from 'redux';
import type { RootState } from '#/core/state/root';
import { setMockStore } from '#/core/state/store';
import { startTimeOutFunction, stopTimeOutFunction, stopTimers, type TimerName } from './retry-timers';

let dispatched: UnknownAction[];

beforeEach(() => {
  vi.useFakeTimers();
  dispatched = [];
  setMockStore({ dispatch: (action: UnknownAction) => dispatched.push(action) } as unknown as Store<RootState>);
});
afterEach(() => {
  vi.useRealTimers();
  setMockStore(undefined);
});

test('each name asks its own question, with the count and the details it was armed with', () => {
  startTimeOutFunction('socialLoginRequest', 3000, 4, { provider: 'line' });
  startTimeOutFunction('requestZenotiRequest', 3000, 2, 'location-1');
  // The empty last name is expected to be missing from the action, not sent as an empty string.
  startTimeOutFunction('requestPreCheckinBooking', 3000, 1, { bookingId: 'B1', propertyId: 12, lastName: '' });
  startTimeOutFunction('requestLogoutBackground', 3000);
  // One millisecond short of the delay nothing may have gone out yet.
  vi.advanceTimersByTime(2999);
  expect(dispatched).toEqual([]);
  vi.advanceTimersByTime(1);
  expect(dispatched).toEqual([
    { type: 'REQUEST_SOCIAL_LOGIN', socialLoginAction: { provider: 'line', counter: 4 } },
    { type: 'ZENOTI_REQUEST', zenotiAction: { locationId: 'location-1', counter: 2 } },
    { type: 'REQUEST_PRE_CHECKIN_BOOKING', preCheckinBookingAction: { bookingId: 'B1', propertyId: 12, counter: 1 } },
    { type: 'REQUEST_LOGOUT' },
  ]);
});

test('arming a name again replaces only what was pending under it', () => {
  startTimeOutFunction('requestPaymentStore', 3000, 1);
  startTimeOutFunction('requestGetUser', 3000, 1);
  vi.advanceTimersByTime(2000);
  // Armed again at 2000, this one is due at 5000, after the payment at 3000; its first timer would
  // have gone off at 3000 with count 1.
  startTimeOutFunction('requestGetUser', 3000, 2);
  // A name without a builder arms nothing, and stopping one that was never armed does no harm.
  startTimeOutFunction('misspelled' as TimerName, 10);
  stopTimeOutFunction('requestCasting');
  vi.advanceTimersByTime(9000);
  expect(dispatched).toEqual([
    { type: 'REQUEST_PAYMENT', paymentAction: { counter: 1 } },
    { type: 'REQUEST_GET_USER', requestGetUserAction: { counter: 2 } },
  ]);
});

test('nothing more is asked for somebody who has left', () => {
  startTimeOutFunction('getStatusMessageRequest7', 3000, 1, 7);
  startTimeOutFunction('requestCasting', 3000, 1);
  stopTimers();
  vi.advanceTimersByTime(9000);
  expect(dispatched).toEqual([]);
});

test('each recording is asked for by itself', () => {
  startTimeOutFunction('getStatusRecordRequest100', 3000, 1, 100);
  // Two names with the same beginning but different ids are separate timers, so stopping 100
  // leaves 200 running.
  startTimeOutFunction('getStatusRecordRequest200', 3000, 1, 200);
  stopTimeOutFunction('getStatusRecordRequest100');
  vi.advanceTimersByTime(3000);
  expect(dispatched).toEqual([
    { type: 'REQUEST_STATUS_RECORD', statusRecordAction: { data: { timestamp: 200, counter: 1 } } },
  ]);
});
