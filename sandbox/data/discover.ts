/*
 * Builds four rows about the first house and its surroundings, each with its tiles, lists or pages
 * already inside. discover hands the same say function to the four builders and returns the rows
 * by name, so the caller decides where each one goes. Small helpers give pages, dishes, tours and
 * shortcuts their common shape. Map markers and shortcuts name their targets by node id or tag, so
 * those values have to stay in step with the nodes that they mean.
 */
import type { GuestServiceNode } from '#/core/service-tree';
import { act, icon, node, page, picture, type Say } from './nodes';

/**
 * Wraps the whole body in a single paragraph, since page takes finished markup here. The body
 * isn't escaped, so a literal < or & has to be written as an entity.
 */
const text = (body: string) => `<p>${body}</p>`;
/**
 * The name has to match an SVG under /pictures. The gallery passes this function straight to map,
 * which also hands over the index; a second parameter added here would receive that number.
 */
const address = (name: string) => ({ url: `/pictures/${name}.svg` });

/** On a tile the picture itself is the icon. */
const tile = (name: string) => ({ ...picture(name), icon: address(name) });

/** Places of the house by the page that they lead to, in the map's own pixels. */
const places = [
  { marker_x_axis: 505, marker_y_axis: 330, data: { node_id: 1231 } },
  { marker_x_axis: '820', marker_y_axis: '225', data: { node_id: 1242 } },
  { marker_x_axis: 205, marker_y_axis: 300, data: { node_id: 1241 } },
  { marker_x_axis: 770, marker_y_axis: 510, data: { node_id: 1232 } },
  { marker_x_axis: 285, marker_y_axis: 560, data: { node_tag: 'breakfast' } },
  { marker_x_axis: 1060, marker_y_axis: 700, data: { node_id: 1323 } },
];

/**
 * The picture is optional: without a name the spread gets undefined and adds no fields, as with
 * the lamb shoulder. The tag is what ties a dish to the sections of the menu, so it has to be one
 * that a section lists.
 */
const dish = (id: number, tag: string, title: string, subtitle: string, name?: string) =>
  node('catalog_item', { id, tag, title, subtitle, ...(name && picture(name)) });

/**
 * Sections name tags and not dishes, so one section can cover several: "From the fire" lists fish
 * and meat and thereby means both the sea bass and the lamb. The dishes themselves lie in one flat
 * list of children. Prices are part of the subtitles, so a new price has to be changed in three
 * languages. The Arabic texts aren't literal translations: the soup there has no ham and the
 * spritz is made with sparkling water, without alcohol.
 */
const barMenu = (say: Say) =>
  node('catalog_display', {
    id: 1313,
    title: say('Tonight’s menu', 'La carte du soir', 'قائمة المساء'),
    ...picture('dish-bass'),
    data: {
      sections: {
        0: { section_title: say('To begin', 'Pour commencer', 'للبداية'), node_tags: ['starter'] },
        1: { section_title: say('From the fire', 'Au feu de bois', 'من النار'), node_tags: ['fish', 'meat'] },
        2: { section_title: say('Winter menu', 'Carte d’hiver', 'قائمة الشتاء'), node_tags: ['winter'] },
        3: { section_title: say('Sweet', 'Douceurs', 'حلويات'), node_tags: ['dessert'] },
        4: { section_title: say('In the glass', 'Au verre', 'في الكأس'), node_tags: ['drink'] },
      },
    },
    children: [
      dish(
        1341,
        'starter',
        say('Marinated sardines', 'Sardines marinées', 'سردين متبّل'),
        say('Onion, raisins, pine nuts. € 11', 'Oignon, raisins, pignons. 11 €', 'بصل وزبيب وصنوبر. 11 يورو'),
        'dish-sardines',
      ),
      dish(
        1342,
        'starter',
        say('Bean soup from the Karst', 'Soupe de haricots du Karst', 'حساء الفاصوليا'),
        say(
          'Smoked ham, sauerkraut and a little olive oil from the Rosandra valley. Also without ham. € 9',
          'Jambon fumé, choucroute et un filet d’huile du val Rosandra. Aussi sans jambon. 9 €',
          'ملفوف مخلل وقليل من زيت زيتون وادي روزاندرا. 9 يورو',
        ),
        'dish-soup',
      ),
      dish(
        1343,
        'fish',
        say('Sea bass, whole', 'Bar entier', 'سمك قاروص كامل'),
        say(
          'As the boats brought it, over vine wood. For two. € 58',
          'Tel que livré par les bateaux, au bois de vigne. Pour deux. 58 €',
          'كما جلبته القوارب، على حطب الكرمة. لشخصين. 58 يورو',
        ),
        'dish-bass',
      ),
      dish(
        1344,
        'meat',
        say('Lamb shoulder', 'Épaule d’agneau', 'كتف خروف'),
        say(
          'Seven hours, with wild fennel. € 27',
          'Sept heures, au fenouil sauvage. 27 €',
          'سبع ساعات مع الشمر. 27 يورو',
        ),
      ),
      dish(
        1345,
        'dessert',
        say('Lemon tart', 'Tarte au citron', 'تارت الليمون'),
        say('From the trees in the courtyard. € 8', 'Des citronniers de la cour. 8 €', 'من أشجار الفناء. 8 يورو'),
        'dish-tart',
      ),
      dish(
        1346,
        'drink',
        say('Harbour spritz', 'Spritz du port', 'سبريتز الميناء'),
        say(
          'Bergamot, sea fennel, sparkling wine. Also without alcohol. € 10',
          'Bergamote, fenouil marin, vin pétillant. Aussi sans alcool. 10 €',
          'برغموت وشمر بحري وماء فوار، بلا كحول. 10 يورو',
        ),
        'drink-spritz',
      ),
    ],
  });

