import type { Presets } from '#/core/records';
import { isStaff, isStaffWithRoles } from '#/core/roles';
import type { GuestServiceNode } from '#/core/service-tree';
import type { RootState } from '#/core/state/root';
import { currentState } from '#/core/state/store';
import { filterOut } from '#/lobby/services/node-visibility';

const STAFF_ROWS = ['fulfillment_table', 'live_chat_table', 'pairing_code_table', 'group_chat'];
/** Those who don't write to guests. */
const WITHOUT_CHAT = ['house_keeping', 'engineering', 'partner_admin', 'partner_user'];

/** The kinds of row that this person gets: staff also see those for their work at the hotel that is open. */
function kindsOfRow(state: RootState) {
  const { account, property } = state;
  const worksHere = account.info?.properties_info?.some(({ property_id }) => property_id === property.info?.id);
  if (!isStaff(state) || !(worksHere || isStaffWithRoles(state))) return ['lobby_row'];
  const isSilent = WITHOUT_CHAT.includes(account.info?.role ?? '');
  return ['lobby_row', ...STAFF_ROWS.filter((kind) => !isSilent || kind !== 'live_chat_table')];
}

/** The rows of a lobby, in the menu's order, each once. */
export function lobbyRows(
  nodes: readonly GuestServiceNode[] | undefined,
  presets?: Presets | null,
  state = currentState(),
) {
  const kinds = kindsOfRow(state);
  const seen = new Set<GuestServiceNode['id']>();
  return (nodes ?? []).filter((node) => {
    const isShown = kinds.includes(node.node_type) && !seen.has(node.id) && !filterOut(node, presets, state);
    if (isShown) seen.add(node.id);
    return isShown;
  });
}

/** These do one thing at a tap, whatever they hold. */
const DIRECT = [
  'viewfolio',
  'tvremote',
  'hvac',
  'mobile_key',
  'lighting',
  'open_my_request',
  'message',
  'talven_chat',
  'property_phone_number',
  'audio_zones',
];

/** Whether a tap on the row shows what it holds instead of running it. */
export const isOpenable = ({ tag, children, data }: GuestServiceNode) =>
  Boolean(children?.length) &&
  !['navigate_to', 'redirect_to'].includes(data?.action?.action_type ?? '') &&
  !DIRECT.includes(tag);
