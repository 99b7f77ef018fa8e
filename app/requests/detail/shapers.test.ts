/*
 * Checks the functions that turn a raw request record into what its page shows: money, choice of
 * page, small texts, shaped data and pre-check-in rows. They are called directly, with small
 * records that hold just the fields a case needs. The spa cases run each order through both
 * sources and expect the same date, time, cost and notes.
 */
import { imageRegistry } from '#/theme/image-registry';
import type { RequestRecord } from '../request-records';
import { bodyOf } from './bodies';
import { moneyOf } from './order-money';
import { maskPassport, preCheckinData } from './pre-checkin-rows';
import { getMemberEventData, getRequestDetailData, getSpaOrderDetailsData, getWebStoreData } from './shapers';
import { labelOf, splitNote, timestampOf } from './texts';

// 1250 cents are divided by 100, while 950 from a spa and the two sums read from `extra_data` stay
// as they are. With a card the 9900 in `data` is passed over although it is a total, and 79 is
// read instead.
test.each<[string, RequestRecord, string, string?]>([
  ['cents in a shop', { data: { total: 1250, currency_code: 'THB' } }, 'THB 12.50'],
  ['a dollar sign alone', { data: { total: 1250, currency_symbol: '$' } }, 'USD 12.50'],
  ['no currency', { data: { total: 1250 } }, '12.50'],
  ['whole units in a spa', { data: { total: 950, currency_code: 'THB', store_kind: 'booker' } }, 'THB 950'],
  ['0', { data: { total: 0, currency_code: 'THB' } }, ''],
  ['a text', { data: { total: 'Demo Mode' } }, ''],
  ['a sum kept elsewhere', { data: {}, extra_data: { total: 20.5, currency_code: 'USD' } }, 'USD 20.50'],
  [
    'a card',
    { data: { total: 9900 }, payment_method_type: 'credit_card', extra_data: { total: 79, currency_code: 'EUR' } },
    'EUR 79',
  ],
])('an order’s total with %s', (_, record, total) => {
  expect(moneyOf(record).total).toBe(total);
});

const spaType = { kind: 'store_order', name: 'spa_service_order' };

// The first order also has a spa's fulfillment type, which shows that `type` is asked first. In
// the third, `data` has no total, so the services are looked for in `extra_data`; that is absent,
// and the cart is left. An empty list is enough for a spa.
test.each<[string, RequestRecord]>([
  ['webStore', { type: 'webstore', fulfillment_type: spaType, data: { total: 1, services: [] } }],
  ['spa', { fulfillment_type: spaType, data: { total: 1, services: [] } }],
  ['cart', { fulfillment_type: spaType, data: { services: [] } }],
  ['spa', { fulfillment_type: spaType, data: {}, extra_data: { treatment_items: [] } }],
  ['preCheckin', { fulfillment_type: { kind: 'guest_request', name: 'pre_checkin' } }],
  ['request', { fulfillment_type: { kind: 'guest_request', name: 'towels' } }],
  ['cart', {}],
])('the page %s is for %o', (body, record) => {
  expect(bodyOf(record)).toBe(body);
});

test('codes, times and notes become what people read', () => {
  expect(['in_progress', 'front_office_manager', '', null].map(labelOf)).toEqual([
    'In Progress',
    'Front Office_manager',
    '',
    '',
  ]);
  expect(timestampOf('2021-08-24T21:05:00')).toBe('9:05pm 08/24/2021');
  expect([undefined, '', 'soon'].map(timestampOf)).toEqual([' ', ' ', ' ']);
  // In ": x" nothing stands before the colon, so the whole line becomes the label. "At 10:30" has
  // no space after its colon and isn't split.
  expect(['A: B: C', 'Deliver to lobby', ': x', 'At 10:30'].map(splitNote)).toEqual([
    { label: 'A', value: 'B: C' },
    { label: 'Deliver to lobby', value: '' },
    { label: ': x', value: 'x' },
    { label: 'At 10:30', value: '' },
  ]);
});

