/*
 * Builds the request forms that a guest can open, as nodes of the type `fulfillment` with their
 * questions under `data.selections`. `anyRequest` puts the whole list from `fields` into a single
 * node, while `wishes` turns a small table into one node per row, with a reply for each. Both take
 * `say` and call it while building, so a finished node holds text in one language only and has to
 * be built again for another. Their ids share one range: the table's rows take 1301 to 1304, and
 * `anyRequest` has 1305.
 */
import type { SelectionField } from '#/widgets/form/form-field';
import { icon, node, picture, type Say } from './nodes';

/** One field of every kind, each as a guest meets it. */
const fields = (say: Say): SelectionField[] => [
  {
    title: say('Which day?', 'Quel jour ?', 'في أي يوم؟'),
    selection_type: 'pick_date',
    force_input: true,
  },
  {
    title: say('When may we make up your room?', 'Quand faire votre chambre ?', 'متى نرتب غرفتك؟'),
    selection_type: 'pick_time',
    start: '08:00',
    end: '20:00',
    step: 15,
  },
  {
    title: say('Your taxi', 'Votre taxi', 'سيارة أجرة'),
    selection_type: 'pick_time_relative',
    enable_asap: true,
    start_time_from_now: 10,
    end_time_from_now: 60,
    time_interval: 10,
  },
  {
    title: say('Table at Molo', 'Table au Molo', 'طاولة في مولو'),
    selection_type: 'pick_date_and_time',
    force_input: true,
    time_start: '12:30',
    time_end: '22:30',
    time_step: 15,
  },
  {
    title: say('Last drink at the Lantern', 'Dernier verre au Lanterna', 'آخر كأس في الفنار'),
    selection_type: 'pick_date_and_time',
    time_start: '17:00',
    time_end: '01:00',
    time_step: 30,
  },
  {
    title: say('How many are you?', 'Combien êtes-vous ?', 'كم عددكم؟'),
    selection_type: 'pick_number',
    force_input: true,
    min: 0,
    max: 8,
    step: 1,
  },
  {
    title: say('Where would you like to sit?', 'Où souhaitez-vous être assis ?', 'أين تودون الجلوس؟'),
    selection_type: 'pick_one',
    values: [
      { id: 1, name: say('At the window', 'Près de la fenêtre', 'بجانب النافذة') },
      { id: 2, name: say('By the fire', 'Près du feu', 'قرب الموقد') },
      { id: 3, name: say('On the terrace', 'En terrasse', 'على الشرفة') },
    ],
  },
  {
    title: say('Anything you don’t eat?', 'Que ne mangez-vous pas ?', 'هل هناك ما لا تأكلونه؟'),
    selection_type: 'pick_multiple',
    values: [
      { id: 1, name: say('Gluten', 'Gluten', 'الغلوتين') },
      { id: 2, name: say('Nuts', 'Fruits à coque', 'المكسرات') },
      { id: 3, name: say('Shellfish', 'Crustacés', 'القشريات') },
    ],
  },
  {
    title: say('A bottle on the table', 'Une bouteille à table', 'زجاجة على الطاولة'),
    selection_type: 'pick_one_price',
    default: '0',
    values: [
      { id: 1, name: say('Still water', 'Eau plate', 'ماء'), price: 3.5 },
      { id: 2, name: say('Vitovska, from the hills', 'Vitovska des collines', 'عصير عنب التلال'), price: 34 },
    ],
  },
  {
    title: say('To celebrate', 'Pour fêter', 'للاحتفال'),
    selection_type: 'pick_multiple_price',
    values: [
      { id: 1, name: say('Flowers', 'Fleurs', 'زهور'), price: 25 },
      { id: 2, name: say('A cake', 'Un gâteau', 'كعكة'), price: 38 },
    ],
  },
  {
    title: say('Extras for your room', 'Pour votre chambre', 'إضافات لغرفتك'),
    selection_type: 'pick_product_price',
    values: [
      { id: 1, name: say('Bathrobe', 'Peignoir', 'رداء حمام'), max: 3 },
      { id: 2, name: say('Beach bag', 'Sac de plage', 'حقيبة شاطئ'), price: 18, max: 2 },
    ],
  },
  {
    title: say('How will you pay?', 'Comment payez-vous ?', 'كيف ستدفع؟'),
    selection_type: 'payment_method',
    default: '0',
    values: [
      { id: 1, name: 'Charge to Room' },
      { id: 2, name: 'Pay with Credit Card' },
    ],
  },
  {
    title: say('Your pillow', 'Votre oreiller', 'وسادتك'),
    selection_type: 'dropdowns',
    placeholder: say('Choose a pillow', 'Choisissez un oreiller', 'اختر وسادة'),
    force_input: true,
    values: [
      { id: 1, name: say('Feather', 'Plume', 'ريش') },
      { id: 2, name: say('Memory foam', 'Mémoire de forme', 'إسفنج') },
      { id: 3, name: say('Buckwheat', 'Sarrasin', 'حنطة سوداء') },
    ],
  },
  {
    title: say('First name', 'Prénom', 'الاسم الأول'),
    selection_type: 'text_input',
    input_name: 'first_name',
  },
  {
    title: say('A word to the kitchen', 'Un mot pour la cuisine', 'كلمة إلى المطبخ'),
    selection_type: 'text_input',
    placeholder: say('Write as you would say it', 'Écrivez comme vous parlez', 'اكتب كما تتحدث'),
    full_width: true,
    force_input: true,
  },
  {
    title: say('Confirmation to', 'Confirmation à', 'التأكيد إلى'),
    selection_type: 'email_input',
    force_input: true,
  },
  {
    title: say('Your phone', 'Votre téléphone', 'هاتفك'),
    selection_type: 'text_input',
    input_name: 'phone',
  },
  {
    title: say('Birthday', 'Date de naissance', 'تاريخ الميلاد'),
    selection_type: 'pick_date',
    input_name: 'birthday',
  },
  {
    title: say('Nationality', 'Nationalité', 'الجنسية'),
    selection_type: 'text_input',
    input_name: 'nationality',
  },
  {
    title: say('State or province', 'Région', 'الولاية أو المقاطعة'),
    selection_type: 'text_input',
    input_name: 'state_address_code',
    placeholder: say('Choose your country first', 'Choisissez d’abord votre pays', 'اختر بلدك أولًا'),
  },
  {
    title: say('Send me news from the house', 'Recevoir les nouvelles de l’hôtel', 'أرسلوا لي أخبار الفندق'),
    selection_type: 'pick_one',
    input_name: 'subscribe_newsletter',
  },
  {
    title: say('Remember this for my next stay', 'S’en souvenir la prochaine fois', 'تذكّروا هذا لإقامتي القادمة'),
    selection_type: 'add_to_guest_profile',
    values: [],
  },
  {
    title: say('Room', 'Chambre', 'الغرفة'),
    selection_type: 'text_input_room',
    force_input: true,
  },
  {
    title: say('Or somewhere else', 'Ou ailleurs', 'أو في مكان آخر'),
    selection_type: 'text_input_location',
  },
  {
    title: say('Who should see to it?', 'Qui doit s’en occuper ?', 'من تودّ أن يهتم بذلك؟'),
    selection_type: 'text_input_staff',
  },
  {
    title: say('Show us', 'Montrez-nous', 'أرِنا'),
    selection_type: 'add_photo',
    max_photo: 2,
    btn_name: say('Add a photo', 'Ajouter une photo', 'أضف صورة'),
  },
  {
    title: say('Your signature', 'Votre signature', 'توقيعك'),
    selection_type: 'signature',
    force_input: true,
  },
  {
    title: say('Thank you. We’ll see to it at once.', 'Merci. Nous nous en occupons.', 'شكرًا لك. سنهتم بذلك فورًا.'),
    selection_type: 'static_text',
  },
];

