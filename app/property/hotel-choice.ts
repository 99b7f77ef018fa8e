import { guestChatActions } from '#/chat/guest/guest-chat-slice';
import { getSmoochAppId, switchLevelPresets } from '#/core/levels';
import type { Id } from '#/core/records';
import { featureActions } from '#/core/state/feature-actions';
import { currentState, getStore } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import type { CompanyHotel } from './company-slice';
import type { FoundProperty, ListedProperty } from './property-records';
import { propertyActions } from './property-slice';

export type ChatHotel = Partial<FoundProperty>;

/** Opens the guest's chat with a hotel; who isn't signed in is asked to be. */
export function chatWithHotel(hotel: ChatHotel, showChats?: () => void) {
  const { info, token } = currentState().account;
  if (!token || !info?.id) return navigate('Auth');
  showChats?.();
  const store = getStore();
  store?.dispatch(featureActions.requestConversations());
  store?.dispatch(
    guestChatActions.requestOpenChatWindow({
      smoochAppId: getSmoochAppId(hotel),
      smoochUserId: String(info.id),
      smoochJwtToken: hotel.smooch_user_jwt,
      smoochConversationHeader: hotel.hotel_name,
      smoochDisplayLogo: hotel.property_system_icon || '',
      chat: hotel.smooch_app_id ? { appId: hotel.smooch_app_id, propertyId: hotel.actions?.property_id } : undefined,
    }),
  );
}

/** The hotel's lobby opens once it has loaded. */
export const loadHotel = (id: Id) => getStore()?.dispatch(propertyActions.propertyGetAllDataRequest({ id }));

/** The page where a hotel's rooms are booked. */
export const openBookingPage = (url: string) =>
  navigate('OpenWebView', {
    url,
    presets: switchLevelPresets(),
    title: translate('BOOK_NOW').toUpperCase(),
    isBrandLobby: true,
  });

/** To the hotel's lobby, or to its booking page where it has none. */
export function visitHotel({ actions, bypass_lobby, booking_url: url }: ListedProperty) {
  const id = actions?.property_id;
  if (!id) return;
  if (bypass_lobby && url) openBookingPage(url);
  else loadHotel(id);
}

/** Lets a picker close before a page opens over it. */
const PICKER_CLOSES = 250;

/** The same for a hotel of the company's lists; answers whether a lobby is to be waited for. */
export function visitCompanyHotel(
  { property_booking_url: url, property_id: id }: CompanyHotel,
  addressFor = (address: string) => address,
) {
  if (url) setTimeout(() => openBookingPage(addressFor(url)), PICKER_CLOSES);
  else if (id) loadHotel(id);
  return !url && Boolean(id);
}