test('what a record lacks is filled in', () => {
  // A total of 0 in a record reads as an empty cost, while no record at all gives the number 0.
  const request = getRequestDetailData({ data: { total: 0 } });
  expect(request).toMatchObject({ title: ' ', status: ' ', createTime: ' ', cost: '', staffName: '' });
  expect(request.avatar).toBe(imageRegistry.avatarMale1);
  expect(getRequestDetailData().cost).toBe(0);
  expect(getRequestDetailData({ data: { total: 'Demo Mode' } }).cost).toBe('Demo Mode');
  expect(getWebStoreData({ total: 12.5 })).toMatchObject({ currencyCode: ' ', total: 12.5, subtotal: 0, title: ' ' });
  expect(getMemberEventData({ fTitle: '' })).toMatchObject({ title: ' ', note: [] });
  expect(getSpaOrderDetailsData({}, 'myRequestDetail')).toMatchObject({ spaDate: '', cost: '', extraCharges: [] });
});

// Booker's start comes from `item_startdatetime`, with no time beside it. Book4Time counts
// minutes: 810 is 13 × 60 + 30, so 1:30 pm. Zenoti's timestamp gives both date and time.
test.each<[string, RequestRecord, object]>([
  [
    'Booker',
    {
      data: {
        total: 15,
        currency_code: 'THB',
        store_kind: 'booker',
        note: 'Special Request: -',
        treatment_items: [{ id: 1, item_startdatetime: '2027-01-30T23:30:00+07:00' }],
      },
    },
    { spaDate: '2027-01-30T23:30:00+07:00', spaTime: '', cost: 'THB 15', spaNotes: ['Special Request: -'] },
  ],
  [
    'Book4Time',
    {
      data: {},
      extra_data: { store_kind: 'book_4_time', services: [{ scheduler_date: '2027-01-30', start_time: 810 }] },
      details: { notes: 'A\nB' },
    },
    { spaDate: '2027-01-30', spaTime: '1:30 pm', spaNotes: ['A', 'B'] },
  ],
  [
    'Zenoti',
    { data: { total: 5, store_kind: 'zenoti', services: [{ start_time: '2027-01-30T09:00:00' }] } },
    { spaDate: '2027-01-30T09:00:00', spaTime: '09:00 AM', spaNotes: undefined },
  ],
])('a treatment booked with %s reads the same among the requests and in the profile', (_, order, expected) => {
  expect(getSpaOrderDetailsData(order, 'myRequestDetail')).toMatchObject(expected);
  // A profile entry wraps the same order and brings its notes already split, as the shaper doesn't
  // split them on that path.
  const entry = { item: order, note: order.data?.note?.split('\n'), fTitle: 'Spa', propertyName: 'Solvera' };
  expect(getSpaOrderDetailsData(entry, 'userOrderHistory')).toMatchObject({
    ...expected,
    title: 'Spa',
    propertyName: 'Solvera',
  });
});

test('a passport’s number stays hidden, and what wasn’t told is a dash', () => {
  // At most 13 characters before the last three are replaced, so the number of 18 characters keeps
  // its first two. A hyphen isn't matched, which leaves "A-" standing.
  expect(['AB1234567', 'X12345678901234567', 'A-1234', '123', '12345678A'].map(maskPassport)).toEqual([
    '******567',
    'X1******567',
    'A-******234',
    '******123',
    '12345678A',
  ]);
  const shown = Object.fromEntries(
    preCheckinData({ data: { number_of_rooms: 0, bed_kind: ['TWN', 'KNG'], guest: { dob: '06/08/1994' } } }),
  );
  expect(shown).toMatchObject({
    NUMBER_OF_ROOM: '-',
    FULL_NAME: '- -',
    DOB: '06 Aug 1994',
    PASSPORT_NUMBER: '-',
    BED_TYPE: 'Twin Bed King/Queen Bed ',
  });
});
