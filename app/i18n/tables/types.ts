import type { en, TranslationKey } from './en';

/** One key's texts by count: `other` holds "{{count}}". */
export type PluralText = { one: string; zero: string; other: string };

export type TranslationTable = Record<string, string | PluralText>;

/** A language that is not complete yet: the English text stands in for each key it lacks. */
export type PartialTable = {
  [Key in TranslationKey]?: (typeof en)[Key] extends string ? string : PluralText;
};

/** A complete one: a key that it lacks doesn't compile. */
export type CompleteTable = Required<PartialTable>;
