import type { ChatContact } from '#/chat/staff/staff-chat-records';
import type { Id } from '#/core/records';

/** People of the house who have no account to sign in with. */
export const colleagues: (ChatContact & { id: Id; name: string })[] = [
  { id: 2101, name: 'Tomás Rivera', role_name: 'Maintenance', online_status: true },
  { id: 2102, name: 'Aiko Tanaka', role_name: 'Spa', online_status: true },
  { id: 2103, name: 'Bram de Wit', role_name: 'Bar', online_status: false },
  { id: 2104, name: 'Chiara Fonda', role_name: 'Kitchen', online_status: true },
  { id: 2105, name: 'Dalia Nasser', role_name: 'Front desk', online_status: false },
  { id: 2106, name: 'Emil Horvat', role_name: 'Night porter', online_status: false },
  { id: 2107, name: 'Fatou Diop', role_name: 'Housekeeping', online_status: true },
  { id: 2108, name: 'Goran Zupan', role_name: 'Car park', online_status: false },
  { id: 2109, name: 'Hanna Lund', role_name: 'Events', online_status: true },
  { id: 2110, name: 'Ivo Kralj', role_name: 'Pool', online_status: false },
];

/** Who writes back, a moment after they were written to. */
export const WRITE_BACK: Id[] = [2002, 2101];

interface Talk {
  id: number;
  name: string;
  icon: string;
  /** Everybody's without any. */
  members?: Id[];
  /** What was last said there, the newest last; 'SENDER: text'. */
  said?: [Id, string][];
  /** How many messages there are in all. */
  length?: number;
}

export const talks: Talk[] = [
  {
    id: 501,
    name: 'Front desk',
    icon: 'info',
    members: [2001, 2002, 2003, 2105],
    said: [
      [2002, 'Good morning. Two early arrivals today: rooms 102 and 104.'],
      [2001, 'Thanks, I’ll have the keys ready.'],
      [2002, 'Ms Marchetti in 101 would like a late check-out. 14:00 is fine.'],
      [2105, 'The taxi for 103 is ordered for 16:30.'],
    ],
  },
  {
    id: 502,
    name: 'Housekeeping',
    icon: 'housekeeping',
    members: [2001, 2003, 2107],
    said: [
      [2107, '104 is ready.'],
      [2003, '102 needs another half hour.'],
    ],
  },
  {
    id: 503,
    name: 'Maintenance',
    icon: 'temperature',
    members: [2001, 2003, 2101],
    said: [[2101, 'The lift runs again.']],
  },
  {
    id: 504,
    name: 'The whole house',
    icon: 'chat',
    length: 5000,
    said: [[2002, 'Summer party on Thursday after the late shift. Who brings music?']],
  },
  { id: 505, name: 'Kitchen', icon: 'dining', members: [2001, 2104], said: [[2104, 'No sea bass tonight.']] },
  { id: 506, name: 'Breakfast', icon: 'breakfast', members: [2001, 2002, 2104] },
  { id: 507, name: 'Spa', icon: 'spa', members: [2001, 2102] },
  { id: 508, name: 'Laundry', icon: 'laundry', members: [2001, 2003, 2107] },
  { id: 509, name: 'Events', icon: 'calendar', members: [2001, 2002, 2109] },
  { id: 510, name: 'Night shift', icon: 'lights', members: [2001, 2106] },
  { id: 511, name: 'Bills and offers', icon: 'bill', members: [2001, 2002] },
  { id: 512, name: 'Keys', icon: 'key', members: [2001, 2106, 2108] },
];

const SHIFT = [
  'Handover: all quiet.',
  'The pool closes at 21:00 today.',
  'Has anybody seen the trolley from the second floor?',
  'It stands by the service lift.',
  'Group of twelve at the bar at seven.',
  'Extra towels are in the linen room.',
  'The Wi-Fi on the terrace is back.',
  'Thank you!',
];

/** What is said in the long run of a house. */
export const smallTalk = (number: number) => `${SHIFT[number % SHIFT.length]} (${number + 1})`;

/** What people answer, one after the other. */
export const REPLIES = ['On my way.', 'Done, thank you.', 'Give me ten minutes.', 'Good idea!'];
/** The same to a picture or a voice message. */
export const SEEN = ['Got it, thank you.', 'That helps. I’ll see to it.'];
