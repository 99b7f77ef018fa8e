import { GetDeviceType } from '#/core/meta-info-slice';
import { isCurrentlyPaired } from '#/core/pairing-state';
import type { Presets } from '#/core/records';
import { isStaffWithRoles, signedInStatus } from '#/core/roles';
import type { Flag, GuestServiceNode } from '#/core/service-tree';
import type { RootState } from '#/core/state/root';
import { currentState } from '#/core/state/store';
import { readDate } from '#/core/utils/read-date';
import type { PairingInfo } from '#/hub/pairing/pairing-slice';
import { platformName } from '#/platform/device/device';

type Test = (node: GuestServiceNode, state: RootState) => boolean;

const isOn = (flags: Record<string, Flag> | undefined, name = '') => flags?.[name] === '1';

const holdsAnything = (record?: object | null) => Boolean(record) && Object.keys(record ?? {}).length > 0;

/** Whether this kind of device shows the node: an in-room tablet or anybody's own phone, iOS or Android. */
export function filterDisplayOn({ display_on }: GuestServiceNode, state = currentState()) {
  const channel = GetDeviceType(state) === 'guest_device' ? 'downloadable_app' : 'fixed_app';
  const isForAnyPlatform = display_on?.ios === '0' && display_on.android === '0';
  return isOn(display_on, '_all') || isOn(display_on, platformName) || (isOn(display_on, channel) && isForAnyPlatform);
}

function isMember({ membership_tiers: tiers }: GuestServiceNode, state: RootState) {
  const { membership, user_loyalty } = state.account.info ?? {};
  if (!signedInStatus(state)) return false;
  if (!tiers) return true;
  return isOn(tiers, '_all')
    ? holdsAnything(membership) || holdsAnything(user_loyalty)
    : isOn(tiers, String(user_loyalty?.loyal_level ?? ''));
}

/** Who is meant by each flag of a node's `visibilities`. Someone must belong to every group that is named. */
const AUDIENCES = Object.entries<Test>({
  staff: (_, state) => isStaffWithRoles(state),
  member: isMember,
  visitor: (_, state) => !isCurrentlyPaired(state) && !signedInStatus(state),
  signed_in: (_, state) => signedInStatus(state),
  connected: (_, state) => isCurrentlyPaired(state),
  disconnected: (_, state) => !isCurrentlyPaired(state),
});

const isForThisPerson: Test = (node, state) =>
  !node.visibilities ||
  isOn(node.visibilities, '_all') ||
  AUDIENCES.every(([name, belongs]) => !isOn(node.visibilities, name) || belongs(node, state));

/** Whether the node is meant for the paired room; without one, any node is. */
const isForRoom = ({ room_types: types }: GuestServiceNode, paired?: PairingInfo | null) =>
  !paired || !types?._all || isOn(types, '_all') || isOn(types, paired.room?.room_type);

/** Minutes since midnight in UTC, the clock of every node. */
const minuteOf = (time: Date) => time.getUTCHours() * 60 + time.getUTCMinutes();

const LAST_MINUTE = 24 * 60 - 1;

/** Whether now lies in the node's daily hours; hours that end before they begin run over midnight. */
function isOpenNow({ start_time, end_time, weekday_frequency: days = [], data }: GuestServiceNode) {
  if (data?.kind === 'url' || (!days.length && !(start_time && end_time))) return true;
  const now = new Date();
  const today = now.getUTCDay();
  const isListed = (day: number) => !days.length || days.includes(day);
  const minute = minuteOf(now);
  // A time that is missing or can't be read is NaN.
  const start = minuteOf(readDate(start_time, true)) || 0;
  const end = minuteOf(readDate(end_time, true));
  const last = Number.isNaN(end) ? LAST_MINUTE : end;
  if (start <= last) return isListed(today) && minute >= start && minute <= last;
  return (isListed(today) && minute >= start) || (isListed((today + 6) % 7) && minute <= last);
}

/** Lists and shops stay in sight outside their hours; what they hold has hours of its own. */
const isAlwaysListed = ({ tag, node_type, data }: GuestServiceNode) =>
  ['category_list', 'store_list'].includes(tag) ||
  ['buy_product', 'store_display', 'store_item'].includes(node_type) ||
  data?.action?.data?.node_type === 'category';

/** Whether today lies in the period for which the node exists. */
function availableInDate({ start_date, end_date, data }: GuestServiceNode) {
  if (!start_date || !end_date || data?.kind === 'url') return true;
  const now = new Date();
  return !(now < readDate(start_date, true) || now > readDate(end_date, true));
}

const isOwnReservationHeld = (state: RootState) => Boolean(state.account.info?.reservation);

function opensDoor(_: Presets, state: RootState) {
  const presets = state.property.presets;
  if (!presets?.app_feature_enable_mobile_key) return false;
  if (presets.app_feature_mobile_key !== 'remote_key') return true;
  return isOwnReservationHeld(state) && isCurrentlyPaired(state);
}

/** What a node with this tag, or with an action that leads to it, needs to be of use. */
const FEATURES: Record<string, (presets: Presets, state: RootState) => boolean> = {
  viewfolio: (presets) => presets.pmsconfig_no_pms !== 'true',
  tvremote: (presets) => presets.app_feature_enable_tv_remote !== 'false',
  itinerary_ivvy: (_, state) => Boolean(state.spaBooker.spaIvvyPayload?.length),
  parking_access: (_, state) => isOwnReservationHeld(state),
  mobile_key: opensDoor,
};

function isOfUse(node: GuestServiceNode, presets: Presets | null | undefined, state: RootState) {
  const action = node.data?.action?.data;
  if (!presets || !action) return true;
  const tags = [node.tag, action.node_tag ?? ''];
  if (node.children?.[0]?.data?.vendor === 'Ivvy') tags.push('itinerary_ivvy');
  return tags.every((tag) => !Object.hasOwn(FEATURES, tag) || FEATURES[tag]?.(presets, state));
}

/** True when the node must be hidden from this device, person, room and time. */
export const filterOut = (
  node: GuestServiceNode | null | undefined,
  presets?: Presets | null,
  state = currentState(),
): boolean =>
  !node ||
  !filterDisplayOn(node, state) ||
  !isForThisPerson(node, state) ||
  !isForRoom(node, state.pairingRoom.info) ||
  !(isAlwaysListed(node) || isOpenNow(node)) ||
  !availableInDate(node) ||
  !isOfUse(node, presets, state);

/** The children that may be seen, in the tree's order. */
export const visibleChildren = (
  node: Pick<GuestServiceNode, 'children'> | null | undefined,
  presets?: Presets | null,
  state = currentState(),
) => (node?.children ?? []).filter((child) => !filterOut(child, presets, state));

/** The first node with the tag that this device and the paired room may show, depth first. */
export function findNodeByTagByRoomTypeByDisplayOn(
  nodes: readonly GuestServiceNode[] | null | undefined,
  tag: string,
  paired?: PairingInfo | null,
): GuestServiceNode | undefined {
  for (const node of nodes ?? []) {
    const isFound = node.tag === tag && filterDisplayOn(node) && isForRoom(node, paired);
    const found = isFound ? node : findNodeByTagByRoomTypeByDisplayOn(node.children, tag, paired);
    if (found) return found;
  }
}
