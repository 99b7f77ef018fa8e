/*
 * Builds a guest's request history as a list of records whose shapes differ from one kind of order
 * to another. findHistories is the way in: it takes the ten recent records of everyKind, appends
 * three older ones made from earlier, and numbers them in that order. Texts given in three
 * languages go through the say function passed in, so one call yields one language. Times are
 * counted back or forward from the moment the module loads, not from the moment of the call.
 */
import type { Id } from '#/core/records';
import type { RequestRecord, RequestStaff } from '#/requests/request-records';
import type { Say } from './nodes';

const HOUR = 3_600_000;
/**
 * Read once at load, so repeated calls of findHistories give identical timestamps and the gaps
 * between records stay exact. The ages therefore grow with the process: after a day of running,
 * the newest request is 26 hours old instead of 2.
 */
const opened = Date.now();
/**
 * The result is an ISO string in UTC. hoursAgo(2) takes 7,200,000 ms off the load time; a negative
 * count lands in the future, which inHours relies on.
 */
const hoursAgo = (hours: number) => new Date(opened - hours * HOUR).toISOString();
/**
 * inHours(24) calls hoursAgo(-24), and subtracting the negative adds a day. Records that need only
 * a day cut the string with slice(0, 10), which leaves year, month and day. That is the UTC day,
 * so around midnight it can differ from the local one.
 */
const inHours = (hours: number) => hoursAgo(-hours);

/**
 * Used in two places: inside details for records with a fulfillment_type, and directly at the top
 * level of the two webstore records.
 */
const samir: RequestStaff = { first_name: 'Samir', name: 'Samir', role: 'front_desk' };
/**
 * Several records hold this very object, so changing it through one of them would change the
 * others too. A record that needs photos, notes or another property_name spreads it into a new
 * object first; the beach shop order does so to replace the property name.
 */
const details = { staff: samir, room_number: '101', property_name: 'Solvera Harbour' };
const picture = (name: string, title: string) => ({ url: `/pictures/${name}.svg`, title });

/**
 * The title must already be in the reader's language, because no say function gets in here. The
 * result serves as a fulfillment_type, and earlier also spreads it into a flat row.
 */
const request = (name: string, title: string, icon: string) => ({ kind: 'guest_request', name, title, icon });
/**
 * Differs from request only in its kind. The two webstore records don't use it: they carry title,
 * icon and totals at the top level.
 */
const order = (name: string, title: string, icon: string) => ({ kind: 'store_order', name, title, icon });
/**
 * Three records share this type and are told apart by store_kind, which also decides where the
 * money and times stand. Units differ as well: the book_4_time record has 13200 in data but 132 in
 * extra_data (120 for the service plus 12, its 10 percent charge), and the booker record has a
 * total of 95 beside an item price of 9500.
 */
const spa = (say: Say) => order('spa_service_order', say('Spa', 'Spa', 'سبا'), 'fa-leaf');

