/*
 * Decides what pressing a bottom tab does, from the account, the pairing and the presets. pressTab
 * reports the screen view first, then handles Home and MainLobby, which need no account, and at
 * last the two tabs that do. It moves through the handle it is given, except for the hotel
 * chooser, which opens later through the navigation service, and the chat of a single app, which
 * is requested from the store.
 */
import { guestChatActions } from '#/chat/guest/guest-chat-slice';
import { setFireBaseAnalytics } from '#/core/analytics';
import { checkCompanySupportedLanguages, isSingleApp, openChatData, switchLevelPresets } from '#/core/levels';
import { isCurrentlyPaired } from '#/core/pairing-state';
import { currentState, getStore } from '#/core/state/store';
import { navigate } from '#/navigation/navigation-service';
import type { TabName } from './tab-looks';

export interface TabHandle {
  navigate(name: string, params?: object): void;
}

const screenViews: Record<TabName, string> = {
  Home: 'EXPLORE_SCREEN',
  MainLobby: 'HOTEL_LOBBY_SCREEN',
  MessageList: 'MESSAGE_SCREEN',
  UserProfile: 'PROFILE_SCREEN',
};

/** Lets the lobby come to the front first. */
const CHOOSER_DELAY = 500;
const CHAT_DELAY = 100;

/** A guest without a room can choose among the hotels nearby. */
export function openSelectHotelModal() {
  if (isCurrentlyPaired() || isSingleApp()) return;
  setTimeout(() => navigate('SelectHotelModal'), CHOOSER_DELAY);
}

/**
 * One hotel is no choice: it takes at least two in the payload, and anything but an array counts
 * as none.
 */
export const hasSeveralHotelsNearby = ({ property } = currentState()) =>
  Array.isArray(property.nearestPropertiesPayload) && property.nearestPropertiesPayload.length > 1;

/** What a tab does when it is pressed: not always to come to the front. */
export function pressTab(tab: TabName, navigation: TabHandle) {
  setFireBaseAnalytics(screenViews[tab]);
  const { info } = currentState().account;

  if (tab === 'Home') {
    if (isCurrentlyPaired() || !switchLevelPresets()?.app_brand_explore_scroll_wheel)
      return navigation.navigate('Home');
    navigation.navigate('ExploreScroller');
    if (checkCompanySupportedLanguages()) {
      navigation.navigate('LanguageNotAvailableModal', { status: 'fromPropertyToCompany' });
    }
    return;
  }

  if (tab === 'MainLobby') {
    navigation.navigate('MainLobby', { searchHotel: true });
    if (info?.email_verified && hasSeveralHotelsNearby()) openSelectHotelModal();
    return;
  }

  if (!info) return navigation.navigate('Auth', { screen: 'LoginOptions' });
  if (tab === 'MessageList' && isSingleApp()) {
    // The store and the chat data are looked up when the timer fires, not at the press; without a
    // store nothing is sent.
    setTimeout(() => getStore()?.dispatch(guestChatActions.requestOpenChatWindow(openChatData())), CHAT_DELAY);
    return;
  }
  navigation.navigate(tab);
}
