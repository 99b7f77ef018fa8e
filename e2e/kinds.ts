import { execFile } from 'node:child_process';
import { promisify } from 'node:util';

/** What `EXPO_PUBLIC_APP_OF` says: the app of a company, or of the hotel with this number. */
type Kind = 'company' | '22';

const builds = new Map<Kind, Promise<string>>();

async function build(kind: Kind) {
  const folder = `dist/of-${kind}`;
  const env = { ...process.env, EXPO_PUBLIC_APP_OF: kind };
  await promisify(execFile)('npm', ['run', 'build:web', '--', '--output-dir', folder], { env });
  return folder;
}

/** Builds the app beside the brand's, once, and tells where it lies. */
export function buildApp(kind: Kind) {
  const folder = builds.get(kind) ?? build(kind);
  builds.set(kind, folder);
  return folder;
}
