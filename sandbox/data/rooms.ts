/*
 * Supplies the sample rooms of the hotel: who stays or lives in them, how their hub is set, and
 * what can be controlled there. devicesOf builds the list of controls anew for each call, worded
 * by the say it is given. The layouts in tvRooms steer two things at once: which TVs devicesOf
 * lists, and which amplifiers amplifiersIn returns. Scenes and voice commands name devices by the
 * uids that devicesOf hands out, such as light-5, so both sides must change together.
 */
import type { Presets } from '#/core/records';
import type { RoomComponent, RoomDevice } from '#/hub/pairing/pairing-slice';
import type { TvChannel } from '#/hub/tv-channels';
import { icon, type Say } from './nodes';

/** The stays that are checked in. Whoever knows a stay's code may pair with its room. */
export const stays = [
  { id: 90345, roomId: 345, pairing_code: '4321', name: { title: 'Ms', first_name: 'Elena', last_name: 'Marchetti' } },
  { id: 90346, roomId: 346, pairing_code: '8765', name: { title: 'Mr', first_name: 'Nils', last_name: 'Lindqvist' } },
  { id: 90348, roomId: 348, pairing_code: '1030', name: { title: 'Ms', first_name: 'Ada', last_name: 'Okafor' } },
  { id: 90349, roomId: 349, pairing_code: '1040', name: { title: 'Mr', first_name: 'Rui', last_name: 'Duarte' } },
  { id: 90350, roomId: 350, pairing_code: '1050', name: { title: 'Ms', first_name: 'Leila', last_name: 'Haddad' } },
  { id: 90351, roomId: 351, pairing_code: '1060', name: { title: 'Mr', first_name: 'Kenji', last_name: 'Tanaka' } },
];

/** Residences: whose they are, by room. */
export const owners: Record<number, number> = { 347: 1001 };

/** A hotel of this kind has its rooms on a hub; `/mqtt` is this server's own broker. */
export const hubPresets = {
  hub_version: '2',
  hub2_api_gateway_endpoint: '/api/',
  hub2_aws_cognito_region: 'none',
  hub2_aws_iot_region: 'none',
  hub2_iot_endpoint: '/mqtt',
  app_feature_enable_roomdevice: '1',
  app_feature_enable_tv_remote: '1',
  app_feature_enable_hvac: '1',
  app_feature_enable_curtain: '1',
  app_feature_enable_fan: '1',
  app_feature_enable_audio_zones: '1',
};

export const amplifiers = [
  { ip_address: '10.1.1.21', zones: [{ zone: '1', name: 'Bedroom', max_volume: 80 }] },
  { ip_address: '10.1.1.22', zones: [{ zone: '2', name: 'Bathroom', max_volume: 60 }] },
];

/** Six zones, for the rooms whose TVs play through amplifiers. */
const sixZones = [
  ['10.1.1.61', ['Living room', 'Bedroom', 'Study']],
  ['10.1.1.62', ['Bathroom', 'Dressing room']],
  ['10.1.1.63', ['Terrace']],
] as const;
/**
 * Counts on across the amplifiers instead of starting again for each: the first gets zones 1 to 3,
 * the second 4 and 5, the third 6. The map below runs once, at load; a second run would go on from
 * 7.
 */
let zones = 0;
const manyAmplifiers = sixZones.map(([ip_address, names]) => ({
  ip_address,
  zones: names.map((name) => ({ zone: String(++zones), name, max_volume: 80 })),
}));

/**
 * Both sets together, five amplifiers. Zones '1' and '2' occur in each set, so a zone number means
 * nothing without the ip_address beside it.
 */
export const allAmplifiers = [...amplifiers, ...manyAmplifiers];

/** The remotes' rooms, by the layouts of their TVs; other rooms have one of each. */
const tvRooms: Partial<Record<number, string[]>> = {
  348: ['RAZUVE', 'LG', 'ACENTIC', 'ALGARDATA'],
  349: ['SONIFI', 'HEROAPPS', 'MVI', 'ZAZAD'],
  350: ['HEROAPPS_VEYLA', 'HEROAPPS_AMP_VEYLA', 'ZAZAD_RUVEL'],
  351: ['HEROAPPS_AMP'],
};

export const roomPresets: Presets = {};

/**
 * One layout with 'AMP' in it is enough for the six zones. Room 350 gets them through
 * HEROAPPS_AMP_VEYLA, though its other two layouts have none. Room 345 has no entry in tvRooms, so
 * the test yields undefined and it gets the ordinary pair.
 */
export const amplifiersIn = (roomId: number) =>
  tvRooms[roomId]?.some((layout) => layout.includes('AMP')) ? manyAmplifiers : amplifiers;

/** What a scene does, by the name that its command ends with. */
export const scenes = new Map([
  ['morning', ['OPEN curtain-1', 'LEVEL curtain-2 100', 'POWER light-1 ON']],
  ['evening', ['CLOSE curtain-1', 'POWER light-1 OFF', 'DIM light-5 90', 'POWER light-2 ON']],
  ['night', ['CLOSE curtain-1', 'LEVEL curtain-2 0', ...[1, 2, 3, 4, 5].map((light) => `POWER light-${light} OFF`)]],
]);

