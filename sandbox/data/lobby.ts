/*
 * Builds the tree of menu nodes for one hotel in one language. lobby is the way in: it makes a say
 * function for the language and hands it to the builders of the rows, the slides and the left
 * menu, then puts their results under one root node. House 12 gets extra rows and a different
 * promotions tag, while the other houses get the common rows. Nodes refer to one another by
 * number, as in navigate_to, so an id has to change together with the links that point at it.
 */
import { bedside, clockGallery } from './bedside';
import { discover } from './discover';
import type { HotelFacts } from './hotels';
import { act, icon, node, page, picture, type Say, speak } from './nodes';
import { anyRequest, wishes } from './requests';

/**
 * Wraps each text in its own paragraph and joins them without a separator. Texts go in as HTML,
 * unescaped: the pairing page in services counts on that for its bold code, and a text with a
 * literal angle bracket would have to be escaped by hand.
 */
const paragraphs = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('');
/**
 * Only the label is translated; the times are the same digits in all three languages. The result
 * is a string, so callers append it to what paragraphs returns.
 */
const hours = (label: string, time: string) => `<p><strong>${label}</strong><br>${time}</p>`;

/**
 * The first row of house 12, and shown in no other house. The nodes from bedside are spread in
 * between the chat and the member visit, so they become siblings of the other actions. The member
 * visit carries a staff visibility of its own, because the row itself has none.
 */
const stay = (say: Say) =>
  node('lobby_row', {
    id: 1210,
    tag: 'row_open',
    title: say('Your stay', 'Votre séjour', 'إقامتك'),
    children: [
      node('action', {
        id: 1211,
        tag: 'lighting',
        title: say('Lights', 'Lumières', 'الإضاءة'),
        ...icon('lights'),
      }),
      node('action', {
        id: 1212,
        tag: 'hvac',
        title: say('Temperature', 'Température', 'الحرارة'),
        ...icon('temperature'),
      }),
      node('action', {
        id: 1213,
        tag: 'tvremote',
        title: say('Television', 'Télévision', 'التلفاز'),
        ...icon('room-control'),
      }),
      node('action', {
        id: 1214,
        tag: 'open_my_request',
        title: say('My requests', 'Mes demandes', 'طلباتي'),
        ...icon('housekeeping'),
      }),
      node('action', { id: 1215, tag: 'viewfolio', title: say('My bill', 'Ma note', 'فاتورتي'), ...icon('bill') }),
      node('action', { id: 1216, tag: 'message', title: say('Chat', 'Messages', 'محادثة'), ...icon('chat') }),
      ...bedside(say),
      node('action', {
        id: 1217,
        tag: 'membership_qr_scanner',
        title: say('Member visit', 'Visite d’un membre', 'زيارة عضو'),
        visibilities: { staff: '1' },
        ...icon('info'),
      }),
    ],
  });

/**
 * Becomes the children of row 1220, which lobby adds for house 12 alone. The wine page must keep
 * id 1221, since a promotion slide leads to it.
 */
