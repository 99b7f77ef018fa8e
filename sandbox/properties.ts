/*
 * Answers what the app asks about hotels: full records, menus, lists by distance or search, rooms,
 * staff, places and chat tokens. A handler first awaits `authorize` or `authorizeUser` and returns
 * a refusal as it stands; then it looks up the data in the wanted language and shapes it with
 * helpers such as `wholeProperty`, `listed` and `chatOf`. The room routes reuse `wholeProperty`
 * for their reply to a pairing. The one state kept here is `asked`, which counts polls; the rest
 * is read from the shared `hotel`.
 */
import { type Context, Hono } from 'hono';
import { bookingPage, brand, company, exploreList, languages, locationsTree } from './data/brand';
import { type HotelFacts, hotels } from './data/hotels';
import { lobby } from './data/lobby';
import { speak } from './data/nodes';
import type { Person } from './data/people';
import { locations, places, presetsOf, rooms, states } from './data/properties';
import { chatIdOf, chatIdsOf, chatToken } from './guest-chat';
import type { Hotel } from './hotel';
import { type Fields, missingOf, refuse } from './http';
import { authorize, authorizeUser } from './sessions';
import { PROPERTY } from './team-rooms';

/** For requests that name no language. */
const languageOf = (c: Context) => (c.req.header('accept-language') ?? 'en').slice(0, 2);
/**
 * Goes by the request's header. Routes that look up one hotel through `find` go by the `language`
 * field instead.
 */
const spoken = (c: Context) => speak(languageOf(c));

const TIMESTAMP = 1;
const PAGE = 10;
/** How often a new translation of a menu answers that it isn't ready. */
const ROUNDS = 1;

/**
 * The earth's mean radius in kilometres, which makes `distance` answer in kilometres too.
 */
const EARTH = 6371;
const radians = (degrees: number) => (degrees * Math.PI) / 180;

/** Kilometres between two points. */
function distance(from: Fields, { latitude, longitude }: HotelFacts) {
  const [lat, lng] = [Number(from.lat), Number(from.lng)];
  const half = (a: number, b: number) => Math.sin(radians(a - b) / 2) ** 2;
  // The haversine formula. From latitude 0, longitude 0 to latitude 0, longitude 90 the first term
  // is 0 and the second sin²(45°) = 0.5; the arcsine of √0.5 is 0.785, and 2 × 6371 × 0.785 gives
  // about 10,007 km, a quarter of the way round.
  const arc = half(lat, latitude) + Math.cos(radians(lat)) * Math.cos(radians(latitude)) * half(lng, longitude);
  return 2 * EARTH * Math.asin(Math.sqrt(arc));
}

const belonging = (id: number) => ({ property_id: id, brand_id: 6, company_id: 5 });

const services = (facts: HotelFacts, language: unknown, hasRoom: boolean) => ({
  tree: [lobby(facts, String(language), hasRoom)],
  timestamp: TIMESTAMP,
});

/** Everything the app keeps of a hotel. */
export const wholeProperty = (facts: HotelFacts, language: unknown, hasRoom: boolean, person?: Person) => ({
  info: {
    ...facts,
    supported_languages: languages,
    mystay_lobby_logo: '/pictures/solvera-logo-white.svg',
    property_system_icon: facts.icon,
    booking_url: `/app/booking/${facts.id}?lang=${language}&arrival=idate&departure=odate`,
    enable_book_now_button: true,
    enable_live_chat: true,
    enable_mobile_chat: true,
    ...chatIdsOf(facts.id),
    smooch_user_jwt: person ? chatToken(person.info.id, facts.id) : null,
    actions: belonging(facts.id),
  },
  presets: presetsOf(facts, speak(language)),
  presets_timestamp: TIMESTAMP,
  guest_services: services(facts, language, hasRoom),
});

