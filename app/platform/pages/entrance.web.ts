import type { WayBack } from './entrance';

export type { WayBack };

/**
 * A path or hash typed behind the address is a link into the app. It leaves the address bar at once: what a screen was
 * opened with has no place there.
 */
export async function takeStartLink(_prefix: string) {
  const { hash, pathname, search } = location;
  if (hash.length > 1) {
    history.replaceState(null, '', pathname + search);
    return hash.slice(1);
  }
  if (pathname === '/') return '';
  history.replaceState(null, '', '/');
  const query = new URLSearchParams(search);
  query.delete('device'); // tells the page around the app how large to show it
  return [pathname.slice(1), query].filter(String).join('?');
}

/** How many steps back the app could go when the browser's present entry was made. */
const stepsOfEntry = () => Number(history.state?.steps ?? 0);

let stepsBeforeLink = 0;

export function onLink(_prefix: string, listener: (path: string) => void) {
  const onHash = () => {
    const path = location.hash.slice(1);
    if (!path) return;
    // The browser has made an entry for the link: it stands for the one screen that the link opens.
    history.replaceState({ steps: stepsBeforeLink + 1 }, '', location.pathname + location.search);
    listener(path);
  };
  window.addEventListener('hashchange', onHash);
  return () => window.removeEventListener('hashchange', onHash);
}

/** The browser's history holds one nameless entry for each step that the app can go back. */
export function followWayBack({ countSteps, goBack }: WayBack) {
  /** Set while the browser follows steps that the app has taken itself. */
  let isTravelling = false;

  const onMove = () => {
    if (isTravelling) return;
    const steps = countSteps();
    const entry = stepsOfEntry();
    stepsBeforeLink = steps;
    if (steps < entry) {
      isTravelling = true;
      history.go(steps - entry);
    }
    for (let next = entry + 1; next <= steps; next++) history.pushState({ steps: next }, '');
  };

  const followBrowser = () => {
    const target = stepsOfEntry();
    let steps = countSteps();
    while (steps > target) {
      goBack();
      const left = countSteps();
      if (left >= steps) return; // this screen can't be left
      steps = left;
    }
  };

  const onPop = () => {
    if (location.hash.length > 1) return;
    if (!isTravelling) followBrowser();
    isTravelling = false;
    onMove();
  };

  onMove();
  window.addEventListener('popstate', onPop);
  return { onMove, stop: () => window.removeEventListener('popstate', onPop) };
}
