import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { openHotel } from './hotel';

const port = Number(process.env.PORT ?? 4000);
const hotel = openHotel();

const server = new Hono()
  .all('/api/*', (c) => hotel.fetch(c.req.raw))
  .use('/*', serveStatic({ root: 'dist' }))
  .get('/*', serveStatic({ path: 'dist/index.html' }));

serve({ fetch: server.fetch, port }, () => {
  console.log(`The hotel is open: http://localhost:${port}`);
});
