import type { AddressInfo } from 'node:net';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { cors } from 'hono/cors';
import { type Hotel, openHotel } from './hotel';

const root = new URL('..', import.meta.url).pathname;

/** A file's name tells its content where the build has put a hash into it. */
const HASHED = /[.-][0-9a-f]{32}\.\w+$/;

/** Opens a hotel's doors: the app, the backend, its pages and pictures, all at one port. */
export function openServer(port = 0, hotel: Hotel = openHotel()) {
  const server = new Hono()
    .use(compress())
    .all('/api/*', (c) => hotel.fetch(c.req.raw))
    .use('/pictures/*', cors(), serveStatic({ root: `${root}sandbox` }))
    .use(
      '/*',
      serveStatic({
        root: `${root}dist`,
        onFound: (path, c) =>
          c.header('Cache-Control', HASHED.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache'),
      }),
    )
    // Any other address is a place inside the app.
    .get('/*', serveStatic({ path: `${root}dist/index.html` }));

  return new Promise<{ hotel: Hotel; url: string; close: () => Promise<void> }>((resolve, reject) => {
    const http = serve({ fetch: server.fetch, port }, (address: AddressInfo) => {
      resolve({
        hotel,
        url: `http://localhost:${address.port}`,
        close: () =>
          new Promise((closed) => {
            http.close(() => closed());
            if ('closeAllConnections' in http) http.closeAllConnections();
          }),
      });
    });
    http.on('error', reject);
  });
}
