// Starts the phones' bundles without a phone or a network. Each must draw its first screen, and nothing may fail.
import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { setTimeout as pause } from 'node:timers/promises';
import vm from 'node:vm';

const PATIENCE = 60_000;
/** What fails right after the screen is drawn counts as well. */
const AFTERMATH = 1000;

const errors = [];
const report = (error) => errors.push(error?.stack ?? error);
process.on('uncaughtException', report).on('unhandledRejection', report);

const phone = readFileSync(new URL('phone.js', import.meta.url), 'utf8');

/** The answer tells the texts on the screen. */
function start(bundle) {
  const world = vm.createContext({ setTimeout, clearTimeout, setInterval, clearInterval, TextEncoder, report });
  const run = (code, filename) => vm.runInContext(code, world, { filename });
  try {
    run(phone, 'phone.js');
    run(readFileSync(bundle, 'utf8'), bundle);
    run(`RN$AppRegistry.runApplication('main', { rootTag: 1, initialProps: {} })`);
  } catch (error) {
    report(error);
  }
  return () => run('textsOnScreen()');
}

const folder = process.argv[2];
const bundles = readdirSync(folder, { recursive: true }).filter((name) => name.endsWith('.js'));
const screens = bundles.map((name) => start(join(folder, name)));

const areOpen = () => screens.length > 0 && screens.every((texts) => texts().length > 0);
const end = Date.now() + PATIENCE;
while (!errors.length && Date.now() < end && !areOpen()) await pause(100);
await pause(AFTERMATH);

bundles.forEach((name, index) => {
  console.log(`${name}:\n  ${screens[index]().join('\n  ') || 'nothing on the screen'}`);
});
if (errors.length) console.error(...errors);
process.exit(areOpen() && !errors.length ? 0 : 1);
