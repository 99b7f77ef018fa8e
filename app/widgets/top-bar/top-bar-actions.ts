import { accountActions } from '#/account/account-slice';
import { guestChatActions } from '#/chat/guest/guest-chat-slice';
import { config } from '#/core/config';
import { hotelChat, switchLevelPresets } from '#/core/levels';
import { isCurrentlyPaired } from '#/core/pairing-state';
import { currentState, getStore } from '#/core/state/store';
import { navigateMobileKey } from '#/core/utils/account-routes';
import { findTvs } from '#/hub/find-devices';
import { translate } from '#/i18n/translate';
import {
  navigate,
  openCurtainControl,
  openFanControl,
  openLightingControl,
  openMyRequest,
  openRoomControlList,
  openTemperatureControl,
  openTvRemoteControl,
} from '#/navigation/navigation-service';
import { openLink } from '#/platform/pages/links';
import { share } from '#/platform/pages/share';
import { showAlert } from '#/platform/touch/alert';
import { color } from '#/theme/color';
import { roomControlButton, type TopBarButton } from './top-bar-buttons';

export type BarNavigation = Parameters<typeof openMyRequest>[0];

/** What the buttons need of the bar. */
export interface BarContext {
  navigation?: BarNavigation;
  title?: string;
  url?: string;
  /** Shared in place of `url`, where that one tells who the guest is. */
  sharedUrl?: string;
  onRightPress?: () => void;
}

const PERSONAL_KEYS = [
  'access_token',
  'user_token',
  'token',
  'TOKENSSO',
  '__profileid__',
  '__dez_profile_id__',
  '__dez_profile_lastname__',
];
const personal = new RegExp(`([?&])(?:${PERSONAL_KEYS.join('|')})=[^&#]*`, 'gi');

/** A page's address as anybody may have it: without what signs this guest in or tells who it is. */
export const publicAddress = (address: string) =>
  address
    .replace(personal, (_, before) => (before === '?' ? '?' : ''))
    .replace('?&', '?')
    .replace(/\?(?=#|$)/, '');

function sharePage({ title = '', url = '', sharedUrl = url }: BarContext) {
  share({
    title,
    message: `${title}\n${publicAddress(sharedUrl)}\n\nSent from ${config.brand} app`,
    chooserTitle: `Share ${title} Info`,
    tintColor: color.primary,
  });
}

/** A hotel's booking page opens as the hotel's own site does, not as it looks inside the app. */
function openInBrowser({ url }: BarContext) {
  if (!url) return;
  const state = currentState();
  const [page = '', ofApp] = url.split(/&__app__=(.*)/s);
  const isBookingPage = (state.property.presets ?? switchLevelPresets(state))?.sitecore_hotel_code;
  const address =
    ofApp !== undefined && isBookingPage ? `${page}&language=${state.account.info?.language || 'en'}` : url;
  openLink(address).catch(() => showAlert(translate('CANNOT_OPEN_THE_PAGE')));
}

/** Milliseconds after the last tap. */
export const CHAT_DELAY = 2000;
let openingChat: ReturnType<typeof setTimeout> | undefined;

/** With the hotel that is open, for whoever is signed in. */
export function openChatWindow() {
  const { account, property } = currentState();
  if (!property.info || !account.info) return;
  getStore()?.dispatch(guestChatActions.setRefreshChatList(true));
  getStore()?.dispatch(guestChatActions.requestOpenChatWindow(hotelChat()));
}

const roomControls: Record<string, (navigation: BarNavigation) => void> = {
  'room-control': openRoomControlList,
  'tv-remote': (navigation) => {
    findTvs();
    openTvRemoteControl(navigation);
  },
  HVAC: openTemperatureControl,
  lighting: (navigation) => openLightingControl(navigation),
  curtain: openCurtainControl,
  fan: openFanControl,
};

export const pressButton: Record<TopBarButton, (bar: BarContext) => void> = {
  'alert-mark': () => navigate('MembershipPayment'),
  chat: () => {
    // Several taps open one window.
    clearTimeout(openingChat);
    openingChat = setTimeout(openChatWindow, CHAT_DELAY);
  },
  'search-hotel': () =>
    config.enableCompanyApp ? navigate('ListSearchHotelCompany') : navigate('ListSearchHotel', { isHotelChat: true }),
  'edit-profile': () => navigate('EditProfile', { editProfile: true }),
  'mobile-key': () => {
    if (isCurrentlyPaired()) navigateMobileKey(currentState().property.presets);
    else navigate('PairToRoomModal', { isBrandLobby: false });
  },
  'my-request': ({ navigation }) => {
    getStore()?.dispatch(accountActions.requestMyHistory());
    openMyRequest(navigation);
  },
  folio: () => navigate('Folio'),
  'room-control': ({ navigation }) => roomControls[roomControlButton().roomDeviceName]?.(navigation),
  'open-browser': openInBrowser,
  share: sharePage,
  'select-camera': ({ onRightPress }) => onRightPress?.(),
  'close-button': () => navigate('MainScreen'),
  home: () => {
    // Also from a page that a chat led to: whoever wants to go home isn't led back there.
    getStore()?.dispatch(guestChatActions.setChatNeedReopen(false));
    navigate('Lobby');
  },
};
