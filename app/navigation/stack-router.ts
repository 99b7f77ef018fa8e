import type {
  NavigationAction,
  NavigationState,
  ParamListBase,
  PartialState,
  Router,
  StackNavigationState,
} from '@react-navigation/native';
import { shallowEqual } from 'react-redux';
import { SIGN_IN_MODALS, SIGNED_IN_MODALS } from './route-names';

type State = StackNavigationState<ParamListBase>;

interface Target {
  name: string;
  params?: object;
  /** Tells apart several open screens of one route. */
  key?: string;
}

const holds = (state: NavigationState | PartialState<NavigationState> | undefined, key: string): boolean =>
  state?.routes.some((route) => route.key === key || holds(route.state, key)) ?? false;

/** Ways back from the first screen of a stack, which the navigators around it deal with. */
const passedOn = new WeakSet<NavigationAction>();

/** Closes the screen that asked for it, though others may lie on top of it by now. One that is gone stays gone. */
function close(state: State, action: NavigationAction, source: string, goBack: () => State | null) {
  const own = state.routes.findIndex(({ key }) => key === source);
  if (own >= 0 && own !== state.index) {
    return { ...state, index: state.index - 1, routes: state.routes.filter((_, at) => at !== own) };
  }
  const around = state.routes.findIndex((route) => holds(route.state, source));
  const isGone = own < 0 && around < 0 && !passedOn.has(action);
  if (isGone || (around >= 0 && around !== state.index)) return state;
  passedOn.add(action);
  return goBack();
}

const cards: readonly string[] = [...SIGNED_IN_MODALS, ...SIGN_IN_MODALS];

const withoutCallbacks = (params: object = {}) =>
  Object.fromEntries(Object.entries(params).filter(([, value]) => typeof value !== 'function'));

/** A card that asks something else than the one in front begins anew: its answer isn't the other one's. */
function isAnotherCard({ routes, index }: State, { name, params }: Target) {
  const front = routes[index];
  return (
    front?.name === name &&
    cards.includes(name) &&
    !shallowEqual(withoutCallbacks(front.params), withoutCallbacks(params))
  );
}

/**
 * What screens here expect of a stack: `navigate` goes back to a screen that is already open, and opens one with a key
 * of its own beside others of its route; `navigation.goBack()` closes the screen that calls it, and no other.
 */
export function stackRules<Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      const { type, source } = action;
      if (type === 'GO_BACK' && source) {
        const goBack = () => original.getStateForAction(state, action, options) as State | null;
        return close(state, action, source, goBack);
      }
      if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);

      const target = action.payload as Target;
      const move = (from: State, type: string) =>
        original.getStateForAction(from, { ...action, type, payload: { ...target, pop: true } }, options);
      if (!target.key) return move(state, isAnotherCard(state, target) ? 'REPLACE' : 'NAVIGATE');

      const key = `${target.name}/${target.key}`;
      const index = state.routes.findIndex((route) => route.key === key);
      if (index >= 0) return move({ ...state, index, routes: state.routes.slice(0, index + 1) }, 'NAVIGATE');

      const pushed = move(state, 'PUSH');
      return (
        pushed && {
          ...pushed,
          routes: pushed.routes.map((route, at) => (at === state.routes.length ? { ...route, key } : route)),
        }
      );
    },
  } as Partial<Router<State, Action>>;
}

const isOpeningSignIn = ({ routes, index }: State, { type, payload }: NavigationAction) =>
  type === 'NAVIGATE' && (payload as Target).name === 'Auth' && routes[index]?.name !== 'Auth';

/**
 * At the root, a new tree takes the place of all others: nobody goes back to the screens of whoever was here before. Only
 * the sign-in, when it is asked for from the signed-in app, opens anew over what the person was looking at.
 */
export function rootRules<Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  const router = { ...original, ...stackRules(original) };
  return {
    getStateForAction(state, action, options) {
      if (isOpeningSignIn(state, action)) {
        const front = { ...state, index: 0, routes: state.routes.slice(state.index, state.index + 1) };
        return router.getStateForAction(front, action, options);
      }
      const next = router.getStateForAction(state, action, options);
      if (!next || action.type !== 'REPLACE') return next;
      return { ...next, index: 0, routes: next.routes.slice(-1) } as typeof next;
    },
  };
}
