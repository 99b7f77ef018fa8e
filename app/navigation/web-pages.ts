import { getUserToken } from '#/core/backend/user-token';
import { config } from '#/core/config';
import type { Id, Presets } from '#/core/records';
import { isStaff } from '#/core/roles';
import { currentState } from '#/core/state/store';
import { GetCurrentLanguage } from '#/i18n/language-slice';
import { type TranslationKey, translate } from '#/i18n/translate';
import { navigate } from './navigation-service';

type Query = Record<string, Id | null | undefined>;

/** An address of the backend's own web pages. It may carry the user's token: open it, and show or log it nowhere. */
export const webPage = (path: string, query: Query) => {
  const values = Object.entries(query).filter(([, value]) => value !== undefined);
  return `${config.webUrl}${path}?${values.map(([key, value]) => `${key}=${encodeURIComponent(value ?? '')}`).join('&')}`;
};

interface WebPage {
  url: string;
  title: TranslationKey;
  presets?: Presets;
  method?: 'GET' | 'POST';
}

/** In the app's own browser, without its bars. */
export const openWebPage = ({ title, ...page }: WebPage) =>
  navigate('OpenWebView', { ...page, title: translate(title), topbar: false, bottomBar: false });

export const staffChatPage = (query?: Query) =>
  webPage('chat_messages/mobile_web_view', { token: getUserToken(), ...query });

export const staffRequestsPage = (query?: Query) =>
  webPage('fulfillments/mobile_web_view', { token: getUserToken(), ...query });

/** Lets the app finish coming to the front after a tap on a message. */
const DELAY = 300;

const openLater = (page: () => WebPage) =>
  setTimeout(() => openWebPage({ presets: currentState().property.presets, ...page() }), DELAY);

export function navigationToLiveChat({ smooch_user_id: smooch_user }: { smooch_user_id?: Id } = {}) {
  if (isStaff()) openLater(() => ({ url: staffChatPage({ smooch_user }), title: 'LIVE_CHAT', method: 'POST' }));
}

export function navigationToFulfillments({ fulfillment_id }: { fulfillment_id?: Id } = {}) {
  openLater(() => ({ url: staffRequestsPage({ fulfillment_id }), title: 'FULFILLMENT' }));
}

export const navigationToDeleteAccount = () =>
  openWebPage({
    url: webPage('delete_account/', {
      lang: GetCurrentLanguage(),
      brand_app_name: config.brand,
      token: getUserToken(),
    }),
    presets: currentState().brand.presets,
    title: 'DELETE_ACCOUNT',
    method: 'GET',
  });
