import { readFileSync } from 'node:fs';
import { gzipSync } from 'node:zlib';

/** In kB. What the first screen doesn't need belongs behind an `import()`: hotel Wi-Fi is slow. */
export const MOST = 600;

/** What the scripts that index.html names weigh on their way, in kB. */
export function weighFirstScripts() {
  const page = readFileSync('dist/index.html', 'utf8');
  const scripts = [...page.matchAll(/<script src="([^"]+)"/g)];
  return scripts.reduce((sum, [, name]) => sum + gzipSync(readFileSync(`dist${name}`)).length, 0) / 1000;
}
