const keyStore = vi.hoisted(() => ({ items: new Map<string, string>(), isOpen: true }));
vi.mock('expo-secure-store', () => {
  const whenOpen = () => {
    if (!keyStore.isOpen) throw new Error('The device is locked');
    return keyStore.items;
  };
  return {
    AFTER_FIRST_UNLOCK_THIS_DEVICE_ONLY: 1,
    getItemAsync: async (name: string) => whenOpen().get(name) ?? null,
    setItemAsync: async (name: string, text: string) => void whenOpen().set(name, text),
  };
});
vi.mock('expo-crypto', async (original) => {
  const kit = await original<typeof import('expo-crypto')>();
  const fromCombined = () => {
    throw new TypeError('Android takes only bytes here');
  };
  return { ...kit, AESSealedData: Object.assign(class extends kit.AESSealedData {}, { fromCombined }) };
});

/** A phone's storage, as a newly started app finds it. */
async function startApp() {
  vi.resetModules();
  const phone = './storage.ts';
  return ((await import(/* @vite-ignore */ phone)) as typeof import('./storage')).sealedStorage;
}

const text = '{"token":"a1b2","name":"Zoë"}';

it('keeps what a phone’s next start can read, and nobody else', async () => {
  await (await startApp()).set('account', text);
  expect(localStorage.getItem('account')).toMatch(/^[\w+/=]+$/);
  expect(await (await startApp()).get('account')).toBe(text);
});

it('writes nothing down that it can’t seal', async () => {
  keyStore.isOpen = false;
  await expect((await startApp()).set('locked', text)).rejects.toThrow();
  expect(localStorage.getItem('locked')).toBeNull();
});

it('tells a key store that is locked for now from a key that is gone', async () => {
  keyStore.isOpen = true;
  await (await startApp()).set('account', text);
  keyStore.isOpen = false;
  await expect((await startApp()).get('account')).rejects.toThrow('locked');
  keyStore.isOpen = true;
  keyStore.items.clear();
  expect(await (await startApp()).get('account')).toBeNull();
});
