/*
 * Turns a tap on a menu node into its effect, such as a screen or a phone call. A node that needs
 * a room is checked for pairing first; then its step is looked up by tag, and failing that by
 * kind. Rows, promotions and actions go through a second lookup by tag before they fall back on
 * the action in their own data. Going on to another node starts again from the pairing check, with
 * the passed nodes kept to stop a loop.
 */
import { accountActions } from '#/account/account-slice';
import { isCurrentlyPaired } from '#/core/pairing-state';
import { signedInStatus } from '#/core/roles';
import type { GuestServiceNode } from '#/core/service-tree';
import { getStore } from '#/core/state/store';
import { navigateMobileKey } from '#/core/utils/account-routes';
import { translate } from '#/i18n/translate';
import {
  getNavigation,
  navigate,
  navigateToBottomTab,
  openCurtainControl,
  openFanControl,
  openLightingControl,
  openMyRequest,
  openRadioGenres,
  openWindowControl,
} from '#/navigation/navigation-service';
import { staffChatPage, staffRequestsPage } from '#/navigation/web-pages';
import { setScreenBrightness } from '#/platform/device/brightness';
import { executeNodeAction } from './node-actions';
import type { NodeCall, NodeRun, Step } from './node-call';
import { openChatWindow } from './node-chat';
import { openCheckout, openList, openPage } from './node-lists';
import { openItem, openProduct, openShop, openWebStore } from './node-shops';
import { openEvents, openGuestList, openPreCheckin, openUnitAddress, shareAccess } from './node-stays';
import { dial } from './open-address';
import { checkAudioZones, checkHvac, checkLegacyComponent, checkTvRemote } from './room-devices';

const open =
  (route: string): Step =>
  ({ node }) =>
    navigate(route, { node });

/**
 * The status is read at each tap, not when the tables are built, so signing in takes effect at
 * once. The step is not handed to the sign-in screen, which gets no word of where the guest was
 * heading.
 */
const signedIn =
  (step: Step): Step =>
  (run) =>
    signedInStatus() ? step(run) : navigate('LoginOptions');

/** A page of the backend for its staff, who are signed in there as in the app. */
const openStaffPage =
  (page: () => string, name: 'LIVE_CHAT' | 'FULFILLMENT', method?: 'POST'): Step =>
  ({ presets, isBrandLobby }) =>
    navigate('OpenWebView', {
      url: page(),
      presets,
      title: translate(name),
      nodeTitle: name,
      topbar: false,
      bottomBar: false,
      isBrandLobby,
      ...(method && { method }),
    });

const openOnMap: Step = ({ node, parentNode: parent, isBrandLobby, presets }) =>
  navigate('InteractiveImageScreen', { node, parent, isBrandLobby, presets });

const openRequests: Step = ({ navigation }) => {
  // The request goes out before the screen opens and nothing waits for it; without a store it is
  // skipped and the screen still opens.
  getStore()?.dispatch(accountActions.requestMyHistory());
  openMyRequest(navigation);
};

const openNightClock: Step = () => {
  navigate('DockClock', { nightTimeRemoveBackground: true });
  setScreenBrightness(0);
};

/** Of no use without a room. */
const NEEDS_ROOM = [
  'viewfolio',
  'tvremote',
  'hvac',
  'mobile_key',
  'lighting',
  'open_my_request',
  'nt_curtains',
  'nt_fans',
  'audio_zones',
  'nt_window',
];

/** What these tags do, whatever the kind of node. */
const BY_TAG: Record<string, Step> = {
  message: signedIn(() => openChatWindow('property')),
  talven_chat: signedIn(() => openChatWindow('brand')),
  property_phone_number: ({ node }) => dial(node.data?.action?.data?.phonenumber),
  parking_access: signedIn(open('FlashParking')),
  parking_access_room_user: signedIn(open('FlashParkingRoomUser')),
  sharing_access: signedIn(shareAccess),
  residence_pair: open('ListPairRoom'),
};

/** The controls of the room; the brand's menu belongs to no room. */
const ROOM_CONTROLS: Record<string, Step> = {
  hvac: ({ navigation }) => checkHvac({ navigation }),
  lighting: ({ navigation }) => openLightingControl(navigation),
  scenes_tab: ({ navigation }) => openLightingControl(navigation, { nodeTag: 'scenes_tab' }),
  curtain: ({ navigation }) => openCurtainControl(navigation),
  tvremote: ({ navigation }) => checkTvRemote({ navigation }),
  audio_zones: ({ navigation }) => checkAudioZones({ navigation }),
  fan: ({ navigation }) => openFanControl(navigation),
  window: ({ navigation }) => openWindowControl(navigation),
};

