/*
 * Builds one tree of nodes with fixed ids, from the side menu down to the texts of single pages.
 * brandLobby turns the language into a say function and hands it to each builder, so the whole
 * tree speaks one language. The local node and page mark what they build as the brand's. A row
 * offers its content as children, through an action, or both. Actions name a node id, a hotel id
 * or a phone number, so an id written in an action has to change together with the node that it
 * points to.
 */
import { hotels } from './hotels';
import { act, node as anyNode, page as anyPage, icon, picture, type Say, speak } from './nodes';

/**
 * Taken from the signature of the shared node function, so the wrappers below accept whatever that
 * function accepts and follow it when it changes.
 */
type Fields = Parameters<typeof anyNode>[1];

/**
 * resource_type comes after the spread, so 'Brand' wins even if a caller passes another value.
 * Nodes made with anyNode directly would go without this mark.
 */
const node = (kind: string, fields: Fields) => anyNode(kind, { ...fields, resource_type: 'Brand' });
/**
 * Each text becomes a paragraph of its own: two texts a and b give <p>a</p><p>b</p>. The texts go
 * in as markup, which is what lets the pages below use strong, br and bdo inside them. A literal <
 * or & in a text therefore has to be written as an entity.
 */
const page = (texts: string[], fields: Fields) =>
  anyPage(texts.map((text) => `<p>${text}</p>`).join(''), { ...fields, resource_type: 'Brand' });

/**
 * Both the gift card text and the action of the "Call us" row use this, so the number that guests
 * read is the one that the row hands over for dialling.
 */
const RESERVATIONS = '+39 040 555 0100';

/**
 * One tile for each hotel, in the order that hotels returns them, and then the search tile. The
 * offset of 6000 keeps a tile's id apart from the three-digit ids of the rest of this menu: hotel
 * 14 gets tile 6014, while its action still carries the plain 14. The city is the title and the
 * hotel's name the subtitle. One image serves as both picture and thumbnail. The search tile has
 * no action data, only its tag.
 */
const houses = (say: Say) => [
  ...hotels(say).map(({ id, name, city, lobby_background: url }) =>
    node('action', {
      id: 6000 + id,
      title: city,
      subtitle: name,
      data: act('select_entity', { property_id: id }),
      picture: { url, thumbnail: { url } },
      icon_type: 'Graphic',
    }),
  ),
  node('action', {
    id: 611,
    tag: 'partner_search',
    title: say('Near you', 'Près de vous', 'بالقرب منك'),
    ...icon('map'),
  }),
];

/**
 * Each offer is a page with its full text, and its subtitle repeats the main condition or price. A
 * new price therefore has to be changed in the body and in the subtitle, in three languages each:
 * the dinner's 240 stands in six strings. Page 621 is also the target of the second promotion, so
 * its id can't change alone.
 */
const offers = (say: Say) => [
  page(
    [
      say(
        'Stay three nights and pay for two, in each of our houses. Breakfast is included every morning.',
        'Restez trois nuits, n’en payez que deux, dans chacune de nos maisons. Petit-déjeuner compris chaque matin.',
        'أقم ثلاث ليالٍ وادفع ثمن ليلتين في أي من فنادقنا، والإفطار مشمول كل صباح.',
      ),
      say(
        'From Sunday to Thursday. Cancel free of charge until the day before you arrive.',
        'Du dimanche au jeudi. Annulation gratuite jusqu’à la veille de votre arrivée.',
        'من الأحد إلى الخميس. الإلغاء مجاني حتى اليوم السابق لوصولك.',
      ),
    ],
    {
      id: 621,
      title: say('Three nights for two', 'La troisième nuit offerte', 'الليلة الثالثة هدية'),
      subtitle: say('Sunday to Thursday', 'Du dimanche au jeudi', 'من الأحد إلى الخميس'),
      ...picture('pool'),
    },
  ),
  page(
    [
      say(
        'Up to two children under twelve sleep in your room and have breakfast as our guests. Cots, high chairs and night lights are there before you.',
        'Jusqu’à deux enfants de moins de douze ans dorment dans votre chambre et prennent le petit-déjeuner gratuitement. Lits bébé, chaises hautes et veilleuses vous attendent.',
        'يقيم معك طفلان دون الثانية عشرة ويتناولان الإفطار في ضيافتنا. وتجد سرير الرضيع وكرسي الطعام ومصباح الليل بانتظارك.',
      ),
    ],
    {
      id: 622,
      title: say('Children stay free', 'Enfants invités', 'الأطفال ضيوفنا'),
      subtitle: say('Two under twelve', 'Deux de moins de douze ans', 'طفلان دون الثانية عشرة'),
      ...picture('family'),
    },
  ),
  page(
    [
      say(
        'A room, a table by the window and four courses that the kitchen chooses for you. From € 240 for two.',
        'Une chambre, une table près de la fenêtre et quatre plats choisis par la cuisine. À partir de 240 € pour deux.',
        'غرفة وطاولة بجانب النافذة وأربعة أطباق يختارها لك المطبخ. ابتداءً من 240 يورو لشخصين.',
      ),
    ],
    {
      id: 623,
      title: say('Dinner and a room', 'Dîner et chambre', 'عشاء وغرفة'),
      subtitle: say('From € 240 for two', 'Dès 240 € pour deux', 'من 240 يورو لشخصين'),
      ...picture('restaurant'),
    },
  ),
  page(
    [
      say(
        'Two treatments, the steam bath to yourselves and a late check-out. From € 190 a person.',
        'Deux soins, le hammam rien que pour vous et un départ tardif. À partir de 190 € par personne.',
        'جلستا عناية وحمّام بخار لكما وحدكما ومغادرة متأخرة. ابتداءً من 190 يورو للشخص.',
      ),
    ],
    {
      id: 624,
      title: say('A quiet weekend', 'Week-end au calme', 'عطلة هادئة'),
      subtitle: say('From € 190 a person', 'Dès 190 € par personne', 'من 190 يورو للشخص'),
      ...picture('spa'),
    },
  ),
];

