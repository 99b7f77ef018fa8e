/*
 * Gives the preference form its switches and its choices. The switches are made once at load, by
 * turning a list of names into an object with `true` under each, so a new section needs only its
 * name there. The choices are built afresh at each call, because `say` settles every title in one
 * language on the spot: for 'fr', `king` becomes 'Un grand lit'. The codes stay the same in all
 * languages, and four of the lists repeat a section's name as their `code`.
 */
import type { speak } from './nodes';

/**
 * Taken from what `speak` returns, so it follows that function's signature: English, French,
 * Arabic, in this order. The import is for types only and leaves nothing to load at run time.
 */
type Say = ReturnType<typeof speak>;

/** What the brand lets its guests say about themselves. */
export const preferenceSections = Object.fromEntries(
  [
    'room_preferences',
    'room_temperature',
    'cuisines_preferences',
    'experiences_preferences',
    'accessible_room',
    'bed_type',
    'room_type',
    'floor_location',
    'pillow',
    'offer_annoucements',
    'subscribe_newsletter',
    'receive_partner_offers',
  ].map((section) => [section, true]),
);

/** What there is to choose from: code → title. */
export const preferenceLists = (say: Say) => ({
  cuisines_list: {
    data: {
      italian: say('Italian', 'Italienne', 'إيطالي'),
      lebanese: say('Lebanese', 'Libanaise', 'لبناني'),
      japanese: say('Japanese', 'Japonaise', 'ياباني'),
      seafood: say('Fish and seafood', 'Poissons et fruits de mer', 'أسماك ومأكولات بحرية'),
      vegetarian: say('Vegetarian', 'Végétarienne', 'نباتي'),
    },
  },
  experiences_list: {
    data: {
      sailing: say('Sailing', 'Voile', 'الإبحار'),
      hiking: say('Hiking', 'Randonnée', 'المشي في الطبيعة'),
      museums: say('Museums', 'Musées', 'المتاحف'),
      wellness: say('Wellness', 'Bien-être', 'العافية'),
    },
  },
  bed_type_list: {
    code: 'bed_type',
    title: say('Bed', 'Lit', 'السرير'),
    data: { king: say('One large bed', 'Un grand lit', 'سرير كبير'), twin: say('Two beds', 'Deux lits', 'سريران') },
  },
  room_type_list: {
    code: 'room_type',
    title: say('Room', 'Chambre', 'الغرفة'),
    data: {
      quiet: say('Quiet side', 'Côté calme', 'جهة هادئة'),
      sea: say('Sea view', 'Vue sur la mer', 'إطلالة على البحر'),
      balcony: say('With a balcony', 'Avec balcon', 'مع شرفة'),
    },
  },
  floor_location_list: {
    code: 'floor_location',
    title: say('Floor', 'Étage', 'الطابق'),
    data: { high: say('High up', 'En hauteur', 'مرتفع'), low: say('Near the ground', 'Près du sol', 'منخفض') },
  },
  pillow_list: {
    code: 'pillow',
    title: say('Pillow', 'Oreiller', 'الوسادة'),
    data: {
      soft: say('Soft', 'Moelleux', 'ناعمة'),
      firm: say('Firm', 'Ferme', 'صلبة'),
      feather_free: say('Without feathers', 'Sans plumes', 'بدون ريش'),
    },
  },
});
