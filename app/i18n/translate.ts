import { useSyncExternalStore } from 'react';
import { config } from '#/core/config';
import { solvera } from '#/i18n/overlays/solvera';
import { en, type TranslationKey } from '#/i18n/tables/en';
import type { PartialTable, PluralText, TranslationTable } from '#/i18n/tables/types';
import { findBestLanguage, setPageLanguage } from '#/platform/locale';

export type { TranslationKey };

type Params = Record<string, string | number>;

export const LANGUAGES = [
  'en',
  'fr',
  'ja',
  'th',
  'zh',
  'pt',
  'ru',
  'tr',
  'es',
  'de',
  'ko',
  'ar',
  'my',
  'it',
  'vi',
  'he',
  'nl',
] as const;
export type LanguageCode = (typeof LANGUAGES)[number];

/** A language's table is read when the language is first needed. One without a table of its own speaks English. */
const tables: Partial<Record<LanguageCode, () => Promise<PartialTable>>> = {
  fr: async () => (await import('#/i18n/tables/fr')).fr,
  ar: async () => (await import('#/i18n/tables/ar')).ar,
};

type Overlay = Partial<Record<LanguageCode, PartialTable>> & { en: PartialTable };

/** What each brand words differently, by the exact name of its build. */
const overlays: Record<string, Overlay> = { 'Solvera Hotels': solvera };

function merge(code: LanguageCode, own: PartialTable = {}): TranslationTable {
  const overlay = overlays[config.brand];
  return { ...en, ...own, ...(overlay?.[code] ?? overlay?.en) };
}

let current: { code: LanguageCode; table: TranslationTable } = { code: 'en', table: merge('en') };
let wanted: LanguageCode = 'en';
const listeners = new Set<() => void>();

export const getCurrentLanguage = () => current.code;

const isLanguage = (code: string): code is LanguageCode => (LANGUAGES as readonly string[]).includes(code);

async function speak(language: LanguageCode) {
  const own = await tables[language]?.().catch(() => undefined);
  if (wanted !== language || (tables[language] && !own)) return;
  current = { code: language, table: merge(language, own) };
  setPageLanguage(own ? language : 'en');
  for (const redraw of listeners) redraw();
}

/** On a bad network a table may take this long; one that comes later is spoken from then on. */
const PATIENCE = 10_000;

/** Every later `translate` speaks the language; an unknown code, or one whose table can't be had, changes nothing. */
export async function switchLanguage(code: string) {
  const language = code.slice(0, 2).toLowerCase();
  if (!isLanguage(language)) return;
  wanted = language;
  if (language === current.code) return;
  await Promise.race([speak(language), new Promise((resolve) => setTimeout(resolve, PATIENCE))]);
}

/** The language spoken now; whoever asks redraws when it changes. */
export const useLanguage = () =>
  useSyncExternalStore(
    (listener) => {
      listeners.add(listener);
      return () => listeners.delete(listener);
    },
    getCurrentLanguage,
    getCurrentLanguage,
  );

function formOf(text: PluralText, count: unknown) {
  if (count === 0) return text.zero ?? text.other;
  return count === 1 ? text.one : text.other;
}

/** Puts values in the place of names in double braces. */
export const fillText = (text: string, params: Params) =>
  text.replace(/\{\{(\w+)\}\}/g, (placeholder, name) => (name in params ? String(params[name]) : placeholder));

/** The text of a key in the current language; nothing for no key. */
export function translate(key: TranslationKey, params?: Params): string;
export function translate(key?: string | null, params?: Params): string | null;
export function translate(key?: string | null, params: Params = {}) {
  if (!key) return null;
  const entry = Object.hasOwn(current.table, key) ? current.table[key] : undefined;
  if (entry === undefined) return `[missing "${current.code}.${key}" translation]`;
  return fillText(typeof entry === 'string' ? entry : formOf(entry, params.count), params);
}

/** A text that is shown only where there is one: nothing for a key that no table holds, or holds empty. */
export const optionalText = (key: string, params?: Params) =>
  Object.hasOwn(current.table, key) ? translate(key, params) || undefined : undefined;

/** The device's own language, until the person's choice is known. */
export const speakDeviceLanguage = () => switchLanguage(findBestLanguage(LANGUAGES) ?? 'en');
