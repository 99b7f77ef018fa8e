import { Hono } from 'hono';
import { NO_CHANGES } from './data/brand';
import type { Hotel } from './hotel';
import { fieldsOf } from './http';

/** A text that is JSON stands for its value. */
function valueIn(text: unknown) {
  try {
    return JSON.parse(String(text));
  } catch {
    return text;
  }
}

/** `curl -X POST "localhost:4000/presets?app_authentication_type=DEZ"`, and `-X DELETE` for the app as it was. */
export const presetRoutes = (hotel: Pick<Hotel, 'changes'>) =>
  new Hono()
    .post('/', async (c) => {
      const set = Object.entries(await fieldsOf(c)).map(([key, text]) => [key, valueIn(text)]);
      hotel.changes = { presets: { ...hotel.changes.presets, ...Object.fromEntries(set) }, timestamp: Date.now() };
      return c.json(hotel.changes.presets);
    })
    .delete('/', (c) => {
      hotel.changes = NO_CHANGES;
      return c.json({});
    });
