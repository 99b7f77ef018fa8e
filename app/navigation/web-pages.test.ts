/*
 * Checks which addresses and methods the backend's pages are opened with, and who gets the live
 * chat. A spy takes the place of navigate, and a mock store supplies the role and the token. Fake
 * timers bring the delayed openings about without waiting.
 */
import type { Store } from 'redux';
import { setMockStore } from '#/core/state/store';
import { stateWith } from '#/core/utils/test-state';
import * as service from './navigation-service';
import { navigationToDeleteAccount, navigationToFulfillments, navigationToLiveChat } from './web-pages';

const opened = vi.spyOn(service, 'navigate').mockReturnValue();

const signIn = (role: string) =>
  setMockStore({ getState: () => stateWith({ account: { info: { id: 7, role }, token: 'a+b/c&d=' } }) } as Store);

beforeEach(() => {
  vi.useFakeTimers();
  opened.mockClear();
});
afterEach(() => {
  vi.useRealTimers();
  setMockStore(undefined);
});

/**
 * The token holds characters that mean something in a query: unencoded, its & would end the value
 * after "a+b/c".
 */
const TOKEN = 'token=a%2Bb%2Fc%26d%3D';

it.each([
  [() => navigationToLiveChat({ smooch_user_id: 9 }), `chat_messages/mobile_web_view?${TOKEN}&smooch_user=9`, 'POST'],
  [() => navigationToLiveChat(), `chat_messages/mobile_web_view?${TOKEN}`, 'POST'],
  [
    () => navigationToFulfillments({ fulfillment_id: 5 }),
    `fulfillments/mobile_web_view?${TOKEN}&fulfillment_id=5`,
    undefined,
  ],
  [navigationToDeleteAccount, `delete_account/?lang=en&brand_app_name=Solvera%20Hotels&${TOKEN}`, 'GET'],
])('opens a page of the backend with the user’s token, encoded: %#', (open, address, method) => {
  signIn('frontdesk');
  open();
  // The live chat and the fulfillments open after a delay; the page for deleting the account has
  // opened already.
  vi.runAllTimers();
  expect(opened).toHaveBeenCalledOnce();
  const [route, params] = opened.mock.calls[0] as [string, { url: string; method?: string }];
  expect(route).toBe('OpenWebView');
  expect(new URL(params.url).pathname + new URL(params.url).search).toBe(`/app/${address}`);
  expect(params.method).toBe(method);
});

it('opens the live chat for staff only', () => {
  signIn('guest');
  navigationToLiveChat();
  // Without running the timers this check would pass for staff too, whose page also opens later.
  vi.runAllTimers();
  expect(opened).not.toHaveBeenCalled();
});
