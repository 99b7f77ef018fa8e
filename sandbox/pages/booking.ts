/*
 * Serves a booking flow that stores nothing: the stay lives in the request's fields and in the
 * query string. Both handlers start with open, which reads the fields and the language. readStay
 * then fills every gap with a default, so a link with few or no details still gives a usable form,
 * and book picks between form, redirect and confirmation by method and path. A POST with possible
 * dates redirects to /booked with the stay in the query, where the same readStay reads it back.
 */
import dayjs from 'dayjs';
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { hotels } from '../data/hotels';
import { speak } from '../data/nodes';
import { type Fields, fieldsOf } from '../http';
import { backToApp, page } from './page';

/**
 * Prices are whole euros per night. The first room is the fallback for a missing or unknown id.
 * Because of `as const` the ids stay literal types, so a new room also needs an entry in `names`
 * inside book, besides its picture.
 */
const ROOMS = [
  { id: 'double', picture: 'late-check-out', price: 190 },
  { id: 'family', picture: 'family', price: 260 },
  { id: 'suite', picture: 'suite', price: 340 },
] as const;

const ISO = 'YYYY-MM-DD';

/** The app writes 31/12/2027, a form 2027-12-31. */
function dayOf(value: unknown) {
  // A missing value becomes an empty text, not undefined, because dayjs(undefined) would mean now.
  // Text in neither form passes through unchanged and is left to dayjs to judge.
  const text = String(value ?? '').replace(/^(\d\d)\/(\d\d)\/(\d{4})$/, '$3-$2-$1');
  const day = dayjs(text);
  // Undefined, rather than an invalid day, lets callers supply a default with `??`. Cutting to the
  // start of the day makes comparisons with today ignore the hour.
  return text && day.isValid() ? day.startOf('day') : undefined;
}

function readStay(fields: Fields) {
  const arrival = dayOf(fields.arrival ?? fields.checkin) ?? dayjs().startOf('day');
  // A departure date wins over a number of nights. Without either, or with 0 nights, the stay
  // lasts two: arrival 2027-12-31 with nights=3 leaves on 2028-01-03, without nights on
  // 2028-01-02.
  const departure = dayOf(fields.departure) ?? arrival.add(Number(fields.nights) || 2, 'day');
  // Missing adults make the sum NaN, which is falsy and ends in 2. With adults=2 and children=1
  // the party is 3; a party of 9 is then cut to 4, the largest number the form offers.
  const party = Number(fields.guests) || Number(fields.adults) + Number(fields.children ?? 0) || 2;
  const guests = Math.min(4, Math.max(1, party));
  const room = ROOMS.find(({ id }) => id === fields.room) ?? ROOMS[0];
  return { arrival, departure, guests, room, nights: departure.diff(arrival, 'day') };
}

