/*
 * Starts the whole app against a backend and checks what a launch requests, what it leaves in the
 * state and what it keeps on the device. Most tests open the app, await `started()`, and then open
 * it again on the state they pass or on what was left in storage. `app` holds the one running now,
 * so a test that opens a second must close the first itself.
 */
import { accountActions } from '#/account/account-slice';
import { metaInfoActions } from '#/core/meta-info-slice';
import { flushKeptState } from '#/core/state/persistence';
import { openApp } from '#/core/testing';
import { languageActions } from '#/i18n/language-slice';
import { getCurrentLanguage, switchLanguage, translate } from '#/i18n/translate';
import { sealedStorage } from '#/platform/storage';
import { propertyActions } from '#/property/property-slice';
import { serveInProcess } from '../../../sandbox/in-process';
import { startupActions } from './startup-slice';

// Only `exitApp` is replaced; the rest of the module stays real.
vi.mock('#/platform/app-life', async (original) => ({ ...(await original<object>()), exitApp() {} }));

let app: ReturnType<typeof openApp>;
// The language lives outside the app's store, so closing the app doesn't reset it and the next
// test would begin in the last one's.
afterEach(async () => {
  app.close();
  vi.restoreAllMocks();
  await switchLanguage('en');
});

/**
 * The paths without their queries: '/api/oauth/token?x=1' becomes '/api/oauth/token'.
 */
const paths = () => app.requests.map(({ path }) => path.split('?')[0]);

it('fetches everything on a new device before the first screen', async () => {
  app = openApp();
  const { brand, language, metaInfo } = await app.started();
  expect(brand.info?.name).toBe('Solvera Hotels');
  expect(Object.keys(language.supportedLanguages ?? {})).toEqual(['en', 'fr', 'ar']);
  expect(metaInfo).toMatchObject({ mobileLaunchFetching: false, deviceType: 'guest_device' });
  // Several requests need the app's token at the start, yet it may be fetched only once.
  expect(paths().filter((path) => path === '/api/oauth/token')).toHaveLength(1);
});

it('starts on what it kept when the hotel has nothing newer, in the language chosen last time', async () => {
  app = openApp();
  const { brand, language } = await app.started();
  app.close();

  // The brand and the languages of the first run are passed in as kept state, with French as the
  // last choice.
  app = openApp({ brand, language: { ...language, currentLanguage: 'fr' } });
  // The screens don't wait for what was kept.
  app.dispatch(startupActions.startup());
  await app.started();
  expect(getCurrentLanguage()).toBe('fr');
  // The list is exact: no launch request follows the status check, and the extra `startup` above
  // brings no second check.
  expect(paths()).toEqual(['/api/oauth/token', '/api/v5/mobile/check_device_status']);
});

it.each([
  ['restarted for it', () => [languageActions.requestRestartInLanguage('fr')]],
  ['didn’t', () => [languageActions.requestSetLanguage('fr'), propertyActions.requestPropertyGuestServices()]],
])('brings the hotel’s own texts in a language chosen without a network, whether it %s', async (_, choose) => {
  app = openApp({ property: { info: { id: 12 } } });
  await app.started();
  // Closed only after the first start, so the choice of language is the first thing to go
  // unanswered.
  app.backend.isOpen = false;
  for (const action of choose()) app.dispatch(action);
  // Both must hold before the app is closed: the debt is noted and the launch has failed.
  // Otherwise the next start could succeed for another reason.
  await app.until(({ language, metaInfo }) => language.owesHotelTexts && metaInfo.mobileLaunchError);
  await flushKeptState();
  app.close();

  app = openApp('as left');
  // The word appears only in the French texts. `JSON.stringify` gives undefined while there are no
  // services, hence the `?.`.
  await app.until(({ property }) => JSON.stringify(property.guestServices)?.includes('Lumières'));
  expect(app.state().language.owesHotelTexts).toBe(false);
});

it('opens its screens without a network, and says why', async () => {
  app = openApp();
  app.backend.isOpen = false;
  const { metaInfo } = await app.started();
  expect(metaInfo.mobileLaunchError).toBe('NETWORK_ERROR');
});

