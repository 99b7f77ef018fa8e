/*
 * Checks the rules that turn a filled-in form into a request, a price, a reminder or a cart match.
 * Fields and cart lines are plain objects with just the keys a rule reads. Rules that look at the
 * clock run on a frozen one, which the afterEach hook releases, and reminders get a state whose
 * hotel has a known time zone.
 */
import {
  calculatingExtraCharge,
  checkDisablePassport,
  checkFixedInventory,
  checkHourlyInventory,
  checkPickPrice,
  checkSplitInventory,
  checkTimeDefaultNotPassed,
  getAutoReminder,
  sendNodeIdAndOptions,
} from './forms';
import { stateWith } from './test-state';

afterEach(() => {
  vi.useRealTimers();
});

test('a request carries every field’s answer, in order', () => {
  const fields = [
    { id: 5, selection_type: 'text_input', title: 'Notes', values: '' },
    {
      id: 6,
      selection_type: 'pick_multiple',
      title: 'Extras',
      values: [
        { id: 1, name: 'Towels', select: true },
        { name: 'Robe', select: true },
        { name: 'Soap', select: false },
      ],
    },
  ];
  // An empty answer is sent as "-", Soap is left out because it isn't selected, and a missing id
  // or node type becomes null instead of being dropped.
  expect(sendNodeIdAndOptions({ id: 9 }, fields)).toEqual({
    id: 9,
    type: null,
    selection_options: [
      { id: 5, type: 'text_input', index: 0, title: 'Notes', values: [{ value: '-' }] },
      {
        id: 6,
        type: 'pick_multiple',
        index: 1,
        title: 'Extras',
        values: [
          { id: 1, name: 'Towels', value: 'Towels', select: true },
          { id: null, name: 'Robe', value: 'Robe', select: true },
        ],
      },
    ],
  });
});

test('percentages are of the base price; the last ones of the price with the others', () => {
  const extra_charge = [
    { title: 'City tax', amount: 5, is_percent: true, last_mark_up: true },
    { title: 'Service', amount: 10, is_percent: true },
    { title: 'Delivery', amount: 10 },
  ];
  // Service and Delivery add 10 each to 100; the 5% tax is then taken of 120, which is 6, and
  // makes 126. City tax moves to the end although it was listed first. The total is a number here,
  // whereas on iOS it is a text with two decimals.
  expect(calculatingExtraCharge(100, { extra_charge })).toEqual({
    priceTotal: 126,
    priceDetail: [
      { title: 'Service (10%)', charge: 10 },
      { title: 'Delivery', charge: 10 },
      { title: 'City tax (5%)', charge: 6 },
    ],
  });
  expect(calculatingExtraCharge(100)).toEqual({ priceTotal: 100, priceDetail: [] });
});

/**
 * Has no default time, so only the chosen hour counts: 10:31 is past 10:30, but at 11:05 the
 * result is false again.
 */
const pickTime = { selection_type: 'pick_time', values: '10:30' };
/**
 * With a default, the hours between the chosen one and the end count too: 14 lies between 10 and
 * 18, while 18:10 is outside because the end hour is excluded.
 */
const withDefault = { ...pickTime, default: '09:00', end: '18:00' };
/**
 * The date must match the label of the frozen day exactly, since the rule compares texts.
 */
const pickDay = { selection_type: 'pick_date_and_time', valueDate: 'Today, Mar 5', valueTime: '10:30' };

test.each([
  ['10:31', pickTime, true],
  ['10:30', pickTime, false],
  ['11:05', pickTime, false],
  ['14:00', withDefault, true],
  ['18:10', withDefault, false],
  ['10:31', pickDay, true],
  ['10:31', { ...pickDay, valueDate: 'Tomorrow, Mar 6' }, false],
  ['10:31', { ...pickTime, selection_type: 'text_input' }, false],
])('at %s, the time of %o has passed: %s', (now, field, hasPassed) => {
  // A date and time without an offset is read as local time, the same clock that the rule asks for
  // its hours.
  vi.useFakeTimers({ now: new Date(`2027-03-05T${now}`) });
  expect(checkTimeDefaultNotPassed(field)).toBe(hasPassed);
});

const hotel = stateWith({ property: { info: { id: 12, full_time_zone: 'Asia/Bangkok' } } });

