/**
 * Finds the titles offered for a language, in one table for the loyalty programme and another for
 * the app's own accounts. Codes are lowercased first, so 'ZH-T' finds 'zh-t'. An unknown language
 * gives an empty list, which `accountForm` replaces with the app's own titles.
 */
const ENGLISH = ['Mr.', 'Mrs.', 'Ms'];

/** The loyalty programme knows these, by language. */
const PROGRAMME: Record<string, readonly string[]> = {
  ar: ENGLISH,
  da: ENGLISH,
  de: ['Herr', 'Frau'],
  en: ENGLISH,
  es: ['Senor', 'Senora'],
  fa: ENGLISH,
  fi: ENGLISH,
  fr: ['Monsieur', 'Madame', 'Mademoiselle'],
  id: ENGLISH,
  ja: ['様', '様.'],
  nl: ENGLISH,
  no: ENGLISH,
  ko: ENGLISH,
  my: ENGLISH,
  se: ENGLISH,
  pt: ['Senhor', 'Senhora'],
  ru: ENGLISH,
  th: ENGLISH,
  tr: ENGLISH,
  zh: ['先生', '女士'],
  'zh-t': ENGLISH,
};

const OWN: typeof PROGRAMME = { en: ['Mr.', 'Mrs.', 'Ms.'] };

const titlesIn = (table: typeof PROGRAMME, language: string) => table[language.toLowerCase()] ?? [];

export const getDezUserTitle = (language = 'en') => titlesIn(PROGRAMME, language);
export const getUserTitle = (language = 'en') => titlesIn(OWN, language);