/** What a row, a promotion or an entry with one of these tags does; any other runs its own action. */
const BY_ACTION_TAG: Record<string, Step> = {
  select_language: () => navigate('LanguageModal'),
  mobile_key: ({ presets, isBrandLobby }) => navigateMobileKey(presets, isBrandLobby),
  open_shoutcast: () => openRadioGenres(),
  open_my_request: openRequests,
  screensaver: () => navigate('DockClock'),
  night_time: openNightClock,
  viewfolio: open('Folio'),
  partner_search: () => navigate('ListSearchHotel'),
  nt_my_reservation: ({ node, presets, isBrandLobby }) =>
    navigate('OpenWebView', {
      url: node.data?.action?.data?.url ?? '',
      presets,
      title: node.title,
      nodeTag: node.tag,
      isBrandLobby,
    }),
  nt_staff_login: () => navigate('PinCodeLogin'),
  itinerary_ivvy: openEvents,
  interactive_image: openOnMap,
  nt_profile: () => navigateToBottomTab('UserProfile'),
  nt_unit_address: openUnitAddress,
  membership_qr_scanner: () => navigate('MembershipQrScanner'),
};

const runAction: Step = (run) => {
  const { tag } = run.node;
  // In a hotel's menu a control of the room comes first, so hvac runs its check; in the brand's
  // menu that table is passed over, and the same tag ends in the node's own action.
  const step = (run.isBrandLobby ? undefined : ROOM_CONTROLS[tag]) ?? BY_ACTION_TAG[tag] ?? executeNodeAction;
  return step(run);
};

/** Older nodes, each for one device or one thing to do with the room. */
const BY_FEATURE: Record<string, Step> = {
  connect: ({ isBrandLobby }) => navigate('PairToRoomModal', { isBrandLobby }),
  disconnect: () => navigate('UnpairToRoomModal', { isBrandPresets: !isCurrentlyPaired() }),
  light: checkLegacyComponent,
  curtain: checkLegacyComponent,
  fan: checkLegacyComponent,
  window: checkLegacyComponent,
  hvac: ({ node, navigation }) => checkHvac({ componentName: node.data?.components, navigation }),
  tv_remote: ({ node, navigation }) => checkTvRemote({ componentName: node.data?.components, navigation }),
  folio: open('Folio'),
};

/** What each kind of node does; any other does nothing. */
const BY_KIND: Record<string, Step> = {
  full_page: openPage,
  list: openList,
  promotion: runAction,
  lobby_row: runAction,
  action: runAction,
  store_display: openShop,
  store_item: openItem,
  buy_product: openProduct,
  webstore: openWebStore,
  fulfillment_checkout: openCheckout,
  catalog_display: open('CatalogList'),
  // A missing or unknown feature finds no step, and the tap then does nothing.
  legacy_feature: (run) => BY_FEATURE[run.node.data?.feature_id ?? '']?.(run),
  fulfillment: open('GuestRequestList'),
  fulfillment_spa_node: open('SpabookerList'),
  spa_itinerary: (run) => (run.node.data?.vendor === 'Ivvy' ? openEvents : open('ItinerarySpaList'))(run),
  gallery: ({ node, presets }) => navigate('Gallery', { node, presets }),
  live_chat_table: openStaffPage(staffChatPage, 'LIVE_CHAT', 'POST'),
  fulfillment_table: openStaffPage(staffRequestsPage, 'FULFILLMENT'),
  pairing_code_table: open('PairRoomPage'),
  group_chat: () => navigate('StaffConnect'),
  pre_checkin: openPreCheckin,
  manage_guest_list: openGuestList,
  siri_voice_command: ({ node, isBrandLobby }) => navigate('Siri', { node, isBrandLobby }),
  interactive_map: openOnMap,
};

/**
 * The nodes that led here are in via, oldest first; it is empty for a tap.
 */
function run(call: NodeCall, via: readonly GuestServiceNode[]) {
  const { node, isBrandLobby, navigation = getNavigation() } = call;
  // Without a handle from the caller or from the service nothing opens, not even the pairing
  // dialog.
  if (!navigation) return;
  // This comes before the lookups, so a tag in the list asks for pairing in the brand's menu too,
  // whatever the kind of node.
  if (NEEDS_ROOM.includes(node.tag) && !isCurrentlyPaired()) {
    navigate('PairToRoomModal', { isBrandLobby });
    return;
  }
  const follow: NodeRun['follow'] = (next) => {
    const passed = [...via, node];
    // With node 1 leading to 2 and 2 back to 1, the second call sees 1 and 2 as passed and answers
    // false. A node that leads to itself is stopped in the same way, and the caller may then do
    // something else.
    if (passed.some(({ id }) => id === next.node.id)) return false;
    // What the next node doesn't name is kept from this call, presets for instance; a field given
    // as undefined does replace the old value. True means that the call went on, not that a screen
    // opened.
    run({ ...call, ...next }, passed);
    return true;
  };
  // The tag wins over the kind: a list tagged message opens the chat, not the list.
  const step = BY_TAG[node.tag] ?? BY_KIND[node.node_type];
  step?.({ ...call, navigation, follow });
}

/** Does what a tap on a node of the menu does, wherever the node is shown. */
export const executeNodeType = (call: NodeCall) => run(call, []);
