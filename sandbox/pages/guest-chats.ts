import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { speak } from '../data/nodes';
import type { Hotel } from '../hotel';
import { fieldsOf } from '../http';
import { backToApp, page } from './page';

/** How many of a guest's last messages are shown. */
const SHOWN = 12;

/** What guests write shows by itself, unless an answer is being written. */
const script = `
  setInterval(() => {
    const isWriting = [...document.querySelectorAll('textarea')].some(({ value }) => value);
    if (!isWriting) location.reload();
  }, 3000);`;

/** Where the front desk answers the guests who write to the hotel. */
export const guestChatPage = ({ guestChat, sessions }: Hotel) =>
  new Hono().on(['GET', 'POST'], '/chat_messages/mobile_web_view', async (c) => {
    const { token, lang, chat, user, text } = await fieldsOf(c);
    const language = String(lang ?? 'en');
    const person = sessions.find(token)?.person;
    if (!person || person.info.role === 'guest') {
      const title = person ? 'This page is for the front desk' : 'Please sign in again';
      return c.html(page({ language, title }, backToApp(speak(language))), person ? 403 : 401);
    }
    const address = `/app/chat_messages/mobile_web_view?lang=${language}&token=${encodeURIComponent(String(token))}`;
    if (chat && user && text) guestChat.answer(String(chat), String(user), String(text), person.info.first_name);
    if (c.req.method === 'POST') return c.redirect(address, 303);

    const talks = guestChat.openDesk().map(({ chat, userId, messages }) => {
      const guest = sessions.people.find(({ info }) => String(info.id) === String(userId))?.info;
      const name = `${guest?.first_name ?? ''} ${guest?.last_name ?? ''}`.trim();
      return html`<section class="letter">
        <h2>${name}</h2>
        ${messages
          .slice(-SHOWN)
          .map(({ role, name: by, text }) => html`<p><b>${role === 'appUser' ? name : by}:</b> ${text}</p>`)}
        <form method="post" action="${address}">
          <input type="hidden" name="chat" value="${chat}">
          <input type="hidden" name="user" value="${userId}">
          <textarea name="text" rows="2" required aria-label="Answer ${name}"></textarea>
          <button class="button">Answer</button>
        </form>
      </section>`;
    });
    const content = talks.length ? talks : html`<p>No guest is waiting for an answer.</p>`;
    return c.html(
      page(
        { language, title: 'Guest chats' },
        html`${content}${backToApp(speak(language), 'plain')}<script>${raw(script)}</script>`,
      ),
    );
  });
