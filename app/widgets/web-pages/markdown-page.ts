import { isRTL } from '#/platform/direction';
import { TELL_APP } from '#/platform/pages/html-frame';
import { randomBytes } from '#/platform/random';

/** What a page tells the app: how high it is, or which link was pressed. */
export type PageMessage = { height: number } | { link: string; isChat: boolean };

const isHeight = (value: unknown): value is number => Number.isFinite(value) && Number(value) >= 0;

export function readMessage(text: string): PageMessage | undefined {
  try {
    const message: unknown = JSON.parse(text);
    if (!message || typeof message !== 'object') return undefined;
    if ('height' in message && isHeight(message.height)) return { height: message.height };
    if ('link' in message && typeof message.link === 'string') {
      return { link: message.link, isChat: 'isChat' in message && message.isChat === true };
    }
  } catch {
    // Not a message of the page's own script.
  }
}

/** Nobody who writes a text can know it: of all scripts in the page, only the app's own one runs. */
const PASS = randomBytes(16).join('');

const SCRIPT = `<script nonce="${PASS}">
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
</script>`;

const CSS = `
* { box-sizing: border-box; }
html { -webkit-text-size-adjust: 100%; }
body { margin: 0; color: #3b3935; font: 400 16px/1.65 Raleway, system-ui, sans-serif; overflow-wrap: anywhere; }
#page { padding: 1px 0; }
h1, h2, h3, h4 { font-weight: 600; line-height: 1.3; color: #2c2c2d; }
h1 { font-size: 22px; }
h2 { font-size: 18px; }
h3, h4 { font-size: 16px; }
a { color: #7c6425; }
ul, ol { padding-inline-start: 1.4em; }
img, video, iframe { max-width: 100%; height: auto; border: 0; }
iframe { width: 100%; aspect-ratio: 16 / 9; }
table { display: block; overflow-x: auto; border-collapse: collapse; overflow-wrap: normal; }
td, th { text-align: start; padding: 8px; border: 1px solid #d7d7d7; vertical-align: top; }
hr { border: 0; border-top: 1px solid #d7d7d7; }
`;

/** The page that a text is put into. */
export const defaultHtml = `<!doctype html>
<html>
<head>
<meta charset="utf-8">
<meta http-equiv="Content-Security-Policy" content="script-src 'nonce-${PASS}'; object-src 'none'; base-uri 'none'; form-action 'none'">
<meta name="viewport" content="width=device-width, initial-scale=1">
<title>$title</title>
<style>${CSS}$pureCSS</style>
</head>
<body>
<div id="page" class="fr-view">$body</div>
$script
</body>
</html>`;

/** Hebrew and Arabic. */
const FROM_RIGHT = /[\u0590-\u08ff]/;

/** HTML that is safe to show, as a page. Whatever stands in it stays as it is. */
export function markdownPage(body: string, pureCSS: string) {
  // A hotel's English text reads from the left in an Arabic app as well.
  const direction = isRTL() && FROM_RIGHT.test(body) ? 'rtl' : 'ltr';
  const parts = { title: '', body, script: SCRIPT, pureCSS: `html { direction: ${direction}; }${pureCSS}` };
  return defaultHtml.replace(/\$(title|body|script|pureCSS)\b/g, (_, name: keyof typeof parts) => parts[name]);
}
