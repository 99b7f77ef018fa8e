export const PIN_LENGTH = 6;
/** So many refusals in a row close the page. */
export const MOST_REFUSALS = 3;
