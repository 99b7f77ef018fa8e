/** Only a browser shows the app more than once. */
export const endOtherTabs = () => {};
export const onEndedByOtherTab = (_end: () => void) => {};
