import type { Context, Next } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import { refusalIn } from './data/refusals';

export type Fields = Record<string, unknown>;

/** What a request carries in its query and its body, JSON or form. */
export async function fieldsOf(c: Context): Promise<Fields> {
  const isForm = c.req.header('content-type')?.includes('form');
  const hasBody = c.req.method !== 'GET' && c.req.method !== 'HEAD';
  const body = hasBody ? await (isForm ? c.req.parseBody({ all: true }) : c.req.json().catch(() => ({}))) : {};
  return { ...c.req.query(), ...(body as Fields) };
}

/** A refusal as the real backend words it: an `error` text, whatever the status. */
export function refuse(c: Context, status: ContentfulStatusCode, error: string, more: Fields = {}) {
  const language = c.req.header('accept-language') ?? '';
  const texts = Object.entries({ error, ...more }).map(([name, text]) => [name, refusalIn(language, String(text))]);
  return c.json(Object.fromEntries(texts), status);
}

/** The first of the fields that the request lacks. */
export const missingOf = (fields: Fields, names: readonly string[]) =>
  names.find((name) => fields[name] === undefined || fields[name] === '');

/** The sample data names pictures and pages by their path; the app loads them from this server. */
export async function wholeAddresses(c: Context, next: Next) {
  await next();
  if (!c.res.headers.get('content-type')?.includes('json')) return;
  const text = await c.res.text();
  const { origin } = new URL(c.req.url);
  c.res = new Response(text.replace(/"(?=\/(pictures|app)\/)/g, `"${origin}`), c.res);
}
