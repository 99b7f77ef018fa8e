/*
 * Holds the accounts as one array in memory, each entry pairing what a sign-in needs with the
 * record kept in `info`. The array is built once, when the module loads, and `card` runs then too,
 * so the QR picture of the one entry that uses it is made at that moment and not at each request.
 * The entries are plain mutable objects: whoever imports `people` shares them, and a change to one
 * shows everywhere until the module is loaded anew. The optional flags stand only where an entry
 * departs from the ordinary case.
 */
import type { AccountInfo } from '#/account/account-records';
import { card } from './membership';

/** Somebody with an account. What the app is told about them stands in `info`. */
export interface Person {
  /**
   * Required for everyone, even for the person who signs in elsewhere. The guests share one value
   * and the staff another, so a password can't tell two people apart; the address or the id in
   * `info` has to do that. It sits beside `info` and not in it, so handing on `info` alone leaves
   * it behind.
   */
  password: string;
  /** Staff may also sign in with these six digits. */
  pin?: string;
  /** The loyalty programme lets nobody in who hasn't accepted its terms. */
  mustAcceptTerms?: boolean;
  /** As whom Apple and Facebook know them. */
  identities?: string[];
  /** Signs in at Microsoft, and nowhere else. */
  isAtMicrosoft?: boolean;
  /**
   * `id` and `email` differ in every entry, so either can serve as a key; keep it so when adding
   * one. Guests count from 1001 and staff from 2001, but 2002 stands before 2001, so find people
   * by value and not by position.
   */
  info: AccountInfo;
}

/**
 * Values within an entry have to agree. Where `membership` has a level, `loyal_level` repeats it:
 * '2' with '2', '1' with '1'. In entry 1003 the `profile_id` 70010 picks the first of two in
 * `profile_list`, whose number 4400812673 is also the one in `membership_list`. Four guests carry
 * an empty `membership`; staff have no such field.
 */
export const people: Person[] = [
  {
    password: 'Guest-2027',
    info: {
      id: 1001,
      email: 'guest@example.com',
      email_verified: true,
      title: 'Ms',
      first_name: 'Elena',
      last_name: 'Marchetti',
      role: 'guest',
      phone: '612345678',
      phone_country_code: '+31',
      phone_verified: true,
      country: 'Netherlands',
      city: 'Utrecht',
      nationality: 'Italy',
      gender: 'F',
      birthday: '1988-04-09',
      address_one: 'Oudegracht 158',
      city_address: 'Utrecht',
      postcode: '3511 AZ',
      avatar: { url: '/pictures/elena.svg' },
      membership: {},
      timestamp: 1,
    },
  },
  {
    password: 'Guest-2027',
    info: {
      id: 1002,
      email: 'new@example.com',
      email_verified: false,
      first_name: 'Noa',
      last_name: 'Lindqvist',
      role: 'guest',
      language: 'en',
      membership: {},
      timestamp: 1,
    },
  },
  {
    password: 'Guest-2027',
    info: {
      id: 1003,
      email: 'member@example.com',
      email_verified: true,
      title: 'Mr.',
      first_name: 'Mateo',
      last_name: 'Ferrer',
      role: 'guest',
      language: 'en',
      providers: ['dez'],
      membership: {},
      user_loyalty: {
        id: 1,
        loyal_level: '0',
        points_info: 14,
        points_to_upgrade: 6,
        next_loyal_level: 'PLATINUM',
        balance: 1250,
        extra_data: {
          membership_list: [{ membership_level: 'GOLD', number: '4400812673', expiration_date: 1838030400 }],
          profile_id: '70010',
          profile_list: [
            { profile_id: '70010', membership_number: '4400812673', membership_level: 'GOLD' },
            { profile_id: '70011', membership_number: '4400997145', membership_level: 'SILVER' },
          ],
        },
      },
      timestamp: 1,
    },
  },
  {
    password: 'Guest-2027',
    mustAcceptTerms: true,
    info: {
      id: 1004,
      email: 'terms@example.com',
      email_verified: true,
      first_name: 'Ines',
      last_name: 'Duarte',
      role: 'guest',
      language: 'en',
      membership: {},
      timestamp: 1,
    },
  },
  {
    password: 'Guest-2027',
    info: {
      id: 1005,
      email: 'gold@example.com',
      email_verified: true,
      title: 'Ms.',
      first_name: 'Amina',
      last_name: 'Okafor',
      role: 'guest',
      language: 'en',
      address_one: 'Via Cavana 12',
      city_address: 'Trieste',
      membership: { status: 'confirmed', level: '2', name: 'Gold' },
      user_loyalty: {
        id: 1005,
        loyal_level: '2',
        points_info: 12450,
        ...card('SC-2041-7783', '2024-03-14', '2028-03-31'),
      },
      timestamp: 1,
    },
  },
  {
    password: 'Guest-2027',
    info: {
      id: 1006,
      email: 'fee@example.com',
      email_verified: true,
      title: 'Mr.',
      first_name: 'Jonas',
      last_name: 'Brandt',
      role: 'guest',
      language: 'en',
      membership: {
        status: 'approved',
        level: '1',
        name: 'Silver',
        membership_fee: 120,
        registration_fee: 30,
        currency_code: 'EUR',
        invited_token: 'f0c1d7a2',
      },
      user_loyalty: { id: 1006, loyal_level: '1', points_info: 0 },
      timestamp: 1,
    },
  },
  {
    password: 'Staff-2027',
    isAtMicrosoft: true,
    info: {
      id: 2002,
      email: 'office@example.com',
      email_verified: true,
      first_name: 'Carla',
      last_name: 'Weiss',
      role: 'manager',
      display_role: 'Manager',
      roles: [{ name: 'manager', type: 'Property', type_id: 12 }],
      properties_info: [{ property_id: 12 }],
      language: 'en',
      timestamp: 1,
    },
  },
  {
    password: 'Staff-2027',
    pin: '246810',
    info: {
      id: 2001,
      email: 'staff@example.com',
      email_verified: true,
      first_name: 'Samir',
      last_name: 'Haddad',
      role: 'frontdesk',
      display_role: 'Front desk',
      roles: [{ name: 'frontdesk', type: 'Property', type_id: 12 }],
      properties_info: [{ property_id: 12 }],
      language: 'en',
      timestamp: 1,
    },
  },
  {
    password: 'Staff-2027',
    info: {
      id: 2003,
      email: 'housekeeping@example.com',
      email_verified: true,
      first_name: 'Mira',
      last_name: 'Kovač',
      role: 'housekeeping',
      display_role: 'Housekeeping',
      roles: [{ name: 'housekeeping', type: 'Property', type_id: 12 }],
      properties_info: [{ property_id: 12 }],
      language: 'en',
      timestamp: 1,
    },
  },
];