/**
 * The gallery shows these in this order. They are bare names; address adds the folder and the
 * ending.
 */
const pictures = ['harbour', 'lobby', 'suite', 'pool', 'spa', 'restaurant', 'bar', 'breakfast'];

/** The house to look at, before and during a stay. */
const house = (say: Say) =>
  node('lobby_row', {
    id: 1310,
    tag: '3_fixed_items',
    title: say('Look around', 'Faites le tour', 'تجوّل في الفندق'),
    children: [
      node('interactive_map', {
        id: 1311,
        title: say('Map', 'Plan', 'الخريطة'),
        ...picture('house-map'),
        interactive_map_image: { ...address('house-map'), dimension: { width: 1200, height: 840 } },
        data: { actions: places },
      }),
      node('gallery', {
        id: 1312,
        title: say('Gallery', 'Galerie', 'الصور'),
        ...picture('suite'),
        data: { images: pictures.map(address) },
      }),
      barMenu(say),
    ],
  });

/**
 * The walks are pages with their full text, marked by an icon where the tours below use a picture.
 * The list itself has a picture, because it appears as a card in the row that holds it.
 */
const walks = (say: Say) =>
  node('list', {
    id: 1321,
    tag: 'category_list',
    title: say('Walks from the door', 'Balades depuis l’hôtel', 'نزهات من باب الفندق'),
    ...picture('city-tour'),
    children: [
      page(
        text(
          say(
            'Through the arch of Riccardo, up to the cathedral, and back past the fish market: Livia’s own way home.',
            'Par l’arc de Riccardo jusqu’à la cathédrale, retour par le marché aux poissons : le chemin de Livia.',
            'عبر قوس ريكاردو إلى الكاتدرائية ثم العودة بجانب سوق السمك: طريق ليفيا إلى بيتها.',
          ),
        ),
        {
          id: 1351,
          title: say('The old town', 'La vieille ville', 'المدينة القديمة'),
          subtitle: say('40 minutes, some steps', '40 minutes, quelques marches', '40 دقيقة وبعض الدرج'),
          ...icon('map'),
        },
      ),
      page(
        text(
          say(
            'Along the water to the white lighthouse. Take a jacket: the bora blows when it likes.',
            'Au bord de l’eau jusqu’au phare blanc. Prenez une veste : la bora souffle quand elle veut.',
            'بمحاذاة الماء حتى المنارة البيضاء. خذ سترة: تهب الريح متى شاءت.',
          ),
        ),
        {
          id: 1352,
          title: say('To the lighthouse', 'Jusqu’au phare', 'إلى المنارة'),
          subtitle: say('One hour, flat', 'Une heure, à plat', 'ساعة على طريق مستوٍ'),
          ...icon('offers'),
        },
      ),
      page(
        text(
          say(
            'Coffee is a trade here: four roasters, four cups, and the words to order them.',
            'Ici, le café est un métier : quatre torréfacteurs, quatre tasses, et les mots pour les commander.',
            'القهوة هنا حرفة: أربع محامص وأربعة فناجين والكلمات اللازمة لطلبها.',
          ),
        ),
        {
          id: 1353,
          title: say('Four coffees', 'Quatre cafés', 'أربعة فناجين قهوة'),
          subtitle: say('Mornings only', 'Le matin seulement', 'صباحًا فقط'),
          ...icon('breakfast'),
        },
      ),
    ],
  });

/**
 * title and hours arrive already translated, so say is needed only for the sentence about
 * reception. The hours serve twice: "2 hours" becomes the subtitle and also opens the text, as "2
 * hours. Reception books it for you." They should therefore read well at the start of a sentence.
 * name is the picture's name and isn't shown as text.
 */
const tour = (say: Say, id: number, name: string, title: string, hours: string) =>
  page(
    text(
      say(
        `${hours}. Reception books it for you.`,
        `${hours}. La réception réserve pour vous.`,
        `${hours}. يحجزها لك الاستقبال.`,
      ),
    ),
    {
      id,
      title,
      subtitle: hours,
      ...tile(name),
    },
  );

/**
 * The number at the end of the tag sets this list apart from its two neighbours in the row, which
 * carry category_list and category_list_3.
 */
