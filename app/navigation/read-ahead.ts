import { isFixedDevice } from '#/core/meta-info-slice';
import type { lazyScreen } from './lazy-screen';
import { screenOf } from './routes';

/** What the screen in front asked for itself goes first. */
const DELAY = 1000;

/** Screen → where people go from there. */
const next: Partial<Record<string, string[]>> = {
  LandingPage: ['LoginOptions', 'EmailLogin', 'OpenModal'],
  LoginOptions: ['EmailLogin', 'SignUp', 'BrandHome', 'Lobby'],
  SignUp: ['SignUpSuccess'],
  EmailLogin: ['Lobby', 'ListSearchHotel', 'ErrorModal', 'SendEmail'],
  BrandHome: ['ListSearchHotel', 'Lobby', 'BrandFullPage', 'BrandListNode', 'ErrorModal'],
  ListSearchHotel: ['Lobby'],
  Lobby: [
    'ListSearchHotel',
    'PairToRoomModal',
    'RoomControlList',
    'LightControl',
    'FullPage',
    'ListNode',
    'ErrorModal',
    'GuestChat',
  ],
  MessageList: ['GuestChat'],
  StaffConnect: ['ChatWindow', 'OptionsGroupsChatModal'],
  ChatWindow: ['ChatImageViewer'],
  // A request that was written must go out, however the network is by then.
  GuestRequestList: ['GuestRequestModal', 'MyRequest'],
  UserProfile: [
    'SelectGender',
    'EditAddress',
    'ListSearchResidence',
    'BirthDayPicker',
    'EmailPreferences',
    'RoomPreferences',
    'ExpCuisinePreferences',
    'OrderHistorySwitchStacks',
    'UserOrderHistoryList',
    'UserHistoryOrderDetail',
    'OtpVerificationRequest',
  ],
  // Also where the network is gone by then, its end is told.
  OtpVerificationRequest: ['ErrorModal', 'OtpVerificationVerify', 'OtpVerificationSuccess'],
  MembershipPayment: ['OpenWebView'],
  MembershipQrScanner: ['MembershipGuestProfile', 'GuestMemberUserProfile'],
};

const preload = (name: string) => (screenOf(name) as Partial<ReturnType<typeof lazyScreen>>).preload?.();

/** One of them opens first. They come while the app still talks to the backend. */
export function readFirstScreens() {
  preload('LandingPage');
  preload('Lobby');
}

/** A room's tablet turns into a clock, changes hands and is locked with a network or without. */
const ofRoomTablet = ['DockClock', 'RefreshAppWaiting', 'LocateDevice', 'UnlockModal'];

async function read(route: string) {
  for (const name of next[route] ?? []) await preload(name);
  if (route === 'Lobby' && isFixedDevice()) for (const name of ofRoomTablet) await preload(name);
  // The link to the room follows a pairing at once.
  if (route === 'PairToRoomModal') await import('mqtt').catch(() => {});
}

/** On slow Wi-Fi, a screen is there before somebody wants to see it. The answer calls it off. */
export function readAhead(route = '') {
  const timer = setTimeout(read, DELAY, route);
  return () => clearTimeout(timer);
}
