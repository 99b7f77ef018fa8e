import { Hono } from 'hono';
import { cors } from 'hono/cors';
import { accountRoutes } from './accounts';
import { wholeAddresses } from './http';
import { createHub, type Hub } from './hub/hub';
import { launchRoutes } from './launch';
import { accountPages } from './pages/accounts';
import { bookingPages } from './pages/booking';
import { propertyRoutes } from './properties';
import { roomRoutes } from './rooms';
import { createSessions, type Sessions, sessionRoutes } from './sessions';

/** A running hotel. It remembers what happens in memory only: each start is the first day. */
export interface Hotel {
  sessions: Sessions;
  hub: Hub;
  /** Ends of paths that answer with a server error for now. */
  broken: Set<string>;
  /** Answers a request as the server does, also without one. */
  fetch: (request: Request) => Response | Promise<Response>;
}

export function openHotel(): Hotel {
  const sessions = createSessions();
  const hotel: Hotel = { sessions, hub: createHub(), broken: new Set(), fetch: (request) => server.fetch(request) };

  const api = new Hono();
  api.use(cors());
  api.use((c, next) =>
    [...hotel.broken].some((end) => c.req.path.endsWith(end))
      ? Promise.resolve(c.json({ error: 'Internal server error' }, 500))
      : next(),
  );
  api.use(wholeAddresses);
  for (const routes of [sessionRoutes, accountRoutes, launchRoutes, propertyRoutes, roomRoutes])
    api.route('/', routes(hotel));

  const server = new Hono().route('/api', api).route('/app', bookingPages()).route('/app', accountPages(hotel));
  server.notFound((c) => c.json({ error: 'Not found' }, 404));
  return hotel;
}
