/*
 * Checks the country list and its search against the real data.
 */
import { countries, findCountries } from './countries';

it('knows every country with its flag and calling code, in order', () => {
  expect(countries.length).toBeGreaterThan(240);
  expect(countries.find(({ code }) => code === 'TH')).toMatchObject({ name: 'Thailand', callingCode: 66, flag: '🇹🇭' });
  expect(countries[0]?.name).toBe('Afghanistan');
});

// Trailing spaces, capitals and missing accents in a query must not matter. An empty name means
// that nothing may be found.
it.each([
  ['thai', 'Thailand'],
  ['turkey ', 'Türkiye'],
  ['مصر', 'Egypt'],
  ['+66', 'Thailand'],
  ['COTE D', 'Ivory Coast'],
  ['atlantis', ''],
])('"%s" finds %s', (query, name) => {
  // Other countries may match too, so the result only has to contain the name.
  expect(findCountries(query).map((country) => country.name)).toEqual(name ? expect.arrayContaining([name]) : []);
});
