/** Links that would run code or read the device's files. */
const REFUSED = ['javascript', 'data', 'file'];

/**
 * The lower-case scheme of a link that may be opened, else nothing. A text without one, such as an app store's bare id,
 * is no link: a browser would open it as a page of this app.
 */
export function schemeOf(url: string) {
  const scheme = url.match(/^([a-z][a-z\d+.-]*):/i)?.[1]?.toLowerCase();
  return scheme && !REFUSED.includes(scheme) ? scheme : undefined;
}
