import { unreadIn } from '#/chat/guest/guest-chat-slice';
import { isFixedDevice } from '#/core/meta-info-slice';
import { isCurrentlyPaired } from '#/core/pairing-state';
import type { RootState } from '#/core/state/root';
import { currentState } from '#/core/state/store';
import { hideRemoteKeyTopBarIcon, owesMembershipFee } from '#/core/utils/account-routes';
import { getTvsTemperaturesLightsData, roomControlVisibility } from '#/core/utils/room';

type Condition = (state: RootState) => unknown;

const always = () => true;
const preset = ({ property }: RootState, key: string) => property.presets?.[key];

/** How the hotel pictures a guest's requests; nothing where it doesn't show them. */
export function requestIconStyle(state = currentState()) {
  const bell = preset(state, 'app_feature_bell_icon');
  const { enable, icon_style }: { enable?: unknown; icon_style?: unknown } =
    typeof bell === 'object' && bell ? bell : { enable: bell };
  if (!enable) return undefined;
  return icon_style === 'Alert' ? 'Alert' : 'Bell';
}

/** What the room-control button shows and opens. */
export function roomControlButton(state = currentState()) {
  const { presets } = state.property;
  const room = getTvsTemperaturesLightsData(state.pairingRoom.info?.room?.devices, state);
  return roomControlVisibility(presets, room.tvs, room.hvacs, room.lights, room.curtains, room.fans, state.property);
}

/** The buttons in the order of the bar, each with what it takes to show it. */
const conditions = {
  'alert-mark': owesMembershipFee,
  chat: (state) => preset(state, 'app_feature_enable_message_badge') && isCurrentlyPaired(state),
  'search-hotel': always,
  'edit-profile': always,
  'mobile-key': (state) =>
    state.account.info &&
    preset(state, 'app_feature_enable_mobile_key') &&
    !isFixedDevice(state) &&
    !hideRemoteKeyTopBarIcon(state),
  'my-request': (state) => state.account.info && requestIconStyle(state),
  folio: (state) => preset(state, 'app_feature_enable_view_folio_icon') && isCurrentlyPaired(state),
  'room-control': (state) => isCurrentlyPaired(state) && roomControlButton(state).shouldShowRoomControl,
  'open-browser': always,
  share: always,
  'select-camera': always,
  'close-button': always,
  home: always,
} satisfies Record<string, Condition>;

export type TopBarButton = keyof typeof conditions;

/** An in-room tablet has these on every bar. */
const OF_ROOM_TABLET: TopBarButton[] = ['chat', 'home'];

/** "left-menu" turns the button on the left into the menu's. */
export type TopBarIcon = Exclude<TopBarButton, 'chat' | 'home'> | 'left-menu';

/** For whoever reads a page of the hotel during their stay. */
export const STAY_ICONS: readonly TopBarIcon[] = ['mobile-key', 'my-request', 'room-control', 'folio'];

/** The buttons on the right, in their order; none also for a bar that has just the menu. */
export function shownButtons(icons?: readonly TopBarIcon[], state = currentState()) {
  if (!icons || (icons.length === 1 && icons[0] === 'left-menu')) return [];
  const wanted: readonly string[] = isFixedDevice(state) ? [...icons, ...OF_ROOM_TABLET] : icons;
  return (Object.keys(conditions) as TopBarButton[]).filter(
    (name) => wanted.includes(name) && (conditions[name] as Condition)(state),
  );
}

export function unreadLiveChat({ smooch, property } = currentState()) {
  const propertyId = property.info?.actions?.property_id;
  if (propertyId === undefined) return 0;
  return unreadIn(smooch.conversationsPayload?.filter(({ property_id }) => String(property_id) === String(propertyId)));
}
