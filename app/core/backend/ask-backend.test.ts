/*
 * Runs the whole app against a pretend hotel to check what `askBackend` does when a token is
 * refused before its time. Each test gets a started app of its own, spoils or revokes a token,
 * sends requests and waits for the state to settle. The log of requests then shows how often a
 * token was asked for, and the mocked alert shows what the person was told.
 */
import { accountActions } from '#/account/account-slice';
import { featureActions } from '#/core/state/feature-actions';
import { guest, openApp, staff } from '#/core/testing';
import { languageActions } from '#/i18n/language-slice';
import { showAlert } from '#/platform/touch/alert';
import { brandActions } from '#/property/brand-slice';
import { propertyActions } from '#/property/property-slice';

// Only `showAlert` is replaced; the module's other exports stay real because the app under test
// uses them too.
vi.mock('#/platform/touch/alert', async (original) => ({ ...(await original<object>()), showAlert: vi.fn() }));

let app: ReturnType<typeof openApp>;
beforeEach(async () => {
  // The mock is shared by the whole module, so calls from an earlier test would otherwise be
  // counted in the next.
  vi.mocked(showAlert).mockClear();
  app = openApp();
  await app.started();
});
afterEach(() => app.close());

const sessions = () => app.backend.hotel.sessions;
/**
 * Looks for the grant in the body as text, so it depends on the body being JSON without spaces, as
 * `JSON.stringify` writes it.
 */
const tokenRequests = (grant: string) =>
  app.requests.filter(({ path, body }) => path.endsWith('oauth/token') && body.includes(`"grant_type":"${grant}"`));

async function signIn(user: typeof guest | typeof staff = guest) {
  // The pairing has to exist at the hub before the sign-in, which looks for it. 1001 is the
  // guest's account id, as the expectations below show.
  app.backend.hotel.hub.pair(1001, 345);
  app.dispatch(accountActions.requestLogin(user));
  // Waits for the pairing as well, so that its requests are over before a test spoils the token.
  await app.until(({ account, pairingRoom }) => account.info && !pairingRoom.pairingFetching);
}

/** The hotel knows nothing of the access token that the app holds; the refresh token is as given. */
function spoilToken(refresh_token = app.state().account.userTokenData?.refresh_token) {
  // The default is read from the store at the moment of the call, so a plain `spoilToken()` leaves
  // a refresh token that still works.
  const spoilt = { ...app.state().account.userTokenData, access_token: 'unknown', refresh_token };
  app.dispatch(accountActions.refreshUserTokenSuccess(spoilt));
}

it('replaces an app token that is refused before its time, once for all requests', async () => {
  // The hotel forgets the token while the app still believes in it, so each of the next requests
  // starts out with a token that will be refused.
  sessions().revoke(app.state().metaInfo.appToken);
  app.dispatch(propertyActions.requestSearchProperties());
  app.dispatch(languageActions.requestGetLanguage());
  app.dispatch(brandActions.exploreScrollerListRequest());
  await app.until(
    ({ brand, language }) => brand.properties?.length && brand.explorePayload && language.getLanguagePayload,
  );
  // One request from the launch and one for the replacement: the three requests share the second.
  expect(tokenRequests('client_credentials')).toHaveLength(2);
});

it('renews a user’s token that is refused before its time, once for all requests', async () => {
  await signIn();
  spoilToken();
  app.dispatch(accountActions.requestMyHistory());
  app.dispatch(accountActions.requestUserHistories(1));
  app.dispatch(featureActions.autoPairRequest());
  // Waits for all three answers; stopping at the first could miss a second renewal that was still
  // to come.
  const { account } = await app.until(
    ({ account, pairingRoom }) =>
      account.myHistoryPayload && account.userHistoriesPayload && !pairingRoom.autoPairingFetching,
  );
  expect(account.info?.id).toBe(1001);
  expect(app.state().pairingRoom.info?.room?.number).toBe('101');
  // The pairing and both histories came through on a single renewal.
  expect(tokenRequests('refresh_token')).toHaveLength(1);
});

// The second column decides how the renewal fails: without a value the refresh token is bad too,
// with one it stays good but the token address answers with an error.
it.each([
  ['refused', undefined, 'Your sign-in has expired. Please sign in again.'],
  ['out of reach', 'good', 'Something went wrong, please try again.'],
])('keeps a guest signed in when the renewal is %s, and says what to do', async (_, token, message) => {
  await signIn();
  // Passing `undefined` brings in the default, so this row keeps its valid refresh token.
  spoilToken(token ? undefined : 'unknown too');
  if (token) app.backend.hotel.troubles.make('error', 'oauth/token');
  app.dispatch(accountActions.requestMyHistory());
  const { account } = await app.until((state) => state.account.myHistoryError);
  // The account and even the refused token stay in the store: a renewal that fails is no proof
  // that the session is over.
  expect(account).toMatchObject({ myHistoryError: message, info: { id: 1001 }, token: 'unknown' });
  expect(showAlert).not.toHaveBeenCalled();
});

it('ends a session that was revoked, and says so once', async () => {
  await signIn();
  // Revoking at the hotel, unlike `spoilToken`, makes it say that the token was revoked, and those
  // are the words that `giveUp` needs to end a session.
  sessions().revoke(app.state().account.token);
  app.dispatch(featureActions.autoPairRequest());
  app.dispatch(accountActions.requestMyHistory());
  const { pairingRoom } = await app.until(({ account }) => !account.info);
  expect(pairingRoom.info ?? null).toBeNull();
  // Both requests carry the revoked token, yet the person must see one message and not two.
  expect(showAlert).toHaveBeenCalledExactlyOnceWith('Sorry', expect.stringMatching('sign in again'));
});

it('ends a staff user’s session at the first refusal', async () => {
  await signIn(staff);
  // The refresh token is still good here, so the empty list below shows that renewal wasn't even
  // tried for staff.
  spoilToken();
  app.dispatch(accountActions.requestUserHistories(1));
  const { metaInfo } = await app.until(({ account }) => !account.info);
  expect(metaInfo.staffSessionExpired).toBe(true);
  // `askBackend` hands a staff user's refusal straight back when it comes with words, before it
  // gets to the renewal.
  expect(tokenRequests('refresh_token')).toEqual([]);
});
