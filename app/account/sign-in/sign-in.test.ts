/*
 * Runs sign-in, token renewal and sign-out through a whole app joined to a simulated hotel
 * backend. A test dispatches an action, waits with `app.until` or `vi.waitFor` for what should
 * follow, then looks at the app's state, its recorded requests or the hotel's own records. The
 * tests share one `app` variable, filled anew before each of them. Where work hangs on a timer or
 * on a token's age, a test fakes the clock and has to move it itself.
 */
import { accountActions, INITIAL_STATE } from '#/account/account-slice';
import { getDeviceUIDForCore } from '#/core/launch/device-identity';
import { metaInfoActions } from '#/core/meta-info-slice';
import { guest, openApp, staff } from '#/core/testing';
import { existLanguage } from '#/i18n/exist-language';
import { languageActions } from '#/i18n/language-slice';
import { getCurrentLanguage, switchLanguage } from '#/i18n/translate';
import { getDeviceKey } from '#/platform/device/device';
import { facebook } from '#/platform/kits/social-sign-in';
import { brandActions } from '#/property/brand-slice';
import { vouchFor } from '../../../sandbox/loyalty';

/**
 * One sign-out test closes this app and opens another in its place. The helpers below read the
 * variable when they are called, so they follow the change, and the closing step reaches the
 * newest app.
 */
let app: ReturnType<typeof openApp>;
beforeEach(async () => {
  app = openApp();
  await app.started();
});
afterEach(() => {
  // Spies and faked clocks outlive a test unless they are undone, and the next test would then
  // start with them.
  vi.restoreAllMocks();
  vi.useRealTimers();
  app.close();
});

/**
 * Waits for the user and the token together, since either may arrive before the other. It resolves
 * with the whole state, not with the value of the condition.
 */
const signedIn = () => app.until(({ account }) => account.info && account.token);

async function signIn(as = guest as typeof guest | typeof staff) {
  app.dispatch(accountActions.requestLogin(as));
  return (await signedIn()).account;
}

/**
 * Any part of a path will do, so 'auto_login' finds its requests whatever stands before it.
 * Attempts made while the network is shut are counted too.
 */
const requestsTo = (path: string) => app.requests.filter((request) => request.path.includes(path));

describe('signing in', () => {
  // The rows end at different people, 1001 and 2001, so neither can pass with the other's user.
  it.each([
    ['by e-mail address', accountActions.requestLogin(guest), 1001],
    ['by PIN', accountActions.requestPincodeLogin({ provider: 'pincode', pinCode: '246810' }), 2001],
  ])('%s gives the token and the user', async (_, action, id) => {
    app.dispatch(action);
    const { account } = await signedIn();
    // The bare token and the one inside the kept token record have to agree. `signedIn` has
    // already made sure that there is a token, so two missing values can't pass as equal.
    expect(account).toMatchObject({ info: { id }, token: account.userTokenData?.access_token, loginError: null });
  });

  // The first column also steers the test: 'no network', 'server' and 'profile' choose which fault
  // is made, so rewording a title can switch its fault off. Three of the rows sign in with correct
  // details and fail by that fault alone.
  it.each([
    ['a wrong password', { ...guest, password: 'guess' }, 'Wrong e-mail address or password.'],
    ['an unconfirmed address', { ...guest, email: 'new@example.com' }, 'Please verify your email before logging in'],
    ['no network', guest, 'Your phone is not connected to the internet. Please check your connection and try again.'],
    ['a fault of the server', guest, 'Something went wrong, please try again.'],
    ['a failed look at the profile', guest, 'Something went wrong, please try again.'],
    [
      'Facebook in an app without it',
      { provider: 'facebook' as const },
      'Signing in with Facebook is not set up in this app. Please choose another way.',
    ],
  ])('%s ends with a text that helps, and nobody signed in', async (why, loginAction, loginError) => {
    // Staff sign in first so that there is a user and a token to lose. The two nulls at the end
    // then show that a failed attempt removes the earlier person as well.
    await signIn(staff);
    if (why === 'no network') app.backend.isOpen = false;
    if (why.includes('server')) app.backend.hotel.troubles.make('error', '/oauth/token');
    if (why.includes('profile')) app.backend.hotel.troubles.make('error', '/users/profile');
    app.dispatch(accountActions.requestLogin(loginAction));
    const { account } = await app.until((state) => state.account.loginError);
    expect(account).toMatchObject({ loginError, loginFetching: false, info: null, token: null });
  });
});

