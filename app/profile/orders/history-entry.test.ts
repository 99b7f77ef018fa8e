/*
 * Checks how raw records become the costs, labels and bills that the history shows. Records pass
 * through entriesOf first, so shaping and formatting are tested together with shownCost and
 * billOf. Amounts are chosen so that a wrong unit changes the text.
 */
import type { RequestRecord, UserHistoryItem } from '#/requests/request-records';
import { billOf } from './bill';
import { amountOf, entriesOf, shownCost } from './history-entry';

const THB = { currency_code: 'THB' };
const shopOrder = { kind: 'store_order' };
/**
 * Not for membership records: entriesOf drops them, and the cast would hide the undefined.
 */
const entryOf = (record: RequestRecord) => entriesOf([record])[0] as UserHistoryItem;

// The same 1500 gives THB 15 for a shop that names its kind and THB 1,500 for one that doesn't. In
// the case paid elsewhere, data has no total, so the 7 in extra_data is taken undivided. The
// request has a total of 9, which proves that its kind empties the cost.
it.each<[string, RequestRecord, string]>([
  ['a spa in whole units', { data: { ...THB, store_kind: 'zenoti', total: 1500.5 } }, 'THB 1,500.50'],
  ['any other shop in cents', { data: { ...THB, store_kind: 'shop', total: 1500 } }, 'THB 15'],
  ['whoever doesn’t say what it is in whole units', { data: { ...THB, total: 1500 } }, 'THB 1,500'],
  ['a web store by its own currency', { type: 'webstore', data: { currency: 'EUR', total: 8 } }, 'EUR 8'],
  ['a sign as its currency', { data: { currency_symbol: '£', total: 8 } }, 'GBP 8'],
  [
    'what was paid elsewhere beside it',
    { data: { store_kind: 'shop' }, extra_data: { total: 7, currency_code: 'EUR' } },
    'EUR 7',
  ],
  ['nothing for a request', { fulfillment_type: { kind: 'guest_request' }, data: { ...THB, total: 9 } }, ''],
])('shows %s', (_, record, cost) => {
  expect(shownCost(entryOf(record))).toBe(cost);
});

it('names what a record leaves out, and leaves out applications for a membership', () => {
  const entries = entriesOf([
    { fulfillment_type: { name: 'membership' } },
    { status: 'in_progress', details: { staff: { role: 'front_desk_manager' } } },
  ]);
  // Only the second record is left, so the defaults below are those of a record without a
  // fulfillment_type.
  expect(entries).toHaveLength(1);
  expect(entries[0]).toMatchObject({
    fTitle: 'Store',
    fIcon: 'shopping-cart',
    fStatus: 'In Progress',
    fStaffRole: 'Front Desk_manager',
    fCreatedTime: ' ',
  });
});

/**
 * One cart line of 2500 times 3. Without an argument it has no selection options and isn't hourly.
 */
const items = (selection_options?: { type: string }[]) => ({
  store_shopping_carts: [{ store_shopping_cart_items: [{ item_price: 2500, item_quantity: 3, selection_options }] }],
});

// The total of 1 keeps these records on the shopping cart's path. The results are 2500 * 3 / 100,
// then 2500 / 100 for a single hour, then 2500 * 3 undivided.
it.each<[string, RequestRecord, string]>([
  ['in cents', { fulfillment_type: shopOrder, data: { ...THB, store_kind: 'shop', total: 1, ...items() } }, 'THB 75'],
  [
    'by the hour, for one',
    {
      fulfillment_type: shopOrder,
      data: { ...THB, store_kind: 'shop', total: 1, ...items([{ type: 'hourly_product' }]) },
    },
    'THB 25',
  ],
  ['in whole units without a kind', { data: { ...THB, total: 1, ...items() } }, 'THB 7,500'],
])('prices what was ordered %s', (_, record, price) => {
  expect(billOf(entryOf(record)).items).toMatchObject([{ price }]);
});

// For this shop, total and subtotal both stay undivided. The second record has no store_kind, so
// its charge is read from title and amount, and a percentage is added to the label.
it('adds up in the units of the total', () => {
  const data = { ...THB, store_kind: 'booker', total: 1100, subtotal: 1000 };
  expect(amountOf({ data }).amount).toBe(1100);
  expect(billOf(entryOf({ fulfillment_type: shopOrder, data })).subtotal).toBe('THB 1,000');
  const extra_charges = [{ title: 'Service', type: 'percent', value: 10, amount: 100 }];
  expect(billOf(entryOf({ data: { ...THB, total: 1100, extra_charges } })).charges).toEqual([
    { label: 'Service (10%)', amount: 'THB 100' },
  ]);
});
