/*
 * Fills the place of a screen with a Notice that offers the way back. In a language listed here
 * the notice has one translated sentence; otherwise it has an English one beneath the route's name
 * split into words.
 */
import { existLanguage } from '#/i18n/exist-language';
import { translate, useLanguage } from '#/i18n/translate';
import { Notice } from './Notice';
import { goBack } from './navigation-service';

/** "OpenWebView" → "Open Web View" */
const inWords = (name: string) => name.replace(/(?!^)(?=[A-Z][a-z])|(?<=[a-z])(?=[A-Z\d])/g, ' ');

/**
 * Keyed by what existLanguage returns. A language without an entry falls back to English.
 */
const TRANSLATED: Record<string, string> = {
  fr: 'Cette page est en préparation.',
  ar: 'هذه الصفحة قيد الإعداد.',
};

/** Stands for every screen that this build doesn't have yet. */
export function BeingPrepared({ route }: { route?: { name: string } }) {
  useLanguage();
  const translated = TRANSLATED[existLanguage()];
  return (
    <Notice
      title={translated ? undefined : inWords(route?.name ?? '')}
      text={translated ?? 'This page is being prepared.'}
      buttons={[{ label: translate('GO_BACK'), onPress: goBack }]}
    />
  );
}