const offers = (say: Say) => [
  page(
    paragraphs(
      say(
        'Six wines from the hills behind the town, with cheese and olives from the same farms. Our sommelier Livia tells you who made them.',
        'Six vins des collines voisines, avec les fromages et les olives des mêmes fermes. Notre sommelière Livia vous raconte qui les fait.',
        'ستة أنواع من نبيذ التلال القريبة مع أجبان وزيتون من المزارع نفسها. ترويها لكم خبيرتنا ليفيا.',
      ),
      say(
        'Fridays at 18:00 in the cellar. € 38 a person.',
        'Le vendredi à 18 h, à la cave. 38 € par personne.',
        'كل جمعة الساعة 18:00 في القبو. 38 يورو للشخص.',
      ),
    ),
    {
      id: 1221,
      title: say('Wine from the hills', 'Les vins des collines', 'نبيذ التلال'),
      subtitle: say('Friday, 18:00', 'Vendredi, 18 h', 'الجمعة 18:00'),
      ...picture('wine-tasting'),
    },
  ),
  page(
    paragraphs(
      say(
        'Your flight leaves in the evening? Keep your room until 16:00.',
        'Votre vol part le soir ? Gardez votre chambre jusqu’à 16 h.',
        'رحلتك في المساء؟ احتفظ بغرفتك حتى الساعة 16:00.',
      ),
      say(
        '€ 45. Ask the front desk by 10:00 on the day.',
        '45 €. Demandez à la réception avant 10 h le jour même.',
        '45 يورو. اطلبها من الاستقبال قبل الساعة 10:00 في اليوم نفسه.',
      ),
    ),
    {
      id: 1222,
      title: say('Late check-out', 'Départ tardif', 'مغادرة متأخرة'),
      subtitle: say('Stay until 16:00', 'Restez jusqu’à 16 h', 'ابقَ حتى 16:00'),
      ...picture('late-check-out'),
    },
  ),
  page(
    paragraphs(
      say(
        'Piano and cello in the lobby, with the last light over the harbour. No ticket needed: take a seat.',
        'Piano et violoncelle dans le hall, face aux dernières lueurs du port. Entrée libre : prenez place.',
        'بيانو وتشيلو في البهو مع آخر ضوء على الميناء. لا حاجة إلى تذكرة: تفضل بالجلوس.',
      ),
    ),
    {
      id: 1223,
      title: say('Evening concert', 'Concert du soir', 'أمسية موسيقية'),
      subtitle: say('Saturday, 20:30', 'Samedi, 20 h 30', 'السبت 20:30'),
      ...picture('concert'),
    },
  ),
  page(
    paragraphs(
      say(
        'Kites, sandcastles and a picnic: two hours on the beach with Marco, for children from five.',
        'Cerfs-volants, châteaux de sable et pique-nique : deux heures à la plage avec Marco, dès cinq ans.',
        'طائرات ورقية وقلاع رملية ونزهة: ساعتان على الشاطئ مع ماركو للأطفال من عمر خمس سنوات.',
      ),
    ),
    {
      id: 1224,
      title: say('Beach morning', 'Matinée à la plage', 'صباح على الشاطئ'),
      subtitle: say('Sunday, 10:00', 'Dimanche, 10 h', 'الأحد 10:00'),
      ...picture('family'),
    },
  ),
];

/**
 * Used for each hotel. The first three entries are pages whose body is a paragraph followed by
 * opening hours. Room service is a webstore node with a redirect instead of a body; there say
 * picks a language code rather than a text, so a French reader is sent to the store with lang=fr.
 * Page 1231 is the target of a promotion slide.
 */
const dining = (say: Say) => [
  page(
    paragraphs(
      say(
        'What the boats brought in this morning, cooked over a wood fire. Seven tables stand at the window.',
        'Ce que les bateaux ont rapporté ce matin, cuit au feu de bois. Sept tables donnent sur le port.',
        'ما جلبته القوارب هذا الصباح مطهوًا على نار الحطب. سبع طاولات بجانب النافذة.',
      ),
    ) + hours(say('Open daily', 'Tous les jours', 'يوميًا'), '12:30 – 14:30, 19:00 – 22:30'),
    {
      id: 1231,
      title: say('Molo restaurant', 'Restaurant Molo', 'مطعم مولو'),
      subtitle: say('Fish and fire', 'Poisson et feu de bois', 'سمك ونار'),
      ...picture('restaurant'),
    },
  ),
  page(
    paragraphs(
      say(
        'Bergamot, sea herbs and ice cut by hand. Ask Ines for what isn’t on the list.',
        'Bergamote, herbes marines et glace taillée à la main. Demandez à Inès ce qui n’est pas sur la carte.',
        'برغموت وأعشاب بحرية وثلج مقطوع باليد. اسأل إينيس عما ليس في القائمة.',
      ),
    ) + hours(say('Open daily', 'Tous les jours', 'يوميًا'), '17:00 – 01:00'),
    {
      id: 1232,
      title: say('Lantern bar', 'Bar Lanterna', 'بار الفنار'),
      subtitle: say('From 17:00', 'Dès 17 h', 'من الساعة 17:00'),
      ...picture('bar'),
    },
  ),
  page(
    paragraphs(
      say(
        'Warm bread, fruit from the market and eggs as you like them, in the winter garden or in your room.',
        'Pain chaud, fruits du marché et œufs à votre goût, au jardin d’hiver ou dans votre chambre.',
        'خبز ساخن وفواكه من السوق وبيض كما تحب، في الحديقة الشتوية أو في غرفتك.',
      ),
    ) + hours(say('Open daily', 'Tous les jours', 'يوميًا'), '06:30 – 11:00'),
    {
      id: 1233,
      tag: 'breakfast',
      title: say('Breakfast', 'Petit-déjeuner', 'الإفطار'),
      subtitle: say('Until 11:00', 'Jusqu’à 11 h', 'حتى 11:00'),
      ...picture('breakfast'),
    },
  ),
  node('webstore', {
    id: 1234,
    title: say('Room service', 'Service en chambre', 'خدمة الغرف'),
    subtitle: say('Day and night', 'Jour et nuit', 'ليلًا ونهارًا'),
    data: act('redirect_to', { url: `/app/store?lang=${say('en', 'fr', 'ar')}` }),
    ...picture('hotel-night'),
  }),
];