const trips = (say: Say) =>
  node('list', {
    id: 1322,
    tag: 'category_list_2',
    title: say('Day trips', 'Excursions', 'رحلات يومية'),
    subtitle: say('Back in time for dinner', 'De retour pour le dîner', 'والعودة قبل العشاء'),
    ...picture('castle'),
    children: [
      tour(say, 1361, 'castle', say('The castle', 'Le château', 'القلعة'), say('3 hours', '3 heures', '3 ساعات')),
      tour(
        say,
        1362,
        'cave',
        say('The great cave', 'La grande grotte', 'الكهف الكبير'),
        say('4 hours', '4 heures', '4 ساعات'),
      ),
      tour(
        say,
        1363,
        'wine-tasting',
        say('Vineyards by bicycle', 'Les vignes à vélo', 'الكروم بالدراجة'),
        say('5 hours', '5 heures', '5 ساعات'),
      ),
      tour(
        say,
        1364,
        'beach-resort',
        say('Beaches', 'Les plages', 'الشواطئ'),
        say('All day', 'La journée', 'اليوم كله'),
      ),
      tour(
        say,
        1365,
        'mountain-lodge',
        say('Mountains', 'La montagne', 'الجبال'),
        say('All day', 'La journée', 'اليوم كله'),
      ),
    ],
  });

/**
 * The last marker on the house map, at 1060 by 700, leads to this list by its id 1323, so a new id
 * has to be entered there too. The tours take ids from 1371 on, clear of the day trips, which
 * begin at 1361.
 */
const water = (say: Say) =>
  node('list', {
    id: 1323,
    tag: 'category_list_3',
    title: say('On the water', 'Sur l’eau', 'على الماء'),
    subtitle: say('From our own jetty', 'Depuis notre ponton', 'من رصيفنا'),
    ...picture('sailing'),
    children: [
      tour(say, 1371, 'sailing', say('Sailing', 'Voile', 'الإبحار'), say('2 hours', '2 heures', 'ساعتان')),
      tour(say, 1372, 'lighthouse', say('Sunset', 'Au couchant', 'الغروب'), say('1 hour', '1 heure', 'ساعة')),
      tour(say, 1373, 'harbour', say('Harbour', 'Le port', 'الميناء'), say('45 minutes', '45 minutes', '45 دقيقة')),
      tour(say, 1374, 'family', say('Children', 'Enfants', 'الأطفال'), say('2 hours', '2 heures', 'ساعتان')),
    ],
  });

/**
 * The three lists appear in this order. The row has no picture of its own; each list brings one.
 */
const around = (say: Say) =>
  node('lobby_row', {
    id: 1320,
    tag: 'card_view',
    title: say('Out of the house', 'Hors les murs', 'خارج الفندق'),
    children: [walks(say), trips(say), water(say)],
  });

/**
 * id belongs to the shortcut and node_id to the page that it opens, so several shortcuts can lead
 * to one page without sharing an id. look is spread last and may hold any field of a node; one
 * that contains data would replace the action.
 */
const jump = (id: number, title: string, node_id: number, look: Partial<GuestServiceNode>) =>
  node('action', { id, title, data: act('navigate_to', { node_id }), ...look });

/**
 * The second shortcut has the id 1332 but opens 1242, the page that a marker on the house map also
 * leads to. If that page gets another id, both places have to follow.
 */
const mornings = (say: Say) =>
  node('lobby_row', {
    id: 1330,
    tag: '2_fixed_items',
    title: say('Begin the day', 'Bien commencer', 'ابدأ يومك'),
    children: [
      jump(1331, say('Winter garden', 'Jardin d’hiver', 'الحديقة الشتوية'), 1233, picture('breakfast')),
      jump(1332, say('A first swim', 'Premier bain', 'سباحة الصباح'), 1242, picture('pool')),
    ],
  });

/**
 * These shortcuts set font_icon directly and have no picture, unlike those of the morning row.
 * There are four of them although the tag begins with 2, so that number isn't a count of the
 * children.
 */
const quick = (say: Say) =>
  node('lobby_row', {
    id: 1380,
    tag: '2_fixed_items_slim',
    title: say('Good to know', 'Bon à savoir', 'معلومات مفيدة'),
    children: [
      jump(1381, say('Get online', 'Se connecter', 'الاتصال بالإنترنت'), 1252, { font_icon: 'wifi' }),
      jump(1382, say('To the airport', 'Vers l’aéroport', 'إلى المطار'), 1254, { font_icon: 'plane' }),
      jump(1383, say('Leave later', 'Partir plus tard', 'مغادرة متأخرة'), 1222, { font_icon: 'clock-o' }),
      jump(1384, say('Fresh shirts', 'Chemises propres', 'قمصان نظيفة'), 1253, { font_icon: 'refresh' }),
    ],
  });

/** What there is to see in the first house and around it: a row of each kind that shows what it holds. */
export const discover = (say: Say) => ({
  house: house(say),
  around: around(say),
  mornings: mornings(say),
  quick: quick(say),
});
