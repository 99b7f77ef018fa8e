import { Hono } from 'hono';

/** What guests and staff send: pictures and sounds, in memory until the hotel closes. */
export interface Uploads {
  /** Keeps a file; the answer is the address at which it can be opened again. */
  keep(file: File): Promise<string>;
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
  const uploads: Uploads = {
    async keep(file) {
      const name = `${crypto.randomUUID()}.${FORMATS[file.type] ?? 'bin'}`;
      files.set(name, { type: file.type, content: await file.arrayBuffer() });
      return `/app/uploads/${name}`;
    },
  };
  const pages = new Hono().get('/uploads/:name', (c) => {
    const file = files.get(c.req.param('name'));
    return file ? c.body(file.content, 200, { 'Content-Type': file.type }) : c.text('Not found', 404);
  });
  return { uploads, pages };
}
