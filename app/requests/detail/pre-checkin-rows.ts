/*
 * Turns a pre-check-in record into label and value pairs in a fixed order. What the guest left out
 * becomes a dash through `shown`, except for the beds, which come out as an empty text.
 */
import { convertDateFormat } from '#/core/utils/dates';
import type { TranslationKey } from '#/i18n/translate';
import type { RequestRecord } from '../request-records';

/** "AB1234567" → "******567"; a number that doesn't end in three digits stays whole. */
export const maskPassport = (passport: string) => passport.replace(/\w{0,13}(?=\d{3}$)/, '******');

/**
 * Each name ends in a space, which keeps several beds apart when they are joined. A code that
 * isn't listed here adds nothing.
 */
const BEDS: Partial<Record<string, string>> = { KNG: 'King/Queen Bed ', TWN: 'Twin Bed ' };

/**
 * 0 and an empty text count as not told, too. The dash passes `maskPassport` unchanged, as it
 * doesn't end in three digits.
 */
const shown = (value?: number | string) => (value ? String(value) : '-');

/** What a guest told the hotel before they came. */
export function preCheckinData({ data = {} }: RequestRecord): [label: TranslationKey, value: string][] {
  const { guest = {} } = data;
  return [
    ['NUMBER_OF_ROOM', shown(data.number_of_rooms)],
    ['NUMBER_OF_GUESTS', shown(data.number_of_guests)],
    ['FULL_NAME', `${shown(guest.first_name)} ${shown(guest.last_name)}`],
    ['EMAIL', shown(guest.email)],
    ['PHONE_NUMBER', shown(guest.phone)],
    ['DOB', convertDateFormat(shown(guest.dob))],
    ['RESIDENCE', shown(guest.country)],
    ['NATIONALITY', shown(guest.nationality)],
    ['PASSPORT_NUMBER', maskPassport(shown(data.passport))],
    ['ARRIVAL_NUMBER', shown(data.arrival_card)],
    ['BED_TYPE', (data.bed_kind ?? []).map((code) => BEDS[code] ?? '').join('')],
    ['ARRIVAL_FLIGHT', shown(data.flight_no)],
    ['FLIGHT_ARRIVAL_TIME', shown(data.arrival_time)],
    ['SPECIAL_REQUEST', shown(data.special_request)],
  ];
}
