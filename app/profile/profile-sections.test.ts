/*
 * Checks which sections and rows the profile lists contain and what their values read, without
 * rendering anything. Each case starts from the same plain guest and facts and overrides only the
 * fields it is about. The helpers flatten the result to rows, to one value or to the titles that
 * have a header.
 */
import type { AccountInfo } from '#/account/account-records';
import type { Presets } from '#/core/records';
import { type ProfileFacts, profileSections, tabletSections } from './profile-sections';

const guest: AccountInfo = { id: 1001, email: 'guest@example.com', email_verified: true };
/**
 * With no presets the brand leaves nothing out, and with no room the guest counts as not paired.
 */
const facts: ProfileFacts = {
  presets: undefined,
  room: undefined,
  hotelName: 'Solvera Harbour',
  languages: { en: 'English', fr: 'Français' },
  isStaffHere: false,
  isSubAccountHere: false,
};

const rowsOf = (person: Partial<AccountInfo>, more: Partial<ProfileFacts> = {}) =>
  profileSections({ ...guest, ...person }, { ...facts, ...more }).flatMap(({ rows }) => rows);
/**
 * Gives undefined for a row that is missing as well as for one without a value.
 */
const textOf = (id: string, person: Partial<AccountInfo>, more?: Partial<ProfileFacts>) =>
  rowsOf(person, more).find((row) => row.id === id)?.value;
/**
 * The presets are spread last, so they win over any in `more`.
 */
const headersWith = (presets: Presets, person: Partial<AccountInfo> = {}, more: Partial<ProfileFacts> = {}) =>
  profileSections({ ...guest, ...person }, { ...facts, ...more, presets })
    .filter(({ hasHeader }) => hasHeader)
    .map(({ title }) => title);

// Covers the fallbacks next to the plain values: a date that cannot be parsed stays as it was
// typed, the word "undefined" drops out of an address, a lower-case "f" is recognised, and an
// unknown gender reads like a missing one.
it.each<[string, Partial<AccountInfo>, string]>([
  ['PHONE', { phone_verified: true, phone_country_code: '+31', phone: '612 345' }, '+31 612 345'],
  ['PHONE', { phone_verified: true, phone: '612345' }, '612345'],
  ['BIRTHDAY', { birthday: '1990-03-07' }, 'March 07 1990'],
  ['BIRTHDAY', { birthday: 'spring' }, 'spring'],
  ['BIRTHDAY', {}, 'Enter & Get Special Offers'],
  ['ADDRESS', { address_one: 'undefined', postcode: '3511 AZ', city_address: 'Utrecht' }, 'Utrecht 3511 AZ'],
  ['ADDRESS', {}, 'Optional'],
  ['GENDER', { gender: 'f' }, 'Female'],
  ['GENDER', { gender: 'X' }, 'Optional'],
  ['PREFERRED_LANGUAGE', { language: 'fr' }, 'Français'],
  ['PREFERRED_LANGUAGE', {}, 'English'],
  ['PAIRED_TO', {}, 'Currently not paired'],
])('%s of %o reads "%s"', (id, person, text) => {
  expect(textOf(id, person)).toBe(text);
});

// The email row, the personal details after the phone and the stay preferences are gone. The
// comparison also fixes the order of what remains.
it('shows a sub-account only what is its own', () => {
  expect(rowsOf({}, { isSubAccountHere: true }).map(({ id }) => id)).toEqual([
    'PAIRED_TO',
    'PREFERRED_LANGUAGE',
    'PHONE',
    'TERMS_OF_USE',
    'PRIVACY_STATEMENT',
    'APP_VERSION',
  ]);
});

// Header and row follow opposite defaults. An empty object drops the header, which needs some
// preference set to true, but keeps the row, which goes only on an explicit false. In the second
// case the temperature brings the header back while the room row is left out.
it.each([
  [{}, false, true],
  [{ room_temperature: true, room_preferences: false }, true, false],
])('leaves out what the brand says: %o', (app_user_preferences_included_sections, hasHeader, hasRoomRow) => {
  const presets = { app_user_preferences_included_sections };
  expect(headersWith(presets).includes('PERSONALIZE YOUR STAY')).toBe(hasHeader);
  expect(rowsOf({}, { presets }).some(({ id }) => id === 'ROOM_PREFERENCES')).toBe(hasRoomRow);
});

// A missing membership record and an empty one differ: the first is offered the membership, the
// second is not. An application that was only received needs a level other than "0", and staff see
// nothing even when confirmed.
it.each<[string, Partial<AccountInfo>, Partial<ProfileFacts>, boolean]>([
  ['a guest whose record says nothing of one', {}, {}, true],
  ['an applicant', { membership: { status: 'received' }, user_loyalty: { loyal_level: '0' } }, {}, false],
  ['an applicant with a level', { membership: { status: 'received' }, user_loyalty: { loyal_level: '2' } }, {}, true],
  ['somebody without one', { membership: {} }, {}, false],
  ['staff', { membership: { status: 'confirmed' } }, { isStaffHere: true }, false],
])('offers the membership to %s: %o %o → %s', (_, person, more, isShown) => {
  // The feature has to be switched on here, or each case would come out hidden for that reason
  // alone.
  const presets = { app_feature_enable_talven_loyalty_program: { enable: true } };
  expect(headersWith(presets, person, more).includes('MEMBERSHIP DETAILS')).toBe(isShown);
});

// The third value is undefined because the guest list row carries only a status. Without guests
// that section is not there at all, which leaves two.
it('tells on the tablet of a room how others join it', () => {
  const room = { number: '101', checked_in: { pairing_code: '4321' } };
  const values = tabletSections({ ...facts, room }, [{ first_name: 'Noa' }]).map(({ rows }) => rows[0]?.value);
  expect(values).toEqual(['101 | Solvera Harbour', '4321', undefined]);
  expect(tabletSections(facts)).toHaveLength(2);
});
