/*
 * Checks the sample records against states from stateWith: who the guest is, how dates follow the
 * clock, and when a history entry appears. Tests that freeze the clock rely on the afterEach hook
 * to restore it, even after a failed expectation.
 */
import { imageRegistry } from '#/theme/image-registry';
import {
  dummyAdditionalGuestAsPrimary,
  dummyBookingsPreCheckIn,
  dummyPreCheckInHistoryOrder,
  dummyUpcomingStaysData,
} from './demo-records';
import { stateWith } from './test-state';

afterEach(() => {
  vi.useRealTimers();
});

/**
 * Without an argument the payload stays undefined, which is the state before any pre-check-in has
 * begun.
 */
const orderOf = (booking?: Record<string, unknown>) =>
  dummyPreCheckInHistoryOrder(stateWith({ preCheckin: { newBookingPayload: booking && { booking } } }));

test('the sample booking is the signed-in guest’s, and new at every call', () => {
  const state = stateWith({ account: { info: { id: 1, first_name: 'Elena' } } });
  const first = dummyBookingsPreCheckIn(state);
  // Writes into the nested address, which would leak into the second call if both shared one
  // address object.
  first.booking.address.city_name = 'changed';
  const { booking } = dummyBookingsPreCheckIn(state);
  expect(booking).toMatchObject({
    title: 'Mr',
    first_name: 'Elena',
    total_guests: 2,
    address: { city_name: 'Utrecht' },
  });
  const selected = (preferences: { selected: boolean }[] = []) => preferences.map((preference) => preference.selected);
  // The first unselected preference at index 6 means that the holder has the first six; the other
  // guest's start just there.
  expect(selected(booking.preferences).indexOf(false)).toBe(6);
  expect(selected(booking.additional_guests_info[0]?.preferences).indexOf(true)).toBe(6);
});

test('a party’s first guest is the signed-in one, nameless when nobody is', () => {
  const { booking } = dummyAdditionalGuestAsPrimary(stateWith({}));
  expect(booking.avatar).toBe(imageRegistry.avatarDefaultMale0);
  expect(booking.additional_guests_info[0]).toMatchObject({ first_name: undefined, avatar: booking.avatar });
  expect(booking.additional_guests_info.map((guest) => guest.pre_checked_in_completed)).toEqual([false, false, true]);
});

test('sample stays lie around today, at the same time of day', () => {
  const now = new Date(2027, 2, 5, 23, 59);
  vi.useFakeTimers({ now });
  const stays = dummyUpcomingStaysData().upcoming_stays;
  expect(stays).toHaveLength(6);
  expect(stays[4]).toMatchObject({
    check_in: now.toISOString(),
    check_out: new Date(2027, 2, 6, 23, 59).toISOString(),
  });
});

test('the history shows a sample request only once a pre-check-in is complete', () => {
  expect(orderOf()).toEqual({});
  // An unfinished guest counts for nothing, even though the booking already has an id.
  expect(orderOf({ booking_id: '999', additional_guests_info: [{}] })).toEqual({});
  expect(orderOf({ data_completed: true, booking_id: '999', first_name: 'Elena' })).toMatchObject({
    data: { booking_id: '999', arrival_time: '07:00', guest: { first_name: 'Elena' } },
  });
});

test('with guests complete, the first one tells who, the booking when', () => {
  const order = orderOf({
    first_name: 'Holder',
    flight_arrive_time: '2021-08-25T07:00:00+07:00',
    phone: { phone_country_code: 31, phone_number_without_code: '612345678' },
    additional_guests_info: [{ first_name: 'First' }, { first_name: 'Second', data_completed: true }],
  });
  // 07:00 at +07:00 is 00:00 in UTC, and code 31 is joined to the local number. The second guest
  // is the complete one, yet the first is named.
  expect(order).toMatchObject({
    data: { arrival_time: '00:00', phone: '31612345678', guest: { first_name: 'First' } },
  });
});
