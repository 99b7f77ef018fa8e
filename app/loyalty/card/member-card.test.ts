/*
 * Checks which fields memberCard lets through for each status, kind of programme and tier. The
 * programme here has its flags on, so a field that is missing from a result was held back by a
 * rule or by the record.
 */
import type { AccountInfo } from '#/account/account-records';
import { memberCard, POINT_BASED } from './member-card';

const programme = {
  enable_tier_level: true,
  enable_points: true,
  enable_member_qr_code: true,
  enable_member_name: true,
  enable_member_number: true,
  enable_expiration: true,
  enable_member_expiration_date: true,
  enable_view_benefits: true,
  membership_card_backgrounds: [
    { tier_color: 'blue' },
    { tier_color: 'gold', image_url: 'https://hotel.example/a.svg' },
  ],
};
const loyalty = {
  points_info: 12450,
  membership_number: 'SC-1',
  membership_created_date: '2024-03-14',
  membership_expired_date: '2028-03-31',
  qr_code_base64: 'data:image/png;base64,AA==',
};
const person = (membership?: AccountInfo['membership'], more = {}): AccountInfo => ({
  id: 1,
  first_name: 'Amina',
  last_name: 'Okafor',
  membership,
  user_loyalty: { ...loyalty, ...more },
});
/**
 * Without a kind the programme names no loyalty_type, and the card then follows the rules of a
 * membership that can have a fee.
 */
const cardOf = (member: AccountInfo, kind?: string) =>
  memberCard(member, { app_feature_enable_talven_loyalty_program: { ...programme, loyalty_type: kind } });

/**
 * What waits for the payment: these four appear and disappear together.
 */
const PROOF = { number: 'SC-1', since: '14/03/2024', until: '31/03/2028', code: loyalty.qr_code_base64 };
const NO_PROOF = { number: undefined, since: undefined, until: undefined, code: undefined };

// A missing status counts as confirmed. In the last row the card counts points, so the proof shows
// and no fee is owed, yet the membership is still not confirmed.
it.each([
  ['confirmed', undefined, { ...PROOF, owesFee: false, isConfirmed: true }],
  [undefined, undefined, { ...PROOF, owesFee: false, isConfirmed: true }],
  ['approved', undefined, { ...NO_PROOF, owesFee: true, isConfirmed: false }],
  ['pending_payment', undefined, { ...NO_PROOF, owesFee: true, isConfirmed: false }],
  ['received', undefined, { ...NO_PROOF, owesFee: false, isConfirmed: false }],
  ['pending_payment', POINT_BASED, { ...PROOF, owesFee: false, isConfirmed: false }],
])('a membership that is %s, on a card of %s', (status, kind, expected) => {
  expect(cardOf(person({ status }), kind)).toMatchObject({ ...expected, points: '12,450', name: 'Amina Okafor' });
});

// Zero is hidden on a membership card but shown on one that counts points, where a missing number
// counts as 0 too. "many" becomes NaN and shows on neither.
it.each([
  [0, undefined, undefined],
  ['0', POINT_BASED, '0'],
  [undefined, POINT_BASED, '0'],
  ['many', POINT_BASED, undefined],
])('%s points on a card of %s show as %s', (points_info, kind, shown) => {
  expect(cardOf(person({}, { points_info }), kind).points).toBe(shown);
});

it('wears the look of its tier, and says nothing where the record doesn’t', () => {
  // Tier 2 takes the second entry of the list, at index 1.
  expect(cardOf(person({ level: '2', name: 'Gold' }))).toMatchObject({
    background: 'gold',
    picture: 'https://hotel.example/a.svg',
    tier: 'Gold',
  });
  // Tier "0" has no entry, and a code that is not an embedded image is left out.
  const bare = cardOf({ id: 1, user_loyalty: { loyal_level: '0', qr_code_base64: 'https://thief.example/a.png' } });
  expect(bare).toMatchObject({ ...NO_PROOF, picture: '', tier: undefined, points: undefined });
  // Without presets no flag is on, so even the name stays away.
  expect(memberCard(person()).name).toBeUndefined();
});
