/*
 * Renders the open guest conversations as a page for hotel staff and takes their answers. One
 * handler does both: it checks the session, passes a complete answer to guestChat, and redirects a
 * POST to the plain page. In the browser, the script fetches that same page every three seconds
 * and after each submit, and copies over only the messages, so the markup below and the script's
 * selectors must change together. If sending fails, the typed text is put back.
 */
import { Hono } from 'hono';
import { html, raw } from 'hono/html';
import { speak } from '../data/nodes';
import type { Hotel } from '../hotel';
import { fieldsOf } from '../http';
import { backToApp, page } from './page';

/** How many of a guest's last messages are shown. */
const SHOWN = 12;

/** What guests write shows by itself. Answers that are being written stay as they are, each in its place. */
const script = `
  async function show(answer) {
    const reply = await answer;
    if (!reply.ok) return location.reload();
    const news = new DOMParser().parseFromString(await reply.text(), 'text/html');
    for (const talk of news.querySelectorAll('section')) {
      const known = document.getElementById(talk.id);
      if (known) known.firstElementChild.replaceWith(talk.firstElementChild);
      else document.getElementById('talks').prepend(talk);
    }
    document.getElementById('nobody').hidden = Boolean(document.querySelector('section'));
  }
  setInterval(() => show(fetch(location.href)).catch(() => {}), 3000);
  document.addEventListener('submit', async (event) => {
    event.preventDefault();
    const form = event.target;
    const body = new URLSearchParams(new FormData(form));
    form.text.value = '';
    try {
      await show(fetch(form.action, { method: 'POST', body }));
    } catch {
      form.text.value = body.get('text');
    }
  });`;

/** Where the front desk answers the guests who write to the hotel. */
export const guestChatPage = ({ guestChat, sessions }: Hotel) =>
  new Hono().on(['GET', 'POST'], '/chat_messages/mobile_web_view', async (c) => {
    const { token, lang, chat, user, text } = await fieldsOf(c);
    const language = String(lang ?? 'en');
    const person = sessions.find(token)?.person;
    // The status matters to the script as well: on an answer that is not ok it reloads, so a desk
    // whose session has ended lands on this notice instead of polling on silently.
    if (!person || person.info.role === 'guest') {
      const title = person ? 'This page is for the front desk' : 'Please sign in again';
      return c.html(page({ language, title }, backToApp(speak(language))), person ? 403 : 401);
    }
    // Serves as form action and redirect target. It carries only language and token, so the page
    // fetched after a POST does not repeat the answer.
    const address = `/app/chat_messages/mobile_web_view?lang=${language}&token=${encodeURIComponent(String(token))}`;
    // An answer needs all three fields; with an empty text nothing is sent, and a POST is still
    // redirected.
    if (chat && user && text) guestChat.answer(String(chat), String(user), String(text), person.info.first_name);
    if (c.req.method === 'POST') return c.redirect(address, 303);

    const talks = guestChat.openDesk().map(({ chat, userId, messages }) => {
      // Ids are compared as text, so a number matches its written form. If nobody matches, the
      // name is empty.
      const guest = sessions.people.find(({ info }) => String(info.id) === String(userId))?.info;
      const name = `${guest?.first_name ?? ''} ${guest?.last_name ?? ''}`.trim();
      // The script finds a conversation by this id and replaces the section's first element. The
      // messages must therefore stay in that first div and the form outside it, or a half-written
      // answer would be lost at the next poll.
      return html`<section class="letter" id="${chat} ${userId}">
        <div>
          <h2>${name}</h2>
          ${messages
            .slice(-SHOWN)
            .map(({ role, name: by, text }) => html`<p><b>${role === 'appUser' ? name : by}:</b> ${text}</p>`)}
        </div>
        <form method="post" action="${address}">
          <input type="hidden" name="chat" value="${chat}">
          <input type="hidden" name="user" value="${userId}">
          <textarea name="text" rows="2" required aria-label="Answer ${name}"></textarea>
          <button class="button">Answer</button>
        </form>
      </section>`;
    });
    // The notice and the #talks container are rendered even when not needed, because the script
    // looks both up by id: it toggles the one and prepends new conversations to the other.
    return c.html(
      page(
        { language, title: 'Guest chats' },
        html`<p id="nobody" ${talks.length ? 'hidden' : ''}>No guest is waiting for an answer.</p>
          <div id="talks">${talks}</div>
          ${backToApp(speak(language), 'plain')}<script>${raw(script)}</script>`,
      ),
    );
  });
