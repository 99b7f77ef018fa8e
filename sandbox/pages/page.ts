/*
 * Wraps content in the complete HTML document that the other pages share: head, inline style,
 * heading, optional cover and one script. The script listens for clicks on the whole document and
 * posts the nearest data-tell value to the surrounding app, through ReactNativeWebView where that
 * exists and otherwise to the parent window. backToApp makes a button of that kind, so it works
 * only within a document built by page.
 */
import { html, raw } from 'hono/html';
import type { Say } from '../data/nodes';

/**
 * Hono's html gives either an escaped string or a promise of one. Content of this type is inserted
 * as markup, whereas a plain string would be escaped.
 */
type Html = ReturnType<typeof html>;

/** Whoever shows the page inside the app hears what it asks for. */
const script = `
  const tellApp = (text) => (window.ReactNativeWebView ?? parent).postMessage(text, '*');
  document.addEventListener('click', ({ target }) => {
    const message = target.closest('[data-tell]')?.dataset.tell;
    if (message) tellApp(message);
  });`;

/**
 * Shared by all pages, so a changed rule shows in places far apart: .letter frames both mails and
 * guest chats, .card both links and radio choices. The radio inputs in cards are transparent but
 * still there, which keeps them usable by keyboard; :has(:checked) and :has(:focus-visible) draw
 * their state on the card instead. With a cover, main moves up 36px so that its rounded corners
 * overlap the picture.
 */
const style = `
  :root { color-scheme: light; --ink: #2c2c2d; --soft: #6b675c; --line: #e4dfd0; --gold: #7f7136; }
  * { box-sizing: border-box; }
  body { margin: 0; background: #faf8f3; color: var(--ink); font: 16px/1.5 Raleway, "Segoe UI", system-ui, sans-serif; font-variant-numeric: lining-nums; }
  .cover { height: clamp(150px, 26vh, 280px); background: #2c2c2d center / cover; }
  main { max-width: 920px; margin: auto; padding: 24px 20px 40px; }
  .cover + main { margin-top: -36px; padding-top: 28px; background: #faf8f3; border-radius: 24px 24px 0 0; }
  h1 { margin: 0; font-size: 26px; font-weight: 600; line-height: 1.25; }
  h2 { margin: 28px 0 12px; font-size: 18px; font-weight: 600; }
  p { margin: 4px 0 0; color: var(--soft); }
  .alert { margin-top: 16px; padding: 12px 16px; border-radius: 12px; background: #fbeaea; color: #8c1d1d; }
  .fields { display: flex; flex-wrap: wrap; gap: 12px; margin-top: 20px; }
  .fields label { flex: 1 1 140px; }
  label { display: block; font-size: 14px; color: var(--soft); }
  input[type=date], input[type=password], select { width: 100%; height: 48px; margin-top: 4px; padding: 0 12px; border: 1px solid var(--line); border-radius: 12px; background: #fff; color: var(--ink); font: inherit; }
  textarea { width: 100%; margin-top: 4px; padding: 12px; border: 1px solid var(--line); border-radius: 12px; background: #fff; color: var(--ink); font: 14px/1.5 ui-monospace, monospace; }
  .cards { display: grid; grid-template-columns: repeat(auto-fill, minmax(260px, 1fr)); gap: 16px; }
  .card { position: relative; display: block; overflow: hidden; border: 1px solid var(--line); border-radius: 16px; background: #fff; color: var(--ink); text-decoration: none; cursor: pointer; }
  .card img { display: block; width: 100%; height: 140px; object-fit: cover; }
  .card span { display: flex; justify-content: space-between; gap: 8px; padding: 12px 16px; font-size: 16px; }
  .card small { color: var(--soft); font-size: 14px; white-space: nowrap; }
  .card input { position: absolute; opacity: 0; }
  .card:has(:checked) { border-color: var(--gold); box-shadow: 0 0 0 1px var(--gold); }
  :focus-visible, .card:has(:focus-visible) { outline: 3px solid #b3a258; outline-offset: 2px; }
  .letter { margin: 20px 0; padding: 20px; border: 1px solid var(--line); border-radius: 16px; background: #fff; }
  .letter h2 { margin-top: 8px; }
  .button { display: block; width: 100%; max-width: 420px; min-height: 50px; margin: 28px auto 0; padding: 12px 24px; border: 0; border-radius: 25px; background: var(--gold); color: #fff; font: inherit; font-weight: 600; text-align: center; text-decoration: none; cursor: pointer; }
  [data-tell] { position: sticky; bottom: 16px; }
  .plain { margin-top: 12px; border: 1px solid var(--gold); background: #fff; color: var(--gold); }
  .danger { background: #a32020; }
  dl { display: grid; grid-template-columns: auto 1fr; gap: 12px 24px; margin: 20px 0 0; padding: 20px; border: 1px solid var(--line); border-radius: 16px; background: #fff; }
  dt { color: var(--soft); }
  dd { margin: 0; text-align: end; font-weight: 600; }
  ul { margin: 20px 0 0; padding: 0; list-style: none; }
  li .fields { flex-wrap: nowrap; align-items: center; margin: 0; }
  li { display: flex; justify-content: space-between; gap: 16px; padding: 14px 0; border-bottom: 1px solid var(--line); }`;

interface Page {
  /**
   * Sets the document's lang, and its direction: 'ar' turns the page right to left, other values
   * leave it left to right. Rules such as `text-align: end` follow that by themselves.
   */
  language: string;
  /**
   * Appears twice, as the document's title and as the visible heading, so content should not bring
   * an h1 of its own.
   */
  title: string;
  /**
   * Address of a picture, placed inside a quoted CSS url. Without it no cover element is rendered,
   * and the `.cover + main` rule does not apply.
   */
  cover?: string;
}

/** A page of the hotel's own, as it shows inside the app. */
export const page = ({ language, title, cover }: Page, content: Html | Html[]) => html`<!doctype html>
<html lang="${language}" dir="${language === 'ar' ? 'rtl' : 'ltr'}">
  <head>
    <meta charset="utf-8">
    <meta name="viewport" content="width=device-width, initial-scale=1">
    <title>${title}</title>
    <style>${raw(style)}</style>
  </head>
  <body>
    ${cover && html`<div class="cover" style="background-image: url('${cover}')"></div>`}
    <main><h1>${title}</h1>${content}</main>
    <script>${raw(script)}</script>
  </body>
</html>`;

/**
 * `look` is an extra class, such as 'plain' for a button of less weight. The type keeps it from
 * submitting a form around it, and the data-tell text is the exact message the app receives.
 */
export const backToApp = (say: Say, look = '') =>
  html`<button type="button" class="button ${look}" data-tell="navigation_back">${say('Back to the app', 'Retour à l’application', 'العودة إلى التطبيق')}</button>`;
