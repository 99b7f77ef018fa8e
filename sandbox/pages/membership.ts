/*
 * Plays a membership payment from one address. The signed fee names the payer, whose record is
 * looked up among the hotel's people; without a choice in `from` the page shows the sum and two
 * buttons, and with one it changes the membership's status and pushes the outcome to the payer's
 * app. The record is changed in place, so the rest of the hotel sees the new status at once.
 */
import dayjs from 'dayjs';
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { card } from '../data/membership';
import { speak } from '../data/nodes';
import type { Hotel } from '../hotel';
import { fieldsOf } from '../http';
import type { Fee } from '../members';
import { readSigned } from '../signed';
import { page } from './page';

/** Stands in for the payment service: it asks for no card, only whether there is money on it. */
export function feePages(hotel: Hotel) {
  async function pay(c: Context) {
    const { fee, from } = await fieldsOf(c);
    const payer = readSigned<Fee>(fee)?.payer;
    const person = hotel.sessions.people.find(({ info }) => info.id === payer);
    // The empty fallback keeps this line from throwing when nobody matches, so that even then a
    // page can be shown, in English.
    const { membership, language = 'en' } = person?.info ?? {};
    const say = speak(language);
    const close = say('Close this page to go on.', 'Fermez cette page pour continuer.', 'أغلق هذه الصفحة للمتابعة.');
    const tell = (title: string) => c.html(page({ language, title }, html`<p>${close}</p>`));

    // Must come before `from` is looked at: once confirmed, a repeated "good" neither renews the
    // card nor pushes again. After a refused card the status is not confirmed, so the same fee can
    // be tried anew.
    if (!person || !membership || membership.status === 'confirmed') {
      return tell(say('There is nothing to pay', 'Il n’y a rien à payer', 'لا يوجد ما يُدفع'));
    }
    const tellApp = (status: string) => hotel.pushes.toUser(person.info.id, { command: 'membership_payment', status });
    if (from === 'empty') {
      membership.status = 'pending_payment';
      tellApp('failed');
      return tell(say('Your card was refused', 'Votre carte a été refusée', 'رُفضت بطاقتك'));
    }
    if (from === 'good') {
      membership.status = 'confirmed';
      const today = dayjs();
      // A payment on 2027-03-01 gives 2027-03-01 and 2028-03-01. `map` is typed as a plain array,
      // so the cast to a pair is what allows spreading into card's arguments.
      const dates = [today, today.add(1, 'year')].map((day) => day.format('YYYY-MM-DD')) as [string, string];
      person.info.user_loyalty = { ...person.info.user_loyalty, ...card(`SC-${person.info.id}`, ...dates) };
      tellApp('success');
      return tell(say('Thank you, it is paid', 'Merci, c’est payé', 'شكرًا، تم الدفع'));
    }
    // Number comes before the plus because fees held as text would be joined: '50' and '20' would
    // give 5020, not 70.
    const sum = Number(membership.membership_fee) + Number(membership.registration_fee);
    return c.html(
      page(
        { language, title: say('Membership fee', 'Cotisation', 'رسوم العضوية') },
        html`<p>Solvera Circle, ${membership.name}: <bdi>€ ${sum}</bdi></p>
        <form method="post">
          <input type="hidden" name="fee" value="${String(fee)}">
          <button class="button" name="from" value="good">${say('Pay', 'Payer', 'ادفع')}</button>
          <button class="button plain" name="from" value="empty">${say('Pay with an empty card', 'Payer avec une carte vide', 'ادفع ببطاقة فارغة')}</button>
        </form>`,
      ),
    );
  }

  return new Hono().on(['GET', 'POST'], '/membership_fee', pay);
}
