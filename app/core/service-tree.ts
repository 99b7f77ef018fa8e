import type { Id } from './records';

/** The texts "1" and "0", compared exactly. */
export type Flag = '1' | '0';

export interface NodePicture {
  url?: string;
  thumbnail?: { url?: string };
}

/** What an action needs; which fields there are depends on its type. */
export interface ActionData {
  /** The tag or the id of another node. */
  node_tag?: string;
  node_id?: Id;
  node_type?: string;
  phonenumber?: string;
  url?: string;
  open_in_browser?: unknown;
  /** An outside service that wants to know the guest. */
  partners?: string;
  property_id?: Id;
  ios_url?: string;
  ios_app_id?: string;
  android_intent_uri?: string;
  /** For the room's hub. */
  command?: string;
  email?: string;
}

export interface NodeAction {
  action_type?: string;
  data?: ActionData;
}

/** A node's settings. The features that own a kind of node read further fields. */
export interface NodeData {
  kind?: string;
  action?: NodeAction;
  /** A page's text, in HTML. */
  body?: string;
  hide_title?: unknown;
  hide_title_on_row_cover?: unknown;
  hide_button?: unknown;
  button_text?: string;
  /** An older node for one device of the room: what it does, and the device's uid. */
  feature_id?: string;
  components?: string;
  vendor?: string;
  booking_info?: { upcoming_stay?: { enable_automatic_lookup?: unknown } };
  product_id?: Id;
  product_external_id?: Id;
  [field: string]: unknown;
}

/** One entry of the hotel's menu: a lobby row, a left-menu entry, a promotion, a page. */
export interface GuestServiceNode {
  id: Id;
  tag: string;
  node_type: string;
  type?: string;
  title?: string;
  generic_title?: string;
  subtitle?: string;
  children?: GuestServiceNode[];
  icon?: { url?: string };
  icon_type?: string;
  font_icon?: string;
  picture?: NodePicture;
  image_dimensions?: { icon?: object; picture?: object };
  resource_type?: 'Property' | 'Brand' | 'Company';
  display_on?: Record<string, Flag>;
  visibilities?: Record<string, Flag>;
  membership_tiers?: Record<string, Flag>;
  room_types?: Record<string, Flag>;
  start_date?: string;
  end_date?: string;
  start_time?: string;
  end_time?: string;
  weekday_frequency?: number[];
  data?: NodeData;
  interactive_map_image?: { url?: string; dimension?: { width: number; height: number } };
  action_url?: string;
  unpaired_available?: unknown;
  /** A request can't be for earlier than so many days from today. */
  min_booking_notice_days?: number;
  parent_node?: string;
}

/** A tree as the backend sends it. */
export interface GuestServicesReply {
  tree?: GuestServiceNode[];
  timestamp?: number | string;
}

/** A tree as the property, brand and company slices keep it; an empty record stands for a node that the tree lacks. */
export interface GuestServices {
  lobby?: GuestServiceNode | null;
  leftMenu?: Partial<GuestServiceNode> | null;
  promotion?: Partial<GuestServiceNode> | null;
  timestamp?: number | string | null;
}

type Where = Pick<GuestServiceNode, 'children'> | readonly GuestServiceNode[] | null;

const candidates = (where?: Where) =>
  (where && ('children' in where ? where.children : Array.isArray(where) ? (where as GuestServiceNode[]) : [])) ?? [];

function findNode(
  nodes: readonly GuestServiceNode[],
  matches: (node: GuestServiceNode) => boolean,
): GuestServiceNode | undefined {
  for (const node of nodes) {
    const found = matches(node) ? node : findNode(node.children ?? [], matches);
    if (found) return found;
  }
}

/** A copy of the first node with the tag, depth first below `where`; an empty record when there is none. */
export const findNodeByTag = (where: Where | undefined, tag?: string): Partial<GuestServiceNode> =>
  tag ? { ...findNode(candidates(where), (node) => node.tag === tag) } : {};

/** The same by the kind of node. */
export const findNodeByType = (where: Where | undefined, type?: string): Partial<GuestServiceNode> =>
  type ? { ...findNode(candidates(where), (node) => node.node_type === type) } : {};

/** The node with exactly this id, the root included; a number never equals a text. */
export const findNodeById = (root: GuestServiceNode | null | undefined, id?: Id) =>
  (root && findNode([root], (node) => node.id === id)) ?? null;

/** The node with the id, be it a number or the same as text, anywhere below the root, and the one it is a child of. */
export function getParentAndNodeById(
  root?: GuestServiceNode | null,
  id?: Id,
): { parentNode: GuestServiceNode; node: GuestServiceNode } | undefined {
  if (!root?.children) return undefined;
  for (const node of root.children) {
    const found = String(node.id) === String(id) ? { parentNode: root, node } : getParentAndNodeById(node, id);
    if (found) return found;
  }
}

const isEmpty = (node: object) => Object.keys(node).length === 0;

/** Takes the left menu and the promotions out of the lobby's rows. */
export function separateNodes(payload?: GuestServicesReply | null): GuestServices {
  if (!payload?.tree) return { lobby: null, leftMenu: null, promotion: null, timestamp: null };
  const { tree, timestamp } = payload;
  const leftMenu = findNodeByTag(tree, 'left_menu');
  const newest = findNodeByTag(tree, 'promotions_ver2');
  const promotion = isEmpty(newest) ? findNodeByTag(tree, 'promotions_ver3') : newest;
  const [root] = tree;
  const lobby = root && {
    ...root,
    children: root.children?.filter(({ id }) => id !== leftMenu.id && id !== promotion.id),
  };
  return { lobby, leftMenu, promotion, timestamp };
}
