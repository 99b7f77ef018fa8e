/*
 * Builds sample bookings, stays, guest lists and one history entry for demo use. Bookings start
 * from a shared base that each builder spreads and then overrides, partly with the signed-in
 * user's details from the state. The history entry goes the other way: it reads the pre-check-in
 * payload in the store and fills its gaps with sample values. Builders are functions, so dates are
 * worked out at the call and callers get objects of their own to change.
 */
import dayjs from 'dayjs';
import { config } from '#/core/config';
import { currentState } from '#/core/state/store';
import { imageRegistry } from '#/theme/image-registry';
import { addTimeFormat } from './dates';
import { readDate } from './read-date';

/**
 * Stands in for whatever the account or a completed guest doesn't give, so the same name runs
 * through bookings, stays and the history.
 */
const person = { first_name: 'Robin', last_name: 'Winter', email: 'robin.winter@example.com' };
const country = 'Netherlands';
const country_code = 'NL';

/** The same time of day, some days from now. */
const inDays = (days: number) => dayjs().add(days, 'day').toISOString();

/**
 * Only builds addresses on the first configured picture host; the thumbnail is the same file name
 * under another folder.
 */
const picture = (name: string) => {
  const folder = `https://${config.pictureHosts[0]}/samples/image/upload`;
  return { url: `${folder}/${name}.jpg`, thumbnail: { url: `${folder}/w_200/${name}.jpg` }, public_id: name };
};

/**
 * Meant to be spread first, with real values after it, since later keys win. As a function it
 * gives each guest a separate object.
 */
const blankGuest = () => ({
  booking_id: '',
  profile_id: '',
  title: '',
  first_name: '',
  last_name: '',
  email: '',
  email_id: '',
  gender: '',
  special_requests: '',
  address: '',
  phone: '',
  flight_no: '',
  flight_arrive_time: '',
  room_code: '',
  room_description: '',
  number_of_rooms: '',
  check_in: '',
  check_out: '',
  bed_kind: '',
  total_guests: '',
  total_keys: '',
  guests: '',
  nationality: '',
  nationality_code: '',
  resv_id: '',
  arrival_card: '',
  passport: '',
});

/** What somebody added to a booking starts from. */
export const additionalGuestData = () => ({
  ...blankGuest(),
  register_additional_guest: false,
  invitation_status: 'sent',
  account_exist: false,
  pre_checked_in_completed: false,
});

/**
 * The order matters: preferences() selects by position, so an entry inserted among the first six
 * moves another one across the split at index 6.
 */
const PREFERENCES = [
  'Dietary',
  'Family Vacation',
  'Interests in Art and Culture',
  'Interests in Fitness',
  'Interests in Food and Wine',
  'Interests in Sports',
  'Interests in Volunteering',
  'Marine Discovery',
  'Sailing and Cruising',
  'Sightseeing',
  'Sustainability and Upcycling',
  'Wellness and Wellbeing',
];

/**
 * The caller's test gets the index alone. With index < 6, "Dietary" to "Interests in Sports" are
 * selected; with index >= 6, "Interests in Volunteering" to the end. Just the first entry has the
 * value 'AS'.
 */
const preferences = (isSelected: (index: number) => boolean) =>
  PREFERENCES.map((description, index) => ({
    preference_type: 'SPECIALS',
    description,
    preference_value: index ? 'AV' : 'AS',
    selected: isSelected(index),
  }));

/**
 * Shared by all calls, as is fullHome below, so it must be spread into a record and never handed
 * out itself; otherwise one caller's change would show in later bookings.
 */
const home = {
  address_id: '204518',
  country_of_residence_code: country_code,
  country_of_residence: country,
  address_type: 'HOME',
  city_name: 'Utrecht',
};
/**
 * Replaces the shorter address of booking() in the two records that are made for the signed-in
 * user.
 */
const fullHome = { ...home, street: 'Lindenlaan 12', state: 'UT', zip_code: '35111' };

