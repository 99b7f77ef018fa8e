import { config } from '#/core/config';
import { currentState } from '#/core/state/store';

type Values = Record<string, unknown>;

/** A slash may stand in a query, and booking engines look for it in a date. */
const encode = (value: unknown) => encodeURIComponent(String(value ?? '')).replaceAll('%2F', '/');

/** The address with more in its query; a missing value stays empty. */
export function withQuery(address: string, values: Values) {
  const query = Object.entries(values).map(([name, value]) => `${name}=${encode(value)}`);
  return `${address}${address.includes('?') ? '&' : '?'}${query.join('&')}`;
}

function parse(address: string) {
  try {
    return new URL(address);
  } catch {
    return undefined;
  }
}

export const isWebAddress = (address: string) => ['http:', 'https:'].includes(parse(address)?.protocol ?? '');

export function isAt(host: string, address: string) {
  const { hostname } = parse(address) ?? {};
  return hostname === host || Boolean(hostname?.endsWith(`.${host}`));
}

/** A page of the host's own, which may learn who the guest is: nobody else's page, and nothing sent in the clear. */
export const isTrustedAt = (host: string, address: string) =>
  parse(address)?.protocol === 'https:' && isAt(host, address);

const isSameOrigin = (one: string, other: string) => parse(one)?.origin === parse(other)?.origin;

/** The hotel in this repo has no certificate. */
export const isOwnOrigin = (address: string) => isSameOrigin(address, config.webUrl);

/** What staff and guests send goes to the hotel itself, or encrypted to where it keeps its files. */
export const takesUploads = (address: string) =>
  parse(address)?.protocol === 'https:' || (isWebAddress(address) && isSameOrigin(address, config.backendUrl));

export const isWebStore = (address: string) => isTrustedAt(config.webStoreHost, address) || isOwnOrigin(address);

const MAPS = /^https:\/\/(goo\.gl\/maps|maps\.app\.goo\.gl|(www|maps)\.google\.[a-z.]{2,6}\/maps)(\/|\?|$)/;

export const isMapLink = (address: string) => MAPS.test(address);

/** The same place for Apple's map app. */
export function appleMapLink(address: string) {
  const [, place = ''] = address.split('/place/');
  return `maps:0,0?q=${place.split('/@')[0]?.replaceAll('&', '%26')}`;
}

/** Which loyalty account a stay counts for, as the booking engines ask it. */
export function loyaltyQuery({ account } = currentState()) {
  const { subscription_id, profile_id, last_name } = account.info?.user_loyalty?.extra_data ?? {};
  return {
    __profileid__: subscription_id,
    __dez_profile_id__: profile_id,
    __dez_profile_lastname__: last_name,
  };
}

/** A booking address that knows when the stay begins and who the guest is. */
export const withBookingGuest = (address: string, checkin: string, state = currentState()) =>
  withQuery(address, { checkin, language: state.account.info?.language || 'en', ...loyaltyQuery(state) });
