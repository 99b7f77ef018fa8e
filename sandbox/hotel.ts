import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { launchRoutes } from './launch';
import { createSessions, type Sessions, sessionRoutes } from './sessions';

/** A running hotel. It remembers what happens in memory only: each start is the first day. */
export interface Hotel {
  sessions: Sessions;
  /** Answers a request as the server does, also without one. */
  fetch: (request: Request) => Response | Promise<Response>;
}

export function openHotel(): Hotel {
  const sessions = createSessions();
  const hotel: Hotel = { sessions, fetch: (request) => server.fetch(request) };

  const api = new Hono();
  api.use(cors());
  for (const routes of [sessionRoutes, launchRoutes]) api.route('/', routes(hotel));
  api.notFound((c) => c.json({ error: 'Not found' }, 404));

  const server = new Hono().route('/api', api);
  return hotel;
}
