/*
 * Checks the booking page's form as a plain function, then runs the whole app to see which address
 * the session is asked from.
 */
import { accountActions } from '#/account/account-slice';
import { openApp } from '#/core/testing';
import { brandActions } from '#/property/brand-slice';
import { bookingForm } from './outside-tokens-worker';

// The chain counts only where the address has no query, a leading '&' is not doubled, and plain
// http gets no form.
it.each([
  ['https://book.example/', 'session=s&chain=9'],
  ['https://book.example/?hotel=12', 'session=s&hotel=12'],
  ['https://book.example/?&hotel=12', 'session=s&hotel=12'],
  ['http://book.example/?hotel=12', undefined],
])('opens %s with the form %s', (address, form) => {
  expect(bookingForm(address, 's', '9')).toBe(form);
});

// Columns: the title, the brand's way of signing in, the hotel's, and the expected path.
it.each([
  ['of the hotel', 'Cendyn', 'SynXis', 'v5/users/synxis_token'],
  ['of its brand, where the hotel names none', 'SynXis', undefined, 'v5/users/synxis_token'],
  ['of the hotel, whatever its brand has', 'SynXis', 'Cendyn', 'v5/bookings/syn_xis_token'],
])('asks for the booking session %s', async (_, ofBrand, ofHotel, path) => {
  const app = openApp();
  await app.started();
  app.dispatch(brandActions.setBrandData({ presets: { app_authentication_type: ofBrand } }));
  // Empty presets, so that the brand's setting has to fill in.
  const presets = ofHotel ? { app_authentication_type: ofHotel } : {};
  app.dispatch(accountActions.requestTokenSynxis({ presets, chainId: '1', propertyId: 12 }));
  // Once the token is in the state, its request has surely been recorded.
  await app.until(({ account }) => account.tokenSynXis);
  expect(app.requests.at(-1)?.path).toContain(path);
  app.close();
});
