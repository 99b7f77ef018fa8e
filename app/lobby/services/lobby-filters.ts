import { isCurrentlyPaired } from '#/core/pairing-state';
import type { Presets } from '#/core/records';
import type { GuestServiceNode } from '#/core/service-tree';
import { currentState } from '#/core/state/store';
import type { PairingInfo } from '#/hub/pairing/pairing-slice';
import { filterDisplayOn } from './node-visibility';
import { filterRowsByTimeBased } from './open-hours';

/** A row with those of its children that this kind of device shows. */
export interface FilteredRow extends GuestServiceNode {
  filteredChildren: GuestServiceNode[];
}

/** Who sees a node, in the order in which its flags count. Unlike in the lobby itself, staff go first. */
export function filterRowsByVisibilities(
  { visibilities }: Pick<GuestServiceNode, 'visibilities'>,
  isPaired: unknown,
  role?: string | null,
) {
  if (!visibilities) return true;
  const { staff, _all, connected, disconnected } = visibilities;
  if (staff === '1') return Boolean(role) && role !== 'guest';
  if (_all === '1') return true;
  return isPaired ? connected === '1' : disconnected === '1';
}

const isOn = (flag: unknown) => Number.parseInt(String(flag), 10) === 1;

export function filterRowsByRoomTypes(
  { room_types: types }: Pick<GuestServiceNode, 'room_types'>,
  paired?: PairingInfo | null,
  isSkipped = false,
) {
  if (isSkipped || !paired || !types || !Object.keys(types).length) return true;
  return isOn(types._all) || isOn(types[String(paired.room?.room_type ?? '')]);
}

export const filterRowsByDeviceType = ({ children = [] }: Pick<GuestServiceNode, 'children'>, state = currentState()) =>
  children.filter((child) => filterDisplayOn(child, state));

/** These need a hotel. */
const OF_HOTELS = ['lobby_row', 'fulfillment_checkout', 'store_display', 'store_item', 'pos_item', 'legacy_feature'];

export const filterRowsByBrandLobby = (nodes: readonly GuestServiceNode[]) =>
  nodes.filter(({ node_type }) => !OF_HOTELS.includes(node_type));

const ROWS = ['lobby_row', 'live_chat_table', 'fulfillment_table', 'pairing_code_table', 'group_chat'];
const PROMOTIONS = ['promotions_ver2', 'promotions_ver3'];

/** A menu's rows for this person, room and moment, and its promotions. */
export function getFilteredLobbyRowsAndPromoPayload(
  tree: GuestServiceNode | readonly GuestServiceNode[],
  skipsRoomTypes = false,
  state = currentState(),
) {
  const root = Array.isArray(tree) ? (tree[0] as GuestServiceNode | undefined) : (tree as GuestServiceNode);
  const paired = state.pairingRoom.info;
  const { info } = state.account;
  // An account without a role is staff's.
  const role = info ? (info.role ?? 'staff') : undefined;
  const lobbyRows: FilteredRow[] = [];
  let promoPayload: GuestServiceNode | [] = [];
  for (const node of root?.children ?? []) {
    const isRow = ROWS.includes(node.node_type) || node.type === 'lobby_row';
    if (isRow && filterDisplayOn(node, state)) {
      const isShown =
        filterRowsByVisibilities(node, isCurrentlyPaired(state), role) &&
        filterRowsByTimeBased(node, state) &&
        filterRowsByRoomTypes(node, paired, skipsRoomTypes);
      if (isShown) lobbyRows.push({ ...node, filteredChildren: filterRowsByDeviceType(node, state) });
    } else if (PROMOTIONS.includes(node.tag)) promoPayload = node;
  }
  return { lobbyRows, promoPayload };
}

/** What an entry needs of the hotel's presets, by the tag that it has or leads to. */
function isOffered({ tag, data }: GuestServiceNode, presets?: Presets | null) {
  const target = data?.action?.data;
  if (target?.node_tag === 'viewfolio') {
    return Boolean(presets) && (!presets?.pmsconfig_no_pms || presets.pmsconfig_no_pms === 'false');
  }
  const isRemote = target?.node_tag === 'tvremote' || (tag === 'tvremote' && (!data?.action || target));
  return !isRemote || Boolean(presets?.app_feature_enable_tv_remote);
}

/** The entries of the left menu for this room and moment. */
export function getFilteredLeftMenuChildren(
  root: Pick<GuestServiceNode, 'children'> | null | undefined,
  presets?: Presets | null,
  skipsRoomTypes = false,
  state = currentState(),
) {
  const menu = root?.children?.find(({ tag }) => tag === 'left_menu');
  return filterRowsByDeviceType(menu ?? {}, state).filter(
    (node) =>
      filterRowsByVisibilities(node, isCurrentlyPaired(state)) &&
      filterRowsByTimeBased(node, state) &&
      filterRowsByRoomTypes(node, state.pairingRoom.info, skipsRoomTypes) &&
      isOffered(node, presets),
  );
}