// Labels name no year, so a day already past this year moves to the next. On December 30, 2027,
// January 1 becomes 2028. February 29 first rolls over to March 1, 2027, which is also past, and
// then exists in 2028.
test.each([
  ['today', { values: '09:15' }, '2027-12-30T09:15:00+07:00'],
  ['this year', { values: 'a', valueDate: 'Fri, Dec 31', valueTime: '18:00' }, '2027-12-31T18:00:00+07:00'],
  ['over New Year', { values: 'b', valueDate: 'Sat, Jan 1', valueTime: '08:00' }, '2028-01-01T08:00:00+07:00'],
  ['on a leap day', { values: 'c', valueDate: 'Tue, Feb 29', valueTime: '08:00' }, '2028-02-29T08:00:00+07:00'],
])('reminds on the hotel’s clock: %s', (_case, answer, moment) => {
  vi.useFakeTimers({ now: new Date(2027, 11, 30, 12) });
  // values goes into the title in every case, but gives the time only when there is neither
  // valueDate nor valueTime.
  const reminders = getAutoReminder({ title: 'Taxi', ...answer }, [], hotel);
  expect(reminders).toEqual([{ title: `Taxi: ${answer.values}`, timestamp: Date.parse(moment) / 1000 }]);
});

test('without a whole answer there is nothing to remind of', () => {
  // A date without a time, a time without a date, and an empty answer each leave the list as it
  // was.
  for (const answer of [{ valueDate: 'Today, Mar 5' }, { valueTime: '09:00' }, { values: '' }]) {
    expect(getAutoReminder({ title: 'Taxi', ...answer }, [], hotel)).toEqual([]);
  }
});

test('the cart finds the last line that books the same slot', () => {
  const day = new Date(2027, 2, 5);
  const hourly = (id: number, date: string) => ({
    selection_options: [{ type: 'hourly_product', values: [{ id, date, time: '09:00-10:00' }] }],
  });
  // Daily products write their date without dashes, hourly ones with them, so each check formats
  // the same day in its own way.
  const daily = { selection_options: [{ type: 'fixed_inventory_selection', values: [{ date: '20270305' }] }] };
  const lines = [hourly(1, '2027-03-05'), {}, daily, hourly(1, '2027-03-05'), hourly(1, '2027-03-06')];
  expect(checkSplitInventory(lines, { id: 1 }, day)).toEqual({ findArrayItemPrice: 3, findSameTime: true });
  // Index 0 also stands for no match, so findSameTime has to be read before the index is used.
  expect(checkSplitInventory(lines, { id: 2 }, day)).toEqual({ findArrayItemPrice: 0, findSameTime: false });
  expect(checkFixedInventory(lines, undefined, day)).toEqual({ findArrayItemIndex: 2, findSameTime: true });
});

test('a line tells what it books', () => {
  const selection_options = [{ type: 'hourly_product', values: [{ date: '2027-03-05', time: '09:00-10:00' }] }];
  const none = { hourlyFindDate: '', hourlyFindTime: '' };
  expect(checkHourlyInventory({ selection_options })).toEqual({
    hourlyFindDate: '2027-03-05',
    hourlyFindTime: '09:00-10:00',
    checkHourly: true,
  });
  // The fallback counts only for an empty list of options; a line without any list gives false
  // even when the fallback is true.
  expect(checkHourlyInventory({ selection_options: [] }, true)).toEqual({ ...none, checkHourly: true });
  expect(checkHourlyInventory({}, true)).toEqual({ ...none, checkHourly: false });
  // The mere presence of an option of that type decides; its values aren't read.
  expect(checkPickPrice({ selection_options })).toEqual({ pickPrice: false });
  expect(checkPickPrice({ selection_options: [{ type: 'pick_product_price' }] })).toEqual({ pickPrice: true });
});

test('a hotel that collects no documents before arrival needs no passport step', () => {
  // Without a document_collection no flag is set, which counts as collecting nothing; a single set
  // flag is enough to keep the passport step.
  const node = (document_collection?: object) => ({ data: { guest_detail: { document_collection } } });
  expect(checkDisablePassport(node())).toBe(true);
  expect(checkDisablePassport(node({ enable_passport_collection: true }))).toBe(false);
});
