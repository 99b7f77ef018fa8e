import { guestChatActions } from '#/chat/guest-chat-slice';
import { featureActions } from '#/core/feature-actions';
import { getSmoochAppId, switchLevelPresets } from '#/core/levels';
import { currentState, getStore } from '#/core/store';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import type { ListedProperty } from './property-records';
import { propertyActions } from './property-slice';

/** Opens the guest's chat with a hotel; who isn't signed in is asked to be. */
export function chatWithHotel(hotel: ListedProperty, showChats?: () => void) {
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
    }),
  );
}

/** Loads the hotel, whose lobby then opens, or shows its booking page where it has no lobby. */
export function visitHotel({ actions, bypass_lobby, booking_url: url }: ListedProperty) {
  const id = actions?.property_id;
  if (!id) return;
  if (bypass_lobby && url) {
    navigate('OpenWebView', {
      url,
      presets: switchLevelPresets(),
      title: translate('BOOK_NOW').toUpperCase(),
      isBrandLobby: true,
    });
  } else {
    getStore()?.dispatch(propertyActions.propertyGetAllDataRequest({ id }));
  }
}
