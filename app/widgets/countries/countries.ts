import { countries as facts, getEmojiFlag, type TCountryCode } from 'countries-list';

export interface Country {
  /** In English. */
  name: string;
  /** Two letters, such as "TH". */
  code: string;
  /** Without the "+"; some places have none. */
  callingCode?: number;
  flag: string;
  /** What it is also called, there and elsewhere. */
  otherNames: readonly string[];
}

const plain = (text: string) => text.normalize('NFD').replace(/\p{M}/gu, '').toLowerCase();

export const countries: readonly Country[] = Object.entries(facts)
  .map(([code, { name, native, phone, alias = [] }]) => ({
    name,
    code,
    callingCode: phone[0] || undefined,
    flag: getEmojiFlag(code as TCountryCode),
    otherNames: [native, ...alias],
  }))
  .sort((one, other) => one.name.localeCompare(other.name, 'en'));

/** By a part of the name in English or the country's own language, or by the beginning of the calling code. */
export function findCountries(query: string) {
  const wanted = plain(query.trim());
  const code = /^\+?(\d+)$/.exec(wanted)?.[1];
  if (code) return countries.filter(({ callingCode }) => String(callingCode ?? '').startsWith(code));
  return countries.filter(({ name, otherNames }) => [name, ...otherNames].some((own) => plain(own).includes(wanted)));
}
