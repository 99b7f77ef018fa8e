/*
 * Builds the scripts that fit web pages into the app, as text, once when the module loads.
 * `scriptFor` picks one by address: the backend's own pages come first, then the first matching
 * host in `OF_SITES`, and other pages get an empty string. Scripts from `hooks` send the app names
 * that `obeyPage` answers to, while those from `tidy` only change the page.
 */
import { config } from '#/core/config';
import { isOwnOrigin, isTrustedAt } from '#/core/utils/web-addresses';
import { TELL_APP } from '#/platform/pages/html-frame';
import type { PageMessage } from './page-messages';

/** Taps on what the selectors find are told to the app, also when the page adds it later. */
const hooks = (messages: Partial<Record<PageMessage, string>>) => `(() => {
  ${TELL_APP}
  const messages = ${JSON.stringify(messages)};
  document.addEventListener('click', ({ target }) => {
    for (const name in messages) if (target.closest(messages[name])) tellApp(name);
  });
})()`;

/** Takes away what has no room on a phone. */
const tidy = (...parts: string[]) => `(() => {
  for (const part of document.querySelectorAll(${JSON.stringify(parts.join())})) part.remove();
  document.querySelector('main article')?.style.setProperty('margin-top', '0');
})()`;

/**
 * `tidy` joins all selectors into one list, so a single invalid one would make the whole query
 * throw and nothing would be removed.
 */
const FRAME = ['body > header', 'body > footer', '[role=banner]', '[role=contentinfo]'];
const CHAT = '[class*=chat-widget]';
const EXTRAS = ['[class*=booking-form]', CHAT, '[class*=gallery-slider]'];

const fitToScreen = `document.head.append(Object.assign(document.createElement('meta'), {
  name: 'viewport',
  content: 'width=device-width, initial-scale=1.0, maximum-scale=1.0, user-scalable=0',
}))`;

/**
 * `cardPayment` is a list, spread below into one entry for each host; the others are used as
 * single hosts.
 */
const { bookingEngine, resortBrand, hotelBrand, mossveld, reddot, cardPayment } = config.pageHosts;

/**
 * Found anywhere in the address, so it says nothing about whose page it is: `isOwnOrigin` must
 * hold too.
 */
const OF_BACKEND = /(fulfillments|chat_messages)\/mobile_web_view|delete_account/;
export const isBackendPage = (address: string) => isOwnOrigin(address) && OF_BACKEND.test(address);

/**
 * The selectors are matched with `closest`, so a tap on an icon inside a button counts as one on
 * the button.
 */
const ofBackend = hooks({
  navigation_back: '.webview-back-button, .web_view_nav, .back-button',
  navigation_logout: '.a, .btn-danger',
});

export const ofWebStore = hooks({
  navigation_back: '.webview-back-button, .web_view_nav',
  navigation_my_request: '.webview-open-my-request',
});

/** The first host that the page belongs to decides. */
const OF_SITES: [string, string][] = [
  [bookingEngine, tidy(...FRAME, '[class*=language]')],
  [
    resortBrand,
    tidy(...FRAME, ...EXTRAS, '[class*=detail-image]', '[class*=content-block]:nth-of-type(2)', '[class*=contact]'),
  ],
  [hotelBrand, tidy(...FRAME, ...EXTRAS, '[class*=home] [class*=content-block]:nth-of-type(7)')],
  [mossveld, tidy(...FRAME, '[class*=banner]', '[class*=breadcrumb]', CHAT)],
  [config.webStoreHost, ofWebStore],
  [reddot, hooks({ navigation_back: '.a, .btn-default, .btn-block, .payment-back-url' })],
  ...cardPayment.map((host): [string, string] => [host, fitToScreen]),
];

/** Fits the page into the app; most need nothing. */
export const scriptFor = (address: string) =>
  isBackendPage(address) ? ofBackend : (OF_SITES.find(([host]) => isTrustedAt(host, address))?.[1] ?? '');
