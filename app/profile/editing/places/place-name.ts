import type { Place } from '#/property/location-slice';

/** "Utrecht , Utrecht Netherlands"; nothing for a place without a country. */
export function placeName({ label_cities: city, label_states: state, label_country: country }: Place) {
  if (!country || !state) return country ?? '';
  return `${city ? `${city} , ` : ''}${state} ${country}`;
}
