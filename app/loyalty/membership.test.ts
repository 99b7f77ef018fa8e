/*
 * Drives the membership worker through a whole app with a test backend, without any screens. Each
 * test signs someone in with openAs, dispatches a request and then reads the membership state and
 * the requests that were sent. Payment tests run on a partly faked clock, so the seconds between
 * two polls cost no real time.
 */
import { accountActions } from '#/account/account-slice';
import { guest, openApp, staff } from '#/core/testing';
import { membershipActions } from './membership-slice';

/**
 * Replaced by each openAs and closed after each test, so every test has to call openAs before it
 * touches this.
 */
let app: ReturnType<typeof openApp>;
afterEach(() => {
  // Real timers come back first, so that closing the app doesn't depend on a clock nobody moves
  // any more.
  vi.useRealTimers();
  app.close();
});

async function openAs(person: typeof guest | typeof staff | { provider: 'email'; email: string; password: string }) {
  app = openApp();
  await app.started();
  app.dispatch(accountActions.requestLogin(person));
  // Login is asynchronous, and the payment reads the account's membership, so tests go on only
  // once both the account and its token are there.
  await app.until(({ account }) => account.info && account.token);
}
/**
 * The email decides whether there is a fee: the plain guest is told that there is none to pay.
 */
const paying = { ...guest, email: 'fee@example.com' };
const asked = (path: string) => app.requests.filter((request) => request.path.includes(path));

describe('paying the fee', () => {
  const pay = () => app.dispatch(membershipActions.requestPayPlusPayment());
  const isOver = () => expect(app.state().membership.payPlusPaymentFetching).toBe(false);

  /** Pays while the clock runs a second at each look. */
  async function payInTime() {
    // Only the two timeout functions are faked. Promises and the test backend keep running by
    // themselves between the looks.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
    pay();
    const look = () => {
      // Moves the clock before looking. The worker waits 3000 ms between polls, so about three
      // looks bring the next one.
      vi.advanceTimersByTime(1000);
      isOver();
    };
    await vi.waitFor(look, { interval: 2 });
    return app.state().membership;
  }

  it('leads to the page to pay on once that is ready', async () => {
    await openAs(paying);
    const membership = await payInTime();
    expect(membership.payPlusPaymentStatusPayload?.payment_link).toMatch(/^http.*membership_fee/);
    // The first answer still said "fetching", and the second one, a wait later, brought the link.
    expect(asked('payplus_payment_link_status')).toHaveLength(2);
  });

  // The last column is the number of status requests: five where the page stays "fetching", one
  // where the first answer already settles it.
  it.each([
    ['the page is never ready', { status: 'fetching' }, 5],
    ['the page isn’t on the web', { status: 'finish', payment_link: 'data:text/html,<b>card</b>' }, 1],
    ['the answer is unknown', { status: 'lost' }, 1],
    ['the service has a fault', { error: 'Out of order' }, 1],
  ])('ends with a failure when %s', async (_, answer, rounds) => {
    await openAs(paying);
    // Kept before it is replaced, since the replacement passes every request but the status one on
    // to it.
    const { fetch } = app.backend.hotel;
    app.backend.hotel.fetch = (request) =>
      request.url.includes('link_status') ? Response.json(answer) : fetch(request);
    const membership = await payInTime();
    expect(membership).toMatchObject({ payPlusPaymentStatusFetching: false, payPlusPaymentStatusPayload: null });
    expect(membership.payPlusPaymentStatusError).toBeTruthy();
    expect(asked('payplus_payment_link_status')).toHaveLength(rounds);
  });

  it('is refused to whoever owes nothing', async () => {
    await openAs(guest);
    pay();
    // No clock is needed here: the refusal comes with the first request, before any polling.
    await vi.waitFor(isOver);
    expect(app.state().membership.payPlusPaymentError).toBe('There is no fee to pay.');
  });
});

describe('a member’s visit', () => {
  // Waits for a strict false, so a flag that was never set doesn't pass for a finished lookup.
  const looked = () => app.until(({ membership }) => membership.membershipScannerFetching === false);

  it('shows staff whose card it is, and keeps nothing of it on the device', async () => {
    await openAs(staff);
    app.dispatch(membershipActions.requestMembershipScanner({ membershipId: 'SC-2041-7783' }));
    expect((await looked()).membership.membershipScannerPayload).toMatchObject({ first_name: 'Amina' });
    // Looks through all stored values, so it also notices the name inside a larger saved piece of
    // state.
    expect(Object.values(localStorage).join()).not.toMatch(/Amina/);
    app.dispatch(membershipActions.resetMembershipFetching());
    expect(app.state().membership.membershipScannerPayload).toBeNull();
  });

  // Both refusals come from the backend, and its own words reach the state as the reason.
  it.each([
    ['an unknown code', staff, 'SC-0', 'Membership not found'],
    ['a guest', guest, 'SC-2041-7783', 'Only staff can look up a member'],
  ])('is refused for %s', async (_, person, membershipId, reason) => {
    await openAs(person);
    app.dispatch(membershipActions.requestMembershipScanner({ membershipId }));
    const { membership } = await looked();
    expect(membership).toMatchObject({ membershipScannerError: reason, membershipScannerPayload: null });
  });
});
