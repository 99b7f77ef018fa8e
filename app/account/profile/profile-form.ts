/*
 * Turns a sign-up request or a profile update into the form that the backend takes. Both builders
 * first gather a flat record of field names and raw values, and `toForm` alone turns those into
 * text, so the rules for empty values sit in one place. A condition that fails spreads nothing,
 * which leaves a field out altogether instead of sending it empty. Both are asynchronous because a
 * built-in avatar must first be read as text.
 */
import type {
  AccountInfo,
  LoginProvider,
  ProfileUpdate,
  SignUpRequest,
  StayPreferences,
} from '#/account/account-records';
import { pictureAsText } from '#/platform/pictures/picture-text';
import { pictureNamed } from '#/theme/image-registry';

/**
 * Stands in whenever no avatar is named, in an update as well as in a sign-up.
 */
const DEFAULT_AVATAR = 'avatarMale1';

type Fields = Record<string, unknown>;

/**
 * Sent by both forms, as are the details below.
 */
const NAMES = ['title', 'first_name', 'last_name', 'email'] as const;

const DETAILS = [
  'phone',
  'country',
  'state',
  'city',
  'language',
  'phone_country_code',
  'country_code',
  'state_code',
  'uid',
] as const;

/**
 * Sent by an update alone. A sign-up sends `partner_offers` separately, as a flag.
 */
const ADDRESS = [
  'birthday',
  'partner_offers',
  'address_one',
  'address_two',
  'postcode',
  'state_address',
  'state_address_code',
  'city_address',
  'nationality',
] as const;

/**
 * A name that `values` lacks still gets an entry, with undefined, which `toForm` then writes as
 * empty text.
 */
const ofUser = (values: Fields, names: readonly string[]) =>
  Object.fromEntries(names.map((name) => [`user[${name}]`, values[name]]));

/**
 * Sign-up says '1' or '0'; an update passes booleans on, which become 'true' or 'false'.
 */
const flag = (value: unknown) => (value ? '1' : '0');

/** An address is fetched by the backend; a built-in avatar travels as a picture. */
async function avatarField(chosen?: string): Promise<Fields> {
  const avatar = chosen || DEFAULT_AVATAR;
  if (avatar.startsWith('http')) return { 'user[remote_avatar_url]': avatar };
  // Neither an address nor a built-in name: taken to be a picture in text form already, and sent
  // as it is.
  if (!avatar.startsWith('avatar')) return { 'user[avatar]': avatar };
  const picture = pictureNamed(avatar);
  return { 'user[avatar]': picture && (await pictureAsText(picture)) };
}

/** The backend reads texts: nothing, null and 0 are the empty one, false is said in words. */
function toForm(fields: Fields) {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) {
    // An empty list becomes one empty entry; without it the loop would append nothing and the
    // backend would not learn that the list was emptied. ['spa', 'wine'] becomes two entries under
    // the same name.
    const values = Array.isArray(value) ? (value.length ? value : ['']) : [value];
    for (const item of values) form.append(name, item || item === false ? String(item) : '');
  }
  return form;
}

interface SignUpContext {
  provider?: LoginProvider | null;
  /** How the brand keeps its guests' accounts: with "DEZ", with "Cendyn", or itself. */
  authenticationType?: unknown;
  device_uid: string;
  identityToken?: string;
  socialProfileId?: string;
}

/**
 * Facebook passes through both blocks: the request's values go in first, and those of the sign-in
 * state replace them where present. With 'DEZ' the first block is skipped, so LINE adds nothing
 * and Facebook has just what the context holds.
 */
function identityFields(request: SignUpRequest, context: SignUpContext) {
  const { provider, authenticationType, identityToken, socialProfileId } = context;
  const fields: Fields = {};
  if (authenticationType !== 'DEZ' && (provider === 'line' || provider === 'facebook')) {
    const { provider_profile_id, provider_token } = request;
    Object.assign(fields, { provider_profile_id, provider_token, provider });
  }
  if (provider === 'apple' || provider === 'facebook') {
    // Set only when there is one, or an undefined token would wipe out the request's.
    if (identityToken) fields.provider_token = identityToken;
    if (socialProfileId) fields.provider_profile_id = socialProfileId;
    fields.provider = provider;
  }
  return fields;
}

