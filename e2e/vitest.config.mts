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
    // A build of the whole project mustn't fail over one moment of a busy machine; its log tells of each second try. At a desk
    // a test fails at once.
    retry: process.env.CI ? 1 : 0,
    hookTimeout: 120_000,
    // A journey waits for a state, however busy the machine is.
    expect: { poll: { timeout: 60_000 } },
  },
});
