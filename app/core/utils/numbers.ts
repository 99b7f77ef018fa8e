/** A whole number from lowest to highest, both included. */
export const randomNumber = (lowest = 0, highest = 10) => lowest + Math.floor(Math.random() * (highest - lowest + 1));

/** 1234567 → "1,234,567". For whole numbers, such as loyalty points. */
export const thousandSeparators = (value?: number | string | null) =>
  value === undefined || value === null ? undefined : String(value).replace(/(?<=\d)(?=(?:\d{3})+(?!\d))/g, ',');
