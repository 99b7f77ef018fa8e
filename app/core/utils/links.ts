import dayjs from 'dayjs';
import { config } from '#/core/config';
import type { Id } from '#/core/records';
import { currentState } from '#/core/state/store';
import { openLink } from '#/platform/pages/links';

const LABEL = '[a-z\\d](?:[a-z\\d-]*[a-z\\d])?';
// A host has a dot in it, but for the hotel in this repo, which serves its pictures from localhost at a port.
const HOST = `(?:localhost(?=:\\d)|(?:${LABEL}\\.)+[a-z]{2,}|\\d{1,3}(?:\\.\\d{1,3}){3})`;
const WEB_ADDRESS = new RegExp(
  `^(?:https?://)?${HOST}(?::\\d+)?(?:/[-\\w%.~+()]*)*(?:\\?[-\\w;&%.~+=]*)?(?:#[-\\w]*)?$`,
  'i',
);

/** True when a picture or icon field holds an address to load; the scheme may be missing. */
export const isValidURL = (text?: string | null) => Boolean(text) && WEB_ADDRESS.test(text ?? '');

export const urlIsSvg = (source?: { uri?: unknown } | null) =>
  typeof source?.uri === 'string' && source.uri.includes('.svg');

/** A vector picture's own text; rejects when it can't be had. */
export async function getSvg(address: string) {
  const response = await fetch(address);
  if (!response.ok) throw new Error(`No picture: ${response.status}`);
  return response.text();
}

const PROBE_TIMEOUT = 3000;

/** Whether the hotel's backend can be reached now. */
export async function checkInternetAccess() {
  const timeout = new AbortController();
  const timer = setTimeout(() => timeout.abort(), PROBE_TIMEOUT);
  try {
    await fetch(config.backendUrl, { method: 'HEAD', signal: timeout.signal });
    return true;
  } catch {
    return false;
  } finally {
    clearTimeout(timer);
  }
}

/** Opens the device's mail app with a new message; answers the link it opened. */
export function sendEmail(recipient?: string | null, subject = '', body = '') {
  if (!recipient) return undefined;
  const parts = Object.entries({ subject, body }).filter(([, text]) => text);
  const query = parts.map(([name, text]) => `${name}=${encodeURIComponent(text)}`).join('&');
  const link = `mailto:${encodeURIComponent(recipient).replaceAll('%40', '@')}${query && `?${query}`}`;
  openLink(link).catch(() => {});
  return link;
}

export function removeURLParameter(address: string, name: string) {
  const [page = '', query] = address.split('?');
  if (query === undefined) return address;
  const kept = query.split(/[&;]/).filter((piece) => !piece.startsWith(`${encodeURIComponent(name)}=`));
  return kept.length ? `${page}?${kept.join('&')}` : page;
}

const addParameter = (address: string, parameter: string) =>
  `${address}${address.includes('?') ? '&' : '?'}${parameter}`;

/** The restaurant's order page, signed in as this guest; it leads back to the node it was opened from. */
export function getTabitSso(address?: string | null, nodeId?: Id | null, state = currentState()) {
  if (!address || !nodeId) return false;
  const { info } = state.account;
  const guest = {
    room: state.pairingRoom.info?.room?.number,
    frist_name: info?.first_name,
    last_name: info?.last_name,
    mobile: info?.phoneNumber,
    email: info?.email,
  };
  const fields = Object.entries(guest).map(([name, value]) => `${name}=${encodeURIComponent(value ?? '')}`);
  const ids = {
    company_id: config.companyId,
    brand_id: config.brandId,
    property_id: state.property.info?.id ?? '',
    node_id: nodeId,
  };
  const back = Object.entries(ids).map(([name, id]) => `${name}=${id}`);
  // The service takes the link back as it stands, with parameters of its own.
  const link = `${config.prefixDeepLink}nodescreen?${back.join('&')}`;
  return addParameter(address, `${fields.join('&')}&deep_link=${link}`);
}

/** Fills in a stay of two nights from today. */
export const addDateToBooking = (address = '') =>
  address
    .replace('=idate', `=${dayjs().format('DD/MM/YYYY')}`)
    .replace('=odate', `=${dayjs().add(2, 'day').format('DD/MM/YYYY')}`);

/** A hotel's book-now link as the group's booking engines want it from the app. */
export function modifyPropertyBookNowUrlforTremonaApp(address = '', brandId = 0, language = 'en') {
  let link = address.includes('themecode') ? removeURLParameter(address, 'themecode') : address;
  if (link.includes(config.groupBookingHost)) {
    link = addParameter(link, 'bc=KX');
  } else if (link.includes(config.synxisBookingHost)) {
    link = addParameter(link, `themecode=${brandId === 36 ? 'ZRWJ' : 'ZRXK'}`);
  } else if (link.includes('domainchange')) {
    const query = link.slice(link.indexOf('?') + 1);
    link = `${config.groupBookingSite}/${language}/booking/step1-rates?${query}`;
  }
  return link.includes('__app__') ? link : addParameter(link, '__app__=QEN');
}
