import { Hono } from 'hono';
import { rooms } from './data/properties';
import { fieldsOf } from './http';
import type { Hub } from './hub/hub';

/** `curl -X POST "localhost:4000/wall?set=THERMOSTAT+ac-1+23"` turns the thermostat on the wall of room 101. */
export const wallRoutes = ({ hub }: { hub: Hub }) =>
  new Hono().post('/', async (c) => {
    const { room = '101', set } = await fieldsOf(c);
    const id = rooms.find(({ number }) => number === room)?.id;
    if (!id || typeof set !== 'string') return c.json({ error: 'room: a number, set: a command' }, 422);
    hub.room(id).setAtWall(set);
    return c.json({ room, set });
  });
