/*
 * Checks the rules behind the clock without rendering it: greeting, slides, battery notices,
 * degrees, age of the weather and brightness by day. The rules are plain functions, so a case is
 * an input with its expected result, often one row of a table. Where a rule reads the store,
 * stateWith builds the state from just the parts that matter, and the fragments below are spread
 * together for it.
 */
import { stateWith } from '#/core/utils/test-state';
import { type BatteryView, batteryNotice } from './battery-view';
import { presentDayBrightness } from './day-brightness';
import { greeting } from './greeting';
import { clockPictures, FIRST_SLIDE, nextSlide } from './slides';
import { degreesIn, hotelsUnit, isWeatherOld, readWeather } from './weather';

const reserved = { title: 'Ms', first_name: 'Elena', last_name: 'Marchetti' };
/**
 * Serves two rules: it gives the greeting a name from the reservation, and the brightness a room
 * with somebody in it.
 */
const inRoom = { pairingRoom: { info: { room: { checked_in: { reservation_name_formatted: reserved } } } } };
const signedIn = { account: { info: { id: 1, first_name: 'Ada', last_name: 'Okafor' } } };
/**
 * Without a message the header still exists, and the greeting is then empty; only a missing header
 * leads to "WELCOME".
 */
const saying = (message?: string, caps?: boolean) => ({
  property: { presets: { app_dockclock_welcome_header: { message, caps } } },
});

// Placeholders are found in whichever case they are written, and caps applies to the text after
// the names are in it, so "Ms" becomes "MS". Ada has no title, and her placeholder vanishes
// without a trace. The last but one row shows that being signed in is not enough for a name:
// outside a paired room it is left out.
it.each([
  ['without the hotel’s own words', {}, 'WELCOME'],
  ['in the hotel’s words', saying('Good to see you'), 'Good to see you'],
  ['by the name of the reservation', { ...saying('{{TITLE}} {{lastname}}', true), ...inRoom }, 'MS MARCHETTI'],
  [
    'by the name of whoever is signed in',
    { ...saying('{{title}}{{firstName}} {{lastName}}'), ...signedIn, pairingRoom: { info: { room: {} } } },
    'Ada Okafor',
  ],
  ['without a name outside a room', { ...saying('Hello{{firstName}}'), ...signedIn }, 'Hello'],
  ['with nothing where there is no message', saying(), ''],
])('greets %s', (_, state, text) => {
  expect(greeting(stateWith(state))).toBe(text);
});

it('shows the hotel’s pictures one after the other, also when some are taken away', () => {
  const images = ['a', 'b', 'c'].map((url) => ({ url }));
  const gallery = {
    id: 2,
    tag: 'dockclock',
    node_type: 'gallery',
    display_on: { _all: '1' },
    data: { images },
  } as const;
  // The gallery lies one level down, inside a row, so clockPictures has to look through the
  // children of the lobby to find it.
  const row = { id: 1, tag: '', node_type: 'lobby_row', children: [gallery] };
  const pictures = clockPictures({ id: 0, tag: 'lobby', node_type: 'lobby', children: [row] });
  expect(pictures).toEqual(['a', 'b', 'c']);

  const shown = [FIRST_SLIDE];
  // Three rounds with the full list reach c. The fourth has only a and b left and goes on with a;
  // the fifth has none, so current becomes undefined while a stays as the picture before.
  for (const left of [pictures, pictures, pictures, pictures.slice(0, 2), []]) {
    shown.push(nextSlide(shown.at(-1) ?? FIRST_SLIDE, left));
  }
  expect(shown.map(({ before, current }) => [before, current])).toEqual([
    [undefined, undefined],
    [undefined, 'a'],
    ['a', 'b'],
    ['b', 'c'],
    ['c', 'a'],
    ['a', undefined],
  ]);
});

type Reading = [level: number | undefined, isPlugged: boolean];
const reading = ([level, isPlugged]: Reading) => ({ level, isPlugged });

