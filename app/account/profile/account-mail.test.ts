/*
 * Follows account mails and phone codes from the action to the test hotel and back. A test
 * dispatches a request, waits until the store shows the outcome, then reads the letter that the
 * hotel has sent and uses its link or code. Each test has its own app and hotel, so letters and
 * sessions don't carry over; time is moved by faking the date.
 */
import { accountActions } from '#/account/account-slice';
import { guest, openApp } from '#/core/testing';
import { brandActions } from '#/property/brand-slice';

let app: ReturnType<typeof openApp>;
beforeEach(async () => {
  app = openApp();
  await app.started();
});
// The real clock comes back even after a test that has moved the date, so the next one doesn't
// start in the future.
afterEach(() => {
  vi.useRealTimers();
  app.close();
});

/**
 * Mails and phone codes both end up here: a mail carries a link, a code is the letter's text.
 */
const letters = () => app.backend.hotel.post.letters;
/**
 * Only the date is faked, so timers still run and waiting for the store still works. The extra
 * millisecond steps past a limit: one minute moves the clock by 60,001 ms. A second call counts
 * from the moved clock, so 1 and then 10 make eleven minutes.
 */
const minutesLater = (minutes: number) =>
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + minutes * 60_000 + 1 });

it.each([
  ['Cendyn', 'authentication_type=cendyn'],
  ['DEZ', 'authentication_type=dez'],
  [undefined, 'device_uid='],
])('mails the way to a new password (%s)', async (app_authentication_type, asked) => {
  app.dispatch(brandActions.setBrandData({ presets: { app_authentication_type } }));
  app.dispatch(accountActions.requestForgotPassword({ email: 'Guest@example.com ' }));
  await app.until(({ account }) => account.forgotPasswordPayload?.status);
  const { path } = app.requests.at(-1) ?? {};
  expect(path).toContain(asked);
  // The row without a type looks for device_uid, which every such request carries; this line is
  // what proves that the type is left out.
  expect(path?.includes('authentication_type')).toBe(Boolean(app_authentication_type));

  const link = `http://hotel${letters()[0]?.link?.path}`;
  // Posts the form to the hotel directly, as the page behind the link would, without going through
  // the app.
  const choose = (password: string) =>
    app.backend.hotel.fetch(
      new Request(link, { method: 'POST', body: new URLSearchParams({ password, again: password }) }),
    );
  // A refused password must not use the link up, as the next line succeeds with the same one.
  expect(await (await choose('weak')).text()).toContain('role="alert"');
  expect(await (await choose('Lost-2027')).text()).toContain('is changed');
  // The link works once.
  expect((await choose('Theirs-2027')).status).toBe(404);
  expect(app.backend.hotel.sessions.byMail('guest@example.com')?.password).toBe('Lost-2027');
});

it('says why no mail was sent', async () => {
  app.dispatch(accountActions.requestForgotPassword({ email: 'nobody@example.com' }));
  const { account } = await app.until((state) => state.account.forgotPasswordError);
  expect(account).toMatchObject({
    forgotPasswordError: 'We know nobody with this e-mail address.',
    forgotPasswordFetching: false,
  });
});

describe('a code to a phone', () => {
  const phone = { phone: '691234567', phone_country_code: 39 };
  beforeEach(async () => {
    await app.signIn();
  });

  async function ask(number = phone) {
    app.dispatch(accountActions.resetMobileOtpVerifyPayload());
    app.dispatch(accountActions.requestMobileOtp(number));
    // Waits for the flag to be down, so the request must have raised it by the time dispatch
    // returns; otherwise an old outcome would be read.
    const { account } = await app.until((state) => !state.account.mobileOtpFetching);
    return account.mobileOtpError ?? 'sent';
  }

  async function verify(code = '') {
    app.dispatch(accountActions.requestMobileOtpVerify({ ...phone, phone_verification_code: code }));
    const { account } = await app.until((state) => !state.account.mobileOtpVerifyFetching);
    return account.mobileOtpVerifyError ?? 'right';
  }

  it('proves whose it is', async () => {
    expect(await ask()).toBe('sent');
    expect(await verify('nonsense')).toBe('This code is wrong.');
    expect(await verify(letters()[0]?.text)).toBe('right');
    const verified = { phone: phone.phone, phone_country_code: '+39', phone_verified: true };
    // The number is checked on both sides, in the app's state and in the hotel's record. The
    // country code goes out as the number 39 and comes back as '+39'.
    expect(app.state().account.info).toMatchObject(verified);
    expect(app.backend.hotel.sessions.byMail(guest.email)?.info).toMatchObject(verified);
  });

  it('is sent once a minute, to numbers that exist', async () => {
    // A refused number doesn't start the minute's wait: the next request is sent at once, and only
    // the one after it has to wait.
    expect(await ask({ ...phone, phone: '12' })).toBe('This phone number doesn’t exist.');
    expect(await ask()).toBe('sent');
    expect(await ask()).toMatch(/wait a moment/);
    minutesLater(1);
    expect(await ask()).toBe('sent');
  });

  it('runs out after a while, and after too many guesses', async () => {
    await ask();
    const code = letters()[0]?.text;
    // After five wrong guesses even the right code is refused. The minute that follows allows a
    // new code, which then runs out by age alone.
    for (const _ of Array(5)) await verify('nonsense');
    expect(await verify(code)).toMatch(/expired/);
    minutesLater(1);
    await ask();
    minutesLater(10);
    expect(await verify(letters()[0]?.text)).toMatch(/expired/);
  });

  it('counts as sent only when the hotel says so', async () => {
    // First the hotel can't be reached, then it can be but answers with trouble. Neither may read
    // as sent.
    app.backend.isOpen = false;
    expect(await ask()).toMatch(/not connected/);
    app.backend.isOpen = true;
    app.backend.hotel.troubles.make('page');
    expect(await ask()).toMatch(/went wrong/);
  });
});