/**
 * Check-in is two days from the call and check-out five, which makes three nights, while the
 * flight time is fixed. Builders must spread their own fields after this one: the pre-check-in
 * booking lowers total_guests from 5 to 2 that way. There is no additional_guests_info here, so a
 * builder that needs guests has to add it.
 */
const booking = () => ({
  status: 'ready_to_pre_checkin',
  booking_id: '1234567',
  profile_id: '310472',
  title: 'Mr',
  ...person,
  email_id: '518203',
  gender: 'UNKNOWN',
  special_requests: [] as string[],
  address: { ...home },
  phone: { phone_id: null, phone_number: null, phone_type: null, phone_role: null },
  flight_no: 'FD-0708',
  flight_arrive_time: '2021-08-25T07:00:00',
  room_code: 'AK',
  room_description: 'Standard Room',
  number_of_rooms: 1,
  check_in: inDays(2),
  check_out: inDays(5),
  bed_kind: ['TWN', 'KNG'],
  pre_auth_amount: { total_pre_auth_cents: 0, total_pre_auth: '1234.56' },
  currency: 'USD',
  total_guests: 5,
  total_keys: 1,
  guests: [{ adults: 2 }, { child: 0 }, { infant: 0 }],
  nationality: country,
  nationality_code: country_code,
  resv_id: '237401',
  arrival_card: null,
  passport: {
    document_id: '40217',
    document_number: 'XXXXXX42',
    effective_date: null,
    place_of_issue: null,
    country_of_issue: null,
    primary: 'true',
  },
});

/**
 * Each field falls back by itself, and an empty text counts as missing: an account with just the
 * first name Elena gives Mr Elena Winter with the sample email.
 */
function holder({ account } = currentState()) {
  const { title, first_name, last_name, email } = account.info ?? {};
  return {
    title: title || 'Mr',
    first_name: first_name || person.first_name,
    last_name: last_name || person.last_name,
    email: email || person.email,
  };
}

/**
 * Read at the call, so a changed account picture shows in the next record; without an account, an
 * avatar or its url, the default picture is used.
 */
const ownAvatar = ({ account } = currentState()) => account.info?.avatar?.url || imageRegistry.avatarDefaultMale0;

/** A stay that is ready for pre-check-in. */
export const dummyBookingsPreCheckIn = (state = currentState()) => ({
  booking: {
    ...booking(),
    ...holder(state),
    address: { ...fullHome },
    total_guests: 2,
    additional_guests_info: [{ ...blankGuest(), preferences: preferences((index) => index >= 6) }],
    guest_current_status: 'primary',
    preferences: preferences((index) => index < 6),
  },
});

/** The same for a party of five whose guest list is still empty. */
export const dummyGuestListManagement = (state = currentState()) => ({
  booking: { ...booking(), ...holder(state), avatar: ownAvatar(state), address: { ...fullHome } },
});

/** A party of five that somebody else has booked, with the signed-in user among the guests. */
export function dummyAdditionalGuestAsPrimary(state = currentState()) {
  // No sample name steps in here, unlike in holder(): when nobody is signed in, the undefined
  // values overwrite the blank ones of additionalGuestData() and the first guest has no name.
  const { title, first_name, last_name, email } = state.account.info ?? {};
  // Taken once because both the booking and its first guest carry it, although the booking's own
  // name remains the sample person's.
  const avatar = ownAvatar(state);
  return {
    booking: {
      ...booking(),
      avatar,
      additional_guests_info: [
        { ...additionalGuestData(), title, first_name, last_name, email, avatar },
        { ...additionalGuestData(), first_name: 'Kim', last_name: 'Summer', email: 'kim.summer@example.com' },
        {
          ...additionalGuestData(),
          first_name: 'Noor',
          last_name: 'Autumn',
          email: 'noor.autumn@example.com',
          pre_checked_in_completed: true,
        },
      ],
    },
  };
}