// A row holds the reading before, the reading now, and the view and duration to expect; without a
// view there must be no notice. With a limit of 25, a level of 25 is no longer low, so 24 to 25
// counts as recovered. So does 25 to 26, since the earlier level may equal the limit, and both
// last 60 seconds instead of 3. A level of 0 is a real reading and counts as low on the charger,
// whereas undefined says nothing.
it.each<[string, Reading | undefined, Reading, BatteryView?, number?]>([
  ['on the charger at first', undefined, [80, true], 'charging', 3000],
  ['put on the charger', [80, false], [80, true], 'charging', 3000],
  ['charging on', [80, true], [81, true]],
  ['taken off the charger', [80, true], [80, false], 'notCharging', 3000],
  ['low', [30, false], [20, false], 'chargingLowPutMeBack'],
  ['low as it is taken off', [20, true], [20, false], 'chargingLowPutMeBack'],
  ['low on the charger', [20, false], [20, true], 'chargingLow'],
  ['empty on the charger', undefined, [0, true], 'chargingLow'],
  ['no longer low', [24, true], [25, true], 'charging', 60_000],
  ['just above that', [25, true], [26, true], 'charging', 60_000],
  ['off the charger all the time', [80, false], [79, false]],
  ['on the charger, but silent', undefined, [undefined, true]],
])('says of a battery that is %s what there is to say', (_, before, now, view, lasts) => {
  // The first reading has none before it, and undefined must reach batteryNotice as it is.
  const notice = batteryNotice(reading(now), before && reading(before), 25);
  expect([notice?.view, notice?.lasts]).toEqual([view, lasts]);
});

// Fahrenheit goes up to the next whole degree, 33.1 to 34 and 73.4 to 74, and whole numbers stay.
// In Celsius 73.4 is exactly 23, and 28 is about -2.2 and shows as -2. 31.9 lies just below
// freezing, at about -0.06, and must come out as 0.
it.each([
  [72.5, 73, 23],
  [50, 50, 10],
  [33.1, 34, 1],
  [28, 28, -2],
  [73.4, 74, 23],
  [31.9, 32, 0],
])('tells %d °F in whole degrees of both kinds', (fahrenheit, f, c) => {
  expect([degreesIn('F', fahrenheit), degreesIn('C', fahrenheit)]).toEqual([f, c]);
});

it('reads only weather that there is', () => {
  const sky = { id: 800, icon: '01n' };
  const reply = { cod: '200', list: [{ main: { temp: 50 }, weather: [sky] }] };
  expect(readWeather(reply)).toEqual({ fahrenheit: 50, code: '800', isNight: true });
  // In turn there is no reply, no list, no entry, no temperature, and a text in place of an
  // object. None of them may throw, because WeatherRow reads the reply while it renders.
  for (const broken of [undefined, {}, { list: [] }, { list: [{ weather: [sky] }] }, 'Bad gateway']) {
    expect(readWeather(broken)).toBeUndefined();
  }
});

// A missing unit means Fahrenheit, but one that is not known, such as K, means Celsius.
it.each([
  [undefined, 'F'],
  ['F', 'F'],
  ['C', 'C'],
  ['K', 'C'],
])('shows the temperature in the hotel’s unit: %s', (unit, shown) => {
  const presets = { app_dockclock_celsius_or_fahrenheit: unit };
  expect(hotelsUnit(stateWith({ property: { presets } }))).toBe(shown);
});

it.each([
  [3599, false],
  [3602, true],
  [undefined, true],
])('asks for the weather after an hour: %s seconds', (age, isOld) => {
  // The age still grows by the moment until isWeatherOld runs, so the cases keep a second or two
  // away from 3600. A time stamp of null stands for weather that has never arrived, and counts as
  // old.
  const weatherTemperatureTimeStamp = age === undefined ? null : Date.now() - age * 1000;
  expect(isWeatherOld(stateWith({ metaInfo: { weatherTemperatureTimeStamp } }))).toBe(isOld);
});

it('is as bright by day as the hotel wants it, and darker in an empty room', () => {
  // One percentage is text and one a number: "60" gives 0.6, while 0 gives 0.2, the same as no
  // preset at all.
  const presets = { app_brightness_checkin_percentage: '60', app_brightness_checkout_percentage: 0 };
  expect(presentDayBrightness(stateWith(inRoom))).toBe(0.8);
  expect(presentDayBrightness(stateWith({}))).toBe(0.2);
  expect(presentDayBrightness(stateWith({ ...inRoom, property: { presets } }))).toBe(0.6);
  expect(presentDayBrightness(stateWith({ property: { presets } }))).toBe(0.2);
});
