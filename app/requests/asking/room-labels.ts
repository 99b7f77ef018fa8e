import type { PropertyRoom } from '#/property/property-slice';

/** "1203: Rossi, Anna Rossi": a room with whoever has booked it and who stays in it. */
export const getPropertyRoomsData = (rooms?: readonly PropertyRoom[] | null) =>
  (rooms ?? []).map(({ number, reservation_name, guest_names }) => {
    const guests = reservation_name && guest_names ? `, ${guest_names}` : '';
    return `${number}${reservation_name ? `: ${reservation_name}${guests}` : ''}`;
  });
