import {
  BRAND_HOME_SCREENS,
  LOBBY_SCREENS,
  MAIN_MODALS,
  MAIN_SCREENS,
  MAIN_STACK_CHAIN,
  SET_UP_TITLES,
  SIGN_IN_MODALS,
  SIGN_IN_SCREENS,
  SIGNED_IN_MODALS,
  TABS,
} from './route-names';
import { currentRoute, type TreeState } from './tree-state';

interface Place {
  /** The routes that lead there from the root. */
  way: readonly string[];
  /** Its screens never stand alone: beneath them lies its first one. */
  hasGround?: boolean;
}

const mainStack: readonly string[] = MAIN_STACK_CHAIN;

/** Every navigator's screens. A name that stands in several is looked for from the top. */
const NAVIGATORS: readonly (Place & { screens: readonly string[] })[] = [
  { way: mainStack, screens: [...MAIN_MODALS, ...MAIN_SCREENS, ...Object.keys(SET_UP_TITLES)] },
  { way: [...mainStack, 'MainScreen'], screens: TABS },
  { way: [...mainStack, 'MainScreen', 'MainLobby'], hasGround: true, screens: LOBBY_SCREENS },
  { way: [...mainStack, 'MainScreen', 'Home'], hasGround: true, screens: BRAND_HOME_SCREENS },
  { way: ['DrawerStack'], hasGround: true, screens: [...SIGNED_IN_MODALS, 'PopupMessage'] },
  { way: ['Auth'], screens: [...SIGN_IN_SCREENS, ...SIGN_IN_MODALS] },
  { way: mainStack.slice(0, -1), screens: mainStack.slice(-1) },
  { way: [], screens: ['Auth', 'DrawerStack'] },
];

/** Where a screen stands; whatever nobody knows is looked for in the main stack. */
const placeOf = (screen: string): Place =>
  NAVIGATORS.find(({ screens }) => screens.includes(screen)) ?? { way: mainStack };

/** The route to go to for the screen, with the rest of the way down and what the screen is opened with in its params. */
export function routeTo(screen: string, params: object = {}, way = placeOf(screen).way) {
  const [name, ...below] = way;
  if (name === undefined) return { name: screen, params };
  const opened = { screen, params, ...(placeOf(screen).hasGround && { initial: false }) };
  return { name, params: below.reduceRight<object>((inner, next) => ({ screen: next, params: inner }), opened) };
}

/** The navigators around the person, the innermost first. A card over the signed-in app stands for what it lies on. */
function navigatorsInFront(state?: TreeState): TreeState[] {
  if (!state) return [];
  const inner = currentRoute(state)?.state ?? state.routes.find(({ name }) => name === 'MyRequestDetail')?.state;
  return [...navigatorsInFront(inner), state];
}

/** The last navigator on the way that has been drawn, and what is left from there. Trees beneath the front one don't count. */
function followWay(way: readonly string[], root: TreeState) {
  let state = root;
  let rest = way;
  for (const name of way) {
    const route = state === root ? currentRoute(root) : state.routes.findLast((open) => open.name === name);
    if (route?.name !== name || !route.state?.routeNames) break;
    state = route.state;
    rest = rest.slice(1);
  }
  return { state, rest };
}

export interface Target {
  name: string;
  params?: object;
  key?: string;
}

/** How to reach a screen that no navigator around the asking one has. */
export function actionTo({ name, params, key }: Target, root: TreeState) {
  const nearest = navigatorsInFront(root).find(({ routeNames }) => routeNames?.includes(name));
  if (nearest) return { type: 'NAVIGATE', target: nearest.key, payload: { name, params, key } };
  const { state, rest } = followWay(placeOf(name).way, root);
  return {
    type: 'NAVIGATE',
    target: state.key,
    payload: rest.length ? routeTo(name, params, rest) : { name, params, key },
  };
}