/**
 * Also used for each hotel. Pool page 1242 is the target of the first promotion slide, so its id
 * is fixed by that link. The gym has no hours line, since its text already says it is open day and
 * night.
 */
const wellness = (say: Say) => [
  page(
    paragraphs(
      say(
        'Salt, steam and quiet hands. Reception books your treatment, and your robe hangs in the wardrobe.',
        'Sel, vapeur et mains apaisantes. La réception réserve votre soin ; votre peignoir est dans l’armoire.',
        'ملح وبخار وأيدٍ هادئة. يحجز الاستقبال جلستك، ورداؤك معلق في الخزانة.',
      ),
    ) + hours(say('Treatments', 'Soins', 'الجلسات'), '10:00 – 20:00'),
    {
      id: 1241,
      title: say('Salina spa', 'Spa Salina', 'سبا سالينا'),
      subtitle: say('Treatments until 20:00', 'Soins jusqu’à 20 h', 'جلسات حتى 20:00'),
      ...picture('spa'),
    },
  ),
  page(
    paragraphs(
      say(
        'Sea water at 28 °C on the roof, with a view to the lighthouse.',
        'Eau de mer à 28 °C sur le toit, avec vue sur le phare.',
        'ماء بحر بحرارة 28 درجة على السطح مع إطلالة على المنارة.',
      ),
    ) + hours(say('Open daily', 'Tous les jours', 'يوميًا'), '07:00 – 22:00'),
    {
      id: 1242,
      title: say('Roof pool', 'Piscine sur le toit', 'مسبح السطح'),
      subtitle: say('Until 22:00', 'Jusqu’à 22 h', 'حتى 22:00'),
      ...picture('pool'),
    },
  ),
  page(
    paragraphs(
      say(
        'Open day and night. Your room key opens the door.',
        'Ouverte jour et nuit. La clé de votre chambre ouvre la porte.',
        'مفتوحة ليلًا ونهارًا. مفتاح غرفتك يفتح الباب.',
      ),
    ),
    {
      id: 1243,
      title: say('Gym', 'Salle de sport', 'صالة الرياضة'),
      subtitle: say('Day and night', 'Jour et nuit', 'ليلًا ونهارًا'),
      ...picture('gym'),
    },
  ),
];

/**
 * Needs the hotel only for its phone number, which is both shown as subtitle and dialled by
 * phone_to. The doubled braces around pairingCode are ordinary characters here, not a template
 * expression, so they reach the node unchanged and must stay the same in all three languages. That
 * page and the Siri entry are marked for connected guests. The order on screen data comes from the
 * array and not from the ids: 1257 stands before 1256.
 */
