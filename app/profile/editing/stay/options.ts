import { fieldOf } from '#/core/presets';

export interface Option {
  code: string;
  title: string;
}

/** What the brand lets its guests choose from, in its own order. */
export const optionsIn = (data: unknown): Option[] =>
  Object.entries(data && typeof data === 'object' ? data : {}).map(([code, title]) => ({ code, title: String(title) }));

export const optionsOf = (list: unknown) => optionsIn(fieldOf(list, 'data'));
