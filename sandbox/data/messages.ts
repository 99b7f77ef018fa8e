import type { Say } from './nodes';

const page = 'solvera://nodescreen?company_id=5&brand_id=6&property_id=12&node_id=1242';

/** What the hotel tells a guest in between, with a button for each thing to do about it. */
export const popupMessage = (id: unknown, say: Say) => ({
  id,
  popup_message: {
    image_url: '/pictures/pool.svg',
    text: `<h1>${say('Sunset on the roof', 'Coucher de soleil sur le toit', 'الغروب على السطح')}<h1>${say(
      'The band plays from 19:00, and the water is warm. Your first drink is on us.',
      'Le groupe joue dès 19 h et l’eau est chaude. Le premier verre est pour nous.',
      'تعزف الفرقة من الساعة 19:00 والماء دافئ. مشروبك الأول علينا.',
    )}`,
    actions: [
      { type: 'link', name: say('See the pool', 'Voir la piscine', 'شاهد المسبح'), url: page },
      { type: 'message', name: say('Ask us', 'Nous écrire', 'راسلنا') },
      { type: 'dismiss', name: say('Not tonight', 'Pas ce soir', 'ليس الليلة') },
    ],
  },
});
