/*
 * Walks through the payment screen as a guest who owes a fee, inside the real navigation and
 * against a test backend. Tests open the screen by deepNavigate, press buttons by their names and
 * send the result of a payment as a push. Signing in and a ready navigation come first, as the
 * screen takes its prices from the account.
 */
import { act, cleanup, fireEvent, render, screen } from '@testing-library/react';
import { Provider } from 'react-redux';
// Read before a test waits for them: on a busy machine that takes longer than a guest would wait.
import '#/profile/UserProfile';
import '#/widgets/web-pages/OpenWebview';
import './MembershipPayment';
import { accountActions } from '#/account/account-slice';
import { config } from '#/core/config';
import { guest, openApp } from '#/core/testing';
import { NavigationRoot } from '#/navigation/NavigationRoot';
import { deepNavigate, getNavigation } from '#/navigation/navigation-service';
import { AlertHost } from '#/platform/touch/alert';

let app: ReturnType<typeof openApp>;
beforeEach(async () => {
  // Store and backend update the screen outside act, and React would otherwise warn about each of
  // those updates.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false);
  app = openApp();
  await app.started();
  app.dispatch(accountActions.requestLogin({ ...guest, email: 'fee@example.com' }));
  await app.until(({ account }) => account.info && account.token);
  render(
    <>
      <NavigationRoot />
      <AlertHost />
    </>,
    { wrapper: ({ children }) => <Provider store={app.store}>{children}</Provider> },
  );
  // deepNavigate in the tests needs a container that is ready, and rendering alone doesn't promise
  // that.
  await vi.waitFor(() => expect(getNavigation()?.isReady()).toBe(true));
});
afterEach(() => {
  cleanup();
  app.close();
});

/**
 * Waits for the button to appear, so a press may directly follow a step that changes the screen.
 */
const press = async (name: RegExp) => fireEvent.click(await screen.findByRole('button', { name }));

it('leads from a payment that failed back to paying, and tells of a page that can’t be had', async () => {
  act(() => deepNavigate('MembershipPayment', { membershipPaymentStatus: 'failed' }));
  await screen.findByText('NOT APPROVED');
  // Prices belong to the stage where the fee is due, and must not show next to the result.
  expect(screen.queryByText(/Registration fee/)).toBeNull();
  await press(/try again/i);
  await screen.findByText('Membership fee € 120');
  expect(screen.getByText('Registration fee € 30')).toBeTruthy();

  // Made only now, so that signing in and opening the screen work and just the request for the
  // link fails.
  app.backend.hotel.troubles.make('error', '/payplus_payment_link');
  await press(/pay now/i);
  await screen.findByText(/Something went wrong/);
  expect(app.state().membership).toMatchObject({ payPlusPaymentFetching: false, membershipPaymentFirstTimeOpen: true });
});

it('leads from a payment that succeeded to the member’s card', async () => {
  act(() => deepNavigate('MembershipPayment'));
  await screen.findByText('Membership fee € 120');
  // The push alters the screen that is already open: its result arrives as the route's parameter
  // and turns "due" into "paid".
  await app.push({ command: 'membership_payment', status: 'success' });
  await screen.findByText('APPROVED');
  await press(/view your profile/i);
  await screen.findByRole('heading', { name: 'Mr. Jonas Brandt' });
});

it('asks for the card anew after a refused one', async () => {
  const { fetch } = app.backend.hotel;
  // Makes the page ready at the first poll, so the test needs no fake clock for the waits in
  // between.
  app.backend.hotel.fetch = (request) =>
    request.url.includes('link_status')
      ? Response.json({ status: 'finish', payment_link: `${config.webUrl}membership_fee` })
      : fetch(request);
  const page = () => getNavigation()?.getCurrentRoute();
  const pay = async () => {
    await press(/pay now/i);
    await vi.waitFor(() => expect(page()?.name).toBe('OpenWebView'));
    // A route's key differs for each screen pushed, even under the same name, so it tells a new
    // page from the old one.
    return page()?.key;
  };
  act(() => deepNavigate('MembershipPayment'));
  const first = await pay();
  await app.push({ command: 'membership_payment', status: 'failed' });
  await press(/try again/i);
  // With the same key the guest would be back on the page that shows the refusal.
  expect(await pay()).not.toBe(first);
});
