import type { CompanyCity, CompanyCountry, CountryReply } from '#/property/company-slice';

export const byName = <Key extends string, Named extends { [name in Key]?: string }>(
  list: readonly Named[],
  name: Key,
) => [...list].sort((one, other) => (one[name] ?? '').localeCompare(other[name] ?? ''));

/** The country with all of its hotels in one list. */
export const withHotels = (country: CountryReply): CompanyCountry => ({
  ...country,
  data: byName(
    (country.state ?? []).flatMap((city) => city?.properties ?? []),
    'property_name',
  ),
});

export const has = (text: string | undefined, query: string) =>
  (text ?? '').toLowerCase().includes(query.trim().toLowerCase());

/** The countries that a query names; when it names none, the hotels whose names it is part of, under their countries. */
export function findDestinations(countries: readonly CompanyCountry[], query: string) {
  const named = countries.filter(({ country_name }) => has(country_name, query));
  if (named.length) return named;
  return countries
    .map((country) => ({ ...country, data: country.data.filter(({ property_name }) => has(property_name, query)) }))
    .filter(({ data }) => data.length);
}

/** What is offered to look through: each part of the world once, in the company's own order. */
export const regionsOf = (countries: readonly CompanyCountry[] = []) => [
  ...new Set(countries.flatMap(({ region }) => region ?? [])),
];

export const citiesOf = (countries: readonly CompanyCountry[]) =>
  countries.flatMap(({ state }) => (state ?? []).filter((city) => city !== null));

/** The hotels of a country, of a city in it, or of every city that has the name; and which place that is. */
export function hotelsIn(countries: readonly CompanyCountry[], country: string, city: string) {
  const hotelsOf = (cities: readonly CompanyCity[]) => cities.flatMap(({ properties }) => properties ?? []);
  const cities = citiesOf(country ? countries.filter(({ country_name }) => country_name === country) : countries);
  const named = cities.filter(({ state_name }) => city && state_name.toLowerCase() === city.toLowerCase());
  const hotels = hotelsOf(named);
  return hotels.length || !country ? { place: city, hotels } : { place: country, hotels: hotelsOf(cities) };
}
