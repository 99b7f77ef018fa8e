import { defineConfig } from 'vitest/config';

process.loadEnvFile(new URL('sandbox/hotel.env', import.meta.url).pathname);

// Tests render what the browser shows: react-native-web, and each package's web files.
export default defineConfig({
  define: { __DEV__: 'false', 'process.env.EXPO_OS': '"web"' },
  resolve: {
    // '#/' is app/, as in tsconfig.json
    alias: [
      { find: /^react-native$/, replacement: 'react-native-web' },
      { find: /^expo$/, replacement: 'expo-modules-core' },
      { find: /^#\//, replacement: new URL('./app/', import.meta.url).pathname },
    ],
    extensions: ['.web.tsx', '.web.ts', '.web.js', '.tsx', '.ts', '.mjs', '.js', '.json'],
    mainFields: ['module', 'main'],
    conditions: ['module', 'import', 'default'],
  },
  // A picture is its path, however small.
  build: { assetsInlineLimit: 0 },
  test: {
    include: ['{app,sandbox}/**/*.test.{ts,tsx}'],
    environment: 'happy-dom',
    globals: true,
    setupFiles: ['vitest.setup.ts'],
    testTimeout: 300_000,
    // A build of the whole project mustn't fail over one moment of a busy machine; its log tells of each second try. At a desk
    // a test fails at once.
    retry: process.env.CI ? 1 : 0,
    hookTimeout: 300_000,
    experimental: { fsModuleCache: true },
    server: { deps: { inline: [/react-native/, /react-navigation/, /expo/, /standard-navigation/] } },
  },
});
