/*
 * Opens the app through the test helper and checks brand, languages and the finished launch
 * request in the state that `started()` resolves to.
 */
import { openApp } from '#/core/testing';

let app: ReturnType<typeof openApp>;
afterEach(() => app.close());

it('asks a new device’s hotel for everything before the first screen', async () => {
  app = openApp();
  const { brand, language, metaInfo } = await app.started();
  expect(brand.info?.name).toBe('Solvera Hotels');
  expect(Object.keys(language.supportedLanguages ?? {})).toEqual(['en', 'fr', 'ar']);
  expect(metaInfo.mobileLaunchFetching).toBe(false);
});
