/*
 * Checks the English table's keys and some of its texts, then holds the French and Arabic tables
 * against it. `frameOf` reduces a translated text and its English one to comparable strings, and
 * the keys whose strings differ must be exactly the exceptions listed for that language.
 */
import { ar } from './ar';
import { en, type TranslationKey } from './en';
import { fr } from './fr';
import type { PartialTable, PluralText } from './types';

const keys = Object.keys(en) as TranslationKey[];

describe('English table', () => {
  it('holds every key, in the order that all tables share', () => {
    expect(keys.length).toBeGreaterThanOrEqual(1031);
    // One key added or removed ahead of these positions shifts the later ones and fails here.
    expect([keys[0], keys[197], keys[508], keys[551], keys[637]]).toEqual([
      'LOGIN_SCREEN_TITLE_TEXT_1',
      'DAYS',
      'NEW_PROMO3_TEXT',
      'WARNING_TEXT_MAX_IMAGES_2',
      'PAGE_NOT_SUPPORT_LANGUAGE',
    ]);
  });

  it('keeps the spaces that join a text to the value beside it', () => {
    expect(`${en.BILL_AMOUNT_NON_POS}101${en.BILL_AMOUNT_NON_POS_2}`).toBe(
      'The following amount will be added to room 101 once the order has been completed.',
    );
    expect(`${en.CONFIRM_CHECKOUT_NAME_START}Ana Silva${en.CONFIRM_CHECKOUT_NAME_END}`).toBe(
      'The credit card on file for Ana Silva will be charged,',
    );
    expect(en.FOR_VERIFICATION_INSTRUCTION).toMatch(/\S \n$/);
  });

  it('leaves the texts empty that switch a screen to other wording or to a web page', () => {
    const switches = [
      en.ARE_YOU_SURE_2,
      en.BILL_AMOUNT_NON_POS_LANGUAGE,
      en.CONFIRM_ORDER_2,
      en.LOGIN_SCREEN_TITLE_DEZ_4_URL,
      en.PRIVACY_POLICY_ON_PROFILE_PAGE_LINK,
      en.TERMS_OF_SERVICES_ON_PROFILE_PAGE_LINK,
    ];
    expect(switches.join('')).toBe('');
  });
});

/** What a translation must share with the English text: placeholders, spaces at the edges, line breaks. */
function frameOf(text: string | PluralText): string {
  // Plural forms are framed one by one, so a placeholder lost from a single form still shows.
  if (typeof text !== 'string') return [text.one, text.zero, text.other].map(frameOf).join();
  // Sorted because a translation may put its placeholders in another order; repeats still count.
  const placeholders = text.match(/\{\{\w+\}\}|\{X\}|<\w+>/g) ?? [];
  const edges = text.match(/^\s*|\s*$/g);
  return JSON.stringify([placeholders.sort(), edges, text.split('\n').length]);
}

it.each<[string, PartialTable, TranslationKey[]]>([
  // The French lobby header names Talven itself.
  ['French', fr, ['LOBBY_HEADER']],
  // Both stand apart from their value on screen.
  ['Arabic', ar, ['PAIRED_TO', 'CLICK']],
])('%s texts fit where the English ones do', (_language, table, exceptions) => {
  const misfits = keys.filter((key) => {
    const text = table[key];
    return text !== undefined && frameOf(text) !== frameOf(en[key]);
  });
  // Misfits come in the English table's key order, so exceptions must be listed in that order too.
  // One that starts to fit also fails until it is taken off the list.
  expect(misfits).toEqual(exceptions);
});
