import { config } from '#/core/config';
import type { Presets } from '#/core/records';
import { currentState } from '#/core/state/store';
import { isOwnOrigin, isTrustedAt, loyaltyQuery, withQuery } from '#/core/utils/web-addresses';
import { isBrowser, platformName } from '#/platform/device/device';

/** What becomes of an address that somebody wants to go to; nothing happens with a dropped one. */
export type Way = 'load' | 'outside' | 'refuse' | 'drop';

const APP_STORES = ['apps.apple.com', 'itunes.apple.com'];
const STORE_PAGE = /^\/(ng\/app|cn\/app\/apple-store\/id452186370$)/;

const isDocument = ({ pathname }: URL) => /\.pdf$/i.test(pathname);

/**
 * Another app shows these better: an app store's, a messenger's, on Android also whatever shows documents. In a browser a
 * document needs a frame with every right, which a stranger's page could use to take the app's place: it gets its own tab.
 */
function isForOtherApp(url: URL) {
  if (isBrowser) return isDocument(url) && !isOwnOrigin(url.href);
  if (APP_STORES.includes(url.hostname)) return STORE_PAGE.test(url.pathname);
  return platformName === 'android' && (/(^|\.)line\.me$/.test(url.hostname) || isDocument(url));
}

/** Decides for the pages themselves and for all that they lead to. */
export function wayTo(address: string): Way {
  if (!URL.canParse(address)) return 'drop';
  const url = new URL(address);
  switch (url.protocol) {
    case 'https:':
      return isForOtherApp(url) ? 'outside' : 'load';
    case 'http:':
      if (isForOtherApp(url)) return 'outside';
      return isOwnOrigin(address) || isDocument(url) ? 'load' : 'refuse';
    // Frames of payment pages start with these.
    case 'about:':
    case 'blob:':
    case 'data:':
      return 'load';
    case 'javascript:':
    case 'file:':
    case 'content:':
      return 'refuse';
    case 'samsungapps:':
      return 'drop';
    default:
      return 'outside';
  }
}

/** A page is asked for over https, whatever the link says; the hotel in this repo has no certificate. */
export function wholeAddress(address: string) {
  const whole = /^[a-z][a-z\d+.-]*:/i.test(address) || !address ? address : `https://${address}`;
  const isSafe = isOwnOrigin(whole) || wayTo(whole) === 'outside';
  return isSafe ? whole : whole.replace(/^http:/i, 'https:');
}

/** The page where guests find their stays learns whose they are. */
export const withProfile = (address: string, nodeTag?: string, presets?: Presets | null, state = currentState()) =>
  nodeTag === 'nt_my_reservation' && presets?.sitecore_hotel_code ? withQuery(address, loyaltyQuery(state)) : address;

const isAt = (hosts: readonly string[], address: string) => hosts.some((host) => isTrustedAt(host, address));

const isBooking = (address: string) => isAt([...config.bookingHosts, config.groupBookingHost], address);
const isOfGroup = (address: string) => isBooking(address) || isTrustedAt(config.groupWebHost, address);
export const isWebStorePage = (address: string) => isTrustedAt(config.webStoreHost, address);

/** A partner's page that the guest is signed in to with one token for all. */
const isSignedInTo = (address: string, partners?: string) =>
  partners === 'TALVEN SSO' &&
  (isOwnOrigin(address) || isWebStorePage(address) || isOfGroup(address) || isAt(config.signedInHosts, address));

/** A token is renewed a little before it ends. */
const USABLE = 950;

/** What to ask a new token with, when the page needs one. */
export function missingToken(address: string, partners?: string, { account: { info, webToken } } = currentState()) {
  if (!info) return undefined;
  if (isBooking(address)) return { serviceName: 'dez_tovra' };
  const isHeld = webToken && Date.now() < webToken.current_time + (webToken.expires_in ?? 0) * USABLE;
  return isSignedInTo(address, partners) && !isHeld ? {} : undefined;
}

/** The address with the token that signs the guest in there: for the page alone, not to be shown or shared. */
export function withToken(address: string, partners?: string, { account: { webToken } } = currentState()) {
  const signedIn = webToken && isSignedInTo(address, partners);
  const page = signedIn ? withQuery(address, { user_token: webToken.access_token }) : address;
  return webToken && isOfGroup(address) ? withQuery(page, { TOKENSSO: webToken.token }) : page;
}
