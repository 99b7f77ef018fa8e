/*
 * Proves that somebody owns an e-mail address or a phone number. For an address, `createMailLinks`
 * ties a random token to a person, and a mail carries it in a link. For a phone, one route sends a
 * code and the next compares it, then writes the number into the profile. Links and codes live in
 * memory only and end with the process. Both kinds of message leave through the hotel's `post`.
 */
import { randomInt } from 'node:crypto';
import { type Context, Hono } from 'hono';
import { speak } from './data/nodes';
import type { Person } from './data/people';
import { refusalIn } from './data/refusals';
import type { Hotel } from './hotel';
import type { Fields } from './http';
import { createLimit } from './limit';
import { authorize, authorizeUser, newText } from './sessions';

const MINUTE = 60_000;
const LINK_LASTS = 24 * 60 * MINUTE;
const CODE_LASTS = 10 * MINUTE;
const WRONG_CODES = 5;

/** Links in mails, which stand for whoever gets the mail, and not for ever. */
export function createMailLinks() {
  // Holds the person object itself, not an id, so whoever reads a link gets the account as it is
  // by then.
  const links = new Map<string, { person: Person; until: number }>();
  return {
    make(path: string, person: Person) {
      const token = newText();
      links.set(token, { person, until: Date.now() + LINK_LASTS });
      return `${path}?token=${token}`;
    },
    read(token: unknown) {
      // A missing token becomes the text "undefined", which is no key of the map. Reading doesn't
      // use a link up: it works until `spend` or until its day is over.
      const link = links.get(String(token));
      return link && link.until > Date.now() ? link.person : undefined;
    },
    spend: (token: unknown) => links.delete(String(token)),
  };
}

/**
 * Written in the language of the profile, unlike `sendReset`, which takes that of the request.
 */
export function sendActivation({ post, links }: Hotel, person: Person) {
  const { email = '', first_name, language } = person.info;
  const say = speak(language);
  post.send({
    to: email,
    title: say('Please confirm your e-mail address', 'Confirmez votre adresse e-mail', 'يرجى تأكيد بريدك الإلكتروني'),
    text: say(
      `Welcome, ${first_name}. Your account at Solvera Hotels is almost ready.`,
      `Bienvenue, ${first_name}. Votre compte Solvera Hotels est presque prêt.`,
      `مرحبًا ${first_name}. حسابك في فنادق سولفيرا جاهز تقريبًا.`,
    ),
    link: {
      label: say('Confirm my address', 'Confirmer mon adresse', 'تأكيد بريدي'),
      path: links.make('/app/confirm_email', person),
    },
  });
}

/**
 * Changes nothing in the account: the old password goes on working while the mail is under way.
 */
function sendReset({ post, links }: Hotel, person: Person, language: unknown) {
  const say = speak(language);
  post.send({
    to: person.info.email ?? '',
    title: say('Choose a new password', 'Choisissez un nouveau mot de passe', 'اختر كلمة مرور جديدة'),
    text: say(
      'Somebody, hopefully you, has lost the password of this account. Otherwise there is nothing to do.',
      'Quelqu’un, vous sans doute, a perdu le mot de passe de ce compte. Sinon, ignorez ce message.',
      'طلب أحدهم، ونأمل أن تكون أنت، كلمة مرور جديدة لهذا الحساب. وإلا فلا حاجة إلى أي إجراء.',
    ),
    link: {
      label: say('Choose a new password', 'Choisir un mot de passe', 'اختيار كلمة مرور جديدة'),
      path: links.make('/app/reset_password', person),
    },
  });
}

/** Mails about an account, and codes that prove a phone number. */
export function accountMailRoutes(hotel: Hotel) {
  const { sessions, post } = hotel;
  // Keyed by the full number with its country code, so a new code for a number replaces the one
  // before.
  const codes = new Map<string, { code: string; until: number }>();
  const sent = createLimit(1, MINUTE);
  const guesses = createLimit(WRONG_CODES, CODE_LASTS);

  /** These requests are refused with a message beside a false status. */
  const answer = (c: Context, message?: string) =>
    c.json({ status: !message, ...(message && { message: say(c, message) }) });
  // Takes its language from the request's header. `answer` may use it although it stands above, as
  // it runs only once a request comes in.
  const say = (c: Context, text: string) => refusalIn(c.req.header('accept-language') ?? '', text);

  // Phone 612345 with country code 39 gives the number +39612345. The code is returned without its
  // plus, which the profile gets back when the phone is verified.
  const phoneOf = ({ user }: Fields) => {
    const { phone = '', phone_country_code = '' } = (user ?? {}) as Record<string, string | number>;
    return { phone: String(phone), number: `+${phone_country_code}${phone}`, phone_country_code };
  };

  return new Hono()
    .post('/v4/users/resend_activation', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      if (refusal) return refusal;
      const person = sessions.byMail(fields.email);
      // Sent with HTTP 200 like a success, as `{ status: false, message }`; callers have to look
      // at `status`.
      if (!person) return answer(c, 'We know nobody with this e-mail address.');
      if (person.info.email_verified) return answer(c, 'This e-mail address is already confirmed.');
      sendActivation(hotel, person);
      return answer(c);
    })
    .post('/v4/users/forgot_password', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      if (refusal) return refusal;
      const person = sessions.byMail(fields.email);
      if (!person) return answer(c, 'We know nobody with this e-mail address.');
      sendReset(hotel, person, fields.language);
      return answer(c);
    })
    .post('/v4/my_twilio/generate_code', async (c) => {
      const { fields, refusal } = await authorizeUser(hotel, c);
      if (refusal) return refusal;
      const { phone, number } = phoneOf(fields);
      // Tests the phone without its country code: 6 to 14 digits, no spaces or dashes.
      if (!/^\d{6,14}$/.test(phone)) {
        return c.json({ error_message: say(c, 'This phone number doesn’t exist.') }, 422);
      }
      // Asked before counting, so a request that is turned away doesn't count towards the limit
      // itself.
      if (sent.isReached(number)) return c.json({}, 429);
      sent.count(number);
      // Draws from 0 to 999999 and fills up with zeros: 42 becomes 000042. It stays a text, since
      // a number would lose them.
      const code = String(randomInt(1_000_000)).padStart(6, '0');
      codes.set(number, { code, until: Date.now() + CODE_LASTS });
      post.send({ to: number, title: 'Solvera Hotels', text: code });
      return c.json({ status: true });
    })
    .post('/v4/my_twilio/verify_code', async (c) => {
      const { fields, person, refusal } = await authorizeUser(hotel, c);
      if (refusal) return refusal;
      const { phone, number, phone_country_code } = phoneOf(fields);
      const held = codes.get(number);
      // No code, one past its ten minutes and one guessed at too often get the same answer. Being
      // a constant, `isOver` also tells the type checker below that `held` exists.
      const isOver = !held || held.until < Date.now() || guesses.isReached(held.code);
      if (isOver) return c.json({ message: say(c, 'This code has expired. Please ask for a new one.') }, 422);
      if (held.code !== String(fields.phone_verification_code)) {
        // Only wrong tries count, and they count against the code: a newly drawn one normally
        // starts with none.
        guesses.count(held.code);
        return c.json({ message: say(c, 'This code is wrong.') }, 422);
      }
      // A code works once; a second try with it is told that it has expired.
      codes.delete(number);
      // `person.info` is changed in place, so whatever reads this person next sees the verified
      // phone.
      Object.assign(person.info, { phone, phone_country_code: `+${phone_country_code}`, phone_verified: true });
      return c.json({ status: true });
    });
}
