import type { FoundProperty, ListedProperty, NearestProperty } from '#/property/property-records';

const KILOMETRES_IN_A_MILE = 1.609344;

const kilometres = (distance?: string) => Number.parseFloat((distance || '0').replace('km', ''));

/** The hotels whose own surroundings the device is in, in the backend's order. */
export const withinRadius = (properties: readonly NearestProperty[]) =>
  properties.filter(
    ({ hotel_name, distance_km, radius }) =>
      hotel_name !== '' && kilometres(distance_km) * 1000 <= Number.parseFloat(String(radius)),
  );

const miles = (distance?: string) => `${Math.round((kilometres(distance) / KILOMETRES_IN_A_MILE) * 10) / 10} miles`;

/**
 * The hotels that a search has found, with the texts that a list shows; one without a name is no use there. How far
 * they are is only known when the search began where the device is.
 */
export const toListed = (properties: readonly FoundProperty[], isFromHere: boolean): ListedProperty[] =>
  properties
    .filter(({ hotel_name }) => hotel_name)
    .map((property) => ({
      ...property,
      distance_mi: isFromHere ? miles(property.distance_km) : undefined,
      desc: [property.city, property.state, property.country].filter(Boolean).join(', '),
    }));