/** Hotels: their records, menus and rooms, and how a guest finds them. */
export function propertyRoutes(hotel: Hotel) {
  // Polls so far, by hotel id and language. The count is shared by whoever asks, so one client's
  // poll brings the menu nearer for the next, and it lasts as long as these routes do.
  const asked = new Map<string, number>();

  // Compares ids as text, because the one in the path is text. An unknown id gives undefined,
  // which callers must turn into `notFound`.
  const find = (c: Context, fields: Fields) =>
    hotels(speak(fields.language)).find(({ id }) => String(id) === c.req.param('id'));
  const notFound = (c: Context) => refuse(c, 404, 'Property not found');
  const hasRoom = (person?: Person) => Boolean(hotel.hub.roomOf(person?.info.id));

  /** True once the menu has been translated for whoever polls. */
  function isReady(key: string) {
    // With `ROUNDS` at 1, the first poll reads 0, stores 1 and answers false; the second reads 1
    // and answers true. The count only grows, so a menu that is ready stays ready.
    const rounds = asked.get(key) ?? 0;
    asked.set(key, rounds + 1);
    return rounds >= ROUNDS;
  }

  /** What the chat with a hotel takes. Only somebody with an account gets a token. */
  const chatOf = (facts: HotelFacts, person?: Person) => ({
    smooch_enabled: facts.smooch_enabled,
    ...(facts.smooch_enabled && chatIdsOf(facts.id)),
    smooch_user_jwt: person && facts.smooch_enabled ? chatToken(person.info.id, facts.id) : undefined,
  });

  // One entry in the lists of hotels. `distance_km` is a text such as "3.4 km", whose leading
  // number the nearest route parses again to sort by. Fields that are undefined, such as
  // `booking_url` for a hotel with a lobby, drop out of the JSON.
  const listed = (facts: HotelFacts, fields: Fields, person?: Person) => ({
    id: facts.id,
    hotel_name: facts.name,
    icon: facts.icon,
    favicon: facts.icon,
    brand_system_icon: facts.icon,
    property_system_icon: facts.icon,
    city: facts.city,
    state: '',
    country: facts.country,
    distance_km: `${distance(fields, facts).toFixed(1)} km`,
    actions: belonging(facts.id),
    bypass_lobby: facts.bypass_lobby,
    booking_url: facts.bypass_lobby ? bookingPage(facts, String(fields.language ?? 'en')) : undefined,
    ...chatOf(facts, person),
  });

  return new Hono()
    .get('/v5/properties/:id/all_data', async (c) => {
      const { fields, person, refusal } = await authorize(hotel, c);
      if (refusal) return refusal;
      const facts = find(c, fields);
      if (!facts) return notFound(c);
      // Checked after the lookup, so an unknown hotel answers 404 even when the language is
      // missing as well.
      const missing = missingOf(fields, ['language']);
      if (missing) return refuse(c, 422, `${missing} is missing`);
      const property = wholeProperty(facts, fields.language, hasRoom(person), person);
      // Only somebody signed in, and only at the hotel whose id is `PROPERTY`, gets facts about
      // team rooms. They are spread last below, so they win over fields of the same name in
      // `info`.
      const news = person && facts.id === PROPERTY ? hotel.teamRooms.factsFor(person.info.id) : {};
      return c.json({ ...property, info: { ...property.info, ...news } });
    })
    .get('/v5/properties/:id/guest_services', async (c) => {
      const { fields, person, refusal } = await authorize(hotel, c);
      if (refusal) return refusal;
      const facts = find(c, fields);
      if (!facts) return notFound(c);
      const guest_service = services(facts, fields.language, hasRoom(person));
      // Without the exact text 'true' the menu comes at once and the count of polls stays
      // untouched.
      if (fields.enable_polling !== 'true') return c.json({ guest_service });
      const isDone = isReady(`${facts.id} ${fields.language}`);
      return c.json(isDone ? { status: 'finish', guest_service } : { status: 'fetching' });
    })
    .get('/v4/nearest_properties', async (c) => {
      const { fields, person, refusal } = await authorize(hotel, c, ['device_uid', 'lat', 'lng', 'brand_id']);
      if (refusal) return refusal;
      const near = hotels(speak(fields.language)).map((facts) => ({ ...listed(facts, fields, person), radius: 5000 }));
      // Sorts by the rounded figure. Hotels that round to the same tenth of a kilometre keep the
      // order of `hotels`, as the sort is stable.
      return c.json(near.toSorted((a, b) => Number.parseFloat(a.distance_km) - Number.parseFloat(b.distance_km)));
    })
    .get('/v4/search_properties', async (c) => {
      const { fields, person, refusal } = await authorize(hotel, c, ['lat', 'lng', 'page']);
      if (refusal) return refusal;
      if (!fields.brand_id && !fields.company_id) return refuse(c, 422, 'brand_id is missing');
      // Without a search text this is empty, and every name includes the empty text, so all hotels
      // match.
      const wanted = String(fields.search_string ?? '').toLowerCase();
      const found = hotels(spoken(c))
        .filter(({ smooch_enabled }) => smooch_enabled || fields.is_hotel_chat !== 'true')
        .filter(({ name, city, country }) => `${name} ${city} ${country}`.toLowerCase().includes(wanted))
        .toSorted((a, b) => distance(fields, a) - distance(fields, b));
      // Pages count from 1. With 23 hits there are ceil(23 / 10) = 3 pages, and page 3 takes the
      // slice from 20 to 30, which holds the last three. No hits still make one page, an empty
      // one.
      const page = Number(fields.page);
      return c.json({
        meta: { current_page: page, total_pages: Math.max(1, Math.ceil(found.length / PAGE)) },
        properties: found.slice((page - 1) * PAGE, page * PAGE).map((facts) => listed(facts, fields, person)),
      });
    })
    .get('/v4/property_locations_tree', async (c) => {
      const { fields, person, refusal } = await authorize(hotel, c, ['company_id']);
      if (refusal) return refusal;
      const houses = hotels(spoken(c)).filter(
        ({ smooch_enabled }) => smooch_enabled || fields.is_hotel_chat !== 'true',
      );
      return c.json(locationsTree(languageOf(c), houses, (facts) => chatOf(facts, person)));
    })
    .get('/v5/properties/:id/rooms', async (c) => {
      const { refusal } = await authorizeUser(hotel, c);
      // Only hotel 12 has rooms; another id gets an empty list, not a 404.
      return refusal ?? c.json(c.req.param('id') === '12' ? rooms : []);
    })
    .get('/v5/properties/:id/locations', async (c) => {
      const { refusal } = await authorize(hotel, c);
      return refusal ?? c.json(locations(spoken(c)));
    })
    .get('/v5/properties/:id/staffs', async (c) => {
      const { refusal } = await authorizeUser(hotel, c);
      if (refusal) return refusal;
      // Matches people with a role at this very property. Somebody without `roles` yields
      // undefined here and is left out.
      const staffs = hotel.sessions.people.filter(({ info }) =>
        info.roles?.some(({ type, type_id }) => type === 'Property' && String(type_id) === c.req.param('id')),
      );
      return c.json({ staffs: staffs.map(({ info }) => info), default_users: [] });
    })
    .get('/v5/properties/:id/smooch_user_jwt', async (c) => {
      const { fields, person, refusal } = await authorizeUser(hotel, c);
      if (refusal) return refusal;
      const facts = find(c, fields);
      if (!facts) return notFound(c);
      return c.json({
        property_name: facts.name,
        property_smooch_app_id: chatIdOf(facts.id),
        property_smooch_user_jwt: chatToken(person.info.id, facts.id),
      });
    })
    .get('/v5/brands/:id/all_data', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      // `hotel.changes` is replaced as a whole when presets are posted or deleted. Reading it anew
      // for each request lets the next answer show the change; a copy taken when the routes are
      // built would go stale.
      return refusal ?? c.json(brand(String(fields.language), hotel.changes));
    })
    .get('/v5/brands/:id/guest_services', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      return refusal ?? c.json(brand(String(fields.language), hotel.changes).guest_services);
    })
    .get('/v5/companies/:id/all_data', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      return refusal ?? c.json(company(String(fields.language), hotel.changes));
    })
    .get('/v5/brands/:id/explore_scroller', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      return refusal ?? c.json(exploreList(String(fields.language)));
    })
    .get('/v4/search_location', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      if (refusal) return refusal;
      const wanted = String(fields.search_term ?? '').toLowerCase();
      // The values are joined with spaces before the search, so a term may match in any field of a
      // place, or run from one into the next.
      return c.json(places.filter((place) => Object.values(place).join(' ').toLowerCase().includes(wanted)));
    })
    .get('/v4/geolocations/states/:country', async (c) => {
      const { refusal } = await authorize(hotel, c);
      return refusal ?? c.json(states[c.req.param('country').toUpperCase()] ?? {});
    });
}
