import { config } from '#/core/config';
import type { Id } from '#/core/records';
import { isStaff } from '#/core/roles';
import { currentState } from '#/core/store';
import { getUserToken } from '#/core/user-token';
import { GetCurrentLanguage } from '#/i18n/language-slice';
import { translate } from '#/i18n/translate';
import { navigate } from './navigation-service';

type Query = Record<string, Id | null | undefined>;

/** An address of the backend's own web pages. It may carry the user's token: open it, and show or log it nowhere. */
export const webPage = (path: string, query: Query) => {
  const values = Object.entries(query).filter(([, value]) => value !== undefined);
  return `${config.webUrl}${path}?${values.map(([key, value]) => `${key}=${encodeURIComponent(value ?? '')}`).join('&')}`;
};

const bare = { topbar: false, bottomBar: false };

/** Lets the app finish coming to the front after a tap on a message. */
const DELAY = 300;

export function navigationToLiveChat({ smooch_user_id }: { smooch_user_id?: Id } = {}) {
  if (!isStaff()) return;
  setTimeout(() => {
    navigate('OpenWebView', {
      url: webPage('chat_messages/mobile_web_view', { token: getUserToken(), smooch_user: smooch_user_id }),
      presets: currentState().property.presets,
      title: translate('LIVE_CHAT'),
      method: 'POST',
      ...bare,
    });
  }, DELAY);
}

export function navigationToFulfillments({ fulfillment_id }: { fulfillment_id?: Id } = {}) {
  setTimeout(() => {
    navigate('OpenWebView', {
      url: webPage('fulfillments/mobile_web_view', { token: getUserToken(), fulfillment_id }),
      presets: currentState().property.presets,
      title: translate('FULFILLMENT'),
      ...bare,
    });
  }, DELAY);
}

export function navigationToDeleteAccount() {
  navigate('OpenWebView', {
    url: webPage('delete_account/', {
      lang: GetCurrentLanguage(),
      brand_app_name: config.brand,
      token: getUserToken(),
    }),
    presets: currentState().brand.presets,
    title: translate('DELETE_ACCOUNT'),
    method: 'GET',
    ...bare,
  });
}