/** One of each kind that a hotel's history can hold, the newest first. */
const everyKind = (say: Say): RequestRecord[] => [
  {
    status: 'in_progress',
    created_at: hoursAgo(2),
    fulfillment_type: request('pillow', say('An extra pillow', 'Un oreiller de plus', 'وسادة إضافية'), 'fa-bed'),
    data: {
      note: say('Kind: feather\nWhen: this evening', 'Type : plume\nQuand : ce soir', 'النوع: ريش\nمتى: هذا المساء'),
    },
    details: { ...details, photos: [picture('suite', say('The bed', 'Le lit', 'السرير'))] },
  },
  {
    status: 'received',
    created_at: hoursAgo(3),
    fulfillment_type: order('room_service', say('Room service', 'Service en chambre', 'خدمة الغرف'), 'fa-cutlery'),
    data: {
      total: 4550,
      subtotal: 4100,
      currency_code: 'EUR',
      note: say('Allergies: nuts', 'Allergies: noix', 'الحساسية: المكسرات'),
      extra_charges: [{ charge_name: say('Service', 'Service', 'الخدمة'), charge_amount: 450 }],
      store_shopping_carts: [
        {
          store_shopping_cart_items: [
            {
              id: 1,
              item_name: say('Sea bass with lemon', 'Bar au citron', 'قاروص بالليمون'),
              item_quantity: 1,
              item_price: 2800,
              item_selection: say('Potatoes (1)', 'Pommes de terre (1)', 'بطاطا (1)'),
              selection_options: [
                {
                  type: 'hourly_product',
                  values: [{ date: inHours(24).slice(0, 10), time: '19:00-20:00' }],
                },
              ],
            },
            {
              id: 2,
              item_name: say('Lemon tart', 'Tarte au citron', 'تارت الليمون'),
              item_quantity: 1,
              item_price: 1300,
            },
          ],
        },
      ],
    },
    details,
  },
  {
    status: 'scheduled',
    created_at: hoursAgo(5),
    fulfillment_type: spa(say),
    data: {
      store_kind: 'booker',
      total: 95,
      currency_code: 'EUR',
      treatment_items: [
        {
          id: 1,
          item_startdatetime: `${inHours(26).slice(0, 10)}T15:30:00+01:00`,
          item_subcategory: say('Massage', 'Massage', 'تدليك'),
          item_name: say('Salt and stones', 'Sel et pierres', 'ملح وحجارة'),
          item_price: 9500,
          item_quantity: 1,
        },
      ],
      note: 'Special Request: -',
    },
    details,
  },
  {
    status: 'scheduled',
    created_at: hoursAgo(7),
    fulfillment_type: spa(say),
    payment_method_type: 'credit_card',
    data: { total: 13200 },
    extra_data: {
      store_kind: 'book_4_time',
      total: 132,
      currency_code: 'EUR',
      services: [
        {
          service_name: say('Sea-mud wrap', 'Enveloppement marin', 'لفافة طين بحري'),
          scheduler_date: inHours(50).slice(0, 10),
          start_time: 570,
          duration: 90,
          price: 120,
        },
      ],
      extra_charges: [{ title: say('Service', 'Service', 'الخدمة'), amount: 12, type: 'percent', value: 10 }],
    },
    details: { ...details, notes: 'Special Request: a quiet room' },
  },
  {
    status: 'done',
    created_at: hoursAgo(20),
    fulfillment_type: spa(say),
    data: {
      store_kind: 'zenoti',
      total: 60,
      currency_code: 'EUR',
      services: [
        {
          service_name: say('Steam and silence', 'Vapeur et silence', 'بخار وسكون'),
          start_time: hoursAgo(16),
          end_time: hoursAgo(15),
          price: 60,
        },
      ],
    },
    details: { ...details, notes: 'Special Request: -' },
  },
  {
    type: 'webstore',
    title: say('Picnic basket', 'Panier pique-nique', 'سلة نزهة'),
    icon: 'fa-shopping-basket',
    status: 'done',
    created_at: hoursAgo(26),
    room_number: '101',
    currency_code: 'EUR',
    total: 46.2,
    subtotal: 42,
    staff: samir,
    product_items: [
      {
        id: 1,
        name: say('Basket for two', 'Panier pour deux', 'سلة لشخصين'),
        quantity: 1,
        price: 42,
        selection: [
          { text: say('Still water ', 'Eau plate ', 'ماء ') },
          { text: say('No nuts', 'Sans noix', 'دون مكسرات') },
        ],
      },
    ],
    extra_charges: [{ title: 'VAT', amount: 4.2, type: 'percent', value: 10 }],
    photos: [picture('harbour', say('The place', 'L’endroit', 'المكان'))],
    notes: say('Pickup time: 10:30', 'Heure de retrait: 10:30', 'وقت الاستلام: 10:30'),
  },
  {
    type: 'webstore',
    kind: '3rd_party_order',
    title: say('Flowers from the market', 'Fleurs du marché', 'زهور من السوق'),
    icon: 'fa-pagelines',
    status: 'done',
    created_at: hoursAgo(30),
    room_number: '101',
    currency_code: 'EUR',
    total: 25,
    subtotal: 25,
    staff: samir,
    product_items: [
      {
        id: 1,
        title: say('Bunch of anemones', 'Bouquet d’anémones', 'باقة شقائق'),
        quantity: 1,
        total: 25,
        selection: [{ Colour: 'red' }, { Wrapping: 'paper' }],
      },
    ],
    notes: say('At the door of room 101, please', 'Devant la chambre 101, merci', 'عند باب الغرفة 101 من فضلكم'),
  },
  {
    status: 'done',
    created_at: hoursAgo(44),
    payment_method_type: 'credit_card',
    fulfillment_type: order('store_order', say('Beach shop', 'Boutique de plage', 'متجر الشاطئ'), 'fa-shopping-bag'),
    data: { total: 7920 },
    extra_data: {
      total: 79.2,
      subtotal: 72,
      currency_code: 'EUR',
      product_prices: [
        {
          uid: 1,
          title: say('Beach bag', 'Sac de plage', 'حقيبة شاطئ'),
          options: say('Blue', 'Bleu', 'أزرق'),
          price: 36,
          quantity: 2,
        },
      ],
      extra_charges: [{ title: 'VAT', amount: 7.2, type: 'percent', value: 10 }],
    },
    details: { ...details, order_from_property_id: 13, property_name: 'Solvera Old Town' },
  },
  {
    status: 'done',
    created_at: hoursAgo(69),
    fulfillment_type: request('pre_checkin', say('Pre-check-in', 'Pré-enregistrement', 'تسجيل مسبق'), 'fa-id-badge'),
    data: {
      store_kind: 'pre_checkin',
      total: 34000,
      currency_code: 'EUR',
      number_of_rooms: 1,
      number_of_guests: 2,
      guest: {
        first_name: 'Elena',
        last_name: 'Marchetti',
        email: 'guest@example.com',
        phone: '+31612345678',
        dob: '09/04/1988',
        country: 'Netherlands',
        nationality: 'Italy',
      },
      passport: 'YA1234567',
      arrival_card: '',
      bed_kind: ['KNG'],
      flight_no: 'TS 204',
      arrival_time: '14:35',
    },
    details,
  },
  {
    status: 'done',
    created_at: hoursAgo(70),
    fulfillment_type: request('towels', say('Fresh towels', 'Serviettes propres', 'مناشف نظيفة'), 'fa-bath'),
    data: { note: say('How many: 2', 'Combien: 2', 'العدد: 2') },
    details,
  },
];

