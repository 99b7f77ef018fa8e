import { fieldOf } from '#/core/presets';

interface TreeState {
  key?: string;
  index?: number;
  /** Only a navigator that has been drawn knows them. */
  routeNames?: readonly string[];
  routes: readonly { name: string; key?: string; state?: TreeState }[];
  /** Tabs and drawers remember where the person was, and whether the drawer is open. */
  history?: readonly unknown[];
}

const currentRoute = ({ index, routes }: TreeState) => routes[index ?? routes.length - 1];

/** Whether the route is in front, or holds what is. */
export function isInFront(name: string, state?: TreeState): boolean {
  const route = state && currentRoute(state);
  return route ? route.name === name || isInFront(name, route.state) : false;
}

export const hasOpenDrawer = (state?: Pick<TreeState, 'history'>) =>
  Boolean(state?.history?.some((entry) => fieldOf(entry, 'type') === 'drawer'));

/** The key of the open drawer that lies over all others. */
export function topDrawer(state?: TreeState): string | undefined {
  if (!state || hasOpenDrawer(state)) return state?.key;
  return topDrawer(currentRoute(state)?.state);
}

/** The navigators around the person, the innermost first. A card over the signed-in app stands for what it lies on. */
function navigatorsInFront(state?: TreeState): TreeState[] {
  if (!state) return [];
  const inner = currentRoute(state)?.state ?? state.routes.find(({ name }) => name === 'MyRequestDetail')?.state;
  return [...navigatorsInFront(inner), state];
}

/**
 * The navigator that can show a screen, and what is left of the way there: the nearest one around the person that has
 * it, else the last one on its way that has been drawn. Trees beneath the one in front don't count.
 */
export function findNavigator(screen: string, way: readonly string[], root?: TreeState) {
  const nearest = navigatorsInFront(root).find(({ routeNames }) => routeNames?.includes(screen));
  if (nearest) return { target: nearest.key, rest: [] };
  let [state, rest] = [root, way];
  for (const name of way) {
    const route = state === root ? root && currentRoute(root) : state?.routes.findLast((open) => open.name === name);
    if (route?.name !== name || !route.state?.routeNames) break;
    state = route.state;
    rest = rest.slice(1);
  }
  return { target: state?.key, rest };
}

/** The routes that a way back leads through, the present one last. */
function passedRoutes({ history, index, routes }: TreeState) {
  if (!history) return routes.slice(0, (index ?? routes.length - 1) + 1);
  return history.map((entry) => routes.find(({ key }) => key && key === fieldOf(entry, 'key')));
}

function stepsIn(state?: TreeState): number {
  if (!state) return 0;
  return passedRoutes(state).reduce((steps, route) => steps + 1 + stepsIn(route?.state), -1);
}

/**
 * How many steps lead back to where the app began. Nobody goes back from the signed-in app to signing in, but whoever
 * was asked to sign in there goes back to it.
 */
export function countStepsBack(root?: TreeState) {
  const start = root?.routes.findLastIndex(({ name }) => name === 'DrawerStack') ?? -1;
  return root && start > 0 ? stepsIn({ routes: root.routes.slice(start) }) : stepsIn(root);
}
