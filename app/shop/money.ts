/** True for a number without a fraction, below zero as well. */
export const isInt = (value: number) => value % 1 === 0;

/** 1234.5 and "THB" → "THB 1,234.50"; nothing for an amount of 0 and for whatever is no number. */
export function priceFormat(amount: unknown, currencyCode?: string | null) {
  if (typeof amount !== 'number' || !amount) return '';
  const [whole = '', cents] = (isInt(amount) ? String(amount) : amount.toFixed(2)).split('.');
  const grouped = whole.replace(/\B(?=(\d{3})+$)/g, ',');
  const text = cents ? `${grouped}.${cents}` : grouped;
  return currencyCode ? `${currencyCode} ${text}` : text;
}

const symbols: Partial<Record<string, string>> = {
  THB: '฿',
  JPY: '¥',
  EUR: '€',
  CNY: '¥',
  USD: '$',
  GBP: '£',
  CAD: '$',
  PHP: '₱',
  DOLLAR: 'D$',
};

const codes: Partial<Record<string, string>> = { '฿': 'THB', '¥': 'JPY', '€': 'EUR', $: 'USD', '£': 'GBP', '₱': 'PHP' };

const countries: Partial<Record<string, string>> = {
  en: 'US',
  ar: 'SA',
  de: 'DE',
  es: 'ES',
  fr: 'FR',
  he: 'IL',
  it: 'IT',
  ja: 'JP',
  ko: 'KR',
  my: 'MM',
  pt: 'PT',
  ru: 'RU',
  th: 'TH',
  tr: 'TR',
  vi: 'VN',
  zh: 'CN',
};

const entryOf = (table: Partial<Record<string, string>>, key: string) =>
  Object.hasOwn(table, key) ? table[key] : undefined;

/** "EUR" → "€"; a code without a symbol stays. */
export const currencyFormat = (code: string) => entryOf(symbols, code) ?? code;

/** "€" → "EUR"; the country tells whose dollar it is. */
export const symbolToCurrency = (symbol: string, country?: string | null) =>
  symbol === '$' && country === 'CA' ? 'CAD' : (entryOf(codes, symbol) ?? symbol);

/** The country that payments are made from, by the app's language. */
export const getLanguageCountryCode = (language?: string | null) => entryOf(countries, language ?? '') ?? 'US';
