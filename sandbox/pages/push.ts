/*
 * Lets someone compose a push message by hand, send it to a channel and see the latest ones sent.
 * show draws the form for a first visit, after sending and after a refusal; what differs is only
 * the choice and text passed in. A POST goes through read: a usable message is sent and answered
 * with a redirect, anything else returns to show with its text.
 */
import { type Context, Hono } from 'hono';
import { html, raw } from 'hono/html';
import { rooms } from '../data/properties';
import { pushSamples } from '../data/push-samples';
import type { Hotel } from '../hotel';
import { fieldsOf } from '../http';
import { deviceChannel, type PushMessage } from '../pushes';
import { page } from './page';

const time = new Intl.DateTimeFormat('en', { timeStyle: 'medium' });

const asText = (message: PushMessage) => JSON.stringify(message, null, 2);

/**
 * Gives undefined for whatever can't be a message: text that doesn't parse, a bare number or
 * string, and null, which needs the extra truth check because its typeof is 'object'. A missing
 * field becomes the text "undefined", which doesn't parse either.
 */
function read(text: unknown): PushMessage | undefined {
  try {
    const message: unknown = JSON.parse(String(text));
    return message && typeof message === 'object' ? (message as PushMessage) : undefined;
  } catch {
    return undefined;
  }
}

/**
 * Picking another command replaces the whole message with that command's sample, including
 * anything typed so far.
 */
const script = `
  const samples = ${JSON.stringify(Object.fromEntries(pushSamples.map((sample) => [sample.command, asText(sample)])))};
  document.querySelector('[name=command]').onchange = ({ target }) =>
    (document.querySelector('textarea').value = samples[target.value]);`;

/** The hotel's own hand on the bell: whoever listens can be sent anything. */
export function pushPage({ pushes, sessions, tablets }: Hotel) {
  // Tries a person first, then a tablet with a known room, and otherwise falls back to the first
  // eight characters of the device's id: mobile_device_1234567890 reads "Device 12345678".
  function nameOf(channel: string) {
    const person = sessions.people.find(({ info }) => channel === `mobile_user_${info.id}`);
    if (person) return `${person.info.first_name} ${person.info.last_name}`;
    const tablet = tablets.all().find(({ uid }) => deviceChannel(uid) === channel);
    const room = rooms.find(({ id }) => id === tablet?.roomId);
    return tablet && room
      ? `Room ${room.number}, ${tablet.name}`
      : `Device ${channel.replace('mobile_device_', '').slice(0, 8)}`;
  }

  /** What somebody has typed and can't be sent comes back to them. */
  function show(c: Context, { to, command, unsent }: { to?: string; command?: string; unsent?: string }) {
    // In reverse order mobile_user_ comes before mobile_device_, which is what puts people on top.
    const heard = pushes.heard().sort().reverse(); // people first
    // Only people are listed as away; a tablet that isn't listening doesn't appear.
    const others = sessions.people.map(({ info }) => `mobile_user_${info.id}`).filter((one) => !heard.includes(one));
    const options = (channels: string[]) =>
      channels.map((one) => html`<option value="${one}" ${one === to ? 'selected' : ''}>${nameOf(one)}</option>`);
    // While the app is being worked on, it has an address of its own.
    const app = process.env.APP_URL ?? '';
    const sample = pushSamples.find((one) => one.command === command) ?? pushSamples[0];
    // A message's id doubles as the time it was sent, so it is formatted as a time here and also
    // names the notification in the link.
    const sent = pushes.last(20).map(
      ({ id, channel, message }) => html`<li>
        <span>${message.command}<br><small>${nameOf(channel)} · ${time.format(id)}</small></span>
        <a href="${app}/?notification=${id}" target="app">${message.title ? `“${message.title}”: ` : ''}tap it</a>
      </li>`,
    );
    // `unsent` is compared with undefined rather than tested for truth, so that a message sent
    // empty also gets the alert and comes back empty instead of being replaced by the sample.
    return c.html(
      page(
        { language: 'en', title: 'Call a phone or a tablet' },
        html`<form method="post">
          <div class="fields">
            <label>Whom<select name="to">
              <optgroup label="Listening now">${options(heard)}</optgroup>
              <optgroup label="Away">${options(others)}</optgroup>
            </select></label>
            <label>Command<select name="command">${pushSamples.map((one) => html`<option ${one === sample ? 'selected' : ''}>${one.command}</option>`)}</select></label>
          </div>
          <label>Message<textarea name="message" rows="9" spellcheck="false">${unsent ?? (sample && asText(sample))}</textarea></label>
          ${unsent !== undefined && html`<div class="alert" role="alert">This message is no JSON record.</div>`}
          <button class="button">Send</button>
        </form>
        <h2>Sent</h2>
        ${sent.length ? html`<p>A link opens the app as a tap on the notification does.</p><ul>${sent}</ul>` : html`<p>Nothing yet.</p>`}
        <script>${raw(script)}</script>`,
      ),
    );
  }

  return new Hono()
    .get('/', (c) => show(c, { to: c.req.query('to'), command: c.req.query('command') }))
    .post('/', async (c) => {
      const { to, command, message: text } = await fieldsOf(c);
      const chosen = { to: String(to), command: String(command) };
      const message = read(text);
      if (!message) return show(c, { ...chosen, unsent: String(text) });
      pushes.send(chosen.to, message);
      // The redirect keeps a reload from sending the message twice, and its query lets the form
      // open with the same receiver and command.
      return c.redirect(`/push?${new URLSearchParams(chosen)}`, 303);
    });
}