/** A request to try every question on that a hotel can ask. */
export const anyRequest = (say: Say) =>
  node('fulfillment', {
    id: 1305,
    title: say('Ask for anything', 'Demandez ce que vous voulez', 'اطلب ما تشاء'),
    subtitle: say(
      'Every kind of question in one form',
      'Toutes les questions en un formulaire',
      'كل الأسئلة في نموذج واحد',
    ),
    data: { unpaired_available: '1', selections: fields(say) },
    ...picture('lobby'),
    ...icon('housekeeping'),
  });

/**
 * One row of the table in `wishes`, read by position. Five of the six places are plain strings, so
 * the compiler won't notice when two of them are swapped; the labels only help the reader. `kind`
 * ends up as `fulfillment_type` and doesn't pass through `say`, which keeps it the same in every
 * language. `reply` becomes the message of `auto_reply`, and `iconName` is the bare name that
 * `icon` completes: 'taxi' gives `/pictures/icon-taxi.svg`.
 */
type Wish = [
  kind: string,
  title: string,
  subtitle: string,
  reply: string,
  iconName: string,
  selections: SelectionField[],
];

/** What guests ask for most: a tap, a look, a confirmation. */
export function wishes(say: Say) {
  // Made inside the function because its texts need `say`. Only the repair row uses it, after the
  // question of what is wrong, and it has no `force_input`, unlike the question before it. The
  // limit of three belongs to this form; the photo question in `fields` has its own limit of two.
  const photo: SelectionField = {
    title: say('Show us', 'Montrez-nous', 'أرِنا'),
    selection_type: 'add_photo',
    max_photo: 3,
    btn_name: say('Add a photo', 'Ajouter une photo', 'أضف صورة'),
  };
  // The towels and taxi rows hold this very object, not copies, so changing it through one node of
  // a call would change the other as well. The repair row spreads it into a new object and then
  // sets its own title and `force_input`, which leaves this one as it is. The order matters there:
  // with `...note` last, the title would fall back to 'Anything else?', while `force_input` would
  // survive, since this object doesn't have that key.
  const note: SelectionField = {
    title: say('Anything else?', 'Autre chose ?', 'هل من شيء آخر؟'),
    selection_type: 'text_input',
    full_width: true,
  };
  // The order of the rows decides both the order of the nodes and their ids, so towels is 1301,
  // taxi 1302, repair 1303 and membership 1304. A row put in front or in between moves the ids of
  // those after it, and a fifth row would reach 1305, which `anyRequest` already has. The type on
  // the variable is needed: without it the rows would be inferred as loose arrays instead of
  // six-part tuples, and each `selection_type` as any string. In the membership row every question
  // has an `input_name`, which tells its answers apart whatever the language of the titles.
  const all: Wish[] = [
    [
      'towels',
      say('Towels', 'Serviettes', 'مناشف'),
      say('Within ten minutes', 'En dix minutes', 'خلال عشر دقائق'),
      say('We’ll hang them at your door.', 'Nous les accrochons à votre porte.', 'سنعلّقها على بابك.'),
      'housekeeping',
      [
        {
          title: say('How many?', 'Combien ?', 'كم عددها؟'),
          selection_type: 'pick_number',
          default: 2,
          min: 1,
          max: 8,
          step: 1,
        },
        note,
      ],
    ],
    [
      'taxi',
      say('A taxi', 'Un taxi', 'سيارة أجرة'),
      say('To wherever you like', 'Où vous voulez', 'إلى حيث تشاء'),
      say('The driver waits at the main door.', 'Le chauffeur attend à l’entrée.', 'ينتظرك السائق عند المدخل.'),
      'taxi',
      [
        {
          title: say('When?', 'Quand ?', 'متى؟'),
          selection_type: 'pick_time_relative',
          enable_asap: true,
          start_time_from_now: 10,
          end_time_from_now: 60,
          time_interval: 10,
        },
        note,
      ],
    ],
    [
      'repair',
      say('Something isn’t right', 'Un problème ?', 'هل من مشكلة؟'),
      say('A photo says it best', 'Une photo suffit', 'صورة واحدة تكفي'),
      say('Marco is on his way.', 'Marco arrive.', 'ماركو في طريقه إليك.'),
      'room-control',
      [{ ...note, title: say('What is it?', 'De quoi s’agit-il ?', 'ما هي؟'), force_input: true }, photo],
    ],
    [
      'membership',
      say('Join Solvera Circle', 'Rejoindre Solvera Circle', 'انضم إلى سولفيرا سيركل'),
      say('Late check-out and a glass of wine', 'Départ tardif et un verre de vin', 'مغادرة متأخرة وكأس ترحيب'),
      say('Your card comes by e-mail.', 'Votre carte arrive par e-mail.', 'تصلك بطاقتك بالبريد.'),
      'offers',
      [
        { title: say('First name', 'Prénom', 'الاسم الأول'), selection_type: 'text_input', input_name: 'first_name' },
        { title: say('Last name', 'Nom', 'اسم العائلة'), selection_type: 'text_input', input_name: 'last_name' },
        {
          title: say('E-mail', 'E-mail', 'البريد'),
          selection_type: 'text_input',
          input_name: 'email',
          force_input: true,
        },
        {
          title: say('Your work', 'Votre métier', 'عملك'),
          selection_type: 'dropdowns',
          input_name: 'type_of_work',
          values: [],
        },
      ],
    ],
  ];
  // Unpacks each row by position and names its parts anew. The second row, for example, has index
  // 1 and becomes node 1302, with `fulfillment_type` 'taxi' and the driver's message under
  // `data.auto_reply.message`. The icon is spread at the top level of the node, beside `title`,
  // and not into `data`. No row sets `display_on`, `visibilities` or `room_types`, so the defaults
  // of `node` stay in force and the wishes are shown everywhere. `unpaired_available` is the
  // string '1', as in `anyRequest`, and is the same for all rows; a wish that needs another value
  // would need a further place in the tuple.
  return all.map(([fulfillment_type, title, subtitle, message, iconName, selections], index) =>
    node('fulfillment', {
      id: 1301 + index,
      title,
      subtitle,
      data: { fulfillment_type, unpaired_available: '1', selections, auto_reply: { message } },
      ...icon(iconName),
    }),
  );
}
