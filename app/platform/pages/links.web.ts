import { schemeOf } from './link-scheme';

const PAGES = ['http', 'https'];
/** The browser hands these to the device's own app and stays on the page. */
const HANDED_ON = ['mailto', 'tel', 'sms', 'maps'];

export async function openLink(url: string) {
  const scheme = schemeOf(url) ?? '';
  if (HANDED_ON.includes(scheme)) {
    window.location.assign(url);
    return;
  }
  if (!PAGES.includes(scheme)) throw new Error('Not a link');
  const page = window.open(url, '_blank');
  if (!page) throw new Error('The browser blocked the new page');
  page.opener = null;
}

/** A browser has no page for them that a link could open. */
export const openAppSettings = async () => {};