/**
 * Row 630 opens this page directly, because rowTo reads the id from the node itself; a new id here
 * needs no change there. The page for the second tier isn't part of this text but stands beside it
 * as another child of the same row, with a tag of its own.
 */
const circle = (say: Say) =>
  page(
    [
      say(
        'Every night with us counts, in whichever house you spend it.',
        'Chaque nuit chez nous compte, quelle que soit la maison.',
        'كل ليلة لدينا لها قيمتها، أيًّا كان الفندق.',
      ),
      say(
        '<strong>From the third stay</strong><br>Breakfast is on us and your room is ready at noon.',
        '<strong>Dès le troisième séjour</strong><br>Petit-déjeuner offert et chambre prête à midi.',
        '<strong>ابتداءً من الإقامة الثالثة</strong><br>الإفطار على حسابنا وغرفتك جاهزة ظهرًا.',
      ),
      say(
        '<strong>From the tenth night</strong><br>The best free room in the house, and a table whenever you ask.',
        '<strong>Dès la dixième nuit</strong><br>La meilleure chambre libre, et une table dès que vous le souhaitez.',
        '<strong>ابتداءً من الليلة العاشرة</strong><br>أفضل غرفة متاحة وطاولة متى شئت.',
      ),
    ],
    {
      id: 631,
      tag: 'membership_tier_1',
      title: say('Solvera Circle', 'Le Cercle Solvera', 'دائرة سولفيرا'),
      ...picture('lobby'),
    },
  );

/** What a member of the second tier has besides; it opens from their card. */
const circleOfGold = (say: Say) =>
  page(
    [
      say(
        '<strong>Your room</strong><br>Ready at noon, and yours until four in the afternoon on the day you leave.',
        '<strong>Votre chambre</strong><br>Prête à midi, et à vous jusqu’à 16 heures le jour du départ.',
        '<strong>غرفتك</strong><br>جاهزة ظهرًا، وتبقى لك حتى الرابعة عصرًا يوم المغادرة.',
      ),
      say(
        '<strong>Your table</strong><br>By the window, whenever you ask. Breakfast is on us.',
        '<strong>Votre table</strong><br>Près de la fenêtre, dès que vous le souhaitez. Petit-déjeuner offert.',
        '<strong>طاولتك</strong><br>بجانب النافذة متى شئت، والإفطار على حسابنا.',
      ),
    ],
    {
      id: 632,
      tag: 'membership_tier_2',
      title: say('Gold in the Circle', 'Le Cercle Or', 'الدائرة الذهبية'),
      ...picture('lighthouse'),
    },
  );

/**
 * In the Arabic text the phone number stands in a bdo element with dir="ltr". Without it, text
 * that runs from right to left could show the groups of digits in reverse order. The third
 * promotion leads here by the literal id 641 and repeats the price of € 100 in its subtitle, so
 * both have to follow a change to this page.
 */
