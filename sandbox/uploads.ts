import { Hono } from 'hono';
import { cors } from 'hono/cors';

/** What guests and staff send: pictures and sounds, in memory until the hotel closes. */
export interface Uploads {
  /** Keeps a file; the answer is the address at which it can be opened again. */
  keep(file: File): Promise<string>;
  /** An address to which one file of that type can be brought, and at which it can then be opened. */
  reserve(type: string): string;
}

const FORMATS: Partial<Record<string, string>> = {
  'image/jpeg': 'jpg',
  'image/png': 'png',
  'audio/m4a': 'm4a',
  'audio/mp4': 'm4a',
  'audio/webm': 'webm',
};

/** Whether the hotel can show or play it. */
export const isReadable = (file: unknown, kind: 'image' | 'audio'): file is File =>
  file instanceof Blob && file.size > 0 && file.type.startsWith(`${kind}/`) && FORMATS[file.type] !== undefined;

export function createUploads() {
  const files = new Map<string, { type: string; content: ArrayBuffer }>();
  /** What each awaited file is to be, and the key that lets it in. */
  const awaited = new Map<string, { type: string; key: string }>();
  const uploads: Uploads = {
    async keep(file) {
      const name = `${crypto.randomUUID()}.${FORMATS[file.type] ?? 'bin'}`;
      files.set(name, { type: file.type, content: await file.arrayBuffer() });
      return `/app/uploads/${name}`;
    },
    reserve(type) {
      const name = `${crypto.randomUUID()}.${FORMATS[type] ?? 'bin'}`;
      const key = crypto.randomUUID();
      awaited.set(name, { type, key });
      return `/app/uploads/${name}?key=${key}`;
    },
  };
  const pages = new Hono()
    .use('/uploads/*', cors())
    .get('/uploads/:name', (c) => {
      const file = files.get(c.req.param('name'));
      return file ? c.body(file.content, 200, { 'Content-Type': file.type }) : c.text('Not found', 404);
    })
    .put('/uploads/:name', async (c) => {
      const name = c.req.param('name');
      const place = awaited.get(name);
      if (!place || place.key !== c.req.query('key') || place.type !== c.req.header('content-type'))
        return c.text('Forbidden', 403);
      awaited.delete(name);
      files.set(name, { type: place.type, content: await c.req.arrayBuffer() });
      return c.body(null, 200);
    });
  return { uploads, pages };
}
