import { type Context, Hono } from 'hono';
import { html } from 'hono/html';
import { findHistories } from '../data/histories';
import { speak } from '../data/nodes';
import type { Hotel } from '../hotel';
import { fieldsOf } from '../http';
import { backToApp, page } from './page';

const STATUS: Record<string, string> = { done: 'Done', in_progress: 'In progress', cancelled: 'Cancelled' };

/** Pages for whoever is signed in to the app: its address carries their token. */
export function accountPages(hotel: Hotel) {
  async function open(c: Context) {
    const { token, lang } = await fieldsOf(c);
    const language = String(lang ?? 'en');
    return { person: hotel.sessions.find(token)?.person, token: String(token ?? ''), language, say: speak(language) };
  }

  async function deleteAccount(c: Context) {
    const { person, token, language, say } = await open(c);
    const isDone = c.req.method === 'POST' && person;
    if (isDone) {
      const { people } = hotel.sessions;
      people.splice(people.indexOf(person), 1);
    }
    if (isDone || !person) {
      const title = isDone
        ? say('Your account is deleted', 'Votre compte est supprimé', 'تم حذف حسابك')
        : say('Please sign in again', 'Veuillez vous reconnecter', 'يرجى تسجيل الدخول مجددًا');
      return c.html(page({ language, title }, backToApp(say)), isDone ? 200 : 401);
    }
    const title = say('Delete your account?', 'Supprimer votre compte ?', 'هل تريد حذف حسابك؟');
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
          <button class="button danger btn-danger">${say('Delete my account', 'Supprimer mon compte', 'احذف حسابي')}</button>
        </form>
        ${backToApp(say, 'plain')}`,
      ),
    );
  }

  /** What the front desk sees. */
  const staffPage =
    (title: string, empty: string, list: () => ReturnType<typeof findHistories>) => async (c: Context) => {
      const { person, language, say } = await open(c);
      if (!person || person.info.role === 'guest') {
        return c.html(page({ language, title: 'Please sign in again' }, backToApp(say)), 401);
      }
      const rows = list().map(
        ({ fulfillment_type, details, status }) =>
          html`<li><span>${fulfillment_type.title}<br><small>Room ${details.room_number}</small></span><span>${STATUS[status]}</span></li>`,
      );
      const content = rows.length ? html`<ul>${rows}</ul>` : html`<p>${empty}</p>`;
      return c.html(page({ language, title }, html`${content}${backToApp(say)}`));
    };
  const requests = staffPage('Requests', 'Nobody is waiting.', () => findHistories(1001));
  const chats = staffPage('Guest chats', 'No guest is waiting for an answer.', () => []);

  return new Hono()
    .on(['GET', 'POST'], ['/delete_account', '/delete_account/'], deleteAccount)
    .on(['GET', 'POST'], '/fulfillments/mobile_web_view', requests)
    .on(['GET', 'POST'], '/chat_messages/mobile_web_view', chats);
}
