import type { Id } from '#/core/records';
import type { GuestServiceNode } from '#/core/service-tree';

/** A text in the language of the request; a language that the hotel doesn't speak gets English. */
export type Say = (en: string, fr: string, ar: string) => string;

export const speak = (language: unknown): Say => {
  const position = ['en', 'fr', 'ar'].indexOf(String(language));
  return (...texts) => texts[position] ?? texts[0];
};

export const everywhere = { _all: '1' } as const;

type Made = Partial<GuestServiceNode> & { id: Id; title: string };

/** A node that everybody sees, unless its fields say otherwise. */
export const node = (node_type: string, fields: Made): GuestServiceNode => ({
  tag: '',
  node_type,
  resource_type: 'Property',
  display_on: everywhere,
  visibilities: everywhere,
  room_types: everywhere,
  ...fields,
});

/** Pictures lie in `pictures/`; a reply carries their whole address. */
export const picture = (name: string) => {
  const url = `/pictures/${name}.svg`;
  return { picture: { url, thumbnail: { url } }, icon_type: 'Graphic' };
};

export const icon = (name: string) => ({ icon: { url: `/pictures/icon-${name}.svg` }, icon_type: 'Graphic' });

/** A page to read. */
export const page = (body: string, fields: Made) => node('full_page', { ...fields, data: { body, ...fields.data } });

/** What happens at a tap: `act('phone_to', { phonenumber: '…' })`. */
export const act = (action_type: string, data: object) => ({ action: { action_type, data } });