const services = (say: Say, { phone_number }: HotelFacts) => [
  node('action', {
    id: 1251,
    tag: 'property_phone_number',
    title: say('Call reception', 'Appeler la réception', 'اتصل بالاستقبال'),
    subtitle: phone_number,
    data: act('phone_to', { phonenumber: phone_number }),
    ...icon('info'),
  }),
  page(
    paragraphs(
      say(
        'Network: Solvera Guest. No password, no form: your phone is online as soon as you choose it.',
        'Réseau : Solvera Guest. Ni mot de passe ni formulaire : votre téléphone est en ligne dès que vous le choisissez.',
        'الشبكة: Solvera Guest. بلا كلمة مرور ولا نموذج: يتصل هاتفك بمجرد اختيارها.',
      ),
    ),
    {
      id: 1252,
      title: say('Wi-Fi', 'Wi-Fi', 'واي فاي'),
      subtitle: say('Free in the whole house', 'Gratuit dans tout l’hôtel', 'مجاني في كل الفندق'),
      ...icon('wifi'),
    },
  ),
  page(
    paragraphs(
      say(
        'In the bag before 09:00, back on your hanger by 18:00.',
        'Dans le sac avant 9 h, de retour sur le cintre à 18 h.',
        'في الكيس قبل 09:00، وعلى الشماعة بحلول 18:00.',
      ),
    ),
    {
      id: 1253,
      title: say('Laundry', 'Blanchisserie', 'غسيل الملابس'),
      subtitle: say('Back the same day', 'De retour le jour même', 'تعود في اليوم نفسه'),
      ...icon('laundry'),
    },
  ),
  page(
    paragraphs(
      say(
        'A driver waits for you at arrivals with your name. € 60 for up to three people.',
        'Un chauffeur vous attend aux arrivées avec votre nom. 60 € pour trois personnes au plus.',
        'ينتظرك سائق في صالة الوصول حاملًا اسمك. 60 يورو لثلاثة أشخاص كحد أقصى.',
      ),
    ),
    {
      id: 1254,
      title: say('Airport transfer', 'Transfert aéroport', 'التوصيل إلى المطار'),
      subtitle: say('35 minutes', '35 minutes', '35 دقيقة'),
      ...icon('taxi'),
    },
  ),
  page(
    paragraphs(
      say(
        'Pair another phone to your room with this code: <strong>{{pairingCode}}</strong>',
        'Associez un autre téléphone à votre chambre avec ce code : <strong>{{pairingCode}}</strong>',
        'اربط هاتفًا آخر بغرفتك بهذا الرمز: <strong>{{pairingCode}}</strong>',
      ),
    ),
    {
      id: 1255,
      title: say('Share your room', 'Partager votre chambre', 'شارك غرفتك'),
      subtitle: '{{pairingCode}}',
      visibilities: { connected: '1' },
      ...icon('key'),
    },
  ),
  page(
    paragraphs(
      say(
        'Choose “Solvera” and the number of your room among the loudspeakers of your music app.',
        'Choisissez « Solvera » et le numéro de votre chambre parmi les enceintes de votre application de musique.',
        'اختر «Solvera» ورقم غرفتك من بين مكبرات الصوت في تطبيق الموسيقى.',
      ),
    ),
    {
      id: 1257,
      tag: 'audio_streaming',
      title: say('Your own music', 'Votre musique', 'موسيقاك الخاصة'),
      subtitle: say(
        'From your phone, in every room',
        'Depuis votre téléphone, dans chaque pièce',
        'من هاتفك في كل الغرف',
      ),
      ...icon('info'),
    },
  ),
  node('siri_voice_command', {
    id: 1256,
    title: say('Speak to your room', 'Parlez à votre chambre', 'تحدّث إلى غرفتك'),
    subtitle: say('With Siri, on an iPhone', 'Avec Siri, sur un iPhone', 'مع Siri على iPhone'),
    visibilities: { connected: '1' },
    data: {
      information: {
        activation_words: say('My room', 'Ma chambre', 'غرفتي'),
        activation_description: say(
          'Add the shortcut once. Then say what you would like: “Good night” turns everything off.',
          'Ajoutez le raccourci une fois, puis dites ce que vous souhaitez : « Bonne nuit » éteint tout.',
          'أضف الاختصار مرة واحدة ثم قل ما تريد: «ليلة سعيدة» تطفئ كل شيء.',
        ),
      },
    },
    ...icon('room-control'),
  }),
];

/**
 * Returns bare nodes without a row around them; lobby spreads them in after the last guest row,
 * for house 12 only.
 */
