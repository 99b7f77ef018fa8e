import { execFileSync } from 'node:child_process';
import { type Browser, type BrowserContextOptions, chromium, type Page } from 'playwright-core';
import type { Hotel } from '../sandbox/hotel';
import { openServer } from '../sandbox/server';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome'];

function findChromium() {
  if (process.env.CHROMIUM) return process.env.CHROMIUM;
  for (const name of NAMES) {
    try {
      return execFileSync('which', [name], { encoding: 'utf8' }).trim();
    } catch {}
  }
  throw new Error('No Chromium found. Install it, or name it: CHROMIUM=/path/to/chromium npm run test:browser');
}

export const PHONE = { width: 390, height: 844 };
export const TABLET = { width: 820, height: 1180 };

/**
 * A hotel with its doors open, and a browser to visit it with, which may be started with switches of its own. It serves the
 * app that was built into the folder.
 */
export async function visitHotel(app = 'dist', args: string[] = []) {
  let server = await openServer(0, undefined, app);
  const browser: Browser = await chromium.launch({ executablePath: findChromium(), args });
  const { port } = new URL(server.url);
  const complaints: string[] = [];

  return {
    url: server.url,
    hotel: (): Hotel => server.hotel,
    /** What pages wrote to their consoles as errors. */
    complaints,
    /** A device of its own: nothing is kept on it yet. */
    async openDevice(options: BrowserContextOptions = {}): Promise<Page> {
      const context = await browser.newContext({ viewport: PHONE, locale: 'en-US', ...options });
      const page = await context.newPage();
      page.on('pageerror', (error) => complaints.push(error.message));
      page.on('console', (message) => message.type() === 'error' && complaints.push(message.text()));
      return page;
    },
    closeHotel: () => server.close(),
    /** The same hotel at the same address, as it was left. */
    async reopenHotel() {
      server = await openServer(Number(port), server.hotel, app);
    },
    async leave() {
      await browser.close();
      await server.close();
    },
  };
}
