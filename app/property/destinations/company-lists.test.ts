/*
 * Tests the list helpers on one small reply that passes through withHotels and byName first. Its
 * three countries cover sorting, searching by country or hotel, and narrowing by country and city.
 */
import type { CountryReply } from '#/property/company-slice';
import { byName, findDestinations, hotelsIn, regionsOf, withHotels } from './company-lists';

const hotel = (property_name: string) => ({ property_name });
const city = (state_name: string, ...names: string[]) => ({ state_name, properties: names.map(hotel) });
/**
 * The gaps are deliberate test cases: a null among Thailand's cities, no state at all for Norway,
 * and Phuket in two spellings. Two hotels carry the name of the other country.
 */
const reply: CountryReply[] = [
  {
    country_name: 'Thailand',
    region: 'Asia',
    state: [city('Bangkok', 'Zeta Hotel', 'Japan House'), null, city('Phuket', 'Alpha Resort')],
  },
  { country_name: 'Japan', region: 'Asia', state: [city('Kyoto', 'Kappa Inn'), city('PHUKET', 'Little Thailand')] },
  { country_name: 'Norway', region: 'Europe' },
];
const countries = byName(reply.map(withHotels), 'country_name');
const namesOf = (hotels: readonly { property_name?: string }[]) => hotels.map(({ property_name }) => property_name);

it('lists countries, and the hotels of each, by name', () => {
  expect(countries.map(({ country_name, data }) => [country_name, ...namesOf(data)])).toEqual([
    ['Japan', 'Kappa Inn', 'Little Thailand'],
    ['Norway'],
    ['Thailand', 'Alpha Resort', 'Japan House', 'Zeta Hotel'],
  ]);
  // Uses the unsorted reply, so the result shows that regions keep their order and that Asia,
  // which occurs twice, is listed once.
  expect(regionsOf(reply.map(withHotels))).toEqual(['Asia', 'Europe']);
});

// "japan" names a country, so Japan House in Thailand is not offered. "RESORT" names none, and the
// search turns to the hotels. An empty query matches every country, even Norway without hotels.
it.each([
  ['japan', ['Japan: Kappa Inn, Little Thailand']],
  ['RESORT', ['Thailand: Alpha Resort']],
  ['nowhere', []],
  ['', ['Japan: Kappa Inn, Little Thailand', 'Norway: ', 'Thailand: Alpha Resort, Japan House, Zeta Hotel']],
])('finds by "%s" a country, else hotels', (query, found) => {
  const shown = findDestinations(countries, query).map(
    ({ country_name, data }) => `${country_name}: ${namesOf(data).join(', ')}`,
  );
  expect(shown).toEqual(found);
});

// Hotels come city by city and not by name, so Zeta Hotel stays ahead of Japan House. For "Phuket"
// without a country, Little Thailand comes first because Japan sorts before Thailand. A partial
// "phu" falls back to the chosen country, and finds nothing when there is none.
it.each([
  ['Thailand', '', 'Thailand', ['Zeta Hotel', 'Japan House', 'Alpha Resort']],
  ['Thailand', 'phuket', 'phuket', ['Alpha Resort']],
  // Not yet a city's whole name
  ['Thailand', 'phu', 'Thailand', ['Zeta Hotel', 'Japan House', 'Alpha Resort']],
  ['', 'Phuket', 'Phuket', ['Little Thailand', 'Alpha Resort']],
  ['', 'phu', 'phu', []],
  ['', '', '', []],
])('in "%s" and "%s" lists the hotels in "%s"', (country, typed, place, hotels) => {
  const found = hotelsIn(countries, country, typed);
  expect([found.place, namesOf(found.hotels)]).toEqual([place, hotels]);
});
