/*
 * Runs the store and its workers against a test backend and a stubbed navigator, then checks the
 * state they leave and the requests they send. A test opens the app, dispatches actions as a page
 * would, and waits until the state shows that the work is done. The position comes from the
 * navigator, so placeAt has to run before the action that asks for it. Where waiting matters, only
 * the time-out functions are faked, and the real ones are put back before the test goes on.
 */
import { accountActions } from '#/account/account-slice';
import { metaInfoActions } from '#/core/meta-info-slice';
import { guest, openApp } from '#/core/testing';
import { locationActions } from './location-slice';
import { propertyActions } from './property-slice';

let app: ReturnType<typeof openApp>;
afterEach(() => app.close());

/**
 * The backend has one hotel near each of the two places: Solvera Harbour near this one, Solvera
 * Alpine near the other.
 */
const TRIESTE = { latitude: 45.652, longitude: 13.77 };
const DAVOS = { latitude: 46.803, longitude: 9.837 };

/** A device that says where it is. */
function placeAt(place: { latitude: number; longitude: number } | undefined) {
  // Answers at once, within the call. The mock is returned so that a test can count the questions.
  const getCurrentPosition = vi.fn((found: PositionCallback, failed: PositionErrorCallback) =>
    place
      ? found({ coords: place, timestamp: 0 } as GeolocationPosition)
      : failed({ message: 'No signal' } as GeolocationPositionError),
  );
  // Without a place both ways are closed: the permission is denied, and a question for the
  // position would fail too.
  const permissions = { query: async () => ({ state: place ? 'granted' : 'denied' }) };
  vi.stubGlobal('navigator', { geolocation: { getCurrentPosition }, permissions, userAgent: '' });
  return getCurrentPosition;
}

const open = async (...device: Parameters<typeof openApp>) => {
  // Assigned before the wait, so that afterEach can close the app even when its start fails.
  app = openApp(...device);
  await app.started();
};

const load = (id: number, events?: 'unpairRooms') =>
  app.dispatch(propertyActions.propertyGetAllDataRequest({ id, events }));
/**
 * Works right after a dispatch because the reducer raises `fetching` at once; otherwise this would
 * return the state from before the load.
 */
const settled = () => app.until(({ property }) => !property.fetching);

describe('a hotel', () => {
  it('is loaded whole, its menu split from the left menu and the promotions', async () => {
    await open({ language: { currentLanguage: 'fr' } });
    load(12);
    const { property } = await settled();
    expect(property).toMatchObject({
      error: null,
      info: { id: 12, name: 'Solvera Harbour', city: 'Trieste' },
      guestServices: { leftMenu: { tag: 'left_menu' }, promotion: { tag: 'promotions_ver3' } },
    });
    // The French title shows that the app's language went along with the request.
    expect(property.guestServices?.lobby?.children?.[0]).toMatchObject({ tag: 'row_open', title: 'Votre séjour' });
    expect(property.info?.lobby_background).toMatch(/^http.*\/pictures\/harbour\.svg$/);
  });

  // Each row gives the hotel of the paired room, the hotel that should be current after loading
  // 14, and the error.
  it.each([
    ['the same hotel', 14, 14, undefined],
    ['another hotel', 12, undefined, 'Failed'],
  ])('paired to a room of %s', async (_, roomOf, current, error) => {
    await open({ pairingRoom: { info: { room: { property_id: roomOf } } } });
    load(14);
    const { property } = await settled();
    // The error is null after a load that went well; it becomes undefined here to match the table.
    expect([property.info?.id, property.error ?? undefined]).toEqual([current, error]);
  });

  it('keeps what it has when a load fails, and says why', async () => {
    await open();
    load(12);
    await settled();
    load(99);
    const { property } = await settled();
    expect([property.info?.id, property.error]).toEqual([12, 'Property not found']);

    // A page of a Wi-Fi login arrives with status 200 but isn't the expected record. It must count
    // as a failure and leave hotel 12 in place.
    app.backend.hotel.fetch = () => new Response('<h1>Welcome to our Wi-Fi</h1>');
    load(13);
    expect((await settled()).property).toMatchObject({ info: { id: 12 }, error: 'Failed' });
  });
});