const giftCards = (say: Say) =>
  page(
    [
      say(
        'A card from € 100, for a night, a dinner or an afternoon in the spa. It is good for three years in all our houses.',
        'Une carte à partir de 100 €, pour une nuit, un dîner ou un après-midi au spa. Valable trois ans dans toutes nos maisons.',
        'بطاقة ابتداءً من 100 يورو لليلة أو عشاء أو بعد ظهر في السبا. صالحة ثلاث سنوات في جميع فنادقنا.',
      ),
      say(
        `We write the envelope by hand and post it the same day: call ${RESERVATIONS}, or ask at any reception.`,
        `Nous écrivons l’enveloppe à la main et la postons le jour même : appelez le ${RESERVATIONS} ou adressez-vous à l’une de nos réceptions.`,
        `نكتب الظرف بخط اليد ونرسله في اليوم نفسه: اتصل على <bdo dir="ltr">${RESERVATIONS}</bdo> أو اسأل في أي استقبال.`,
      ),
    ],
    { id: 641, title: say('Gift cards', 'Cartes cadeaux', 'بطاقات الهدايا'), ...picture('wine-tasting') },
  );

/**
 * These pages are the children of list 651, which row 650 opens. Each has a picture as well as an
 * icon; the icon is spread last, so its value stays if both set the same field. The subtitles are
 * names of houses and stay the same in all languages, which is why they don't go through say.
 */
const stories = (say: Say) => [
  page(
    [
      say(
        'Bruno lights the oven at four. By six the harbour smells of bread, and the first fishermen have had theirs.',
        'Bruno allume le four à quatre heures. À six heures, le port sent le pain, et les premiers pêcheurs ont déjà le leur.',
        'يوقد برونو الفرن في الرابعة. وفي السادسة تفوح رائحة الخبز في الميناء ويكون الصيادون الأوائل قد أخذوا نصيبهم.',
      ),
    ],
    {
      id: 652,
      title: say('Bread before dawn', 'Le pain avant l’aube', 'خبز قبل الفجر'),
      subtitle: 'Solvera Harbour',
      ...picture('breakfast'),
      ...icon('breakfast'),
    },
  ),
  page(
    [
      say(
        'When the pass is closed, the guests of the last train sleep in the library. There are eleven sofas, and soup.',
        'Quand le col est fermé, les voyageurs du dernier train dorment dans la bibliothèque. Il y a onze canapés, et de la soupe.',
        'حين يُغلق الممر الجبلي ينام ركاب آخر قطار في المكتبة. هناك إحدى عشرة أريكة، وحساء ساخن.',
      ),
    ],
    {
      id: 653,
      title: say('Snowed in', 'Bloqués par la neige', 'ليلة الثلج'),
      subtitle: 'Solvera Alpine',
      ...picture('mountain-lodge'),
      ...icon('temperature'),
    },
  ),
  page(
    [
      say(
        'The tram passes the door every nine minutes. Our porter Elsa has walked its whole line, and drew the map in your room.',
        'Le tram passe devant la porte toutes les neuf minutes. Notre concierge Elsa a parcouru toute la ligne à pied ; le plan dans votre chambre est d’elle.',
        'يمر الترام أمام الباب كل تسع دقائق. سارت موظفتنا إلسا على طول خطه، وهي من رسم الخريطة التي في غرفتك.',
      ),
    ],
    {
      id: 654,
      title: say('Elsa’s map', 'Le plan d’Elsa', 'خريطة إلسا'),
      subtitle: 'Solvera Old Town',
      ...picture('city-tour'),
      ...icon('map'),
    },
  ),
];

/**
 * A promotion's action goes one of two ways: the first selects a hotel by its property id, the
 * other two navigate to pages elsewhere in this same tree.
 */
const promotions = (say: Say) => {
  // Worded once, so the three buttons can't drift apart within a language.
  const more = say('VIEW MORE', 'Découvrir', 'اكتشف');
  // The button's text and the action share one data object, with the action spread into it. The
  // targets 621 and 641 are plain numbers that nothing checks against offers and giftCards, so
  // renumbering one of those pages means changing it here too. The same goes for property 14,
  // which has to be the id of a hotel.
  return node('list', {
    id: 670,
    tag: 'promotions_ver2',
    title: say('Promotions', 'Promotions', 'العروض'),
    children: [
      node('promotion', {
        id: 671,
        title: say('Snow at the door', 'La neige à la porte', 'الثلج عند الباب'),
        subtitle: say(
          'Solvera Alpine lights the fire for you',
          'Solvera Alpine allume le feu pour vous',
          'نوقد لك المدفأة في Solvera Alpine',
        ),
        data: { button_text: more, ...act('select_entity', { property_id: 14 }) },
        ...picture('mountain-lodge'),
      }),
      node('promotion', {
        id: 672,
        title: say('Three nights for two', 'La troisième nuit offerte', 'الليلة الثالثة هدية'),
        subtitle: say('In each of our houses', 'Dans toutes nos maisons', 'في جميع فنادقنا'),
        data: { button_text: more, ...act('navigate_to', { node_id: 621 }) },
        ...picture('pool'),
      }),
      node('promotion', {
        id: 673,
        title: say('A weekend to give away', 'Offrez un week-end', 'أهدِ عطلة'),
        subtitle: say('Gift cards from € 100', 'Cartes cadeaux dès 100 €', 'بطاقات هدايا من 100 يورو'),
        data: { button_text: more, ...act('navigate_to', { node_id: 641 }) },
        ...picture('suite'),
      }),
    ],
  });
};

