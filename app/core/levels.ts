import { currentState } from '#/core/state/store';
import type { SupportedLanguages } from '#/i18n/language-slice';
import { platformName } from '#/platform/device/device';
import type { PropertyInfo } from '#/property/property-records';
import { config } from './config';

/** The level above a hotel: its company in a company's app, its brand otherwise. */
export const switchLevelData = (state = currentState()) => (config.enableCompanyApp ? state.company : state.brand);
export const switchLevelPresets = (state = currentState()) => switchLevelData(state).presets;
export const switchLevelInformation = (state = currentState()) => switchLevelData(state).info;

const lacksCurrentLanguage = (languages: SupportedLanguages | undefined, state = currentState()) =>
  config.enableCompanyApp && !Object.hasOwn(languages ?? {}, state.language.currentLanguage ?? '');

/** True when a company's app speaks a language that the company doesn't offer. */
export const checkCompanySupportedLanguages = (state = currentState()) =>
  lacksCurrentLanguage(state.company.info?.supported_languages, state);

/** The same for the hotel that is open. */
export const checkPropertySupportedLanguages = (state = currentState()) =>
  lacksCurrentLanguage(state.property.info?.supported_languages, state);

export const isSingleApp = () => config.enableSinglePropertyBrandApp;

export const isSkipAuthenticationFlow = (state = currentState()) =>
  state.brand.presets?.app_brand_landing_page_style === 'none';

type ChatAppIds = Pick<PropertyInfo, 'smooch_app_id' | 'smooch_integrations'>;

/** The chat service knows an app by another id on each platform; without a record, the build's own. */
export function getSmoochAppId(record?: ChatAppIds | null) {
  const isAndroid = platformName === 'android';
  if (!record) return isAndroid ? config.smoochIntegrationsAndroid : config.smoochIntegrationsIos;
  const { smooch_integrations: ids, smooch_app_id } = record;
  if (!ids) return smooch_app_id;
  return isAndroid ? ids.android_id : ids.ios_id;
}

/** What it takes to open the chat with the hotel. */
export const hotelChat = ({ account, property: { info } } = currentState()) => ({
  smoochAppId: getSmoochAppId(info),
  smoochUserId: String(account.info?.id ?? ''),
  smoochJwtToken: info?.smooch_user_jwt || '',
  smoochConversationHeader: info?.name ?? '',
});

/** The same, or the chat with the brand where the hotel has none. */
export function openChatData(state = currentState()) {
  const { brand, property } = state;
  const chat = hotelChat(state);
  return {
    ...chat,
    smoochAppId: property.info?.smooch_app_id ? chat.smoochAppId : getSmoochAppId(),
    smoochConversationHeader: property.info ? chat.smoochConversationHeader : (brand.info?.name ?? ''),
  };
}

/** Whether guests may write to the hotel that is open. */
export const showBtnMessage = (state = currentState()) => state.property.info?.enable_mobile_chat;

/** The staff's chat room whose voice messages play by themselves. */
export function checkDefaultGroupChat({ staffMenus, property } = currentState()) {
  const { chatRoomId, isDefaultChatRoom } = staffMenus.defaultChatRoomAction?.data ?? {};
  return (isDefaultChatRoom && chatRoomId) || property.info?.default_chat_room_id;
}
