/*
 * Checks that an answer of the wrong kind never overwrites data that the app already holds. Each
 * case signs in and loads a hotel, then lets every later request be answered with the same useless
 * body. After the requests have failed, the state is compared with what was held before.
 */
import { accountActions } from '#/account/account-slice';
import { metaInfoActions } from '#/core/meta-info-slice';
import { guest, openApp } from '#/core/testing';
import { brandActions } from '#/property/brand-slice';
import { propertyActions } from '#/property/property-slice';

let app: ReturnType<typeof openApp>;
afterEach(() => app.close());

// The bodies fail at different points: some aren't JSON at all, while the last two parse well and
// can only be caught by a look at their fields or their kind.
it.each([
  ['a page', '<h1>Back at noon</h1>'],
  ['half a record', '{"device_type":"guest_device","brand":{"info":'],
  ['nothing', ''],
  ['a record of another kind', '{"message":"Back at noon"}'],
  ['a list', '[]'],
])('keeps what it holds when the hotel answers with %s', async (_, body) => {
  app = openApp();
  await app.started();
  app.dispatch(accountActions.requestLogin(guest));
  app.dispatch(propertyActions.propertyGetAllDataRequest({ id: 12 }));
  // Everything must have arrived first, since comparing empty state with empty state would prove
  // nothing.
  const held = await app.until(
    ({ account, property, pairingRoom }) => account.info && property.info && !pairingRoom.pairingFetching,
  );

  // A `Response` made from a body alone has status 200, so the status gives no hint of the
  // trouble.
  app.backend.hotel.fetch = () => new Response(body);
  app.dispatch(metaInfoActions.requestMobileLaunch());
  app.dispatch(brandActions.requestBrandGuestServices());
  app.dispatch(propertyActions.requestPropertyGuestServices({ counter: 0, enablePolling: false }));
  app.dispatch(accountActions.requestUserProfile());
  // Waits for the failures themselves; the old data is there from the start, so checking sooner
  // would pass before any answer came.
  const { account, brand, language, metaInfo, property } = await app.until(
    (state) =>
      state.metaInfo.mobileLaunchError &&
      state.account.userProfileError &&
      state.brand.brandServicesError &&
      !state.property.fetching,
  );
  // `toEqual` compares by content, so a reducer may copy the data but not lose any of it.
  expect([brand.info, brand.presets, brand.guestServices]).toEqual([
    held.brand.info,
    held.brand.presets,
    held.brand.guestServices,
  ]);
  expect(property.guestServices).toEqual(held.property.guestServices);
  expect(account.info).toEqual(held.account.info);
  expect(language.supportedLanguages).toEqual(held.language.supportedLanguages);
  expect(metaInfo.deviceType).toBe('guest_device');
});
