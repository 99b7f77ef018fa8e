import { type Context, Hono, type MiddlewareHandler } from 'hono';
import { fieldsOf } from './http';

/** Never ends by itself: whoever asked gives up. */
const silence = ({ req }: Context) =>
  new Promise<never>((_, giveUp) => {
    req.raw.signal.addEventListener('abort', () => giveUp(new Error('Nobody waits any more')));
  });

/** What can be wrong with an answer. A late, a cut and a lost one are answers to what was carried out. */
const troubles = {
  late: (milliseconds) => async (_, next) => {
    await next();
    await new Promise((resolve) => setTimeout(resolve, milliseconds));
  },
  error: () => async (c) => c.json({ error: 'Internal server error' }, 500),
  page: () => async (c) => c.html('<!doctype html><title>Maintenance</title><h1>We’ll be back soon.</h1>'),
  cut: () => async (c, next) => {
    await next();
    const text = await c.res.text();
    c.res = new Response(text.slice(0, text.length / 2), c.res);
  },
  lost: () => async (c, next) => {
    await next();
    return silence(c);
  },
} satisfies Record<string, (milliseconds: number) => MiddlewareHandler>;

export type Trouble = keyof typeof troubles;

const DELAY = 5000;

/** A hotel's bad day: some or all of its answers go wrong until it is over. */
export function createTroubles() {
  const current = new Map<string, MiddlewareHandler>();
  const meet: MiddlewareHandler = (c, next) => {
    const [, trouble] = [...current].find(([path]) => c.req.path.endsWith(path)) ?? [];
    return trouble ? trouble(c, next) : next();
  };
  return {
    /** For the paths that end so, or for all. */
    make: (kind: Trouble, path = '', milliseconds = DELAY) => current.set(path, troubles[kind](milliseconds)),
    end: () => current.clear(),
    meet,
  };
}

export type Troubles = ReturnType<typeof createTroubles>;

/** `curl -X POST "localhost:4000/trouble?kind=page&path=/users/profile"`, and `-X DELETE` when it's over. */
export const troubleRoutes = (hotel: { troubles: Troubles }) =>
  new Hono()
    .post('/', async (c) => {
      const { kind, path, milliseconds } = await fieldsOf(c);
      if (!(String(kind) in troubles)) return c.json({ error: `kind: ${Object.keys(troubles).join(', ')}` }, 422);
      hotel.troubles.make(kind as Trouble, path as string | undefined, milliseconds ? Number(milliseconds) : undefined);
      return c.json({ kind, path });
    })
    .delete('/', (c) => {
      hotel.troubles.end();
      return c.json({});
    });
