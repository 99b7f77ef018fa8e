/*
 * Writes a stay or a member's details into the query of a hotel's booking page. bookingAddress()
 * strips old values of the stay, lets the first matching engine fill in its own parameters and
 * adds the __app__ mark. memberAddress() takes no stay and adds who the guest is. Both go through
 * mayKnowGuest() before such details enter an address.
 */
import dayjs from 'dayjs';
import { config } from '#/core/config';
import { currentState } from '#/core/state/store';
import { modifyPropertyBookNowUrlforTremonaApp, removeURLParameter } from '#/core/utils/links';
import { isAt, isOwnOrigin, isTrustedAt, loyaltyQuery, withQuery } from '#/core/utils/web-addresses';
import '#/core/utils/dates';

export interface Stay {
  /** "DD/MM/YYYY" */
  checkIn: string;
  checkOut: string;
  rooms: number;
  adults: number;
  children: number;
  /**
   * Goes out only in the address built for a moved site.
   */
  infants: number;
  promoCode: string;
}

export const DAY = 'DD/MM/YYYY';
/**
 * Strict parsing: text in another form becomes an invalid date instead of a guessed one.
 */
const dayOf = (text: string) => dayjs(text, DAY, true);

/** The hotel in this repo books as the group's own engine does. */
const isGroupEngine = (address: string) => isAt(config.groupBookingHost, address) || isOwnOrigin(address);
/**
 * Asked apart from isGroupEngine, since an address that gets the stay may still not learn who the
 * guest is.
 */
const mayKnowGuest = (address: string) => isTrustedAt(config.groupBookingHost, address) || isOwnOrigin(address);

/**
 * Taken off the page first, so that a value it came with can't linger beside the one from the
 * stay.
 */
const OF_THE_STAY = ['checkin', 'nights', 'rooms', 'adults', 'children', 'bc', 'themecode'];

interface Engine {
  isMeant: (address: string) => boolean;
  fillIn: (address: string, stay: Stay, brandId?: number) => string;
}

/** How each booking engine wants to be asked; the first that the address is meant for counts. */
const engines: Engine[] = [
  {
    isMeant: isGroupEngine,
    // From 30/03/2027 to 02/04/2027 makes 3 nights. Spreading a falsy value adds nothing, so
    // without an account the loyalty details are simply absent.
    fillIn: (address, { checkIn, checkOut, adults, rooms, promoCode, children }) =>
      withQuery(address, {
        checkin: checkIn,
        nights: dayOf(checkOut).diff(dayOf(checkIn), 'day'),
        adults,
        rooms,
        promocode: promoCode,
        children,
        bc: 'KX',
        ...(currentState().account.info && mayKnowGuest(address) && loyaltyQuery()),
      }),
  },
  {
    isMeant: (address) => isAt(config.synxisBookingHost, address),
    // Here the days are turned round, 30/03/2027 into 2027-03-30. A missing brand gets the same
    // theme as any brand other than 36.
    fillIn: (address, { checkIn, checkOut, adults, rooms, promoCode, children }, brandId) =>
      withQuery(address, {
        arrive: dayOf(checkIn).format('YYYY-MM-DD'),
        depart: dayOf(checkOut).format('YYYY-MM-DD'),
        Adult: adults,
        rooms,
        promo: promoCode,
        Child: children,
        themecode: brandId === 36 ? 'ZRWJ' : 'ZRXK',
      }),
  },
  {
    // Looks through the whole text of the address, and comes last so that the two hosts above take
    // precedence.
    isMeant: (address) => address.includes('domainchange'),
    // Only the query of the old address survives, behind the new site's path; without one, the
    // stay's parameters stand alone.
    fillIn: (address, { checkIn, checkOut, adults, promoCode, children, infants }) =>
      withQuery(
        `${config.groupBookingSite}/${currentState().language.currentLanguage || 'en'}/booking/step1-rates?${address.split('?')[1] ?? ''}`,
        { fini: checkIn, fout: checkOut, nadults1: adults, pcode: promoCode, nchilds1: children, nbabies1: infants },
      ),
  },
];

const isFromApp = (address: string) => address.includes('__app__');

/** The hotel's booking page with the stay filled in. */
export function bookingAddress(page: string, stay: Stay, brandId?: number) {
  const bare = OF_THE_STAY.reduce(removeURLParameter, page);
  // An address that no engine claims goes on without the stay, but already stripped.
  const filled = engines.find(({ isMeant }) => isMeant(bare))?.fillIn(bare, stay, brandId) ?? bare;
  return isFromApp(filled) ? filled : withQuery(filled, { __app__: 'QEN' });
}

/** The booking page of a hotel that has no lobby. The group's own engine gets to know a member. */
export function memberAddress(page: string, brandId?: number) {
  const { account, language } = currentState();
  const member = loyaltyQuery();
  // The details go out together or not at all: a single empty one makes the guest count as no
  // member.
  const isMember = mayKnowGuest(page) && Object.values(member).every(Boolean);
  const known = isMember ? withQuery(page, { language: account.info?.language || 'en', ...member }) : page;
  return modifyPropertyBookNowUrlforTremonaApp(known, brandId, language.currentLanguage);
}
