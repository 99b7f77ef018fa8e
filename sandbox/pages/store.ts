/*
 * Shows a fixed menu in the language of the request. Nothing can be ordered here and nothing is
 * kept: the page names a number to ring, and its buttons are for leaving it.
 */
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { speak } from '../data/nodes';
import { fieldsOf } from '../http';
import { backToApp, page } from './page';

/** The hotel's web store, as it shows inside the app: a short menu, and the ways back that such a page has. */
export function storePages() {
  async function show(c: Context) {
    const language = String((await fieldsOf(c)).lang ?? 'en');
    const say = speak(language);
    // Unlike the booking page this keeps the cents, so in English 32 reads €32.00.
    const money = new Intl.NumberFormat(language, { style: 'currency', currency: 'EUR' });
    // Each row holds the picture's file name, the translated dish and the price in euros. `as
    // const` keeps the rows as tuples, so the price is still a number when taken apart below.
    const menu = [
      ['breakfast', say('Breakfast for two', 'Petit-déjeuner pour deux', 'إفطار لشخصين'), 32],
      ['restaurant', say('Sea bass and potatoes', 'Bar et pommes de terre', 'سمك القاروص مع البطاطا'), 28],
      ['bar', say('Bergamot spritz', 'Spritz à la bergamote', 'مشروب البرغموت'), 11],
    ] as const;
    return c.html(
      page(
        { language, title: say('To your room', 'Dans votre chambre', 'إلى غرفتك') },
        html`<p>${say('Ring 9 to order, day and night.', 'Composez le 9 pour commander, jour et nuit.', 'اتصل بالرقم 9 للطلب ليلًا ونهارًا.')}</p>
        <div class="cards" style="margin-top: 24px">${menu.map(
          ([picture, name, price]) =>
            html`<div class="card" style="cursor: default"><img src="/pictures/${picture}.svg" alt=""><span>${name}<small>${money.format(price)}</small></span></div>`,
        )}</div>
        <button type="button" class="button plain webview-open-my-request">${say('My requests', 'Mes demandes', 'طلباتي')}</button>
        ${backToApp(say)}`,
      ),
    );
  }
  return new Hono().get('/store', show);
}
