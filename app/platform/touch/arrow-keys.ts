/** Only a browser's keyboard turns pages. */
export const onArrowKey = (_listener: (step: number) => void) => () => {};
