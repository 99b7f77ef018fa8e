import { type GuestServiceNode, getParentAndNodeById } from '#/core/service-tree';
import { navigate } from '#/navigation/navigation-service';
import { type NodeRun, rootOf, type Step } from './node-call';
import { filterOut } from './node-visibility';

const isOnMap = ({ parentNode }: NodeRun) => parentNode?.node_type === 'interactive_map';

/** The brand's pages open beside its home, a hotel's beside its lobby, and those of a map above the map. */
const routeOf = (screen: string, run: NodeRun) =>
  `${isOnMap(run) ? 'Top' : ''}${run.isBrandLobby ? 'Brand' : ''}${screen}`;

export const openPage: Step = (run) => {
  const { node, parentNode: parent, presets } = run;
  navigate(routeOf('FullPage', run), { node, parent, presets });
};

const CATEGORY_SCREENS: Record<string, string> = {
  category_list: 'CategoryList',
  category_list_2: 'CategoryList2',
  category_list_3: 'CategoryList3',
};

/** The only thing in a category that can be opened. The node that a list is named after doesn't count beside another. */
function onlyEntry({ id, children = [] }: GuestServiceNode) {
  const [first, second] = children;
  const isNamedAfterFirst = typeof first?.id === 'string' && id === `list-${first.id}`;
  const entry = children.length === 1 ? first : children.length === 2 && isNamedAfterFirst ? second : undefined;
  return filterOut(entry) ? undefined : entry;
}

/** Lets the brand's home come to the front first. */
const HOME_DELAY = 300;

export const openList: Step = (run) => {
  const { node, parentNode: parent, isBrandLobby, presets, childStack, navigation } = run;
  const params = { node, parent, isBrandLobby, presets };
  const screen = CATEGORY_SCREENS[node.tag];
  if (!screen) {
    navigate(childStack ? 'TopListNode' : routeOf('ListNode', run), { ...params, childStack }, node.id);
    return;
  }
  const entry = onlyEntry(node);
  if (entry && run.follow({ node: entry, parentNode: node, childStack: false })) return;
  const show = () => navigate(routeOf(screen, run), params, node.id);
  if (screen === 'CategoryList2' && isBrandLobby && !isOnMap(run)) {
    navigation.reset({ index: 0, routes: [{ name: 'MainScreen', state: { routes: [{ name: 'Home' }] } }] });
    setTimeout(show, HOME_DELAY);
  } else {
    show();
  }
};

/** The backend puts a shop's checkout into a list of its own, named after it. */
export const openCheckout: Step = (run) => {
  const list = getParentAndNodeById(rootOf(run), `list-${run.node.id}`);
  if (list) run.follow({ ...list, presets: undefined, isBrandLobby: false });
};
