import { schemeOf } from './link-scheme';

const PAGES = ['http', 'https'];
/** The browser hands these to the device's own app and stays on the page. */
const HANDED_ON = ['mailto', 'tel', 'sms', 'maps'];

export const canOpenLink = async (url: string) => [...PAGES, ...HANDED_ON].includes(schemeOf(url) ?? '');

export async function openLink(url: string) {
  if (!(await canOpenLink(url))) throw new Error('Not a link');
  if (HANDED_ON.includes(schemeOf(url) ?? '')) {
    window.location.assign(url);
    return;
  }
  const page = window.open(url, '_blank');
  if (!page) throw new Error('The browser blocked the new page');
  page.opener = null;
}

/** A browser has no page for them that a link could open. */
export const openAppSettings = async () => {};
