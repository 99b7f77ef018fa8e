/*
 * Covers the path of a membership card from the server to the phone's wallet, with the wallet kit
 * and the alert replaced by mocks. The first group runs getPkPass against an app whose state
 * openMember fills, and looks at the request, the file name and the sign-out case. The table then
 * drives addToWallet alone through its possible endings. Calls are forgotten and the app is closed
 * after each test.
 */
import { openApp } from '#/core/testing';
import { downloadPass, forgetPasses, wallet } from '#/platform/kits/wallet';
import { showAlert } from '#/platform/touch/alert';
import { addToWallet, getPkPass } from './wallet-pass';

vi.mock('#/platform/touch/alert', () => ({ showAlert: vi.fn() }));
vi.mock('#/platform/kits/wallet', () => ({
  downloadPass: vi.fn(async (_: string, name: string) => `/pkpass/${name}`),
  forgetPasses: vi.fn(),
  wallet: { checkCanAddPass: vi.fn(), addPassToWallet: vi.fn() },
}));

let app: ReturnType<typeof openApp>;
afterEach(() => {
  // Forgets the calls but keeps the implementations, so downloadPass still answers with a path in
  // the next test.
  vi.clearAllMocks();
  app?.close();
});

/**
 * Both values need treatment: the id loses its dots, slash and space and becomes "7a", and the "&"
 * must be encoded or it would split the query.
 */
const loyalty = { id: '../7 a', extra_data: { profile_id: 'a&b' } };

async function openMember(isOn = true) {
  app = openApp({
    account: { token: 'a b', info: { id: 1, user_loyalty: loyalty } },
    brand: { presets: { app_feature_enable_brand_loyalty_apple_wallet: isOn } },
  });
  app.backend.isOpen = false;
  // Without a token getPkPass returns before it asks for anything.
  await app.until(({ account }) => account.token);
}

describe('the pass', () => {
  it('is asked for as this member’s, into a file that their id can’t lead astray', async () => {
    await openMember();
    expect(await getPkPass()).toBe('/pkpass/membership_7a.pkpass');
    expect(vi.mocked(downloadPass).mock.calls[0]?.[0]).toMatch(
      /loyalty_card_pass\?access_token=a\+b&profile_id=a%26b$/,
    );
  });

  it('isn’t asked for where the brand has none', async () => {
    await openMember(false);
    expect(await getPkPass()).toBeUndefined();
    expect(downloadPass).not.toHaveBeenCalled();
  });

  it('doesn’t stay on the device of somebody who has left meanwhile', async () => {
    await openMember();
    // The sign-out happens in mid-download, so the user id no longer equals the one noted at the
    // start.
    vi.mocked(downloadPass).mockImplementationOnce(async () => {
      app.dispatch({ type: 'LOGOUT_SUCCESS' });
      return '/pkpass/late.pkpass';
    });
    expect(await getPkPass()).toBeUndefined();
    expect(forgetPasses).toHaveBeenCalled();
  });
});

it.each([
  ['there is no pass', undefined, true, true, "Can't open wallet"],
  ['the wallet refuses it', '/a', false, true, 'Please check Apple Wallet'],
  ['the wallet doesn’t open', '/a', true, false, "Can't open wallet"],
  ['all went well, or the member decided against it', '/a', true, true, undefined],
  ['nobody can say whether it fits', '/a', undefined, true, undefined],
])('when %s', async (_, path, canAdd, opens, told) => {
  const { checkCanAddPass, addPassToWallet } = vi.mocked(wallet);
  // An undefined canAdd stands for a check that fails, which addToWallet passes over in silence.
  if (canAdd === undefined) checkCanAddPass.mockRejectedValueOnce(new Error('unreadable'));
  else checkCanAddPass.mockResolvedValueOnce(canAdd);
  if (opens) addPassToWallet.mockResolvedValueOnce();
  else addPassToWallet.mockRejectedValueOnce(new Error('closed'));
  await addToWallet(path);
  expect(vi.mocked(showAlert).mock.calls.map(([title]) => title)).toEqual(told ? [told] : []);
  // Rows that return early leave their one-time answers unused; clearing alone would let those
  // leak into the next row.
  addPassToWallet.mockReset();
  checkCanAddPass.mockReset();
});
