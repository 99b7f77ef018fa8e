import { config } from '#/core/config';
import { getParentAndNodeById } from '#/core/service-tree';
import type { RootState } from '#/core/state/root';
import { spokenName } from '#/i18n/spoken-names';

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

/** A page of the menu goes by its title: the app's own addresses tell nobody anything. */
export function nameOfLink(link: string, { property, brand }: Pick<RootState, 'property' | 'brand'>) {
  if (!link.startsWith(config.prefixDeepLink)) return link;
  const [, id] = link.match(/[?&]node_id=([^&#]+)/) ?? [];
  const roots = [property.guestServices?.lobby, brand.guestServices?.lobby];
  const found = id ? roots.map((root) => getParentAndNodeById(root, id)).find(Boolean) : undefined;
  return found?.node.title || spokenName('viewDetails');
}

/** A message in a line or two, where nobody can tap its links. */
export const withoutAddresses = (text: string, state: Pick<RootState, 'property' | 'brand'>) =>
  splitLinks(text)
    .map((piece) => (piece.isLink ? nameOfLink(piece.text, state) : piece.text))
    .join('');
