const KEY = 'signedOut';

/** The app may be open in other tabs, with the same person in it. */
export const endOtherTabs = () => localStorage.setItem(KEY, String(Date.now()));

export const onEndedByOtherTab = (end: () => void) =>
  window.addEventListener('storage', ({ key, newValue }) => key === KEY && newValue && end());