/**
 * from and to count days from the call: 0 and 1 give a stay that begins now and ends tomorrow at
 * this time. The status is what sets the entries apart; some share a resv_id, but each has its own
 * booking_id.
 */
const stay = (status: string, resv_id: string, booking_id: string, from: number, to: number) => ({
  title: 'Mr',
  first_name: person.first_name,
  last_name: person.last_name,
  room_code: 'AK',
  number_of_rooms: 1,
  room_description: 'Standard Room',
  status,
  resv_id,
  booking_id,
  check_in: inDays(from),
  check_out: inDays(to),
});

/** One stay in each state that the list of upcoming stays can show. */
export const dummyUpcomingStaysData = () => ({
  upcoming_stays: [
    stay('ready_to_pre_checkin', '237401', '1234567', 2, 5),
    stay('pre_checkin_completed', '237400', '12345678', 2, 5),
    stay('room_is_ready', '237400', '123456789', 2, 5),
    stay('waiting_for_pre_checkin', '237400', '1234567890', 5, 8),
    stay('ready_to_pre_checkin', '237401', '12345678910', 0, 1),
    stay('manage_guest_list', '237401', '12345678911', 0, 1),
  ],
});

/** What the sample request takes over from a guest's completed pre-check-in. */
interface GuestDetails {
  /**
   * Tested for truth only. On the booking it makes the booking the source; on any guest it makes
   * the first guest the source.
   */
  data_completed?: unknown;
  booking_id?: string;
  number_of_rooms?: number | string;
  title?: string;
  first_name?: string;
  last_name?: string;
  email?: string;
  dob?: string;
  nationality?: string;
  /**
   * A guest started from blankGuest() has a text here instead of an object. Reading the country
   * from it gives undefined, so the sample country is used; the passport number works the same
   * way.
   */
  address?: { country_of_residence?: string };
  passport?: { document_number?: string };
  arrival_card?: unknown;
  bed_kind?: unknown;
  /**
   * Read twice for the history entry: from the source for the field of this name, and from the
   * booking for arrival_time.
   */
  flight_arrive_time?: string;
}

/**
 * Has a guest's fields as well, so that the booking itself can serve as the source of the details.
 */
interface WorkingBooking extends GuestDetails {
  additional_guests_info?: GuestDetails[];
  /**
   * Looked up on the booking alone, even when a guest supplies the other details.
   */
  phone?: {
    phone_country_code?: number | string;
    phone_number?: string;
    phone_number_without_code?: string;
  };
}

/**
 * Uses the UTC clock, so the result doesn't depend on the device's zone: 07:00 at +07:00 becomes
 * "00:00".
 */
function arrivalTimeOf({ flight_arrive_time }: WorkingBooking) {
  // A date that can't be read has NaN as its time; the next line checks for it before any hour is
  // formatted.
  const arrival = readDate(flight_arrive_time, true);
  return Number.isNaN(arrival.getTime()) ? '07:00' : addTimeFormat(arrival.getUTCHours(), arrival.getUTCMinutes());
}

/**
 * A whole number wins; next comes the country code directly before the local number, 31 and
 * 612345678 giving 31612345678. Without a code the local number stands alone, and without either
 * number the sample one is used.
 */
const phoneOf = ({ phone }: WorkingBooking) =>
  phone?.phone_number ||
  (phone?.phone_number_without_code && `${phone.phone_country_code ?? ''}${phone.phone_number_without_code}`) ||
  '31612345678';

