import { getActionFromState } from '@react-navigation/native';
import { getNavigationPayloadFrom } from './links';
import { getNavigation } from './navigation-service';

/** Goes where a link of the app's own leads; one that leads nowhere leaves everything as it is. */
export function followLink(path: string) {
  const state = getNavigationPayloadFrom(path);
  const action = state && getActionFromState(state);
  if (action) getNavigation()?.dispatch(action);
}
