export const truncateText = (text: string, limit: number) =>
  text.length > limit ? `${text.slice(0, limit)}...` : text;

/** "Mr.Smith" → "Mr. Smith". A name that merely begins like a title, such as "Mrozek", stays whole. */
export const convertMrAndMs = (name?: string | null) =>
  (name ?? '').replace(/^null(?![a-z])/, '').replace(/^(Mrs|Miss|Mr|Ms)(?![a-z])(?:\. ?)?/, '$1. ');

/** Takes the quantities out of a label: "Coffee (2)" → "Coffee ". */
export const checkItemSelection = (text: string) => text.replace(/\(\d+\)/g, '');

/** An "rgba(…)" colour with another alpha; any other colour unchanged. */
export function setRgbaTransparent(color: string, alpha = '') {
  if (!color?.includes('rgba')) return color;
  const [r, g, b, a] = color.replace(/^rgba?\(|\s|\)$/g, '').split(',');
  return `rgba(${[r, g, b, alpha || a].map((part) => part || 1).join(', ')})`;
}
