import type { PartialTable } from '#/i18n/tables/types';

const en: PartialTable = {
  BRAND_NAME: 'Solvera Hotels',
  BRAND_SHORT_NAME: 'Solvera',
  TERMS_OF_SERVICE_BRAND: 'Solvera Hotels',
  TERMS_OF_SERVICE_COMPANY: 'Solvera Hotels',
  TERMS_OF_SERVICE_EMAIL: 'privacy@solvera.example',
  TERMS_OF_SERVICE_PRIVACY_POLICY_URL: 'https://solvera.example/privacy',
};

/** The French table names another brand here. */
const fr: PartialTable = { ...en, LOBBY_HEADER: 'À propos de {{brandShortName}}' };

export const solvera = { en, fr };