const staffRows = (say: Say) => {
  // Sets the staff visibility in one place, so a new table added through this helper can't be left
  // without it. The last argument is the name of an icon, not a label.
  const row = (id: number, node_type: string, title: string, name: string) =>
    node(node_type, { id, title, visibilities: { staff: '1' }, ...icon(name) });
  return [
    row(1291, 'fulfillment_table', say('Requests', 'Demandes', 'الطلبات'), 'housekeeping'),
    row(1292, 'live_chat_table', say('Guest chats', 'Messages des clients', 'محادثات النزلاء'), 'chat'),
    row(1293, 'pairing_code_table', say('Pairing codes', 'Codes d’association', 'رموز الربط'), 'key'),
    row(1294, 'group_chat', say('Team chat', 'Équipe', 'محادثة الفريق'), 'chat'),
  ];
};

/** The slides above the rows; each leads to a page further down. */
const promotions = (say: Say, tag: 'promotions_ver2' | 'promotions_ver3') => {
  // The second number is the id of the page to open, not of the slide: slide 1271 with 1242 gives
  // a navigate_to with node_id 1242. What act returns is spread into data beside button_text, so
  // the button label and the action travel in the same object.
  const slide = (id: number, leadsTo: number, title: string, subtitle: string, name: string) =>
    node('promotion', {
      id,
      title,
      subtitle,
      data: { button_text: say('VIEW MORE', 'Découvrir', 'اكتشف'), ...act('navigate_to', { node_id: leadsTo }) },
      ...picture(name),
    });
  // The caller chooses the tag: promotions_ver3 for house 12 and promotions_ver2 for the rest. The
  // id and the three slides are the same under both.
  return node('list', {
    id: 1270,
    tag,
    title: say('Promotions', 'Promotions', 'العروض'),
    children: [
      slide(
        1271,
        1242,
        say('The roof pool', 'La piscine du toit', 'مسبح السطح'),
        say('Swim above the harbour until 22:00', 'Nagez au-dessus du port jusqu’à 22 h', 'اسبح فوق الميناء حتى 22:00'),
        'pool',
      ),
      slide(
        1272,
        1221,
        say('Wine from the hills', 'Les vins des collines', 'نبيذ التلال'),
        say(
          'Six glasses, six farms, every Friday',
          'Six verres, six fermes, chaque vendredi',
          'ستة كؤوس وست مزارع كل جمعة',
        ),
        'wine-tasting',
      ),
      slide(
        1273,
        1231,
        say('Tonight at Molo', 'Ce soir au Molo', 'الليلة في مولو'),
        say('Sea bass from the wood fire', 'Le bar au feu de bois', 'سمك القاروص على نار الحطب'),
        'restaurant',
      ),
    ],
  });
};

/**
 * Here hasRoom already means a room in house 12, because lobby combines the two conditions before
 * the call. When it is false, an empty array is spread and the disconnect entry leaves no gap in
 * the children. The page about the house takes both a picture and an icon; the icon is spread
 * last, so it wins if the two share a key.
 */
const leftMenu = (say: Say, hotel: HotelFacts, hasRoom: boolean) =>
  node('left_menu', {
    id: 1280,
    tag: 'left_menu',
    title: say('Menu', 'Menu', 'القائمة'),
    children: [
      page(
        paragraphs(
          say(
            'Built in 1911 as a shipping office, a hotel since 1954, and ours to look after since 2009.',
            'Bâti en 1911 pour une compagnie maritime, hôtel depuis 1954, confié à nos soins depuis 2009.',
            'بُني عام 1911 مكتبًا للملاحة، وصار فندقًا عام 1954، ونعتني به منذ 2009.',
          ),
        ),
        { id: 1281, title: say('The house', 'La maison', 'عن الفندق'), ...picture('lobby'), ...icon('info') },
      ),
      node('action', {
        id: 1282,
        title: say('Find us', 'Nous trouver', 'موقعنا'),
        data: mapLink(hotel),
        ...icon('map'),
      }),
      ...(hasRoom
        ? [
            node('legacy_feature', {
              id: 1283,
              title: say('Disconnect from the room', 'Déconnecter la chambre', 'قطع الاتصال بالغرفة'),
              data: { feature_id: 'disconnect' },
              ...icon('key'),
            }),
          ]
        : []),
    ],
  });

