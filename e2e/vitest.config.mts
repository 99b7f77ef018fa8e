import { defineConfig } from 'vitest/config';

const root = new URL('..', import.meta.url).pathname;
process.loadEnvFile(`${root}sandbox/hotel.env`);

// Journeys through the built app, in a real browser and on a hotel of their own.
export default defineConfig({
  root,
  resolve: { alias: [{ find: /^#\//, replacement: `${root}app/` }] },
  test: {
    include: ['e2e/**/*.journey.ts'],
    globals: true,
    testTimeout: 300_000,
    hookTimeout: 120_000,
  },
});
