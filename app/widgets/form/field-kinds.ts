/*
 * Finds the kind that draws, fills and checks a field, from its `selection_type` and `input_name`.
 * Several types share a kind, and some input names bring a widget that replaces the type's own.
 * `kindOf` looks up both and joins them, so the widget comes from the name and the test for a
 * filled answer from the type.
 */
import type { FieldKind } from './form-field';
import { addPhoto } from './kinds/add-photo';
import { addToGuestProfile } from './kinds/add-to-guest-profile';
import { country } from './kinds/country';
import { dropdowns } from './kinds/dropdowns';
import { emailInput } from './kinds/email-input';
import { location } from './kinds/location';
import { partnerOffers, subscribeNewsletter, subscribeOffers } from './kinds/opt-in';
import { paymentMethod } from './kinds/payment-method';
import { phoneNumber } from './kinds/phone-number';
import { pickDate } from './kinds/pick-date';
import { pickDateAndTime } from './kinds/pick-date-and-time';
import { pickMultiple } from './kinds/pick-multiple';
import { pickMultiplePrice } from './kinds/pick-multiple-price';
import { pickNumber } from './kinds/pick-number';
import { pickOne } from './kinds/pick-one';
import { pickOnePrice } from './kinds/pick-one-price';
import { pickProductPrice } from './kinds/pick-product-price';
import { pickTime } from './kinds/pick-time';
import { pickTimeRelative } from './kinds/pick-time-relative';
import { room } from './kinds/room';
import { signature } from './kinds/signature';
import { staff } from './kinds/staff';
import { textInput } from './kinds/text-input';

/**
 * Partial makes each lookup possibly undefined, so callers have to deal with names that aren't
 * there.
 */
type Kinds = Partial<Record<string, FieldKind>>;

/** Every kind of field by its `selection_type`. */
const kinds: Kinds = {
  pick_date: pickDate,
  pick_time: pickTime,
  pick_time_relative: pickTimeRelative,
  pick_date_and_time: pickDateAndTime,
  pick_date_and_static_time: pickDateAndTime,
  pick_date_spa_booker: pickDateAndTime,
  pick_number: pickNumber,
  text_input: textInput,
  email_input: emailInput,
  pick_one: pickOne,
  pick_one_price: pickOnePrice,
  pick_multiple: pickMultiple,
  pick_multiple_price: pickMultiplePrice,
  pick_product_price: pickProductPrice,
  payment_method: paymentMethod,
  dropdowns,
  pick_dropdown: dropdowns,
  add_to_guest_profile: addToGuestProfile,
  text_input_room: room,
  room_number_selection: room,
  text_input_location: location,
  location_selection: location,
  text_input_staff: staff,
  add_photo: addPhoto,
  signature,
};

/** What stands in for a kind's own widget, by `input_name`. */
const named: Kinds = {
  phone: phoneNumber,
  home_phone: phoneNumber,
  business_number: phoneNumber,
  country_address_code: country,
  nationality: country,
  state_address_code: country,
};

/** The same for a single choice. */
const switches: Kinds = {
  subscribe_offers: subscribeOffers,
  subscribe_newsletter: subscribeNewsletter,
  partner_offers: partnerOffers,
};

/**
 * Own entries alone count. A plain lookup of "toString" would find the function that objects
 * inherit and hand it on as a kind.
 */
const entryOf = (table: Kinds, name = '') => (Object.hasOwn(table, name) ? table[name] : undefined);

/** What is wanted of a required answer stays the kind's own. */
export function kindOf(type?: string, inputName?: string): FieldKind | undefined {
  const kind = entryOf(kinds, type);
  // The first table holds for every type, the switches for pick_one alone: "subscribe_newsletter"
  // as a pick_multiple stays a list of options.
  const standIn = entryOf(named, inputName) ?? (type === 'pick_one' ? entryOf(switches, inputName) : undefined);
  return standIn ? { ...standIn, isFilled: kind?.isFilled } : kind;
}
