/*
 * Shows installers what stands in each room and lets them check guests in or out. GET draws one
 * form per room from the hotel's tablets and sessions; POST reads that form, changes the room's
 * guest through `tablets` and redirects, so that the next GET shows the new state.
 */
import { Hono } from 'hono';
import { html } from 'hono/html';
import { rooms } from '../data/properties';
import { setUpAccounts } from '../data/set-up';
import type { Hotel } from '../hotel';
import { fieldsOf } from '../http';
import { qrPicture } from '../qr-picture';
import { page } from './page';

/** Whoever shows it to a tablet's camera sets the tablet up. */
export const setUpCode = ({ id, secret } = setUpAccounts[0] ?? { id: '', secret: '' }) =>
  `solvera://fixeddevicesetup/${id}/${secret}`;

/** For installers: the codes, what stands in which room, and who stays there. */
export const tabletPage = ({ tablets, sessions }: Hotel) =>
  new Hono()
    .get('/', (c) => {
      const guests = sessions.people.filter(({ info }) => info.role === 'guest');
      const row = ({ id, number }: (typeof rooms)[number]) => {
        // Decides the form: an occupied room gets no `guest` field, and POST takes that absence as
        // a check-out.
        const guest = tablets.guestIn(id);
        return html`<li>
          <span>Room ${number}<br><small>${tablets.inRoom(id).map(({ name, uid }) => html`${name}: ${uid}<br>`)}</small></span>
          <form method="post" class="fields">
            <input type="hidden" name="room" value="${number}">
            ${guest ? `${guest.info.first_name} ${guest.info.last_name}` : html`<select name="guest" aria-label="Guest for room ${number}">${guests.map(({ info }) => html`<option value="${info.id}">${info.first_name} ${info.last_name}</option>`)}</select>`}
            <button>${guest ? 'Check out' : 'Check in'}</button>
          </form>
        </li>`;
      };
      const accounts = setUpAccounts.map(
        (account) => html`
          <p>Property ID <b>${account.id}</b>, secret <b>${account.secret}</b>, or this code:</p>
          <p><img src="${qrPicture(setUpCode(account))}" alt="Set-up code"></p>`,
      );
      return c.html(page({ language: 'en', title: 'In-room tablets' }, html`${accounts}<ul>${rooms.map(row)}</ul>`));
    })
    .post('/', async (c) => {
      const { room, guest } = await fieldsOf(c);
      // The form sends the room's number, while `tablets` wants its id. An unknown number leaves
      // `id` undefined, and then nothing changes.
      const id = rooms.find(({ number }) => number === room)?.id;
      const person = sessions.people.find(({ info }) => String(info.id) === guest);
      if (id && person) tablets.checkIn(id, person);
      else if (id) tablets.checkOut(id);
      // 303 makes the browser fetch the page with GET, so a reload doesn't send the form again.
      return c.redirect('/tablets', 303);
    });
