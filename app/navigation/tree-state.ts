import { fieldOf } from '#/core/presets';

export interface TreeState {
  key?: string;
  index?: number;
  /** Only a navigator that has been drawn knows them. */
  routeNames?: readonly string[];
  routes: readonly { name: string; key?: string; state?: TreeState }[];
  /** Tabs and drawers remember where the person was, and whether the drawer is open. */
  history?: readonly unknown[];
}

export const currentRoute = ({ index, routes }: TreeState) => routes[index ?? routes.length - 1];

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
