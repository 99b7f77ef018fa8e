import type { Id } from '#/core/records';

const REQUESTS = [
  { name: 'towels', title: 'Fresh towels', icon: 'fa-bath', status: 'done' },
  { name: 'taxi', title: 'Taxi to the station', icon: 'fa-taxi', status: 'done' },
  { name: 'pillow', title: 'An extra pillow', icon: 'fa-bed', status: 'in_progress' },
  { name: 'luggage', title: 'Luggage help', icon: 'fa-suitcase', status: 'cancelled' },
];

const DAY = 86_400_000;
const FIRST = Date.UTC(2027, 0, 2, 9, 30);

const details = { room_number: '101', property_name: 'Solvera Harbour' };

/** What the first guest has asked for so far, the newest first. */
const ofGuest = Array.from({ length: 13 }, (_, index) => {
  const { status, ...type } = REQUESTS[index % REQUESTS.length] ?? { status: 'done' };
  return {
    id: 9000 - index,
    status,
    created_at: new Date(FIRST - index * DAY).toISOString(),
    fulfillment_type: { ...type, kind: 'guest_request' },
    data: { note: 'Time: as soon as possible' },
    details,
  };
});

export const findHistories = (userId: Id) => (userId === 1001 ? ofGuest : []);
