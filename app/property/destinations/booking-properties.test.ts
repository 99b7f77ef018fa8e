/*
 * Checks which hotel numbers checkOpenWebView finds within the ranges of the presets, with both
 * ends included.
 */
import { stateWith } from '#/core/utils/test-state';
import { checkOpenWebView } from './booking-properties';

const among = (...uids: (string | undefined)[]) =>
  stateWith({ brand: { presets: { app_booking_property_uids: uids.map((uid) => ({ uid })) } } });

// 201 lies just above 100 to 200 and outside 7 to 7. "TH-7" has no second half and "TH-:TH-9" no
// first number; the missing end becomes NaN, and comparing with that is false.
it.each([
  [100, ['TH-B-100:TH-B-200'], true],
  [200, ['100:200'], true],
  [201, ['TH-100:TH-200', undefined, 'TH-7:TH-7'], false],
  [7, ['TH-100:TH-200', '', 'TH-7:TH-7'], true],
  [7, ['TH-7', 'TH-:TH-9'], false],
  [7, [], false],
])('hotel %i among %j: %s', (id, uids, isThere) => {
  expect(checkOpenWebView(id, among(...uids))).toBe(isThere);
});

it('knows none without the preset', () => {
  expect(checkOpenWebView(7, stateWith({}))).toBe(false);
});
