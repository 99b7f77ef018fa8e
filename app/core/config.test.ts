// Checks the settings that config derives from others: web address, picture hosts and chat
// address. Since config reads its variables while the module loads, each case needs a fresh
// import.
afterEach(() => vi.unstubAllEnvs());

/**
 * The order matters: variables are stubbed first, then the module cache is dropped, so that the
 * import evaluates config again. Without the reset, a later case would get the first case's
 * values.
 */
async function configWith(settings: Record<string, string>) {
  for (const [name, value] of Object.entries(settings)) vi.stubEnv(`EXPO_PUBLIC_${name}`, value);
  vi.resetModules();
  return (await import('./config')).config;
}

it.each([
  ['https://capital-hotels.example/api/', 'https://capital-hotels.example/app/'],
  ['https://api.capital.example/', 'https://app.capital.example/'],
])('finds the web pages of %s at the same hotel', async (BACKEND_URL, webUrl) => {
  // The word "api" is swapped for "app" wherever it first stands alone, as a path segment or as a
  // host label.
  expect(await configWith({ BACKEND_URL, WEB_URL: '' })).toMatchObject({ webUrl });
});

it('resizes no host’s pictures when none is named', async () => {
  expect((await configWith({ PICTURE_HOSTS: '' })).pictureHosts).toEqual([]);
});

it.each([
  ['/chat/', 'https://capital-hotels.example/chat/'],
  ['https://chat.example/', 'https://chat.example/'],
  ['', ''],
])('finds the chat service that the settings call "%s"', async (SMOOCH_BACKEND_URL, smoochBackendUrl) => {
  const BACKEND_URL = 'https://capital-hotels.example/api/';
  expect(await configWith({ BACKEND_URL, SMOOCH_BACKEND_URL })).toMatchObject({ smoochBackendUrl });
});