/** The request that a pre-check-in just completed would have left in the history; empty before that. */
export function dummyPreCheckInHistoryOrder({ preCheckin } = currentState()) {
  // The cast checks nothing at run time, so every field below is optional and has a fallback. A
  // missing payload becomes an empty booking, which leads to the empty result.
  const working = (preCheckin.newBookingPayload?.booking ?? {}) as WorkingBooking;
  const guests = working.additional_guests_info ?? [];
  // A complete booking comes first. Otherwise one complete guest is enough, but the details are
  // those of the first guest, whoever was completed. With neither, this is false and the function
  // ends below.
  const source = working.data_completed ? working : guests.some((guest) => guest.data_completed) && guests[0];
  if (!source) return {};

  // The phone, birth date and country are worked out once because each appears both in data and in
  // its guest, where they must agree.
  const phone = phoneOf(working);
  const dob = source.dob || '14/02/1988';
  const country_of_residence = source.address?.country_of_residence || country;
  // Apart from the values taken from the source and the booking, everything is fixed, including
  // the arrival and departure dates, which don't move with today as those of the sample stays do.
  return {
    id: 18739,
    status: 'scheduled',
    fulfillment_type: { name: 'pre_checkin', title: 'Pre-Checkin', kind: 'guest_request', icon: 'fa-id-badge' },
    created_at: '2021-08-24T09:52:34.482Z',
    platform: 'web_api',
    extra_data: { checked_in_datetime: '2021-08-25T13:00:00.000+00:00', confirmation_number: '252151' },
    details: {
      room_number: '',
      location_name: '',
      property_name: 'Solvera Harbour',
      property_system_icon: picture('hotel'),
      staff: { avatar: picture('frontdesk'), role: 'Frontdesk', first_name: 'Reservation', last_name: 'Desk' },
      photos: ['signature', 'passport'].map((photo_type) => ({
        url: picture(photo_type).url,
        title: null,
        photo_type,
      })),
      notes: null,
    },
    data: {
      fulfillment_type_name: 'pre_checkin',
      node_id: '37770',
      status: 'Reservation is now on Queue,Queue number is2',
      store_kind: 'pre_checkin',
      resv_id: '237401',
      booking_id: source.booking_id || '1234567',
      number_of_rooms: source.number_of_rooms || '1',
      arrival_date: '2021-08-25T13:00:00.000+00:00',
      departure_date: '2021-08-27T11:00:00.000+00:00',
      flight_no: 'FD-0708',
      flight_arrive_time: source.flight_arrive_time || '2021-08-25T00:00:00+00:00',
      arrival_time: arrivalTimeOf(working),
      dob,
      nationality: source.nationality || country,
      country_of_residence,
      phone,
      passport: source.passport?.document_number || '48210735',
      arrival_card: source.arrival_card || 1234,
      bed_kind: source.bed_kind || ['TWN', 'KNG'],
      room_description: 'Standard Room',
      number_of_guests: '2',
      total: 'Demo Mode',
      special_requests: [''],
      guest: {
        title: source.title || 'Mr',
        first_name: source.first_name || person.first_name,
        last_name: source.last_name || person.last_name,
        email: source.email || person.email,
        phone,
        country: country_of_residence,
        dob,
      },
      auto_reminder_base_time: [{ title: 'Guest Arrival', timestamp: 1629849600 }],
    },
  };
}

const resident = (id: number, first_name: string, status: string, user_type: string) => ({
  id,
  email: `${first_name.toLowerCase()}@example.com`,
  first_name,
  last_name: person.last_name,
  start_date: dayjs().add(2, 'day').toDate(),
  end_date: dayjs().add(5, 'day').toDate(),
  status,
  user_type,
});

/** A room's residents and their visitors, in the shape of the list that the store holds. */
export const dummyResidentManageGuestList = () => ({
  check_in: '2024-11-05T00:00:00.000Z',
  check_out: '2024-11-30T00:00:00.000Z',
  status: true,
  total_resident: 10,
  total_visitor: 10,
  guests: {
    residents: [resident(234, 'Kim', 'paired', 'partner')],
    visitors: [resident(121, 'Noor', 'scheduled', 'visitor')],
    invited_users: [resident(3321, 'Sam', 'invited', 'resident')],
  },
});
