/*
 * Builds the web pages that belong to an account: deleting it, confirming an e-mail address,
 * choosing a new password, and the front desk's list of requests. Two kinds of token lead here.
 * Deleting and the list take a session token through `open`, while the two pages reached from a
 * mail read theirs with `hotel.links`. Pages with a form use one handler for GET and POST: GET
 * shows the form, POST acts on it. Changes to an account that the app has to know of are pushed to
 * it.
 */
import dayjs from 'dayjs';
import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { moneyOf } from '#/requests/detail/order-money';
import type { RequestRecord } from '#/requests/request-records';
import { priceFormat } from '#/shop/money';
import { faultOfPassword } from '../accounts';
import { type Say, speak } from '../data/nodes';
import { refusalIn } from '../data/refusals';
import type { Hotel } from '../hotel';
import { fieldsOf } from '../http';
import { backToApp, page } from './page';

/**
 * A status that isn't listed gives undefined, which the template leaves out.
 */
const STATUS: Partial<Record<string, string>> = {
  received: 'Received',
  scheduled: 'Scheduled',
  in_progress: 'In progress',
  done: 'Done',
  cancelled: 'Cancelled',
};

/** Pages for whoever is signed in to the app: its address carries their token. */
export function accountPages(hotel: Hotel) {
  async function open(c: Context) {
    const { token, lang } = await fieldsOf(c);
    const language = String(lang ?? 'en');
    return { person: hotel.sessions.find(token)?.person, token: String(token ?? ''), language, say: speak(language) };
  }

  async function deleteAccount(c: Context) {
    const { person, token, language, say } = await open(c);
    // Opening the page by GET never deletes; it takes the form's POST and a person who is still
    // signed in.
    const isDone = c.req.method === 'POST' && person;
    if (isDone) {
      const { people } = hotel.sessions;
      people.splice(people.indexOf(person), 1);
      hotel.pushes.toUser(person.info.id, { command: 'account_deleted' });
    }
    // Both endings share this page: 200 after deleting, 401 when the token leads to nobody. Past
    // this point `person` is set and the request is a question, not a deletion.
    if (isDone || !person) {
      const title = isDone
        ? say('Your account is deleted', 'Votre compte est supprimé', 'تم حذف حسابك')
        : say('Please sign in again', 'Veuillez vous reconnecter', 'يرجى تسجيل الدخول مجددًا');
      return c.html(page({ language, title }, backToApp(say)), isDone ? 200 : 401);
    }
    const title = say('Delete your account?', 'Supprimer votre compte ?', 'هل تريد حذف حسابك؟');
    // The form carries the token in a hidden field, because its address holds just the language
    // and `open` needs the token again on POST.
    return c.html(
      page(
        { language, title },
        html`<p>${say(
          `Everything that we keep about ${person.info.email} will be gone. This can’t be undone.`,
          `Tout ce que nous conservons sur ${person.info.email} sera effacé. Cette action est définitive.`,
          `سيُحذف كل ما نحتفظ به عن ${person.info.email}. لا يمكن التراجع عن ذلك.`,
        )}</p>
        <form method="post" action="/app/delete_account/?lang=${language}">
          <input type="hidden" name="token" value="${token}">
          <button class="button danger btn-danger" data-tell="navigation_logout">${say('Delete my account', 'Supprimer mon compte', 'احذف حسابي')}</button>
        </form>
        ${backToApp(say, 'plain')}`,
      ),
    );
  }

  // In English, since without a person there is no language to go by.
  const lost = (c: Context) =>
    c.html(
      page(
        { language: 'en', title: 'This link is no longer valid' },
        html`<p>Please ask for a new mail in the app.</p>`,
      ),
      404,
    );

  function confirmEmail(c: Context) {
    const person = hotel.links.read(c.req.query('token'));
    if (!person) return lost(c);
    // `auto_login` answers 'processing' until this is true; the push below tells the app that it
    // needn't wait any longer.
    person.info.email_verified = true;
    hotel.pushes.toUser(person.info.id, { command: 'email_verified' });
    const { first_name, email, language = 'en' } = person.info;
    const say = speak(language);
    const title = say(`Thank you, ${first_name}`, `Merci, ${first_name}`, `شكرًا ${first_name}`);
    const text = say(
      `${email} is confirmed. Go back to the app: it is waiting for you.`,
      `${email} est confirmée. Revenez à l’application : elle vous attend.`,
      `تم تأكيد ${email}. عد إلى التطبيق، فهو في انتظارك.`,
    );
    return c.html(page({ language, title }, html`<p>${text}</p>`));
  }

  async function resetPassword(c: Context) {
    const { token, password, again } = await fieldsOf(c);
    const person = hotel.links.read(token);
    // Tested for GET and POST alike, so a link that has become invalid while the form was open is
    // refused too.
    if (!person) return lost(c);
    const language = person.info.language ?? 'en';
    const say = speak(language);
    const title = say('Choose a new password', 'Choisissez un nouveau mot de passe', 'اختر كلمة مرور جديدة');
    const isSent = c.req.method === 'POST';
    // A first visit by GET has sent no password yet, so it must show no fault.
    const fault = isSent ? faultOfPassword(String(password ?? ''), String(again ?? '')) : undefined;
    if (isSent && !fault) {
      // Who can read the mail also owns the address.
      Object.assign(person, { password, info: { ...person.info, email_verified: true } });
      // Spent only after the change has succeeded: after a faulty password the same link has to
      // work for another try.
      hotel.links.spend(token);
      const done = say('Your password is changed', 'Votre mot de passe est changé', 'تم تغيير كلمة مرورك');
      const next = say(
        'You can sign in to the app with it.',
        'Connectez-vous avec dans l’application.',
        'يمكنك تسجيل الدخول بها في التطبيق.',
      );
      return c.html(page({ language, title: done }, html`<p>${next}</p>`));
    }
    const field = (name: string, label: string) =>
      html`<label>${label}<input type="password" name="${name}" required autocomplete="new-password"></label>`;
    // Reached by GET and by a POST with a fault; the second shows the reason above an empty form.
    return c.html(
      page(
        { language, title },
        html`<p>${person.info.email}</p>
        ${fault && html`<div class="alert" role="alert">${refusalIn(language, fault)}</div>`}
        <form method="post">
          <input type="hidden" name="token" value="${token}">
          <div class="fields">
            ${field('password', say('New password', 'Nouveau mot de passe', 'كلمة المرور الجديدة'))}
            ${field('again', say('The same again', 'Encore une fois', 'مرة أخرى'))}
          </div>
          <button class="button">${say('Save', 'Enregistrer', 'حفظ')}</button>
        </form>`,
      ),
    );
  }

  // Shop orders carry their own total and currency; for other requests the amount is worked out by
  // `moneyOf`.
  const priceOf = (request: RequestRecord) =>
    request.type === 'webstore' ? priceFormat(request.total, request.currency_code) : moneyOf(request).total;

  /** One request as the front desk sees it: whose it is and where to bring it, what it says and shows. */
  function requestRow({ userId, request }: ReturnType<Hotel['frontDesk']['allRequests']>[number]) {
    const { title, fulfillment_type, data, details, room_number, notes, status = '', created_at } = request;
    // The account may have been deleted since the request was made. The name is then empty and is
    // filtered out of the row.
    const guest = hotel.sessions.people.find(({ info }) => info.id === userId)?.info;
    const room = details?.room_number ?? room_number;
    // The place is the property's name for an order from a property, otherwise the location,
    // otherwise the room: with no location and room 345 it reads "Room 345". Empty facts are
    // dropped before joining, so no separator is left dangling.
    const facts = [
      `${guest?.first_name ?? ''} ${guest?.last_name ?? ''}`.trim(),
      details?.order_from_property_id ? details.property_name : details?.location_name || (room && `Room ${room}`),
      dayjs(created_at).format('h:mma MM/DD/YYYY'),
      priceOf(request),
    ];
    // Photos in the details take precedence over those on the request itself; with neither, the
    // row shows none.
    const photos = (details?.photos ?? request.photos ?? []).map(
      ({ url, title: name }) =>
        html`<a href="${url}" target="_blank"><img src="${url}" alt="${name}" height="80"></a> `,
    );
    return html`<li>
      <span>${title ?? fulfillment_type?.title}<br><small>${facts.filter(Boolean).join(' · ')}</small><br>
      <small style="white-space: pre-line">${data?.note || details?.notes || notes}</small><br>${photos}</span>
      <span>${STATUS[status]}<br><small>${details?.staff?.first_name ?? request.staff?.name}</small></span>
    </li>`;
  }

  // Makes a handler for a staff page. `list` is called after the role has been checked and anew
  // for each visit, so a guest never causes the requests to be gathered and staff see the current
  // ones.
  const staffPage = (title: string, empty: string, list: (say: Say) => ReturnType<typeof requestRow>[]) =>
    async function show(c: Context) {
      const { person, language, say } = await open(c);
      if (!person || person.info.role === 'guest') {
        const title = person ? 'This page is for the front desk' : 'Please sign in again';
        // 401 asks an unknown visitor to sign in; 403 tells a known guest that signing in again
        // won't help.
        return c.html(page({ language, title }, backToApp(say)), person ? 403 : 401);
      }
      const rows = list(say);
      const content = rows.length ? html`<ul>${rows}</ul>` : html`<p>${empty}</p>`;
      return c.html(page({ language, title }, html`${content}${backToApp(say)}`));
    };
  const requests = staffPage('Requests', 'Nobody is waiting.', (say) =>
    hotel.frontDesk.allRequests(say).map(requestRow),
  );

  // Deleting answers with and without the final slash; the form above posts to the address that
  // has it.
  return new Hono()
    .get('/confirm_email', confirmEmail)
    .on(['GET', 'POST'], '/reset_password', resetPassword)
    .on(['GET', 'POST'], ['/delete_account', '/delete_account/'], deleteAccount)
    .on(['GET', 'POST'], '/fulfillments/mobile_web_view', requests);
}
