/*
 * Pins down how a raw request record is read for display: its amount and currency, its kind, group
 * and place, and the answers in its text. The records are as sparse as each case allows, so a row
 * shows which fields decide.
 */
import type { RequestRecord } from '#/requests/request-records';
import { amountOf, answersOf, groupOf, kindOf, placeOf } from './order-record';

const shop = { fulfillment_type: { kind: 'store_order' } };

// Each record is read twice, for the hotel's own history and, with true, for the one across
// hotels. A total of 500 without a store kind is 5 in the first and 500 in the second. Paid by
// card, the first takes the 7 from the extra data and the second the shop's 500 cents, which make
// 5.
it.each<[string, RequestRecord, { here: unknown; everywhere: unknown }]>([
  ['a shop counts in cents', { data: { total: 500, store_kind: 'shop' } }, { here: 5, everywhere: 5 }],
  ['a spa doesn’t', { data: { total: 500, store_kind: 'zenoti' } }, { here: 500, everywhere: 500 }],
  ['who isn’t named', { data: { total: 500 } }, { here: 5, everywhere: 500 }],
  ['what has been paid', { data: {}, extra_data: { total: 7 } }, { here: 7, everywhere: 7 }],
  [
    'what was paid by card',
    { payment_method_type: 'credit_card', data: { total: 500, store_kind: 'shop' }, extra_data: { total: 7 } },
    { here: 7, everywhere: 5 },
  ],
  ['a web store', { type: 'webstore', total: 8, data: { total: 9 } }, { here: 8, everywhere: 9 }],
])('%s', (_, record, { here, everywhere }) => {
  expect(amountOf(record).amount).toBe(here);
  expect(amountOf(record, true).amount).toBe(everywhere);
});

it('takes the currency’s sign where its code is missing', () => {
  expect(amountOf({ data: { total: 1, currency_symbol: '€' } }).currency).toBe('EUR');
});

// The order of the checks shows here: a web store wins over its store_order kind, and a spa order
// needs a services list, though an empty one will do. An empty record falls back to a shop.
it.each<[RequestRecord, string]>([
  [{ type: 'webstore', ...shop }, 'web-store'],
  [{ fulfillment_type: { kind: 'store_order', name: 'spa_service_order' }, data: { services: [] } }, 'spa'],
  [{ fulfillment_type: { kind: 'store_order', name: 'spa_service_order' }, data: {} }, 'shop'],
  [{ fulfillment_type: { kind: 'guest_request', name: 'pre_checkin' } }, 'check-in'],
  [{ fulfillment_type: { kind: 'guest_request', name: 'towels' } }, 'request'],
  [{}, 'shop'],
])('%j is shown as %s', (record, kind) => {
  expect(kindOf(record)).toBe(kind);
});

// A failed record belongs to neither group. With a property to order from, the place is that
// property's name even though a room number is given. An answer is split at its first colon only,
// so 'Time: 10:30' keeps 10:30 whole, and a line without a colon has just a label.
it('tells where a record belongs, and what was answered', () => {
  expect(['in_progress', 'unresolved', 'failed'].map((status) => groupOf({ status }))).toEqual([
    'active',
    'completed',
    undefined,
  ]);
  expect(placeOf({ details: { order_from_property_id: 1, property_name: 'Harbour', room_number: '7' } })).toBe(
    'Harbour',
  );
  expect(answersOf('Towels\nTime: 10:30')).toEqual([{ label: 'Towels' }, { label: 'Time', value: '10:30' }]);
});