/** "Book now" leads here: a hotel, its rooms, and a confirmed stay. */
export function bookingPages() {
  const open = async (c: Context) => {
    const fields = await fieldsOf(c);
    const language = String(fields.lang ?? 'en');
    const say = speak(language);
    return { fields, language, say, houses: hotels(say) };
  };

  async function chooseHotel(c: Context) {
    const { language, say, houses } = await open(c);
    // `search` brings its own question mark, or is empty, so it can be appended as it is. Dates
    // and language given to the list thus reach the chosen hotel: /app/booking?nights=3 links to
    // /app/booking/12?nights=3.
    const query = new URL(c.req.url).search;
    const title = say('Where would you like to stay?', 'Où souhaitez-vous séjourner ?', 'أين ترغب في الإقامة؟');
    return c.html(
      page(
        { language, title },
        html`<div class="cards" style="margin-top: 24px">${houses.map(
          ({ id, name, city, lobby_background }) =>
            html`<a class="card" href="/app/booking/${id}${query}"><img src="${lobby_background}" alt=""><span>${name}<small>${city}</small></span></a>`,
        )}</div>`,
      ),
    );
  }

  async function book(c: Context) {
    const { fields, language, say, houses } = await open(c);
    // The route parameter is text, hence the comparison as strings. An id that matches no hotel
    // shows the list instead of an error.
    const house = houses.find(({ id }) => String(id) === c.req.param('id'));
    if (!house) return chooseHotel(c);

    const { arrival, departure, guests, room, nights } = readStay(fields);
    const names = {
      double: say('Double room', 'Chambre double', 'غرفة مزدوجة'),
      family: say('Family room', 'Chambre familiale', 'غرفة عائلية'),
      suite: say('Suite', 'Suite', 'جناح'),
    };
    const money = new Intl.NumberFormat(language, { style: 'currency', currency: 'EUR', maximumFractionDigits: 0 });
    const date = new Intl.DateTimeFormat(language, { dateStyle: 'medium' });
    // Leaving on the day of arrival counts 0 nights and is refused, while arriving today is fine.
    // The check is needed here because the date inputs' `min` only binds the browser, and doesn't
    // compare the two dates with each other.
    const isPossible = nights > 0 && !arrival.isBefore(dayjs().startOf('day'));

    if (c.req.method === 'POST' && isPossible) {
      const stay = {
        lang: language,
        arrival: arrival.format(ISO),
        departure: departure.format(ISO),
        guests,
        room: room.id,
      };
      // Only the room's id travels, not its price, so the confirmation looks the price up in ROOMS
      // again. URLSearchParams takes pairs of strings, hence String for the number of guests.
      const query = new URLSearchParams(Object.entries(stay).map(([name, value]) => [name, String(value)]));
      // The way back and forth books nothing again.
      return c.redirect(`/app/booking/${house.id}/booked?${query}`, 303);
    }
    // Two routes share this handler, and the path's end tells the confirmation from the form.
    if (c.req.path.endsWith('/booked')) {
      const title = say('Your room is booked', 'Votre chambre est réservée', 'تم حجز غرفتك');
      const facts = [
        [say('Room', 'Chambre', 'الغرفة'), names[room.id]],
        [say('Arrival', 'Arrivée', 'الوصول'), date.format(arrival.toDate())],
        [say('Departure', 'Départ', 'المغادرة'), date.format(departure.toDate())],
        [say('Guests', 'Personnes', 'الضيوف'), guests],
        [say('Total', 'Total', 'المجموع'), money.format(room.price * nights)],
      ];
      return c.html(
        page(
          { language, title, cover: house.lobby_background },
          html`<p>${say(
            `${house.name} looks forward to welcoming you.`,
            `${house.name} se réjouit de vous accueillir.`,
            `يتطلع ${house.name} إلى الترحيب بك.`,
          )}</p>
          <dl>${facts.map(([name, value]) => html`<dt>${name}</dt><dd>${value}</dd>`)}</dl>
          ${backToApp(say)}`,
        ),
      );
    }

    const refusal = say(
      'Please choose a departure after your arrival, from today on.',
      'Veuillez choisir un départ après votre arrivée, à partir d’aujourd’hui.',
      'يرجى اختيار تاريخ مغادرة بعد تاريخ الوصول، ابتداءً من اليوم.',
    );
    // Reached by a GET and by a refused POST alike; only the latter shows the alert. The values
    // come from readStay, so a refused guest finds the dates, party and room as they were
    // understood. The language goes in the action's query because the form has no field for it.
    return c.html(
      page(
        { language, title: house.name, cover: house.lobby_background },
        html`<p>${house.city}, ${house.country}</p>
        ${c.req.method === 'POST' ? html`<div class="alert" role="alert">${refusal}</div>` : ''}
        <form method="post" action="/app/booking/${house.id}?lang=${language}">
          <div class="fields">
            <label>${say('Arrival', 'Arrivée', 'الوصول')}
              <input type="date" name="arrival" required min="${dayjs().format(ISO)}" value="${arrival.format(ISO)}"></label>
            <label>${say('Departure', 'Départ', 'المغادرة')}
              <input type="date" name="departure" required min="${dayjs().add(1, 'day').format(ISO)}" value="${departure.format(ISO)}"></label>
            <label>${say('Guests', 'Personnes', 'الضيوف')}
              <select name="guests">${[1, 2, 3, 4].map(
                (count) => html`<option ${count === guests ? 'selected' : ''}>${count}</option>`,
              )}</select></label>
          </div>
          <h2>${say('Choose your room', 'Choisissez votre chambre', 'اختر غرفتك')}</h2>
          <div class="cards">${ROOMS.map(
            ({ id, picture, price }) => html`<label class="card">
              <input type="radio" name="room" value="${id}" ${id === room.id ? 'checked' : ''}>
              <img src="/pictures/${picture}.svg" alt="">
              <span>${names[id]}<small>${money.format(price)} / ${say('night', 'nuit', 'ليلة')}</small></span>
            </label>`,
          )}</div>
          <button class="button">${say('Book this room', 'Réserver cette chambre', 'احجز هذه الغرفة')}</button>
        </form>`,
      ),
    );
  }

  return new Hono()
    .get('/booking', chooseHotel)
    .on(['GET', 'POST'], '/booking/:id', book)
    .get('/booking/:id/booked', book);
}
