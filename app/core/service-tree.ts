import type { Id } from '#/core/records';

/** The texts "1" and "0", compared exactly. */
export type Flag = '1' | '0';

export interface NodePicture {
  url?: string;
  thumbnail?: { url?: string };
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
  data?: Record<string, unknown>;
  interactive_map_image?: { url?: string; dimension?: { width: number; height: number } };
  action_url?: string;
  unpaired_available?: unknown;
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
