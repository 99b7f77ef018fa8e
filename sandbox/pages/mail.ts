import { Hono } from 'hono';
import { html } from 'hono/html';
import type { Hotel } from '../hotel';
import { page } from './page';

const time = new Intl.DateTimeFormat('en', { timeStyle: 'short' });

/** Everybody's inbox in one: what the hotel has sent since it opened. */
export const mailPage = ({ post }: Hotel) =>
  new Hono().get('/', (c) => {
    // Whoever waits for a mail sees it come.
    c.header('Refresh', '5');
    const letters = post.letters.map(
      ({ to, title, text, link, sentAt }) => html`<article class="letter">
        <small>${to} · ${time.format(sentAt)}</small>
        <h2>${title}</h2>
        <p>${text}</p>
        ${link && html`<a class="button" href="${link.path}">${link.label}</a>`}
      </article>`,
    );
    return c.html(
      page({ language: 'en', title: 'Mail' }, letters.length ? letters : html`<p>Nothing has been sent yet.</p>`),
    );
  });