it('is refused in the language that the guest reads', async () => {
  // The refusal is the one for a wrong password in the table above, yet its Arabic wording is
  // expected: `loginError` holds the finished text and not a key to be translated later.
  app.dispatch(languageActions.setLanguageComplete('ar'));
  app.dispatch(accountActions.requestLogin({ ...guest, password: 'guess' }));
  const { account } = await app.until((state) => state.account.loginError);
  expect(account.loginError).toBe('البريد الإلكتروني أو كلمة المرور غير صحيحة.');
});

it('renews a token once, however many ask for it at the same time', async () => {
  const { token } = await signIn();
  // 7,200,000 ms is two hours, enough for the token to count as run out. Only `Date` is faked, so
  // requests and waits go on in real time.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 7_200_000 });
  // Ten requests leave in one go, with no await between them, so no answer can come back before
  // the last has been dispatched. That is what makes them compete for the renewal.
  for (const ask of [
    accountActions.requestUserProfile(),
    accountActions.requestMyHistory(),
    accountActions.requestUserHistories(1),
    accountActions.requestWebToken(),
    accountActions.requestTokenSynxis({ chainId: '1', propertyId: 12 }),
    languageActions.requestGetLanguage(),
    metaInfoActions.requestMobileLaunch(),
    metaInfoActions.popupMessageRequest({ messageId: 1 }),
    metaInfoActions.checkDeviceStatusRequest('launch'),
    metaInfoActions.checkDeviceDataRequest(),
  ]) {
    app.dispatch(ask);
  }
  // These two results show that requests which had to wait for the new token were carried on
  // afterwards.
  const { account } = await app.until((state) => state.account.webToken && state.account.userHistoriesPayload);
  // The sign-in used the same path, so the body has to tell a renewal from it.
  expect(requestsTo('/oauth/token').filter(({ body }) => body.includes('"refresh_token"'))).toHaveLength(1);
  expect(account.token).not.toBe(token);
  expect(account.info?.id).toBe(1001);
});

it('speaks the account’s language, as the hotel then does', async () => {
  // Starting in French means that 'en' can only come from the sign-in. The language may change a
  // little after the user has arrived, hence the wait.
  await switchLanguage('fr');
  await signIn(staff);
  await vi.waitFor(() => expect(getCurrentLanguage()).toBe('en'));
});

it('goes on in the device’s language where the account’s is written the other way round', async () => {
  const person = app.backend.hotel.sessions.byMail(guest.email);
  // Arabic runs from right to left, the app's current English from left to right. The language is
  // changed at the hotel before the sign-in, so it arrives with the account, and 'en' has to stay.
  if (person) person.info.language = 'ar';
  await signIn();
  expect(existLanguage()).toBe('en');
});

it('never renews an earlier user’s token after a failed sign-in', async () => {
  await signIn(staff);
  app.dispatch(accountActions.requestLogin({ ...guest, password: 'guess' }));
  await app.until(({ account }) => account.loginError);
  // Two hours on, the staff token would be due for renewal if it were still kept somewhere. The
  // expected error shows that the refused guest sign-in left none to renew.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.now() + 7_200_000 });
  app.dispatch(accountActions.refreshUserToken());
  const { account } = await app.until((state) => state.account.refreshUserTokenError);
  expect(account).toMatchObject({ token: null, refreshUserTokenError: 'no need to refresh the token' });
});

it('leaves nothing of a person who signs out, whatever fails on the way', async () => {
  const { token } = await signIn();
  app.dispatch(accountActions.requestMyHistory());
  // Puts the name in a second place besides the user's record, so that clearing the user alone
  // isn't enough to pass.
  app.dispatch(accountActions.keepFirstLastName({ firstName: 'Elena' }));
  // Signing out also ends the Facebook session. Its failure, made here once, must not keep the
  // steps after it from running.
  vi.spyOn(facebook, 'logOut').mockRejectedValueOnce(new Error('no kit'));
  // Still on its way when the person leaves.
  app.dispatch(accountActions.requestUserProfile());
  app.dispatch(accountActions.requestLogout());
  await app.until(({ account }) => !account.info);
  // A second request with nobody signed in any more must not disturb what the first is still
  // doing.
  app.dispatch(accountActions.requestLogout());

  // The state loses the user first, while the backend and the storage follow in their own time, so
  // both are waited for. The checks on the state come last, when a late profile answer has had
  // time to do harm.
  await vi.waitFor(() => expect(app.backend.hotel.sessions.find(token)).toBeUndefined());
  await vi.waitFor(() => expect(JSON.stringify(localStorage)).not.toMatch(/Elena|guest@example.com/));
  expect(JSON.stringify(app.state())).not.toMatch(/Elena|guest@example.com/);
  expect(JSON.stringify(app.state())).not.toContain(token);
});