/**
 * With Apple no password is sent, even if the request has one. 'DEZ' and 'Cendyn' get the email as
 * user name as well.
 */
export async function signUpForm(request: SignUpRequest, context: SignUpContext) {
  const { provider, authenticationType, device_uid } = context;
  const isDez = authenticationType === 'DEZ';
  return toForm({
    ...(provider !== 'apple' && {
      'user[password]': request.password,
      'user[password_confirmation]': request.confirm_password,
    }),
    ...ofUser({ ...request, language: request.language || 'en' }, [...NAMES, ...DETAILS]),
    'user[subscribe_offers]': flag(request.subscribe_offers),
    'user[subscribe_newsletter]': flag(request.subscribe_newsletter),
    'user[partner_offers]': flag(request.partner_offers),
    device_uid,
    ...(await avatarField(request.picture || request.avatar)),
    ...(provider && provider !== 'email' && !isDez && { 'user[provider]': provider }),
    ...((isDez || authenticationType === 'Cendyn') && { 'user[username]': request.email }),
    ...identityFields(request, context),
  });
}

/** What a guest prefers → the backend's name for it. */
const PREFERENCES = {
  temperature: 'temperature',
  temperature_code: 'temperature_code',
  bed_type: 'bed_type',
  room_type: 'room_type',
  floor_location: 'floor_location',
  pillow: 'pillow_type',
} as const;

function stayFields(stay: StayPreferences, loyaltyId: unknown) {
  const nameOf = (field: string) => `user[user_loyalty_attributes][${field}]`;
  // The id is sent even when none is held, and is empty then.
  const fields: Fields = { [nameOf('id')]: loyaltyId };
  // Compared with undefined because false is an answer too, and is sent as 'false'.
  if (stay.accessible_room !== undefined) fields[nameOf('accessible_room')] = stay.accessible_room;
  for (const [preference, field] of Object.entries(PREFERENCES)) {
    const value = stay[preference as keyof typeof PREFERENCES];
    // A missing preference is left out, while 'no_preference' is sent as empty text to clear it.
    // The name may change on the way: `pillow` goes out as `pillow_type`.
    if (value) fields[nameOf(field)] = value === 'no_preference' ? '' : value;
  }
  // An empty list is truthy, so it gets through here and is sent as one empty entry.
  if (stay.experiences) fields[`${nameOf('experiences')}[]`] = stay.experiences;
  if (stay.cuisines) fields[`${nameOf('cuisines')}[]`] = stay.cuisines;
  return fields;
}

/** Left out when emptied: the backend would take the empty text for a value. */
const unlessEmptied = (values: Fields) =>
  ofUser(
    values,
    Object.keys(values).filter((name) => values[name] !== ''),
  );

/**
 * `held` serves for the loyalty id alone; the rest comes from `update`.
 */
export async function profileForm(update: ProfileUpdate, held: AccountInfo, loginProvider?: LoginProvider | null) {
  const { current_password, password, confirm_password, country_address, country_address_code, gender } = update;
  const profile_id = update.user_loyalty?.extra_data?.profile_id;
  // Names, details and address fields go out even if the update lacks them, as empty text, so a
  // caller must pass the whole record and not just what changed. A new password needs the present
  // one beside it; otherwise all three password fields are left out.
  return toForm({
    ...ofUser({ ...update }, [...NAMES, ...DETAILS]),
    'user[subscribe_offers]': Boolean(update.subscribe_offers),
    'user[subscribe_newsletter]': Boolean(update.subscribe_newsletter),
    ...ofUser({ ...update }, ADDRESS),
    ...(profile_id && { profile_id }),
    ...(update.user_loyalty_attributes && stayFields(update.user_loyalty_attributes, held.user_loyalty?.id)),
    ...(await avatarField(update.avatar)),
    ...(loginProvider && loginProvider !== 'email' && { 'user[provider]': update.provider }),
    ...(current_password &&
      password && {
        'user[current_password]': current_password,
        'user[password]': password,
        'user[password_confirmation]': confirm_password,
      }),
    ...unlessEmptied({ country_address, country_address_code, gender }),
  });
}
