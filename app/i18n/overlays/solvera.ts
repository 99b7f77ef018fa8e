/*
 * Holds one brand's own wording for each language. French and Arabic start from the English
 * entries, so the brand's names and addresses are written once, and then replace the sentences
 * that need translating.
 */
import type { PartialTable } from '#/i18n/tables/types';

/**
 * A part in single braces holds the words shown, a target and a kind, parted by bars. In `{Privacy
 * Policy|PRIVACY_POLICY_DETAIL|POPUP}` the target is a key of the legal texts; with `LINK` it is a
 * web address.
 */
const en: PartialTable = {
  BRAND_NAME: 'Solvera Hotels',
  BRAND_SHORT_NAME: 'Solvera',
  TERMS_OF_SERVICE_BRAND: 'Solvera Hotels',
  TERMS_OF_SERVICE_COMPANY: 'Solvera Hotels',
  TERMS_OF_SERVICE_EMAIL: 'privacy@solvera.example',
  TERMS_OF_SERVICE_PRIVACY_POLICY_URL: 'https://solvera.example/privacy',
  BY_SUBMIT_FORM_1: 'I have read and accepted the {Privacy Policy|PRIVACY_POLICY_DETAIL|POPUP}.',
  BY_SUBMIT_FORM_2: 'By signing up, I accept the {Terms of Use|TERMS_OF_SERVICE_DETAIL|POPUP}.',
  BY_SUBMIT_FORM_3: 'How we treat your data is also told {on our website|https://solvera.example/privacy|LINK}.',
};

/** The French table names another brand here. */
const fr: PartialTable = {
  ...en,
  LOBBY_HEADER: 'À propos de {{brandShortName}}',
  BY_SUBMIT_FORM_1: 'J’ai lu et j’accepte la {Politique de confidentialité|PRIVACY_POLICY_DETAIL|POPUP}.',
  BY_SUBMIT_FORM_2: 'En m’inscrivant, j’accepte les {Conditions d’utilisation|TERMS_OF_SERVICE_DETAIL|POPUP}.',
  BY_SUBMIT_FORM_3:
    'Le traitement de vos données est aussi expliqué {sur notre site|https://solvera.example/privacy|LINK}.',
};

/**
 * The spread has to come first, as later entries win. Only the words shown are translated; target
 * and kind stay as in English.
 */
const ar: PartialTable = {
  ...en,
  BY_SUBMIT_FORM_1: 'لقد قرأت {سياسة الخصوصية|PRIVACY_POLICY_DETAIL|POPUP} وأوافق عليها.',
  BY_SUBMIT_FORM_2: 'بالتسجيل أوافق على {شروط الاستخدام|TERMS_OF_SERVICE_DETAIL|POPUP}.',
  BY_SUBMIT_FORM_3: 'تجد أيضًا كيف نتعامل مع بياناتك {على موقعنا|https://solvera.example/privacy|LINK}.',
};

/**
 * The keys are language codes.
 */
export const solvera = { en, fr, ar };
