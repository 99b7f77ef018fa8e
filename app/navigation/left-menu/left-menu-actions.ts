/*
 * Decides where each entry of the side menu leads. The functions read the store at the moment of
 * the press instead of through hooks, so they can be called from any handler and see the latest
 * state. Each destination depends on the kind of app, the device, pairing, role and sign-in,
 * tested in an order that matters. Most end in a navigation call, while the chat of a single app
 * is opened through the store.
 */
import { guestChatActions } from '#/chat/guest/guest-chat-slice';
import { config } from '#/core/config';
import { getSmoochAppId, isSingleApp, switchLevelInformation, switchLevelPresets } from '#/core/levels';
import { isFixedDevice } from '#/core/meta-info-slice';
import { isCurrentlyPaired } from '#/core/pairing-state';
import { fieldOf } from '#/core/presets';
import { isMultiHotelStaff, isStaff } from '#/core/roles';
import type { GuestServiceNode } from '#/core/service-tree';
import { currentState, getStore } from '#/core/state/store';
import { languageActions } from '#/i18n/language-slice';
import { executeNodeType } from '#/lobby/services/execute-node';
import type { NodeCall } from '#/lobby/services/node-call';
import { navigate, navigateToBottomTab, toggleLeftDrawer } from '#/navigation/navigation-service';
import { hasSeveralHotelsNearby, type TabHandle } from '#/navigation/tabs/tab-press';
import { openWebPage, staffChatPage, staffRequestsPage } from '#/navigation/web-pages';
import { getUsePreset } from '#/theme/preset-looks';

/** The hotel's presets, as a whole set, else the brand's or company's. */
export const menuPresets = (state = currentState()) => state.property.presets ?? switchLevelPresets(state);

/**
 * Names a screen inside the 'Auth' navigator, so it is passed as a nested screen and not navigated
 * to directly.
 */
const signInScreen = () =>
  fieldOf(menuPresets()?.app_feature_enable_hide_signup_signin_option, 'enable') ? 'UnderMaintenance' : 'LoginOptions';

const isSignedIn = () => Boolean(currentState().account.info);
/**
 * Staff of several hotels fail this test and are treated like any other signed-in person.
 */
const isSingleHotelStaff = () => isStaff() && !isMultiHotelStaff();

/**
 * The device is tested before sign-in: an unpaired in-room tablet goes to the lobby even if
 * someone is signed in, and never reaches the sign-in screen.
 */
export function openProfile(navigation: TabHandle) {
  if (isSingleHotelStaff() || (isFixedDevice() && isCurrentlyPaired())) navigation.navigate('ProfileFixedDeviceScreen');
  else if (isFixedDevice()) navigation.navigate('MainLobby');
  else if (isSignedIn()) navigateToBottomTab('UserProfile');
  else navigation.navigate('Auth', { screen: signInScreen() });
}

function openHotelChat() {
  const { account, property } = currentState();
  // The menu is open when this runs, so toggling closes it; no navigation follows that could do
  // so.
  toggleLeftDrawer();
  // The hotel is passed to getSmoochAppId only if it has a chat id of its own. The header falls
  // back from the hotel's name to the brand's or company's, then to an empty text.
  getStore()?.dispatch(
    guestChatActions.requestOpenChatWindow({
      smoochAppId: getSmoochAppId(property.info?.smooch_app_id ? property.info : undefined),
      smoochUserId: String(account.info?.id ?? ''),
      smoochJwtToken: account.info?.smooch_user_jwt ?? '',
      smoochConversationHeader: (property.info ?? switchLevelInformation())?.name ?? '',
      smoochDisplayLogo: property.info?.property_system_icon ?? '',
    }),
  );
}

/**
 * A single app is tested first, so its staff and tablets get the chat window too, not the message
 * list.
 */
export function openMessages(navigation: TabHandle) {
  if (isSingleApp()) {
    if (isSignedIn()) openHotelChat();
    else navigate('Auth', { screen: signInScreen() });
  } else if (isSingleHotelStaff() || isFixedDevice()) navigate('MessageListFixedDeviceScreen');
  else if (isSignedIn()) navigateToBottomTab('MessageList');
  else navigation.navigate('Auth', { screen: signInScreen() });
}

/**
 * The address and presets are worked out at each press, not when the module is read.
 */
export const openStaffChat = () =>
  openWebPage({ url: staffChatPage(), title: 'LIVE_CHAT', presets: menuPresets(), method: 'POST' });
export const openStaffRequests = () =>
  openWebPage({ url: staffRequestsPage(), title: 'FULFILLMENT', presets: menuPresets() });

/**
 * The lobby is opened first, so that the hotel choice appears on top of it.
 */
export function openMyStay(navigation: TabHandle) {
  navigation.navigate('MainScreen', { screen: 'MainLobby' });
  if (!isCurrentlyPaired() && hasSeveralHotelsNearby()) navigate('SelectHotelModal');
}

/**
 * A paired device goes home and keeps its language; only the way to ExploreScroller sets a
 * company's app to English, and it does so before the screen opens.
 */
export function explore(navigation: TabHandle) {
  if (isCurrentlyPaired()) return navigation.navigate('Home');
  if (config.enableCompanyApp) getStore()?.dispatch(languageActions.requestSetLanguage('en'));
  navigation.navigate('ExploreScroller');
}

/** A row of the hotel's own menu does what it would do in the lobby. */
export const openNode = (node: GuestServiceNode, isBrandLobby: boolean, navigation: NodeCall['navigation']) =>
  executeNodeType({ node, isBrandLobby, presets: getUsePreset(null, menuPresets()), navigation, childStack: true });