it.each([
  ['nobody signs in', false],
  ['somebody signs in at once', true],
])('takes the last steps of signing out only if %s', async (_, isFollowed) => {
  // The app from `beforeEach` has no push subscription. This one starts with a kept one, so that
  // signing out has something to end.
  app.close();
  app = openApp({ pushNotifications: { lastSubscribeUser: 'mobile_user_2001' } });
  await app.started();
  await signIn(staff);
  // Faked only after the sign-in, so that the timer started by the sign-out stands still until the
  // test moves it. That leaves room to sign somebody in before the last steps are due.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  app.dispatch(accountActions.requestLogout());
  await app.until(({ account }) => !account.info);
  await vi.waitFor(() => expect(requestsTo('oauth/revoke')).toHaveLength(1));
  if (isFollowed) await signIn();

  // Watching starts just before the clock moves, so only what the timer sets off is counted: one
  // unsubscription after five seconds if nobody came, none if the guest is already in.
  const dispatch = vi.spyOn(app.store, 'dispatch');
  await vi.advanceTimersByTimeAsync(5000);
  const unsubscribed = dispatch.mock.calls.filter(([{ type }]) => type === 'REQUEST_UNSUBSCRIBE_PUSHER');
  expect(unsubscribed).toHaveLength(isFollowed ? 0 : 1);
});

describe('with a loyalty account', () => {
  const pass = (milliseconds: number) => vi.advanceTimersByTimeAsync(milliseconds);
  beforeEach(() => {
    // `Date` is faked along with the timers so that both move together as `pass` advances them.
    vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout', 'Date'] });
  });

  it('the user arrives once the backend has done its work', async () => {
    app.dispatch(accountActions.requestBackgroundLogin(guest));
    await app.until(({ account }) => account.backgroundLoginSuccess);
    // Kept as a promise and not awaited yet: the polls that bring the user come only as the loop
    // below moves the clock.
    const user = signedIn();
    // `waitFor` calls this again while the expectation throws, so each try moves the clock by
    // another five seconds until the user is there.
    await vi.waitFor(async () => {
      await pass(5000);
      expect(app.state().account.info?.id).toBe(1001);
    });
    expect((await user).account.backgroundLoginFetching).toBe(false);
    // The user comes with the second look at the result, and no further look may follow.
    expect(requestsTo('auto_login')).toHaveLength(2);
  });

  it('goes on with the profile that was chosen among several', async () => {
    const member = { provider: 'email', email: 'member@example.com', password: 'Guest-2027' } as const;
    app.dispatch(accountActions.requestBackgroundLogin({ ...member, profileId: 70011 }));
    const user = signedIn();
    await vi.waitFor(async () => {
      await pass(5000);
      expect(app.state().account.info).toBeTruthy();
    });
    // The profile goes out as the number 70011 and comes back in the account as text.
    expect((await user).account.info?.user_loyalty?.extra_data?.profile_id).toBe('70011');
  });

  it('Apple’s word is joined to it once, by its password', async () => {
    const type = 'app_authentication_type';
    // This preset makes the Apple sign-in go by a job and polling. It is set in the app and in the
    // hotel's answer alike, so that brand data fetched later carries the same value.
    app.dispatch(brandActions.setBrandData({ presets: { [type]: 'DEZ' } }));
    app.backend.hotel.changes = { presets: { [type]: 'DEZ' }, timestamp: 2 };
    const byApple = accountActions.requestJobId({
      provider: 'apple',
      identityToken: vouchFor({ id: 'apple-1', email: guest.email }),
    });
    // Five seconds a try is more than the three seconds between two polls, so every try gives a
    // waiting poll the time to run.
    const pollFor = (isReached: () => unknown) =>
      vi.waitFor(async () => {
        await pass(5000);
        expect(isReached()).toBeTruthy();
      });
    app.dispatch(byApple);
    await pollFor(() => app.state().account.socialLoginPayload);
    expect(app.state().account.socialLoginPayload).toMatchObject({ account_status: 'email_exist', email: guest.email });

    // The first round ended with 'email_exist'. Giving the account's password along with the
    // provider joins the two.
    app.dispatch(accountActions.requestBackgroundLogin({ ...guest, provider: 'apple' }));
    await pollFor(() => app.state().account.info);
    app.dispatch(accountActions.requestLogout());
    await pollFor(() => !app.state().account.info);
    // The very same action as at first, now without a password, has to lead straight to user 1001.
    // The sign-out before it makes sure that this user isn't left from the joining.
    app.dispatch(byApple);
    await pollFor(() => app.state().account.info?.id === 1001);
  });

  it('a refusal ends it, though an earlier sign-in had gone well', async () => {
    app.dispatch(accountActions.requestBackgroundLogin(guest));
    await app.until(({ account }) => account.backgroundLoginSuccess);
    // The first sign-in has succeeded but its poll still stands on the faked clock. The refusal
    // has to cancel that poll, so a whole minute passes without one 'auto_login' request.
    app.dispatch(accountActions.requestBackgroundLogin({ ...guest, password: 'guess' }));
    await app.until(({ account }) => account.loginError);
    await pass(60_000);
    expect(requestsTo('auto_login')).toHaveLength(0);
    expect(app.state().account.backgroundLoginFetching).toBe(false);
  });
});

