import { icon, node, type Say } from './nodes';

const pictures = ['harbour', 'lighthouse', 'hotel-night', 'sailing', 'suite'];

/** What the tablets beside the beds show. */
export const bedsidePresets = (say: Say) => ({
  app_dockclock_welcome_header: {
    message: say('Welcome {{firstName}}', 'Bienvenue {{firstName}}', 'مرحبًا {{firstName}}'),
  },
  app_home_room_text: [
    { language: 'en', room_text: 'Room' },
    { language: 'fr', room_text: 'Chambre' },
    { language: 'ar', room_text: 'غرفة' },
  ],
  app_dockclock_celsius_or_fahrenheit: 'C',
  standard_time_hour_format: '24-hour',
  app_feature_enable_night_time: { active: true, start_time: '22:00', end_time: '07:00' },
  app_feature_enable_message_badge: '1',
  app_feature_bell_icon: { enable: true },
  // For the hotel's own staff.
  app_fixeddevice_passcode: '2468',
});

/** The clock's pictures: no row of the lobby shows them. */
export const clockGallery = (say: Say) =>
  node('gallery', {
    id: 1390,
    tag: 'dockclock',
    title: say('Clock', 'Horloge', 'الساعة'),
    data: { images: pictures.map((name) => ({ url: `/pictures/${name}.svg` })) },
  });

/** Ways to the clock for whoever doesn't want to wait for it. */
export const bedside = (say: Say) => [
  node('action', {
    id: 1391,
    tag: 'screensaver',
    title: say('Bedside clock', 'Horloge de chevet', 'ساعة السرير'),
    ...icon('clock'),
  }),
  node('action', {
    id: 1392,
    tag: 'night_time',
    title: say('Good night', 'Bonne nuit', 'ليلة سعيدة'),
    ...icon('moon'),
  }),
];
