import { Hono } from 'hono';

/** By the quarter of the day: a fresh morning, a bright noon, clouds towards the evening, a clear night. */
const SKIES = [
  { id: 800, icon: '01n', temp: 57.2 },
  { id: 801, icon: '02d', temp: 62.6 },
  { id: 800, icon: '01d', temp: 73.4 },
  { id: 802, icon: '03n', temp: 66.2 },
];

/** Stands in for the outside weather service, which wants a key of its own. */
export const weatherRoutes = () =>
  new Hono().get('/weather', (c) => {
    const { temp, ...sky } = SKIES[Math.floor(new Date().getHours() / 6)] ?? { temp: 60 };
    return c.json({ cod: '200', count: 1, list: [{ main: { temp }, weather: [sky] }] });
  });