const mapLink = ({ latitude, longitude }: HotelFacts) =>
  act('redirect_to', { url: `https://www.google.com/maps/place/Solvera/@${latitude},${longitude},16z` });

/** A hotel's menu. Only the first house has rooms to control, offers and staff in this repo. */
export function lobby(hotel: HotelFacts, language: string, hasRoom: boolean) {
  // One say function serves the whole tree. The city in hotel was already translated when hotels
  // built the record, so the caller has to use the same language for both, or the subtitle of the
  // map row will differ from the rest.
  const say = speak(language);
  // Ties the extra content to the id used in the list of houses; if that id changes there, this
  // number must follow, or the house loses its extra rows.
  const isFirst = hotel.id === 12;
  // Built for each hotel but placed only for house 12. The four parts come apart here because they
  // go to different positions among the rows.
  const { house, around, mornings, quick } = discover(say);
  // The order of this array is the order of the rows. House 12 gets 14 entries: stay, house, this
  // week, dining, around, mornings, spa, quick, service, map and four for staff. Another house
  // gets four: dining, spa, service and map. Conditions spread an empty array, so no false or null
  // ends up among the children. The service row navigates to its own child, list 1259, where the
  // wishes and the open request come before the common services in house 12.
  const rows = [
    ...(isFirst ? [stay(say), house] : []),
    ...(isFirst
      ? [
          node('lobby_row', {
            id: 1220,
            title: say('This week', 'Cette semaine', 'هذا الأسبوع'),
            subtitle: say('Wine, music and the sea', 'Vin, musique et mer', 'نبيذ وموسيقى وبحر'),
            children: offers(say),
            ...picture('concert'),
          }),
        ]
      : []),
    node('lobby_row', {
      id: 1230,
      title: say('Dining', 'À table', 'المطاعم'),
      subtitle: say('From breakfast to the last drink', 'Du petit-déjeuner au dernier verre', 'من الإفطار إلى آخر كأس'),
      children: dining(say),
      ...picture('restaurant'),
    }),
    ...(isFirst ? [around, mornings] : []),
    node('lobby_row', {
      id: 1240,
      title: say('Spa & pool', 'Spa et piscine', 'السبا والمسبح'),
      subtitle: say('Salt, steam and silence', 'Sel, vapeur et silence', 'ملح وبخار وسكون'),
      children: wellness(say),
      ...picture('spa'),
    }),
    ...(isFirst ? [quick] : []),
    node('lobby_row', {
      id: 1250,
      title: say('At your service', 'À votre service', 'في خدمتك'),
      subtitle: say('Wi-Fi, laundry, transfers', 'Wi-Fi, blanchisserie, transferts', 'واي فاي وغسيل وتوصيل'),
      data: act('navigate_to', { node_id: 1259 }),
      ...picture('lobby'),
      children: [
        node('list', {
          id: 1259,
          tag: 'open_fulfillment_request',
          title: say('At your service', 'À votre service', 'في خدمتك'),
          children: [...(isFirst ? [...wishes(say), anyRequest(say)] : []), ...services(say, hotel)],
        }),
      ],
    }),
    node('lobby_row', {
      id: 1260,
      title: say('Find us', 'Nous trouver', 'موقعنا'),
      subtitle: hotel.city,
      data: mapLink(hotel),
      ...picture('map'),
    }),
    ...(isFirst ? staffRows(say) : []),
  ];
  // The left menu and the promotions come before the rows, and the clock gallery comes last, for
  // house 12 only. That makes 17 children there and 6 elsewhere. A caller may pass hasRoom as true
  // for another house, but it has no effect: the check on isFirst keeps the disconnect entry out.
  return node('lobby', {
    id: 1200,
    tag: 'lobby',
    title: hotel.name,
    children: [
      leftMenu(say, hotel, isFirst && hasRoom),
      promotions(say, isFirst ? 'promotions_ver3' : 'promotions_ver2'),
      ...rows,
      ...(isFirst ? [clockGallery(say)] : []),
    ],
  });
}
