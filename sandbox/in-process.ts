import { resolveObjectURL } from 'node:buffer';
import { readFile } from 'node:fs/promises';
import { config } from '#/core/config';
import { type Hotel, openHotel } from './hotel';

/**
 * For tests: the app's requests reach a hotel in the same process. With `isOpen` false the network is down for them.
 */
export function serveInProcess(hotel: Hotel = openHotel()) {
  const requests: { method: string; path: string; body: string }[] = [];
  const served: { hotel: Hotel; isOpen: boolean; requests: typeof requests } = { hotel, isOpen: true, requests };
  const origin = new URL(config.backendUrl).origin;

  vi.stubGlobal('fetch', async (input: RequestInfo | URL, init?: RequestInit) => {
    const picture = String(input).startsWith('blob:') && resolveObjectURL(String(input));
    if (picture) return new Response(await picture.arrayBuffer(), { headers: { 'Content-Type': picture.type } });
    const request = new Request(input, init);
    const { pathname, search } = new URL(request.url);
    // A picture of the app's own.
    if (pathname.startsWith('/app/images/')) return new Response(await readFile(`.${pathname}`));
    // The app listens for the hotel's calls all the time.
    if (!pathname.includes('/pushes/'))
      requests.push({ method: request.method, path: pathname + search, body: await request.clone().text() });
    if (!served.isOpen || !request.url.startsWith(origin)) throw new TypeError('Failed to fetch');
    return hotel.fetch(request);
  });
  return served;
}