/**
 * Pairs of shown name and remote_layout. The order here, not that in tvRooms, numbers a room's
 * TVs, so moving a line changes their uids. A layout in tvRooms without a pair here would give no
 * TV.
 */
const TV_LAYOUTS = [
  ['Razuve', 'RAZUVE'],
  ['LG', 'LG'],
  ['Sonifi', 'SONIFI'],
  ['Acentic', 'ACENTIC'],
  ['HeroApps', 'HEROAPPS'],
  ['HeroApps Amp', 'HEROAPPS_AMP'],
  ['HeroApps Veyla', 'HEROAPPS_VEYLA'],
  ['HeroApps Amp Veyla', 'HEROAPPS_AMP_VEYLA'],
  ['MVI', 'MVI'],
  ['Zazad', 'ZAZAD'],
  ['Zazad Ruvel', 'ZAZAD_RUVEL'],
  ['Algardata', 'ALGARDATA'],
];

const MODES = ['CLEAR', 'LIGHT', 'MEDIUM', 'MAXIMUM'];

/**
 * The extra fields are spread last, so they would also win over the three named ones.
 */
const component = (component_type: string, component_uid: string, name: string, more: Partial<RoomComponent> = {}) => ({
  component_type,
  component_uid,
  name,
  ...more,
});

/** What a guest can say to the phone in the room. */
const voiceCommands = (say: Say) =>
  [
    { title: say('Good night', 'Bonne nuit', 'ليلة سعيدة'), command: 'SCENE night', font_icon: 'moon-o' },
    { title: say('Good morning', 'Bonjour', 'صباح الخير'), command: 'SCENE morning', font_icon: 'sun-o' },
    {
      title: say('Light by the bed', 'Lampe de chevet', 'مصباح السرير'),
      keywords: [say('Light please', 'Lumière', 'أضئ المصباح'), say('I want to read', 'Je veux lire', 'أريد القراءة')],
      command: 'DIM light-5 255',
      font_icon: 'lightbulb-o',
    },
    { title: say('Where am I?', 'Où suis-je ?', 'أين أنا؟'), type: 'url', command: 'https://example.com/trieste' },
  ].map(({ title, type = 'hub', keywords, command, font_icon = 'map-o' }, index) =>
    component('siri_voice_command', `voice-${index + 1}`, title, {
      icon_type: 'Icon',
      font_icon,
      config: { title, type, keywords, command },
    }),
  );