it('is done at once with a second pull at a tablet, which pairs only once a minute', async () => {
  await open();
  app.backend.hotel.hub.pair(1001, 345);
  app.dispatch(accountActions.requestLogin(guest));
  // The login pairs by itself. That has to be over first, so that the pull below is the second
  // attempt within the minute.
  await app.until(({ pairingRoom }) => pairingRoom.requestAutoPairTimestamp && !pairingRoom.pairingFetching);
  // The device becomes a tablet only now, after the first pairing has gone through as on a phone.
  app.dispatch(metaInfoActions.mobileLaunchSuccess({ device_type: 'fixed_device' }));
  // No time-out may be what ends it.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  app.dispatch(propertyActions.pullToRequest());
  await settled();
  vi.useRealTimers();
});

describe('the menu in another language', () => {
  it('is asked for until it is ready', async () => {
    await open();
    load(12);
    await settled();
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    app.dispatch(propertyActions.requestPropertyGuestServices({ counter: 0, enablePolling: true }));
    // Faked time moves in small steps, and setImmediate stays real, so answers of the backend get
    // their turn between the steps.
    while (app.state().property.fetching) {
      await vi.advanceTimersByTimeAsync(200);
      await new Promise(setImmediate);
    }
    vi.useRealTimers();
    const { property } = app.state();
    expect(property.propertyServicesError).toBeUndefined();
    // The first question finds the menu still in the making, the second one finds it ready.
    expect(app.requests.filter(({ path }) => path.includes('enable_polling=true'))).toHaveLength(2);
  });

  it('is given up after twenty questions', async () => {
    await open();
    load(12);
    await settled();
    // Starts at the last question: 19 + 1 reaches the limit of 20, so a menu that isn't ready
    // gives the error without any waiting.
    app.dispatch(propertyActions.requestPropertyGuestServices({ counter: 19, enablePolling: true }));
    expect((await settled()).property.propertyServicesError).toBe('timeout error');
  });
});

describe('the hotels around', () => {
  const nearest = async () => {
    app.dispatch(propertyActions.requestNearestProperties());
    const { property } = await app.until((state) => !state.property.nearestPropertiesFetching);
    return property.nearestPropertiesPayload?.map(({ hotel_name }) => hotel_name);
  };
  const asked = () => app.requests.filter(({ path }) => path.includes('nearest_properties')).length;

  it('are those whose surroundings the guest is in; the first becomes the current one', async () => {
    await open();
    placeAt(TRIESTE);
    expect(await nearest()).toEqual(['Solvera Harbour']);
    // A wait of its own, because the list is there before the hotel chosen from it has been
    // loaded.
    expect((await app.until(({ property }) => property.info)).property.info?.id).toBe(12);
  });

  it('leave a hotel alone that is still on its way', async () => {
    await open();
    placeAt(TRIESTE);
    const { hotel } = app.backend;
    const answer = hotel.fetch;
    let letGo = () => {};
    const isHeldBack = new Promise<void>((resolve) => {
      letGo = resolve;
    });
    // Holds back only what concerns hotel 14; the list of hotels nearby is answered as usual.
    hotel.fetch = async (request) => {
      if (request.url.includes('/properties/14/')) await isHeldBack;
      return answer(request);
    };
    load(14);
    // The lobby that opens meanwhile does the same.
    app.dispatch(propertyActions.pullToRequestReset());
    // The list is complete while hotel 14 is still held back. `fetching` is already false by then,
    // so only `infoFetching` tells of the load.
    await nearest();
    letGo();
    // Harbour, number 12, is the nearest here and would be current if the list had overruled the
    // load.
    expect((await app.until(({ property }) => property.info)).property.info?.id).toBe(14);
  });

  it('are asked for again once the guest has moved', async () => {
    await open();
    placeAt(TRIESTE);
    await nearest();
    await nearest();
    // The second call from the same place is served from the list in the store.
    expect(asked()).toBe(1);
    placeAt(DAVOS);
    app.dispatch(locationActions.getGpsLocation());
    // The move has to be in the store first; until then the stored position is still the old one.
    await app.until(({ location }) => location.gpsLocationPayload?.coords.latitude === DAVOS.latitude);
    expect(await nearest()).toEqual(['Solvera Alpine']);
    expect(asked()).toBe(2);
  });

  it('can’t be found by a phone that may not tell where it is', async () => {
    await open();
    placeAt(undefined);
    await nearest();
    expect(app.state().property.nearestPropertiesError).toBe('Invalid location');
    expect(app.state().location.gpsLocationError).toBe('Gps permission status is : blocked');
  });
});

