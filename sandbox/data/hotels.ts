/*
 * Holds a fixed list of hotels and turns it into flat records in one language. Each house names
 * its country by code; hotels looks that code up for the country and region names, and passes
 * city, country and region through say. Flags that only a few houses carry become plain booleans,
 * so a reader of the result never meets a missing one. The type of the result is derived from the
 * function itself.
 */
import type { Say } from './nodes';

/**
 * The argument list of say as a tuple: English, French, Arabic. Typing the texts this way lets
 * them be spread into say; a plain string array would not pass the compiler.
 */
type Texts = Parameters<Say>;

/**
 * The regions are shared constants, so countries of one region give exactly the same text in each
 * language.
 */
const europe: Texts = ['Europe', 'Europe', 'أوروبا'];
const africa: Texts = ['Africa', 'Afrique', 'أفريقيا'];
const americas: Texts = ['The Americas', 'Amériques', 'الأمريكتان'];
const asiaPacific: Texts = ['Asia & Pacific', 'Asie-Pacifique', 'آسيا والمحيط الهادئ'];

/**
 * With satisfies the entries are checked but the keys stay known one by one, so House can limit
 * country to these codes. A Record annotation would widen the keys to string, and a mistyped code
 * in a house would go unnoticed.
 */
const countries = {
  IT: { name: ['Italy', 'Italie', 'إيطاليا'], region: europe },
  CH: { name: ['Switzerland', 'Suisse', 'سويسرا'], region: europe },
  MA: { name: ['Morocco', 'Maroc', 'المغرب'], region: africa },
  KE: { name: ['Kenya', 'Kenya', 'كينيا'], region: africa },
  US: { name: ['United States', 'États-Unis', 'الولايات المتحدة'], region: americas },
  PE: { name: ['Peru', 'Pérou', 'بيرو'], region: americas },
  TH: { name: ['Thailand', 'Thaïlande', 'تايلاند'], region: asiaPacific },
  JP: { name: ['Japan', 'Japon', 'اليابان'], region: asiaPacific },
  AU: { name: ['Australia', 'Australie', 'أستراليا'], region: asiaPacific },
} satisfies Record<string, { name: Texts; region: Texts }>;

/**
 * City and country hold untranslated data; picture and mark are bare names that hotels turns into
 * paths. The three flags are either true or left out.
 */
interface House {
  id: number;
  name: string;
  city: Texts;
  country: keyof typeof countries;
  at: [latitude: number, longitude: number];
  zone: string;
  phone: string;
  picture: string;
  mark: string;
  /** Only its booking page can be visited. */
  isBookedOnly?: true;
  /** Nobody answers messages there. */
  hasNoChat?: true;
  /** It takes no bookings. */
  isFull?: true;
}

