/*
 * Wraps a hotel's HTML in a complete page and reads what that page reports. The script in it sends
 * the height and each pressed link as JSON through `tellApp`, and `readMessage` turns that text
 * into a typed message. The two must agree on the field names.
 */
import { TELL_APP } from '#/platform/html-frame';

/** What a page tells the app: how high it is, or which link was pressed. */
export type PageMessage = { height: number } | { link: string; isChat: boolean };

/**
 * A message with both fields is read as a height, since that is checked first. Other shapes and
 * broken JSON give undefined.
 */
export function readMessage(text: string): PageMessage | undefined {
  try {
    const message: unknown = JSON.parse(text);
    if (!message || typeof message !== 'object') return undefined;
    if ('height' in message && typeof message.height === 'number') return { height: message.height };
    if ('link' in message && typeof message.link === 'string') {
      // Only a real `true` counts; a missing or different value gives false.
      return { link: message.link, isChat: 'isChat' in message && message.isChat === true };
    }
  } catch {
    // Not a message of the page's own script.
  }
}

/**
 * The observer also reports once when it starts, so the first height needs no resize. Heights are
 * rounded up, 120.2 to 121, lest the last line be cut. Links within the page keep working, as
 * those starting with # are left alone.
 */
const SCRIPT = `
${TELL_APP}
const page = document.getElementById('page');
const tellHeight = () => tellApp(JSON.stringify({ height: Math.ceil(page.getBoundingClientRect().height) }));
new ResizeObserver(tellHeight).observe(page);
addEventListener('click', (event) => {
  const link = event.target.closest?.('a[href]');
  if (!link || link.getAttribute('href').startsWith('#')) return;
  event.preventDefault();
  tellApp(JSON.stringify({ link: link.href, isChat: Boolean(link.closest('.chat_button')) }));
}, true);
`;

/**
 * The one pixel of padding on `#page` keeps the margins of its first and last child inside the
 * box, so the measured height includes them.
 */
const CSS = `
* { box-sizing: border-box; }
html { -webkit-text-size-adjust: 100%; }
body { margin: 0; color: #3b3935; font: 400 16px/1.65 Raleway, system-ui, sans-serif; overflow-wrap: anywhere; }
#page { padding: 1px 0; }
h1, h2, h3, h4 { font-weight: 400; line-height: 1.3; color: #2c2c2d; }
a { color: #7c6425; }
img, video, iframe { max-width: 100%; height: auto; border: 0; }
iframe { width: 100%; aspect-ratio: 16 / 9; }
table { width: 100%; border-collapse: collapse; }
td, th { padding: 8px; border: 1px solid #d7d7d7; text-align: start; }
hr { border: 0; border-top: 1px solid #d7d7d7; }
.fr-view strong { font-weight: 600; }
.chat_button { display: inline-block; padding: 10px 24px; border-radius: 24px; background: #2c2c2d; color: #fff; text-decoration: none; }
.chat_button a { color: inherit; text-decoration: none; }
`;

/** A hotel's own HTML as a page that fits into the app. */
export const richTextPage = (body: string, direction: 'ltr' | 'rtl') => `<!doctype html>
<html dir="${direction}">
<head>
<meta charset="utf-8">
<meta name="viewport" content="width=device-width, initial-scale=1">
<style>${CSS}</style>
</head>
<body>
<div id="page" class="fr-view">${body}</div>
<script>${SCRIPT}</script>
</body>
</html>`;
