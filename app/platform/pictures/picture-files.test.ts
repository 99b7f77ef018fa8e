/** A phone's cache, by address. */
const files = vi.hoisted(() => new Map<string, string>());
// Vitest moves this call to the top of the file, so the map it uses has to come from `vi.hoisted`.
// Only files are kept: a folder exists as long as some address lies within it.
vi.mock('expo-file-system', () => {
  const join = (parts: (string | { uri: string })[]) =>
    parts.map((part) => (typeof part === 'string' ? part : part.uri)).join('/');
  // The slash keeps neighbours apart: `signature` covers `signature/a.png`, but not
  // `signature2/a.png`.
  const isWithin = (uri: string) => (name: string) => name === uri || name.startsWith(`${uri}/`);
  class Entry {
    uri: string;
    constructor(...parts: (string | { uri: string })[]) {
      this.uri = join(parts);
    }
    get exists() {
      return [...files.keys()].some(isWithin(this.uri));
    }
    create() {}
    delete() {
      for (const name of [...files.keys()].filter(isWithin(this.uri))) files.delete(name);
    }
    /**
     * The encoding is stored with the text, so that the test sees it was passed on.
     */
    write(text: string, { encoding }: { encoding: string }) {
      files.set(this.uri, `${encoding} ${text}`);
    }
  }
  return { File: Entry, Directory: Entry, Paths: { cache: { uri: 'file:///cache' } } };
});

it('writes a signature where it can be read and deleted again', async () => {
  // With its ending, the name means the phone's file and not `picture-files.web.ts`.
  const phone = './picture-files.ts';
  const { keepSignature, forgetPicture, forgetPictures } = (await import(
    /* @vite-ignore */ phone
  )) as typeof import('./picture-files');
  const address = await keepSignature('signature_2_1.png', 'data:image/png;base64,AAAA');
  expect([...files]).toEqual([['file:///cache/signature/signature_2_1.png', 'base64 AAAA']]);
  forgetPicture(address);
  expect(files.size).toBe(0);

  await keepSignature('signature_3_2.png', 'data:image/png;base64,AAAA');
  // The photo has to go with the signature, while the font in the same cache has to stay.
  files.set('file:///cache/ImageManipulator/passport.jpg', '').set('file:///cache/fonts/a.ttf', '');
  forgetPictures();
  expect([...files.keys()]).toEqual(['file:///cache/fonts/a.ttf']);
});
