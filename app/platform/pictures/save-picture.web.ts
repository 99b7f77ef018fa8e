/** A browser keeps what its person downloads without being asked. */
export const maySavePictures = async (_explanation: object) => true;

export async function savePicture(address: string) {
  const response = await fetch(address);
  if (!response.ok) throw new Error(response.statusText || String(response.status));
  const url = URL.createObjectURL(await response.blob());
  const link = Object.assign(document.createElement('a'), { href: url, download: 'picture.png' });
  link.click();
  // The browser still reads it.
  setTimeout(() => URL.revokeObjectURL(url), 60_000);
}
