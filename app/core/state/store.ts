import { useDispatch, useSelector } from 'react-redux';
import type { Store } from 'redux';
import type { RootState } from './root';

/** Every slice reads as an empty record while there is no store yet. */
const NO_STATE = new Proxy({} as RootState, { get: () => ({}) });

let store: Store<RootState> | undefined;

export const getStore = () => store;

export function setMockStore(replacement: Store<RootState> | undefined) {
  store = replacement;
}

/** For rules, workers and callbacks; a screen reads with `useAppSelector`, so that it redraws. */
export const currentState = (): RootState => store?.getState() ?? NO_STATE;

export const useAppSelector = useSelector.withTypes<RootState>();
export const useAppDispatch = useDispatch;
