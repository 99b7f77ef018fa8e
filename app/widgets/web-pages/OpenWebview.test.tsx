/*
 * Renders the whole browser screen on a started app and checks what the guest meets: signing in,
 * refused addresses, sharing, a retry and messages from the page. Each test begins with `open`,
 * which leaves the running app in `app` for the test to use and for `afterEach` to close. The page
 * is found as the iframe titled "Shop", so the tests pass that title.
 */
import { act, cleanup, fireEvent, render, screen, waitFor } from '@testing-library/react';
import type { ComponentProps } from 'react';
import { SafeAreaInsetsContext } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { config } from '#/core/config';
import { openApp } from '#/core/testing';
import { AlertHost } from '#/platform/touch/alert';
import { OpenWebview, type WebPageParams } from './OpenWebview';

const PARTNER = 'https://shop.talven.example/';

let app: ReturnType<typeof openApp>;
// Unmounting comes first, because the screen reads the state and may dispatch as it goes.
afterEach(() => {
  cleanup();
  app.close();
});

async function open(params: WebPageParams, device?: Parameters<typeof openApp>[0]) {
  app = openApp(device);
  await app.started();
  // Watched only once the app has started, so the actions of the launch aren't counted.
  const dispatched = vi.spyOn(app.store, 'dispatch');
  const goBack = vi.fn();
  // Only `goBack` exists here; a call to another navigation method would throw.
  const navigation = { goBack } as unknown as ComponentProps<typeof OpenWebview>['navigation'];
  await act(async () => {
    render(
      <Provider store={app.store}>
        <SafeAreaInsetsContext.Provider value={{ top: 0, left: 0, right: 0, bottom: 0 }}>
          <OpenWebview navigation={navigation} route={{ key: 'a', name: 'OpenWebView', params }} />
        </SafeAreaInsetsContext.Provider>
        <AlertHost />
      </Provider>,
    );
  });
  return { goBack, dispatched };
}

/**
 * Looks anew at each call and gives null when no page is shown.
 */
const frame = () => screen.queryByTitle<HTMLIFrameElement>('Shop');

it('asks once for a token, and shows the page without one when none is to be had', async () => {
  const { dispatched } = await open(
    { url: PARTNER, title: 'Shop', partners: 'TALVEN SSO' },
    { account: { info: { id: 1001 } } },
  );
  await waitFor(() => expect(frame()?.src).toBe(PARTNER));
  expect(screen.getByRole('alertdialog').textContent).toContain('Can not login into the web');
  const types = dispatched.mock.calls.map(([{ type }]) => type);
  expect(types.filter((type) => type === 'REQUEST_WEB_TOKEN')).toHaveLength(1);
});

it('leaves the page alone when the token changes during the visit', async () => {
  const webToken = { access_token: 'one', expires_in: 600, current_time: Date.now() };
  await open({ url: PARTNER, title: 'Shop', partners: 'TALVEN SSO' }, { account: { info: { id: 1001 }, webToken } });
  await waitFor(() => expect(frame()?.src).toBe(`${PARTNER}?user_token=one`));
  const shown = frame();
  act(() => {
    app.dispatch({ type: 'WEB_TOKEN_SUCCESS', webTokenPayload: { ...webToken, access_token: 'two' } });
  });
  // The same element as well as the same address: a new iframe would load the page again and lose
  // what the guest did there.
  expect(frame()).toBe(shown);
  expect(shown?.src).toBe(`${PARTNER}?user_token=one`);
});

it.each(['javascript:alert(1)', 'file:///etc/hosts', 'data:text/html,x', ''])(
  'shows nothing of %j but a way back',
  async (url) => {
    const { goBack } = await open({ url, title: 'Shop' });
    expect(screen.getByText("We couldn't open this page.")).toBeTruthy();
    expect(frame()).toBeNull();
    fireEvent.click(screen.getByRole('button', { name: 'Go Back' }));
    expect(goBack).toHaveBeenCalledOnce();
  },
);

it('shares an address without what tells who the guest is', async () => {
  await open({ url: `${PARTNER}?email=ana@example.com`, sharedUrl: PARTNER, title: 'Shop' });
  const share = vi.fn(async (_: ShareData) => {});
  vi.stubGlobal('navigator', { share });
  fireEvent.click(screen.getByRole('button', { name: 'Share' }));
  expect(share).toHaveBeenCalledOnce();
  // The private address begins with the shared one, so the line breaks on both sides matter: they
  // prove that no query follows.
  expect(share.mock.calls[0]?.[0].text).toContain(`\n${PARTNER}\n`);
});

it('says that a page didn’t come, and asks for it again', async () => {
  await open({ url: PARTNER, title: 'Shop' });
  const lost = await screen.findByTitle('Shop');
  // A load event while the browser reports no network makes the page count as lost.
  const network = vi.spyOn(navigator, 'onLine', 'get').mockReturnValue(false);
  fireEvent.load(lost);
  // The network is back before the retry, so that the page can show again.
  network.mockRestore();
  expect(frame()).toBeNull();
  await act(async () => void fireEvent.click(screen.getByRole('button', { name: 'Retry' })));
  expect(frame()?.src).toBe(PARTNER);
});

it('hears only the page that it shows', async () => {
  const url = `${config.webUrl}booking`;
  const { goBack } = await open({ url, title: 'Shop' });
  await waitFor(() => expect(frame()).toBeTruthy());
  const say = (source: Window | null | undefined, origin: string) =>
    act(() => {
      window.dispatchEvent(new MessageEvent('message', { source, origin, data: 'navigation_back' }));
    });
  // Right origin but the wrong window, then the right window with the wrong origin; only the third
  // message has both and leads back.
  say(window, new URL(url).origin);
  say(frame()?.contentWindow, 'https://thief.example');
  expect(goBack).not.toHaveBeenCalled();
  say(frame()?.contentWindow, new URL(url).origin);
  expect(goBack).toHaveBeenCalledOnce();
});
