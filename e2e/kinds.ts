import { execFile } from 'node:child_process';
import { promisify } from 'node:util';

/** The same source makes three kinds of app; what follows `npm start` in the README says which. */
const folders = { brand: 'dist', company: 'dist/company', 22: 'dist/hotel' } as const;

/** Builds the app of a company or of a single hotel beside the brand's, and tells where it lies. */
export async function buildApp(kind: keyof typeof folders) {
  const folder = folders[kind];
  if (kind !== 'brand') {
    const env = { ...process.env, EXPO_PUBLIC_APP_OF: String(kind) };
    const build = ['run', 'expo', '--', 'export', '--platform', 'web', '--output-dir', folder];
    await promisify(execFile)('npm', build, { env });
  }
  return folder;
}