/**
 * Each row is flat, with the status next to the fields of its type; findHistories takes them apart
 * again. The const assertion keeps the statuses as the literal types 'done' and 'cancelled'
 * instead of a plain string. Rows must stand newest first, since their age is worked out from
 * their position.
 */
const earlier = (say: Say) =>
  [
    {
      ...request('taxi', say('Taxi to the station', 'Taxi pour la gare', 'سيارة إلى المحطة'), 'fa-taxi'),
      status: 'done',
    },
    {
      ...request('luggage', say('Luggage help', 'Aide aux bagages', 'مساعدة في الأمتعة'), 'fa-suitcase'),
      status: 'cancelled',
    },
    { ...request('towels', say('Fresh towels', 'Serviettes propres', 'مناشف نظيفة'), 'fa-bath'), status: 'done' },
  ] as const;

export const FIRST_GUEST: Id = 1001;

/** What the first guest has asked for so far, in this and in earlier stays. */
export function findHistories(say: Say): RequestRecord[] {
  // Taking status out leaves kind, name, title and icon in type, which becomes the
  // fulfillment_type. The three rows are 2000, 2009 and 2018 hours old, about 84 days, far behind
  // the 70 hours of the oldest recent record, so the joined list stays in order of time.
  const older = earlier(say).map(({ status, ...type }, index) => ({
    status,
    created_at: hoursAgo(2000 + index * 9),
    fulfillment_type: type,
    data: { note: say('When: now', 'Quand: maintenant', 'متى: الآن') },
    details,
  }));
  // Ids fall as records get older: the pillow gets 9000, the fresh towels of the recent list 8991
  // and the last old row 8988. Inserting a record shifts the ids of those after it. The id comes
  // before the spread, so a record with an id of its own would keep that one.
  return [...everyKind(say), ...older].map((record, index) => ({ id: 9000 - index, ...record }));
}