it('never wakes up busy, writes only what has changed, and forgets state of another layout', async () => {
  app = openApp();
  await app.started();
  // These two leave a busy flag and an error behind, which the next start must not show; the
  // screen's name is there to prove that the slice really was kept.
  app.dispatch(metaInfoActions.requestRestartApp());
  app.dispatch(metaInfoActions.mobileLaunchFailure('NETWORK_ERROR'));
  app.dispatch(metaInfoActions.setScreenName('main-lobby'));
  await flushKeptState();
  app.close();

  // Spied on only after the first app has flushed and closed, so that its writes don't count.
  const write = vi.spyOn(sealedStorage, 'set');
  // The second app gets the same hotel, so the brand's data is unchanged and has no reason to be
  // written again.
  app = openApp('as left', serveInProcess(app.backend.hotel));
  await app.started();
  expect(app.state().metaInfo).toMatchObject({ restartAppFetching: false, onScreenName: 'main-lobby' });
  expect(app.state().metaInfo.mobileLaunchError).toBeUndefined();
  await flushKeptState();
  const written = write.mock.calls.map(([key]) => key);
  expect(written).toContain('primary.metaInfo');
  expect(written).not.toContain('primary.brand');
  app.close();

  // Any stored version but the current one makes the app drop what it kept; the start then writes
  // its own.
  localStorage.setItem('reducerVersion', '3.0');
  app = openApp('as left');
  await app.started();
  expect(app.state().metaInfo.onScreenName).toBeUndefined();
  expect(localStorage.getItem('reducerVersion')).toBe('3.1');
});

/** The device's storage doesn't give the account back the next times it is asked. */
function lockAccount(times: number) {
  // The real method is held before the spy replaces it, so that other keys still get their
  // answers.
  const get = sealedStorage.get;
  let locked = times;
  const look = vi.spyOn(sealedStorage, 'get').mockImplementation(async (key) => {
    // With `times` at 2 the first two reads of the account throw and the third succeeds. Infinity
    // minus one is still Infinity, so that lock holds until it is lifted.
    if (key === 'primary.account' && locked-- > 0) throw new Error('The key store is locked');
    return get(key);
  });
  return () => look.mockRestore();
}

const held = { account: { token: 'held', info: { id: 1001, first_name: 'Elena' } } };

/**
 * Flushes before closing, so that whatever the running app would write has reached the storage
 * when the next one reads it.
 */
async function startAgain() {
  await flushKeptState();
  app.close();
  app = openApp('as left');
  return (await app.started()).account;
}

it('asks again for what the storage doesn’t give at once', async () => {
  const unlock = lockAccount(2);
  app = openApp(held);
  expect((await app.started()).account.info?.id).toBe(1001);
  unlock();
});

it('leaves what it can’t read to the next start, unless somebody signs in', async () => {
  const unlock = lockAccount(Number.POSITIVE_INFINITY);
  app = openApp(held);
  expect((await app.started()).account.info ?? null).toBeNull();
  app.dispatch(metaInfoActions.setScreenName('main-lobby'));
  // Changes the account while its stored form is unread. This must not overwrite that form, which
  // is what Elena's return after `unlock` proves.
  app.dispatch(accountActions.setCountPincode(2));
  expect((await startAgain()).info ?? null).toBeNull();
  app.dispatch(accountActions.setCountPincode(3));
  unlock();
  expect((await startAgain()).info?.first_name).toBe('Elena');

  const lock = lockAccount(Number.POSITIVE_INFINITY);
  await startAgain();
  // A sign-in gives the account a new owner, so now it must replace the unread one. `lock` holds
  // the function that lifts the lock.
  app.dispatch(accountActions.userProfileSuccess({ id: 1002, first_name: 'Marco' }));
  lock();
  expect((await startAgain()).info?.first_name).toBe('Marco');
});

it.each([
  ['an app token', {}],
  ['every token', { account: { token: 'forgotten too' } }],
])('comes to its data when the hotel refuses %s before its time', async (_case, kept) => {
  // By its own times this token is good for another 7200 seconds, so only the backend's refusal
  // can show that it is useless.
  const stale = { access_token: 'forgotten', created_at: Math.floor(Date.now() / 1000), expires_in: 7200 };
  app = openApp({ metaInfo: { appTokenData: stale }, ...kept });
  const { brand, metaInfo } = await app.started();
  expect(brand.info?.name).toBe('Solvera Hotels');
  expect(metaInfo.appTokenData?.access_token).not.toBe('forgotten');
});

it('keeps an unusable language code from silencing every text', async () => {
  app = openApp();
  // 'xx' has no texts and must not take the place of a language that works; 'fr-CA' must come down
  // to 'fr'.
  await switchLanguage('xx');
  await switchLanguage('fr-CA');
  expect([getCurrentLanguage(), translate('CANCEL')]).toEqual(['fr', 'Annuler']);
});