it('finds hotels by a part of their place and lists page after page', async () => {
  await open();
  placeAt(undefined);
  // One search after the other: the first finds two hotels, and the second adds one to the list
  // instead of replacing it.
  for (const searchString of ['switz', 'olbia']) {
    app.dispatch(propertyActions.requestSearchProperties({ searchString }));
    await app.until(({ property }) => !property.searchPropertiesFetching);
  }
  await app.until(({ brand }) => brand.properties?.length === 3);
  expect(app.state().brand.properties?.map(({ hotel_name, desc }) => `${hotel_name}: ${desc}`)).toEqual([
    'Solvera Alpine: Davos, Switzerland',
    'Solvera Old Town: Bern, Switzerland',
    'Solvera Bay: Olbia, Italy',
  ]);
  // The page numbers are those of the last search alone, though the list holds the hotels of both.
  expect(app.state().property.searchPropertiesPayload).toEqual({ current_page: 1, total_pages: 1 });
});

it('goes on from where the search began, so that no hotel comes twice', async () => {
  await open();
  placeAt(DAVOS);
  app.dispatch(propertyActions.requestSearchProperties({ page: 1 }));
  await app.until(({ property }) => property.searchPropertiesPayload);
  // The guest moves between two pages. The second page must still be counted from Davos, or hotels
  // could come twice and others be left out.
  placeAt(TRIESTE);
  app.dispatch(locationActions.getGpsLocation());
  await app.until(({ location }) => location.gpsLocationPayload?.coords.latitude === TRIESTE.latitude);
  app.dispatch(propertyActions.requestSearchProperties({ page: 2 }));
  const { brand } = await app.until((state) => Number(state.brand.properties?.length) > 10);
  // A set drops repeated ids, so 12 means twelve different hotels; a repeat among twelve entries
  // would give 11.
  expect(new Set(brand.properties?.map(({ id }) => id)).size).toBe(12);
});

it('finds hotels while a browser’s question about the guest’s position stands unanswered', async () => {
  await open();
  const permissions = { query: async () => ({ state: 'prompt' }) };
  // getCurrentPosition never calls back, so only a time-out can end the wait for it.
  vi.stubGlobal('navigator', { geolocation: { getCurrentPosition: () => {} }, permissions, userAgent: '' });
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  app.dispatch(propertyActions.requestSearchProperties());
  await vi.advanceTimersByTimeAsync(5000);
  vi.useRealTimers();
  const { brand } = await app.until(({ property }) => !property.searchPropertiesFetching);
  // Nobody is told how far it is from somewhere else.
  expect(brand.properties?.map(({ distance_mi }) => distance_mi).filter(Boolean)).toEqual([]);
});

// The age limit lies between the two rows: a position of 590 seconds is still used, one of 700 is
// asked for anew.
it.each([
  [590, 0],
  [700, 1],
])('asks a device whose position is %i seconds old %i times', async (age, questions) => {
  // The stamp is in whole seconds, while Date.now() gives milliseconds.
  const gpsLocationTimeStamp = Math.floor(Date.now() / 1000) - age;
  await open({ location: { gpsLocationPayload: { coords: DAVOS }, gpsLocationTimeStamp } });
  const getCurrentPosition = placeAt(TRIESTE);
  app.dispatch(propertyActions.requestNearestProperties());
  await app.until((state) => !state.property.nearestPropertiesFetching);
  // One question is enough, because the precise one succeeds; the less precise one would follow
  // only if it had failed.
  expect(getCurrentPosition).toHaveBeenCalledTimes(questions);
});
