/*
 * Supplies short words in the current language from a small table of its own. The table is checked
 * at compile time, so each word has at least its English form, and a lookup falls back to that
 * when the language has no entry. The language is read anew on each call; a text that was fetched
 * earlier doesn't change by itself when the language does.
 */
import { getCurrentLanguage, type LanguageCode } from './translate';

/**
 * English is required because it is the fallback; the other languages may be missing. The table is
 * checked against this with `satisfies`, which keeps its exact keys, so a misspelt name passed to
 * `spokenName` fails to compile.
 */
type Names = { en: string } & Partial<Record<LanguageCode, string>>;

/** Words that the catalogue lacks: for a control that shows only a picture, for a browser, and a few others. */
const names = {
  refresh: { en: 'Refresh', fr: 'Actualiser', ar: 'تحديث' },
  download: { en: 'Download', fr: 'Télécharger', ar: 'تنزيل' },
  share: { en: 'Share', fr: 'Partager', ar: 'مشاركة' },
  showPassword: { en: 'Show password', fr: 'Afficher le mot de passe', ar: 'إظهار كلمة المرور' },
  hidePassword: { en: 'Hide password', fr: 'Masquer le mot de passe', ar: 'إخفاء كلمة المرور' },
  switchCamera: { en: 'Switch camera', fr: 'Changer de caméra', ar: 'تبديل الكاميرا' },
  previousPage: { en: 'Previous page', fr: 'Page précédente', ar: 'الصفحة السابقة' },
  nextPage: { en: 'Next page', fr: 'Page suivante', ar: 'الصفحة التالية' },
  newTab: { en: 'Open in a new tab', fr: 'Ouvrir dans un nouvel onglet', ar: 'فتح في علامة تبويب جديدة' },
  pageMissing: { en: 'Can’t see the page?', fr: 'La page ne s’affiche pas ?', ar: 'لا ترى الصفحة؟' },
  brighter: { en: 'Brighter', fr: 'Plus de lumière', ar: 'زيادة الإضاءة' },
  dimmer: { en: 'Dimmer', fr: 'Moins de lumière', ar: 'خفض الإضاءة' },
  warmer: { en: 'Warmer', fr: 'Plus chaud', ar: 'أدفأ' },
  colder: { en: 'Colder', fr: 'Plus froid', ar: 'أبرد' },
  unmute: { en: 'Unmute', fr: 'Rétablir le son', ar: 'تشغيل الصوت' },
  openFully: { en: 'Open fully', fr: 'Ouvrir entièrement', ar: 'فتح كامل' },
  openMore: { en: 'Open a little', fr: 'Ouvrir un peu', ar: 'فتح قليلًا' },
  closeMore: { en: 'Close a little', fr: 'Fermer un peu', ar: 'إغلاق قليلًا' },
  closeFully: { en: 'Close fully', fr: 'Fermer entièrement', ar: 'إغلاق كامل' },
  stop: { en: 'Stop', fr: 'Arrêter', ar: 'توقف' },
  openSlats: { en: 'Open the slats', fr: 'Ouvrir les lames', ar: 'فتح الشرائح' },
  tiltUp: { en: 'Tilt the slats up', fr: 'Relever les lames', ar: 'إمالة الشرائح لأعلى' },
  tiltDown: { en: 'Tilt the slats down', fr: 'Baisser les lames', ar: 'إمالة الشرائح لأسفل' },
  closeSlats: { en: 'Close the slats', fr: 'Fermer les lames', ar: 'إغلاق الشرائح' },
  quit: { en: 'Quit', fr: 'Quitter', ar: 'إنهاء' },
  viewDetails: { en: 'View Details', fr: 'Voir les détails', ar: 'عرض التفاصيل' },
  gallery: { en: 'Gallery', fr: 'Galerie', ar: 'معرض الصور' },
  map: { en: 'Map', fr: 'Plan', ar: 'الخريطة' },
  selectMap: { en: 'Select Map', fr: 'Choisir une carte', ar: 'اختر الخريطة' },
  today: { en: 'Today', fr: 'Aujourd’hui', ar: 'اليوم' },
  yesterday: { en: 'Yesterday', fr: 'Hier', ar: 'أمس' },
  message: { en: 'Message', fr: 'Message', ar: 'رسالة' },
  picture: { en: 'Picture', fr: 'Photo', ar: 'صورة' },
  play: { en: 'Play', fr: 'Lire', ar: 'تشغيل' },
  pause: { en: 'Pause', fr: 'Pause', ar: 'إيقاف مؤقت' },
  send: { en: 'Send', fr: 'Envoyer', ar: 'إرسال' },
  newestMessages: { en: 'Newest messages', fr: 'Derniers messages', ar: 'أحدث الرسائل' },
  sending: { en: 'Sending', fr: 'Envoi en cours', ar: 'جارٍ الإرسال' },
} satisfies Record<string, Names>;

/**
 * With French as the current language `quit` gives "Quitter"; with a language that the table
 * doesn't have it gives "Quit".
 */
export function spokenName(name: keyof typeof names) {
  // The wider type is needed for the lookup below: an entry's own type knows just `en`, `fr` and
  // `ar`, and couldn't be indexed with another language code.
  const texts: Names = names[name];
  // Only a missing entry falls back to English; an empty text would be returned as it is.
  return texts[getCurrentLanguage()] ?? texts.en;
}
