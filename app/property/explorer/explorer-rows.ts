import type { Id } from '#/core/records';

export interface ExplorerHotel {
  id?: Id;
  name?: string;
  subtitle?: string;
  image?: string;
  /** Opens instead of the lobby. */
  booking_url?: string;
}

export interface ExplorerCountry {
  name?: string;
  image?: string;
}

/** The brand's hotels in one of two forms: by country, or all in one list. */
export interface ExploreList {
  countries?: [ExplorerCountry, ExplorerHotel[]][];
  properties?: ExplorerHotel[];
}

/** A row of a wheel: the way to the brand's home, the way back to the countries, a country or a hotel. */
export type WheelRow =
  | { kind: 'home' | 'back' }
  | { kind: 'country'; country: ExplorerCountry; hotels: ExplorerHotel[] }
  | { kind: 'hotel'; hotel: ExplorerHotel };

export type CountryRow = Extract<WheelRow, { kind: 'country' }>;

const hotelRows = (hotels: readonly ExplorerHotel[]): WheelRow[] => hotels.map((hotel) => ({ kind: 'hotel', hotel }));

/** What the first wheel holds. */
export function firstWheel({ countries, properties = [] }: ExploreList): WheelRow[] {
  const rows = countries
    ? countries.map(([country, hotels]): WheelRow => ({ kind: 'country', country, hotels: hotels ?? [] }))
    : hotelRows(properties);
  return [{ kind: 'home' }, ...rows];
}

/** What the second one holds, once a country stands in front. */
export const secondWheel = (row?: WheelRow): WheelRow[] =>
  row?.kind === 'country' ? [{ kind: 'back' }, ...hotelRows(row.hotels)] : [];

export const pictureOf = (row?: WheelRow) =>
  row?.kind === 'country' ? row.country.image : row?.kind === 'hotel' ? row.hotel.image : undefined;

/** The row that a wheel comes to rest at. */
export const rowAt = (offset: number, rowHeight: number, count: number) =>
  Math.min(Math.max(Math.round(offset / rowHeight), 0), count - 1);

/** How a row looks on its way: below, in front, one above and gone. The ends of a wheel don't shrink. */
export function emphasis(row: number, count: number, rowHeight: number) {
  const below = row === 0 ? 1 : undefined;
  const above = row === count - 1 ? 1 : undefined;
  const range = (usual: [number, number, number, number]) => {
    const [first, front, third, last] = usual;
    return [below ?? first, front, above ?? third, last];
  };
  return {
    inputRange: [row - 1, row, row + 1].map((place) => place * rowHeight).concat((row + 1) * rowHeight + 40),
    opacity: range([0.8, 1, 0.5, 0]),
    chevron: range([0.01, 1, 0.01, 0]),
    /** Of the name and the line below it, whose sizes in front are given. */
    scale: (size: number, less: number) => {
      const small = (size - less) / size;
      return range([small, 1, small, small]);
    },
  };
}
