import type { NavigationAction, ParamListBase, Router, StackNavigationState } from '@react-navigation/native';

type State = StackNavigationState<ParamListBase>;

interface Target {
  name: string;
  params?: object;
  /** Tells apart several open screens of one route. */
  key?: string;
}

/**
 * What screens here expect of `navigate`: a screen that is already open is gone back to, and one with a key of its own
 * opens beside others of its route.
 */
export function returnToOpenScreen<Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  return {
    getStateForAction(state, action, options) {
      if (action.type !== 'NAVIGATE') return original.getStateForAction(state, action, options);

      const target = action.payload as Target;
      const move = (from: State, type: string) =>
        original.getStateForAction(from, { ...action, type, payload: { ...target, pop: true } }, options);
      if (!target.key) return move(state, 'NAVIGATE');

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

/** At the root, a new tree takes the place of all others: nobody goes back to the screens of whoever was here before. */
export function replaceAllTrees<Action extends NavigationAction>(
  original: Router<State, Action>,
): Partial<Router<State, Action>> {
  const router = { ...original, ...returnToOpenScreen(original) };
  return {
    getStateForAction(state, action, options) {
      const next = router.getStateForAction(state, action, options);
      if (!next || action.type !== 'REPLACE') return next;
      return { ...next, index: 0, routes: next.routes.slice(-1) } as typeof next;
    },
  };
}
