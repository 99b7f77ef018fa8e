/*
 * Runs the three phone pages against a started app with its test backend and checks where each one
 * leads. Only navigation is mocked, so the requests, the account state and the hotel's messages
 * take their usual course. Since answers arrive in their own time, the tests wait for a navigation
 * call before going on.
 */
import { cleanup, fireEvent, screen } from '@testing-library/react';
import { accountActions } from '#/account/account-slice';
import { openApp } from '#/core/testing';
import { navigate, navigateToBottomTab } from '#/navigation/navigation-service';
import { openScreen } from '../testing';
import { OtpVerificationRequest } from './OtpVerificationRequest';
import { OtpVerificationSuccess } from './OtpVerificationSuccess';
import { OtpVerificationVerify } from './OtpVerificationVerify';

// The rest of the module stays real. Vitest hoists this above the imports, so the pages get the
// mocked functions too.
vi.mock('#/navigation/navigation-service', async (original) => ({
  ...(await original<object>()),
  navigate: vi.fn(),
  navigateToBottomTab: vi.fn(),
}));

const opened = vi.mocked(navigate);
let app: ReturnType<typeof openApp>;
beforeEach(async () => {
  // Updates come from the backend outside of `act`, and React would warn about each of them if
  // this were true.
  vi.stubGlobal('IS_REACT_ACT_ENVIRONMENT', false);
  // The mocks outlive a test, and calls left from the one before would spoil the exact call lists
  // below.
  vi.clearAllMocks();
  app = openApp();
  // Signing in comes after the start has finished, and both before any page is opened.
  await app.started();
  await app.signIn();
});
afterEach(() => {
  cleanup();
  app.close();
});

const type = (name: string, value: string) =>
  fireEvent.change(screen.getByRole('textbox', { name }), { target: { value } });
const submit = () => fireEvent.click(screen.getByRole('button', { name: 'SUBMIT' }));
/**
 * Empty until a message has arrived, which cannot match six digits, so the wait for the code goes
 * on.
 */
const codeSent = () => app.backend.hotel.post.letters[0]?.text ?? '';
const opener = { fromMobileKey: { mobileKey: false }, useBrandPresets: true, fromSpaBooker: false };

it('goes on with a number that a code was sent to, once for a double tap', async () => {
  openScreen(app, OtpVerificationRequest, { phoneNumber: '', phoneCountryCode: '31', ...opener });
  type('Phone Number', '12');
  submit();
  await vi.waitFor(() => expect(opened.mock.lastCall?.[0]).toBe('ErrorModal'));

  // Typing renews the gate, so the press is not swallowed by the one for "12". The two presses
  // after it must make a single message.
  type('Phone Number', '06 55-44 33 22');
  submit();
  submit();
  // The spaces, the hyphen and the leading zero are gone: "06 55-44 33 22" becomes "655443322".
  const next = { phoneNumber: '655443322', countryNumber: '31', ...opener };
  await vi.waitFor(() => expect(opened).toHaveBeenLastCalledWith('OtpVerificationVerify', next));
  expect(app.backend.hotel.post.letters.map(({ to }) => to)).toEqual(['+31655443322']);

  // Back again: the hotel sends no second code so soon, but the first one counts.
  opened.mockClear();
  type('Phone Number', '655443322');
  submit();
  await vi.waitFor(() => expect(opened.mock.calls).toEqual([['OtpVerificationVerify', next]]));
});

it('takes only the right code, and the number is the guest’s at once', async () => {
  const phone = { phone: '655443322', phone_country_code: 31 };
  // The code is requested straight from the store, because the page under test does not ask for
  // the first one itself.
  app.dispatch(accountActions.requestMobileOtp(phone));
  await vi.waitFor(() => expect(codeSent()).toMatch(/^\d{6}$/));
  openScreen(app, OtpVerificationVerify, { phoneNumber: phone.phone, countryNumber: 31, ...opener });
  type('CODE', 'x');
  submit();
  await vi.waitFor(() =>
    expect(opened).toHaveBeenLastCalledWith(
      'ErrorModal',
      expect.objectContaining({ errorDetail: 'This code is wrong.' }),
    ),
  );
  type('CODE', codeSent());
  submit();
  await vi.waitFor(() => expect(opened).toHaveBeenLastCalledWith('OtpVerificationSuccess', opener));
  // The country goes out as the number 31 and is kept as the text "+31".
  expect(app.state().account.info).toMatchObject({ phone: '655443322', phone_country_code: '+31' });
});

// The last two columns are the expected `navigate` calls and the number of switches to a tab. The
// third case holds a key but no pairing, so it ends at the profile like the second.
it.each([
  ['the treatment', { fromSpaBooker: true }, [['SpabookerDetail']], 0],
  ['the profile', opener, [], 1],
  ['the profile, without a room any more', { fromMobileKey: { mobileKey: true } }, [], 1],
])('leads back to %s', (_, params, screens, tabs) => {
  openScreen(app, OtpVerificationSuccess, params);
  fireEvent.click(screen.getByRole('button', { name: /done/i }));
  expect(opened.mock.calls).toEqual(screens);
  expect(navigateToBottomTab).toHaveBeenCalledTimes(tabs);
});