/** Number 12 is the one with a full menu, rooms and staff. */
const houses: House[] = [
  {
    id: 12,
    name: 'Solvera Harbour',
    city: ['Trieste', 'Trieste', 'تريستي'],
    country: 'IT',
    at: [45.6507, 13.7679],
    zone: 'Europe/Rome',
    phone: '+39 040 555 0112',
    picture: 'harbour',
    mark: 'harbour',
  },
  {
    id: 13,
    name: 'Solvera Bay',
    city: ['Olbia', 'Olbia', 'أولبيا'],
    country: 'IT',
    at: [40.9237, 9.4986],
    zone: 'Europe/Rome',
    phone: '+39 0789 555 013',
    picture: 'beach-resort',
    mark: 'bay',
  },
  {
    id: 14,
    name: 'Solvera Alpine',
    city: ['Davos', 'Davos', 'دافوس'],
    country: 'CH',
    at: [46.8027, 9.836],
    zone: 'Europe/Zurich',
    phone: '+41 81 555 01 14',
    picture: 'mountain-lodge',
    mark: 'alpine',
  },
  {
    id: 15,
    name: 'Solvera Old Town',
    city: ['Bern', 'Berne', 'برن'],
    country: 'CH',
    at: [46.948, 7.4474],
    zone: 'Europe/Zurich',
    phone: '+41 31 555 01 15',
    picture: 'city-tour',
    mark: 'old-town',
  },
  {
    id: 16,
    name: 'Solvera Riad',
    city: ['Marrakesh', 'Marrakech', 'مراكش'],
    country: 'MA',
    at: [31.6258, -7.9891],
    zone: 'Africa/Casablanca',
    phone: '+212 524 555 016',
    picture: 'hotel-riad',
    mark: 'old-town',
  },
  {
    id: 17,
    name: 'Solvera Savannah',
    city: ['Narok', 'Narok', 'ناروك'],
    country: 'KE',
    at: [-1.4061, 35.0117],
    zone: 'Africa/Nairobi',
    phone: '+254 50 555 017',
    picture: 'hotel-savannah',
    mark: 'bay',
    isBookedOnly: true,
  },
  {
    id: 18,
    name: 'Solvera Skyline',
    city: ['New York', 'New York', 'نيويورك'],
    country: 'US',
    at: [40.7527, -73.9772],
    zone: 'America/New_York',
    phone: '+1 212 555 0118',
    picture: 'hotel-skyline',
    mark: 'old-town',
  },
  {
    id: 19,
    name: 'Solvera Andes',
    city: ['Cusco', 'Cuzco', 'كوسكو'],
    country: 'PE',
    at: [-13.517, -71.9785],
    zone: 'America/Lima',
    phone: '+51 84 555 019',
    picture: 'hotel-andes',
    mark: 'alpine',
    isFull: true,
  },
  {
    id: 20,
    name: 'Solvera Riverside',
    city: ['Bangkok', 'Bangkok', 'بانكوك'],
    country: 'TH',
    at: [13.7234, 100.5137],
    zone: 'Asia/Bangkok',
    phone: '+66 2 555 0120',
    picture: 'hotel-riverside',
    mark: 'harbour',
  },
  {
    id: 21,
    name: 'Solvera Lagoon',
    city: ['Phuket', 'Phuket', 'بوكيت'],
    country: 'TH',
    at: [7.8906, 98.2964],
    zone: 'Asia/Bangkok',
    phone: '+66 76 555 021',
    picture: 'hotel-lagoon',
    mark: 'bay',
    hasNoChat: true,
  },
  {
    id: 22,
    name: 'Solvera Gardens',
    city: ['Kyoto', 'Kyoto', 'كيوتو'],
    country: 'JP',
    at: [35.0116, 135.7681],
    zone: 'Asia/Tokyo',
    phone: '+81 75 555 0122',
    picture: 'hotel-gardens',
    mark: 'alpine',
  },
  {
    id: 23,
    name: 'Solvera Reef',
    city: ['Cairns', 'Cairns', 'كيرنز'],
    country: 'AU',
    at: [-16.9186, 145.7781],
    zone: 'Australia/Brisbane',
    phone: '+61 7 5550 0123',
    picture: 'hotel-reef',
    mark: 'bay',
  },
];

/**
 * The rest variable house holds just the optional flags, and a missing flag becomes false. Number
 * 21 has hasNoChat, so smooch_enabled is false there and true elsewhere; number 17 gets
 * bypass_lobby true. For number 16 the code MA yields Morocco and Africa. The cast to string keeps
 * the narrow union of codes out of the result type.
 */
export const hotels = (say: Say) =>
  houses.map(({ id, name, city, country, at: [latitude, longitude], zone, phone, picture, mark, ...house }) => ({
    id,
    name,
    city: say(...city),
    country: say(...countries[country].name),
    country_code: country as string,
    region: say(...countries[country].region),
    latitude,
    longitude,
    full_time_zone: zone,
    phone_number: phone,
    lobby_background: `/pictures/${picture}.svg`,
    icon: `/pictures/mark-${mark}.svg`,
    smooch_enabled: !house.hasNoChat,
    bypass_lobby: Boolean(house.isBookedOnly),
    isFull: Boolean(house.isFull),
  }));

/**
 * Follows the object built above, so a field added or renamed there reaches the users of this type
 * without a second edit.
 */
export type HotelFacts = ReturnType<typeof hotels>[number];
