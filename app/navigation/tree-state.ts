import { fieldOf } from '#/core/presets';

interface TreeState {
  key?: string;
  index?: number;
  routes: readonly { name: string; state?: TreeState }[];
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

function stepsIn(state?: TreeState): number {
  if (!state) return 0;
  const own = state.history ?? state.routes.slice(0, (state.index ?? state.routes.length - 1) + 1);
  return own.length - 1 + stepsIn(currentRoute(state)?.state);
}

/** How many steps lead back to where the app began. Nobody goes back from the signed-in app to signing in. */
export function countStepsBack(root?: TreeState) {
  const current = root && currentRoute(root);
  return current?.name === 'DrawerStack' ? stepsIn(current.state) : stepsIn(root);
}
