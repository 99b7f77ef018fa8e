import { config } from '#/core/config';

const LINK = new RegExp(`(?:https?://|${config.prefixDeepLink})[^\\s<>"]+`, 'gi');
/** They end the sentence, not the address. */
const END_OF_SENTENCE = /[.,;:!?)\]}'’”]+$/;

/** A message's text in pieces: its links, and what stands between them. */
export function splitLinks(text: string) {
  const pieces: { at: number; text: string; isLink?: boolean }[] = [];
  let end = 0;
  for (const { 0: found, index } of text.matchAll(LINK)) {
    const link = found.replace(END_OF_SENTENCE, '');
    if (index > end) pieces.push({ at: end, text: text.slice(end, index) });
    pieces.push({ at: index, text: link, isLink: true });
    end = index + link.length;
  }
  if (end < text.length) pieces.push({ at: end, text: text.slice(end) });
  return pieces;
}
