import { Linking } from 'react-native';

/** What the app tells a browser, so that its back button leads one step back. */
export interface WayBack {
  /** How many steps back there are now. */
  countSteps(): number;
  goBack(): void;
}

/** What follows the prefix in a link of this app's own. */
const pathIn = (url: string | null, prefix: string) => (url?.startsWith(prefix) ? url.slice(prefix.length) : '');

/** The link that started the app; empty when none did. */
export const takeStartLink = async (prefix: string) => pathIn(await Linking.getInitialURL(), prefix);

/** Links that are opened while the app runs. */
export function onLink(prefix: string, listener: (path: string) => void) {
  const subscription = Linking.addEventListener('url', ({ url }) => {
    const path = pathIn(url, prefix);
    if (path) listener(path);
  });
  return () => subscription.remove();
}

/** The answer is to be called after each move. A phone's own back button needs none of this. */
export const followWayBack = (_way: WayBack) => ({ onMove: () => {}, stop: () => {} });
