import { existsSync, readdirSync, readFileSync, writeFileSync } from 'node:fs';
import type { Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { join } from 'node:path';
import { gzipSync } from 'node:zlib';
import { serve } from '@hono/node-server';
import { serveStatic } from '@hono/node-server/serve-static';
import { Hono } from 'hono';
import { compress } from 'hono/compress';
import { cors } from 'hono/cors';
import { type Hotel, openHotel } from './hotel';
import { openBroker } from './hub/broker';

const root = join(import.meta.dirname, '../');

/** A file's name tells its content where the build has put a hash into it. */
const HASHED = /[.-][0-9a-f]{32}\.\w+(\.gz)?$/;

/** Scripts are squeezed once for each build, not for each visitor. */
function squeezeScripts(app: string) {
  const scripts = `${root}${app}/_expo`;
  if (!existsSync(scripts)) return;
  for (const name of readdirSync(scripts, { recursive: true, encoding: 'utf8' })) {
    const file = join(scripts, name);
    if (name.endsWith('.js') && !existsSync(`${file}.gz`)) writeFileSync(`${file}.gz`, gzipSync(readFileSync(file)));
  }
}

/** Its passwords stand in the README: other devices get in only when `HOST` says so. */
const hostname = process.env.HOST || '127.0.0.1';

/** Opens a hotel's doors: the app, the backend, its pages and pictures, and the rooms' hub, all at one port. */
export function openServer(port = 0, hotel: Hotel = openHotel(), app = 'dist') {
  squeezeScripts(app);
  const server = new Hono()
    .use(compress())
    .all('/api/*', (c) => hotel.fetch(c.req.raw))
    .all('/app/*', (c) => hotel.fetch(c.req.raw))
    .all('/chat/*', (c) => hotel.fetch(c.req.raw))
    .all('/mail', (c) => hotel.fetch(c.req.raw))
    .all('/tablets', (c) => hotel.fetch(c.req.raw))
    .all('/push', (c) => hotel.fetch(c.req.raw))
    .all('/presets', (c) => hotel.fetch(c.req.raw))
    .all('/trouble', (c) => hotel.fetch(c.req.raw))
    .all('/wall', (c) => hotel.fetch(c.req.raw))
    .use('/pictures/*', cors(), serveStatic({ root: `${root}sandbox` }))
    .use(
      '/*',
      serveStatic({
        root: `${root}${app}`,
        precompressed: true,
        onFound: (path, c) =>
          c.header('Cache-Control', HASHED.test(path) ? 'public, max-age=31536000, immutable' : 'no-cache'),
      }),
    )
    // Any other address is a place inside the app.
    .get('/*', serveStatic({ path: `${root}${app}/index.html` }));

  return new Promise<{ hotel: Hotel; url: string; close: () => Promise<void> }>((resolve, reject) => {
    const http = serve({ fetch: server.fetch, port, hostname }, ({ port: taken }: AddressInfo) => {
      const open = (broker: { close: () => void }) => ({
        hotel,
        url: `http://localhost:${taken}`,
        close: () =>
          new Promise<void>((closed) => {
            broker.close();
            http.close(() => closed());
            if ('closeAllConnections' in http) http.closeAllConnections();
          }),
      });
      openBroker(http as Server, hotel.hub).then((broker) => resolve(open(broker)), reject);
    });
    http.on('error', reject);
  });
}