/**
 * The entry carries the same tag as the last tile among the hotels but has its own id, 691 against
 * 611, so that ids stay unique within the tree. Like that tile it has no action data; the tag
 * alone says what it is for.
 */
const leftMenu = (say: Say) =>
  node('left_menu', {
    id: 690,
    tag: 'left_menu',
    title: say('Menu', 'Menu', 'القائمة'),
    children: [
      node('action', {
        id: 691,
        tag: 'partner_search',
        title: say('Find a hotel', 'Trouver un hôtel', 'ابحث عن فندق'),
        ...icon('map'),
      }),
    ],
  });

/** The brand's own menu, for guests who haven't chosen a hotel yet. */
export function brandLobby(language: string) {
  // Made once for each call and passed down, never kept outside the function, so calls with
  // different languages don't affect each other.
  const say = speak(language);
  /** A row that leads straight to the one thing it holds. */
  const rowTo = (target: ReturnType<typeof node>, fields: Fields) =>
    node('lobby_row', {
      ...fields,
      data: act('navigate_to', { node_id: target.id }),
      children: [target, ...(fields.children ?? [])],
    });

  // Rows made by rowTo take their action from the target's id and put the target first among their
  // children, ahead of those that the caller passes. Row 630 thus navigates to 631 and holds 631
  // and 632; row 640 leads to 641 and row 650 to list 651. A data field passed to rowTo would be
  // replaced by that action. Rows 610 and 620 have no action and only hold their tiles and pages,
  // while row 660 has no children and only the phone action.
  return node('lobby', {
    id: 600,
    tag: 'lobby',
    title: 'Solvera Hotels',
    children: [
      leftMenu(say),
      promotions(say),
      node('lobby_row', {
        id: 610,
        title: say('Our hotels', 'Nos hôtels', 'فنادقنا'),
        subtitle: say(
          'By the sea, in the mountains, in town',
          'Mer, montagne et ville',
          'على البحر وفي الجبل وفي المدينة',
        ),
        children: houses(say),
        ...picture('harbour'),
      }),
      node('lobby_row', {
        id: 620,
        title: say('Offers', 'Nos offres', 'عروضنا'),
        subtitle: say('Reasons to stay a little longer', 'De quoi rester un peu plus', 'أسباب للبقاء مدة أطول'),
        children: offers(say),
        ...picture('beach-resort'),
      }),
      rowTo(circle(say), {
        id: 630,
        title: say('Solvera Circle', 'Le Cercle Solvera', 'دائرة سولفيرا'),
        subtitle: say('Every night counts', 'Chaque nuit compte', 'كل ليلة لها قيمتها'),
        children: [circleOfGold(say)],
        ...picture('lobby'),
      }),
      rowTo(giftCards(say), {
        id: 640,
        title: say('Gift cards', 'Cartes cadeaux', 'بطاقات الهدايا'),
        subtitle: say(
          'A night, a dinner, an afternoon',
          'Une nuit, un dîner, un après-midi',
          'ليلة أو عشاء أو بعد ظهر',
        ),
        ...picture('wine-tasting'),
      }),
      rowTo(
        node('list', {
          id: 651,
          title: say('From our houses', 'Dans nos maisons', 'حكايات فنادقنا'),
          children: stories(say),
        }),
        {
          id: 650,
          title: say('From our houses', 'Dans nos maisons', 'حكايات فنادقنا'),
          subtitle: say('People, places and bread', 'Des gens, des lieux et du pain', 'ناس وأماكن وخبز'),
          ...picture('city-tour'),
        },
      ),
      node('lobby_row', {
        id: 660,
        title: say('Call us', 'Appelez-nous', 'اتصل بنا'),
        subtitle: say('Reservations, day and night', 'Réservations, jour et nuit', 'الحجوزات ليلًا ونهارًا'),
        data: act('phone_to', { phonenumber: RESERVATIONS }),
        ...picture('hotel-night'),
      }),
    ],
  });
}