/** Everything that can be controlled in a room. */
export function devicesOf(say: Say, roomId: number): RoomDevice[] {
  const bedroom = say('Bedroom', 'Chambre', 'غرفة النوم');
  const livingRoom = say('Living room', 'Salon', 'غرفة المعيشة');
  const bathroom = say('Bathroom', 'Salle de bains', 'الحمّام');

  // The uid contains the translated name, so it changes with the language: 'lights-Bedroom'
  // becomes 'lights-Chambre'. The kind keeps it apart from the 'curtains-Bedroom' heading of the
  // same room.
  const heading = (kind: string, name: string) => component('text', `${kind}-${name}`, name);
  // A config that is passed replaces the default rather than adding to it: the bedside lamp is
  // dimmable but has no toggle, and the desk light, given {}, has neither. The scenes know lights
  // by these numbers; 'night' turns off 1 to 5, so a sixth would stay as it was until it is added
  // there.
  const light = (number: number, name: string, config: object = { toggle: true }) =>
    component('light', `light-${number}`, name, { config: { ...config }, font_icon: 'lightbulb-o' });
  const curtain = (number: number, name: string, config: object) =>
    component('curtain', `curtain-${number}`, name, { config: { ...config }, ...icon('curtain') });
  // fanSpeed is declared further down. That works because fan is first called in the return
  // statement; a call above that declaration would throw.
  const fan = (number: number, name: string) =>
    component('fan', `fan-${number}`, name, { config: { fanSpeed }, ...icon('fan') });
  const window = (key: string, name: string) =>
    component('window', `window-${key}`, name, { config: { mode: MODES }, ...icon('window') });
  // The key must be one of those in scenes, as it ends the hub_command: 'night' gives 'SCENE
  // night'.
  const scene = (key: string, name: string, subtitle: string, font_icon: string) =>
    component('scene', `scene-${key}`, name, { config: { hub_command: `SCENE ${key}`, subtitle }, font_icon });

  const off = say('Off', 'Arrêt', 'إيقاف');
  const low = say('Low', 'Lent', 'منخفض');
  const medium = say('Medium', 'Moyen', 'متوسط');
  const high = say('High', 'Rapide', 'مرتفع');
  const speeds = [
    { title: low, command: 'LOW' },
    { title: medium, command: 'MEDIUM' },
    { title: high, command: 'HIGH' },
  ];
  // The place in the list becomes the command: Off is '0', Low '1', Medium '2', High '3'.
  // Reordering the words would change what the fans are told.
  const fanSpeed = [off, low, medium, high].map((levelText, speed) => ({ levelText, levelCommand: String(speed) }));
  // Both air conditioners get this very object as their config, while lights and curtains get
  // copies; altering it for one would alter it for the other.
  const climate = {
    temperature_unit_type: 'C',
    min_temperature_celsius: 16,
    max_temperature_celsius: 28,
    step_temperature_celsius: 0.5,
    modes: [
      { title: say('Cool', 'Froid', 'تبريد'), command: 'COOL' },
      { title: say('Heat', 'Chaud', 'تدفئة'), command: 'HEAT' },
      { title: say('Auto', 'Auto', 'تلقائي'), command: 'AUTO' },
    ],
    eco: [
      { title: say('On', 'Marche', 'تشغيل'), command: 'ON' },
      { title: off, command: 'OFF' },
    ],
    fanspeeds: speeds,
  };

  const sources = ['HDMI1', 'HDMI2', 'ANT'].map((source) => ({ source, title: source }));
  const streaming = [
    { source: 'HDMI2', title: 'Films' },
    { source: 'CAST', title: 'Cast' },
  ];

  // Only the last group depends on roomId. Without an entry in tvRooms, `?? true` keeps all twelve
  // layouts. The index counts after the filter: HEROAPPS_AMP is tv-6 in room 345, but tv-1 in room
  // 351, where it is the only one.
  return [
    {
      components: [
        heading('lights', bedroom),
        light(1, say('Ceiling', 'Plafonnier', 'السقف')),
        light(5, say('Bedside lamp', 'Lampe de chevet', 'مصباح السرير'), { dimmable: true, dimStep: 25 }),
        heading('lights', livingRoom),
        light(2, say('Floor lamp', 'Lampadaire', 'مصباح أرضي')),
        light(3, say('Desk', 'Bureau', 'المكتب'), {}),
        heading('lights', bathroom),
        light(4, say('Mirror', 'Miroir', 'المرآة')),
      ],
    },
    {
      components: [
        scene(
          'morning',
          say('Morning', 'Matin', 'الصباح'),
          say('Let the sun in', 'Place au soleil', 'دع الشمس تدخل'),
          'sun-o',
        ),
        scene(
          'evening',
          say('Evening', 'Soir', 'المساء'),
          say('Warm and low', 'Doux et tamisé', 'دافئ وخافت'),
          'glass',
        ),
        scene(
          'night',
          say('Good night', 'Bonne nuit', 'ليلة سعيدة'),
          say('Everything off', 'Tout éteint', 'كل شيء مطفأ'),
          'moon-o',
        ),
      ],
    },
    { components: voiceCommands(say) },
    {
      components: [
        component('ac', 'ac-1', bedroom, { config: climate }),
        component('ac', 'ac-2', livingRoom, { config: climate }),
      ],
    },
    {
      components: [
        heading('curtains', bedroom),
        curtain(1, say('Curtain', 'Rideau', 'الستارة'), {}),
        curtain(2, say('Blind', 'Store', 'الستارة المعدنية'), { discreetLevelAvailable: true, tiltAvailable: true }),
        heading('curtains', livingRoom),
        curtain(3, say('Sheer', 'Voilage', 'الستارة الشفافة'), { discreetLevelAvailable: true, sliderAvailable: true }),
      ],
    },
    {
      components: [
        heading('fans', bedroom),
        fan(1, say('Ceiling fan', 'Ventilateur', 'مروحة السقف')),
        heading('fans', bathroom),
        fan(2, say('Air vent', 'Aération', 'التهوية')),
      ],
    },
    {
      components: [
        heading('windows', livingRoom),
        window('master', say('All windows', 'Toutes les fenêtres', 'كل النوافذ')),
        window('1', say('Sea side', 'Côté mer', 'جهة البحر')),
        window('2', say('Garden side', 'Côté jardin', 'جهة الحديقة')),
      ],
    },
    {
      components: TV_LAYOUTS.filter(([, layout = '']) => tvRooms[roomId]?.includes(layout) ?? true).map(
        ([maker, remote_layout], index) =>
          component('tv', `tv-${index + 1}`, `TV ${maker}`, {
            config: { remote_layout, sources, streaming, enable_tvlift: remote_layout === 'ZAZAD_RUVEL' },
          }),
      ),
    },
  ];
}

/**
 * ch_no is text, and the list isn't in the order of the numbers: 10 stands before 9, and 21 before
 * 20. Compared as text, '10' comes before '9' as well, so sorting by number needs a conversion
 * first.
 */
export const channels = (say: Say): TvChannel[] => {
  const news = say('News', 'Infos', 'أخبار');
  const films = say('Films', 'Films', 'أفلام');
  const sport = say('Sport', 'Sport', 'رياضة');
  const children = say('Children', 'Jeunesse', 'أطفال');
  return [
    { ch_no: '1', name: 'Adria 24', category: news },
    { ch_no: '2', name: 'Harbour News', category: news },
    { ch_no: '10', name: 'Lanterna Film', category: films },
    { ch_no: '9', name: 'Cinema Molo', category: films },
    { ch_no: '21', name: 'Regatta', category: sport },
    { ch_no: '20', name: 'Arena Sport', category: sport },
    { ch_no: '30', name: 'Piccolo', category: children },
  ];
};
