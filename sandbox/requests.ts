import { Hono } from 'hono';
import type { Hotel } from './hotel';
import { authorizeUser } from './sessions';

/** What guests ask of the hotel. */
export const requestRoutes = (hotel: Hotel) =>
  new Hono().get('/v5/memberships/membership_options', async (c) => {
    const { refusal } = await authorizeUser(hotel, c);
    return refusal ?? c.json({ options: { type_of_work: { Medicine: 1, Teaching: 2, Shipping: 3, Music: 4 } } });
  });
