/*
 * Checks what each booking engine is asked for one and the same stay, and which addresses get to
 * carry a member's details. A mock store supplies the account and the language and is taken away
 * after each test. Whole addresses are compared, so the order of the parameters counts too.
 */
import { config } from '#/core/config';
import { setMockStore } from '#/core/state/store';
import { stateWith } from '#/core/utils/test-state';
import { bookingAddress, memberAddress } from './booking-address';

/**
 * Three nights across the end of a month, and a promo code whose spaces and ampersand have to be
 * encoded.
 */
const stay = {
  checkIn: '30/03/2027',
  checkOut: '02/04/2027',
  rooms: 2,
  adults: 3,
  children: 1,
  infants: 1,
  promoCode: 'SUN & SEA',
};
const extra_data = { subscription_id: 'S1', profile_id: 'P1', last_name: 'Okafor' };

type Changes = Parameters<typeof stateWith>[0];
/**
 * French is the language throughout, which shows up as /fr/ in the address of the moved site.
 */
const signIn = (account: Changes['account']) =>
  setMockStore({ getState: () => stateWith({ account, language: { currentLanguage: 'fr' } }) } as never);
afterEach(() => setMockStore(undefined));

const group = `https://${config.groupBookingHost}/`;
const synxis = `https://be.${config.synxisBookingHost}/`;
const ofStay = 'checkin=30/03/2027&nights=3&adults=3&rooms=2&promocode=SUN%20%26%20SEA&children=1&bc=KX';

// The last column is the expected address, and undefined there means that the page comes back
// unchanged. In the first case the page's own nights=9 and bc=1 must give way to the values of the
// stay.
it.each([
  ['the group’s engine', `${group}?hotel=7&nights=9&bc=1`, 6, `${group}?hotel=7&${ofStay}&__app__=QEN`],
  ['an address without a query', group, 6, `${group}?${ofStay}&__app__=QEN`],
  [
    'SynXis',
    `${synxis}?themecode=1`,
    36,
    `${synxis}?arrive=2027-03-30&depart=2027-04-02&Adult=3&rooms=2&promo=SUN%20%26%20SEA&Child=1&themecode=ZRWJ&__app__=QEN`,
  ],
  [
    'a moved site',
    'https://old.example/book?domainchange=1',
    6,
    `${config.groupBookingSite}/fr/booking/step1-rates?domainchange=1&fini=30/03/2027&fout=02/04/2027&nadults1=3&pcode=SUN%20%26%20SEA&nchilds1=1&nbabies1=1&__app__=QEN`,
  ],
  // Names the group's host without being there
  ['any other', `https://a.example/?to=${config.groupBookingHost}&__app__=1`, 6, undefined],
])('asks for the stay as its engine wants it: %s', (_, page, brandId, address) => {
  signIn({});
  expect(bookingAddress(page, stay, brandId)).toBe(address ?? page);
});

it('tells nobody but the group’s own engine who the guest is', () => {
  signIn({ info: { id: 7, user_loyalty: { extra_data } } });
  const member = '__profileid__=S1&__dez_profile_id__=P1&__dez_profile_lastname__=Okafor';
  expect(bookingAddress(group, stay)).toBe(`${group}?${ofStay}&${member}&__app__=QEN`);
  expect(memberAddress(group)).toBe(`${group}?language=en&${member}&bc=KX&__app__=QEN`);
  // Plain http, the host named merely in the query, and another engine: none of them may receive
  // the name.
  for (const page of [group.replace('https', 'http'), `https://a.example/?at=${config.groupBookingHost}`, synxis]) {
    expect(bookingAddress(page, stay) + memberAddress(page)).not.toContain('Okafor');
  }
  // One empty detail is enough to hold back all of them, and the language too.
  signIn({ info: { id: 7, user_loyalty: { extra_data: { ...extra_data, last_name: '' } } } });
  expect(memberAddress(group)).toBe(`${group}?bc=KX&__app__=QEN`);
});
