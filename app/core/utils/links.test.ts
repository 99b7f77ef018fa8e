/**
 * Tests for the link helpers: which texts pass as web addresses, how pictures and the network
 * probe are fetched, and how mail, booking and order links are put together. Most cases compare a
 * returned string in full, so parameter order and encoding count. The fetch tests stub the global
 * and the date tests fake the clock, both undone after each test. The mock is hoisted because the
 * module factory runs before the imports, and it is async because sendEmail calls catch on the
 * promise it gets back.
 */
const openLink = vi.hoisted(() => vi.fn(async (_url: string) => {}));
vi.mock('#/platform/pages/links', () => ({ openLink }));

import { config } from '#/core/config';
import {
  addDateToBooking,
  checkInternetAccess,
  getSvg,
  getTabitSso,
  isValidURL,
  modifyPropertyBookNowUrlforTremonaApp,
  removeURLParameter,
  sendEmail,
  urlIsSvg,
} from './links';
import { stateWith } from './test-state';

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

test.each([
  ['hotel.example', true],
  ['HTTPS://pictures.hotel.example:8080/a/b(1)~.jpg?w=1;h=2#top_1', true],
  ['http://10.0.0.7/lobby.jpg', true],
  ['http://localhost:4000/pictures/icon.svg', true],
  ['http://localhost', false],
  ['fa-bed', false],
  ['-a.example', false],
  ['ftp://hotel.example', false],
  ['hotel.example/a b', false],
  ['', false],
  [undefined, false],
])('%s is a web address: %s', (text, isAddress) => {
  expect(isValidURL(text)).toBe(isAddress);
});

test('a text made to keep the test busy is answered at once', () => {
  const start = performance.now();
  for (const unit of ['a', 'a.', 'a-', '1.', 'a.aa/', 'a/']) {
    // The closing "!" fits no part of the pattern, so the match has to fail after some 50,000
    // characters, where a pattern that backtracks badly would hang.
    expect(isValidURL(`${unit.repeat(50_000 / unit.length)}!`)).toBe(false);
  }
  expect(performance.now() - start).toBeLessThan(500);
});

test('vector pictures come as text, and a failed download never passes for one', async () => {
  expect([{ uri: 'https://hotel.example/a.svg?v=1' }, { uri: 7 }, {}].map(urlIsSvg)).toEqual([true, false, false]);
  // fetch resolves on a 404 too, so getSvg has to check the status itself to reject here.
  vi.stubGlobal('fetch', async (address: string) =>
    address.endsWith('a.svg') ? new Response('<svg/>') : new Response('Not found', { status: 404 }),
  );
  await expect(getSvg('https://hotel.example/a.svg')).resolves.toBe('<svg/>');
  await expect(getSvg('https://hotel.example/b.svg')).rejects.toThrow();
});

test('any answer means that the network is there; silence doesn’t', async () => {
  vi.stubGlobal('fetch', async () => new Response('Not found', { status: 404 }));
  await expect(checkInternetAccess()).resolves.toBe(true);

  vi.useFakeTimers();
  // This request settles only when its signal aborts, like a server that stays silent.
  vi.stubGlobal(
    'fetch',
    (_url: string, { signal }: RequestInit) =>
      new Promise((_resolve, reject) => signal?.addEventListener('abort', () => reject(signal.reason))),
  );
  // Not awaited yet: the call has already set its timer and passed its signal on, and the promise
  // would stay pending until the clock moves by the probe's 3000 ms.
  const answer = checkInternetAccess();
  vi.advanceTimersByTime(3000);
  await expect(answer).resolves.toBe(false);
});

test('an e-mail opens with its subject and text whole', () => {
  const link = sendEmail('desk@hotel.example', 'Towels & robes?', '100% cotton\nRoom 101');
  expect(link).toBe('mailto:desk@hotel.example?subject=Towels%20%26%20robes%3F&body=100%25%20cotton%0ARoom%20101');
  expect(openLink).toHaveBeenCalledWith(link);
  // An empty subject is left out altogether, so the body follows the question mark directly.
  expect(sendEmail('desk@hotel.example', '', 'Hello')).toBe('mailto:desk@hotel.example?body=Hello');
  expect(sendEmail('')).toBeUndefined();
});

// The name is matched together with its "=", so themecode2 stays. Pieces split at ";" are joined
// again with "&", and the question mark goes when nothing is left.
test.each([
  ['https://a.example/?themecode=1', 'https://a.example/'],
  ['https://a.example/?x=1;themecode=1&themecode2=1', 'https://a.example/?x=1&themecode2=1'],
  ['https://a.example/themecode=1', 'https://a.example/themecode=1'],
])('%s without its theme', (address, rest) => {
  expect(removeURLParameter(address, 'themecode')).toBe(rest);
});

const synxis = `https://be.${config.synxisBookingHost}/`;

// The old theme is removed before the new one is added, brand 36 getting ZRWJ and 37 ZRXK. A moved
// site keeps its whole query under the new path, and an __app__ that is already there isn't added
// twice.
test.each([
  ['the only parameter replaced', `${synxis}?themecode=1`, 36, `${synxis}?themecode=ZRWJ&__app__=QEN`],
  ['other hotels’ theme', `${synxis}?hotel=1`, 37, `${synxis}?hotel=1&themecode=ZRXK&__app__=QEN`],
  [
    'the group’s own engine',
    `https://${config.groupBookingHost}/`,
    36,
    `https://${config.groupBookingHost}/?bc=KX&__app__=QEN`,
  ],
  [
    'a moved site',
    'https://old.example/book?domainchange=1&hotel=1',
    36,
    `${config.groupBookingSite}/fr/booking/step1-rates?domainchange=1&hotel=1&__app__=QEN`,
  ],
  ['any other', 'https://a.example/?__app__=QEN', 36, 'https://a.example/?__app__=QEN'],
])('a book-now link as its engine wants it: %s', (_case, address, brandId, link) => {
  expect(modifyPropertyBookNowUrlforTremonaApp(address, brandId, 'fr')).toBe(link);
});

test('a booking link asks for two nights from today', () => {
  // Month 1 is February, and 2027 is no leap year, so two days after the 27th is 1 March.
  vi.useFakeTimers({ now: new Date(2027, 1, 27, 12) });
  const address = addDateToBooking('https://a.example/?in=idate&out=odate');
  expect(address).toBe('https://a.example/?in=27/02/2027&out=01/03/2027');
});

test('the restaurant learns who orders, whatever the name holds, and the way back', () => {
  const state = stateWith({
    account: { info: { id: 1, first_name: 'Ann & Bo', last_name: 'Lee', email: 'ann+bo@example.com' } },
    pairingRoom: { info: { room: { number: '101' } } },
    property: { info: { id: 12 } },
  });
  // The missing phone number still yields an empty mobile field. The plus sign becomes %2B, as a
  // bare one may be read as a space, while the link back stays unencoded.
  expect(getTabitSso('https://order.example/?site=1', 77, state)).toBe(
    'https://order.example/?site=1&room=101&frist_name=Ann%20%26%20Bo&last_name=Lee&mobile=&email=ann%2Bbo%40example.com' +
      '&deep_link=solvera://nodescreen?company_id=5&brand_id=6&property_id=12&node_id=77',
  );
  expect(getTabitSso('https://order.example/', undefined, state)).toBe(false);
});