it('signs an in-room tablet’s guest out at check-out, also without a network', async () => {
  app.dispatch(metaInfoActions.mobileLaunchSuccess({ device_type: 'fixed_device' }));
  await signIn();
  // Shut before the check-out is reported, so the sign-out has to work without an answer from the
  // backend.
  app.backend.isOpen = false;
  app.dispatch(accountActions.requestGetUser({ status: 'check_out' }));
  const { account } = await app.until((state) => !state.account.info);
  expect(account).toMatchObject({ ...INITIAL_STATE });
});

it('tells the backend of a sign-out as soon as it can be reached', async () => {
  const { token } = await signIn();
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  app.backend.isOpen = false;
  app.dispatch(accountActions.requestLogout());
  // Checked with no await after the dispatch: the person is gone from the state at once, whatever
  // the network does.
  expect(app.state().account).toMatchObject(INITIAL_STATE);
  // `toMatchObject` overlooks keys that `INITIAL_STATE` lacks, so a user left behind has to be
  // looked for by name.
  expect(app.state().account.info).toBeUndefined();
  await vi.waitFor(() => expect(requestsTo('oauth/revoke')).toHaveLength(1));
  // The attempt was made and failed, so the hotel still knows the token. Only a later attempt can
  // end that session.
  expect(app.backend.hotel.sessions.find(token)).toBeDefined();

  app.backend.isOpen = true;
  await vi.waitFor(async () => {
    // Each try moves the clock by a minute, until the waiting attempt is made again and gets
    // through.
    await vi.advanceTimersByTimeAsync(60_000);
    expect(app.backend.hotel.sessions.find(token)).toBeUndefined();
  });
});

// The keys are functions because the real one has to be asked for while the test runs, not when
// the table is built.
it.each([
  ['the guest of its room', () => getDeviceKey(), 1001],
  ['nobody where another device uses its name', async () => 'guess', undefined],
])('gives a tablet %s', async (_, keyOf, id) => {
  const { sessions, tablets } = app.backend.hotel;
  const elena = sessions.people.find(({ info }) => info.id === 1001);
  // Both rows register this device's own identity, and only the key differs. With 'guess' the
  // tablet must get nobody, although a guest is checked in to room 345.
  tablets.put({ uid: await getDeviceUIDForCore(), key: await keyOf(), roomId: 345 });
  if (elena) tablets.checkIn(345, elena);
  app.dispatch(metaInfoActions.mobileLaunchSuccess({ device_type: 'fixed_device' }));
  app.dispatch(accountActions.requestGetUser({ counter: 2 }));
  // With no user to wait for, the end of the fetching is the only sign that the answer has come.
  await app.until(({ account }) => (id ? account.info : !account.loginFetching));
  expect(app.state().account.info?.id).toBe(id);
});

it('takes a new guest from the sign-up to the first sign-in', async () => {
  const noa = { first_name: 'Noa', last_name: 'Berg', email: 'noa@example.com', password: 'Secret-2027' };
  app.dispatch(accountActions.requestSignUp({ ...noa, confirm_password: noa.password }));
  await app.until(({ account }) => account.signUpComplete);
  const person = app.backend.hotel.sessions.people.at(-1);
  expect(person?.info).toMatchObject({ first_name: 'Noa', avatar: { url: expect.stringMatching(/^data:image\/png/) } });

  const asNoa = { provider: 'email', email: noa.email, password: noa.password } as const;
  app.dispatch(accountActions.requestLogin(asNoa));
  // The address isn't confirmed yet, so the right password is refused too. The same details
  // succeed at the end, once the link has been opened.
  await app.until(({ account }) => account.loginError);
  app.dispatch(accountActions.requestResentConfirmation({ email: noa.email }));
  await app.until(({ account }) => account.resentConfirmationPayload?.status);

  const [letter] = app.backend.hotel.post.letters;
  // Opens the letter's link at the hotel directly, outside the app, as a mail program would. The
  // app learns of it only by signing in again.
  await app.backend.hotel.fetch(new Request(`http://hotel${letter?.link?.path}`));
  app.dispatch(accountActions.requestLogin(asNoa));
  expect((await signedIn()).account.info).toMatchObject({ first_name: 'Noa', email_verified: true });
});
