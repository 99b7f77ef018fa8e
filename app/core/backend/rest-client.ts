/*
 * Sends requests to the backend, or to an absolute address, and turns each outcome into an
 * ApiResponse. The method decides where the fields go: into the query for GET and DELETE, into the
 * body for the others. A timer aborts a request that takes too long, and a failure while sending
 * or reading becomes a problem name instead of an exception, so callers have to look at ok and
 * problem.
 */
import { config } from '#/core/config';
import { existLanguage } from '#/i18n/exist-language';
import { hasPinnedTransport, pinnedFetch } from '#/platform/kits/pinned-transport';

export const POST = 'post' as const;
export const GET = 'get' as const;
export const PUT = 'put' as const;
export const PATCH = 'patch' as const;
export const DELETE = 'delete' as const;

export type Method = typeof POST | typeof GET | typeof PUT | typeof PATCH | typeof DELETE;

/** Every outcome of a request, a failure included. */
export interface ApiResponse {
  ok: boolean;
  /** Absent when no answer arrived. */
  status?: number;
  data?: unknown;
  /** Classifies a failure; "NETWORK_ERROR" for an unreachable network. */
  problem: string | null;
}

interface Options {
  skipPinning?: boolean;
  /** Milliseconds until nobody waits any more. */
  timeout?: number;
}

const TIMEOUT = 40_000;
const HEADERS = { 'Cache-Control': 'no-cache', 'Content-Type': 'application/json', 'Accept-Encoding': 'gzip' };

const isAbsolute = (path: string) => path.startsWith('http');

/** A list becomes one field a member: `ids[]=1&ids[]=2`. */
export function toQuery(fields: object) {
  // Null and undefined fields are left out, and an empty list adds nothing at all. Inside a list
  // there is no such filter: a null member is sent as the text "null".
  const query = new URLSearchParams();
  for (const [name, value] of Object.entries(fields)) {
    if (Array.isArray(value)) for (const member of value) query.append(`${name}[]`, String(member));
    else if (value !== undefined && value !== null) query.append(name, String(value));
  }
  return query.toString();
}

function withQuery(url: string, fields: unknown) {
  // With fields { page: 2 }, "v5/x" becomes "v5/x?page=2" and "v5/x?a=1" becomes
  // "v5/x?a=1&page=2". Without fields the address stays untouched.
  const query = fields && typeof fields === 'object' ? toQuery(fields) : '';
  return query ? `${url}${url.includes('?') ? '&' : '?'}${query}` : url;
}

function parse(text: string): unknown {
  // An empty body is no error, and text that isn't JSON, such as an HTML page, is passed on as a
  // string. Callers therefore can't take data for an object before checking it.
  if (!text) return undefined;
  try {
    return JSON.parse(text);
  } catch {
    return text;
  }
}

/**
 * Asked only about answers that aren't ok, so UNKNOWN_ERROR stands for a status below 400, such as
 * 304.
 */
const problemOf = (status: number) =>
  status >= 500 ? 'SERVER_ERROR' : status >= 400 ? 'CLIENT_ERROR' : 'UNKNOWN_ERROR';

const isPinned = ({ skipPinning }: Options) =>
  !skipPinning && config.pinnedCertificates.some((name) => config.backendUrl.includes(name));

/** Sends one request. Never rejects. */
export async function execute(
  path: string,
  method: Method,
  body?: unknown,
  options: Options = {},
  headers: Record<string, string> = {},
): Promise<ApiResponse> {
  const address = isAbsolute(path) ? path : `${config.backendUrl}${path}`;
  const inQuery = method === GET || method === DELETE;
  const isForm = body instanceof FormData;
  // The content type is split off because a form must go without it: fetch then sets the multipart
  // type itself, with the boundary that the receiver needs to separate the parts.
  const { 'Content-Type': json, ...plainHeaders } = HEADERS;
  const send = isPinned(options) && hasPinnedTransport ? pinnedFetch(config.pinnedCertificates) : fetch;

  // The timer is cleared only in the finally block, so the limit covers reading the body as well
  // as waiting for the headers.
  const timeout = new AbortController();
  const timer = setTimeout(() => timeout.abort(), options.timeout ?? TIMEOUT);
  try {
    const response = await send(inQuery ? withQuery(address, body) : address, {
      method: method.toUpperCase(),
      // A refusal is shown as the backend words it.
      headers: {
        ...plainHeaders,
        'Accept-Language': existLanguage(),
        ...(!isForm && { 'Content-Type': json }),
        ...headers,
      },
      body:
        inQuery || isForm || typeof body === 'string'
          ? inQuery
            ? undefined
            : (body as BodyInit)
          : JSON.stringify(body),
      signal: timeout.signal,
    });
    const data = parse(await response.text());
    return { ok: response.ok, status: response.status, data, problem: response.ok ? null : problemOf(response.status) };
  } catch {
    // An abort and a broken connection both land here, and only the signal tells them apart. No
    // status is set, which marks that no complete answer was had.
    return { ok: false, problem: timeout.signal.aborted ? 'TIMEOUT_ERROR' : 'NETWORK_ERROR' };
  } finally {
    clearTimeout(timer);
  }
}
