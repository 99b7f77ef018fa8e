import { type Context, Hono } from 'hono';
import { findHistories } from './data/histories';
import type { Person } from './data/people';
import type { Hotel } from './hotel';
import { type Fields, missingOf, refuse } from './http';
import { authorize, authorizeUser, newText, tokenBody } from './sessions';

const PAGE = 10;
const WORK_ROUNDS = 1;

/** `user[first_name]` → `first_name`; a list keeps its brackets: `user[user_loyalty_attributes][cuisines][]`. */
function userFields(fields: Fields) {
  const entries = Object.entries(fields).flatMap(([name, value]) => {
    const field = name.match(/^user\[(\w+)\]$/)?.[1];
    return field ? [[field, value]] : [];
  });
  return Object.fromEntries(entries) as Record<string, string | undefined>;
}

const SECRETS = ['password', 'password_confirmation', 'current_password'];
const FLAGS = ['subscribe_offers', 'subscribe_newsletter', 'partner_offers'];

function detailsOf(user: Record<string, string | undefined>): Fields {
  const { remote_avatar_url, avatar, username: _, provider: __, ...rest } = user;
  const details = Object.entries(rest)
    .filter(([name]) => !SECRETS.includes(name))
    .map(([name, value]) => [name, FLAGS.includes(name) ? value === '1' || value === 'true' : value]);
  const url = remote_avatar_url || avatar;
  return { ...Object.fromEntries(details), ...(url && { avatar: { url } }) };
}

/** Accounts: who somebody is, signing up, what they have ordered, and tokens for outside pages. */
export function accountRoutes(hotel: Hotel) {
  const { sessions } = hotel;
  const jobs = new Map<string, { person: Person; roundsLeft: number }>();

  const withToken = ({ info }: Person, token: object | undefined) => ({ ...info, token_body: token });
  const signedIn = (person: Person) => withToken(person, tokenBody(sessions.issue(person)));
  const byMail = (email: unknown) =>
    sessions.people.find(({ info }) => info.email === String(email).trim().toLowerCase());

  /** There is no post in a hotel on your own machine: what the mail would say stands in the console. */
  function sendActivation(c: Context, { info }: Person) {
    const link = new URL(`/api/v4/users/confirmation?token=${info.registered_token}`, c.req.url);
    console.log(`Mail to ${info.email}: please confirm your address at ${link}`);
  }

  function refuseSignUp(c: Context, user: Record<string, string | undefined>) {
    const missing = missingOf(user, ['first_name', 'last_name', 'email']);
    if (missing) return refuse(c, 422, `${missing} can't be blank`);
    if (byMail(user.email)) return refuse(c, 422, 'User with the same login is already registered');
    if (user.password !== undefined && !user.password) return refuse(c, 422, "Password can't be blank");
    if (user.password !== user.password_confirmation) return refuse(c, 422, "The passwords don't match");
  }

  return new Hono()
    .get('/v4/users/profile', async (c) => {
      const { fields, person, refusal } = await authorizeUser(hotel, c);
      if (refusal) return refusal;
      const token = sessions.find(fields.access_token);
      return c.json(withToken(person, token && tokenBody(token)));
    })
    .get('/v4/users/confirmation', (c) => {
      const person = sessions.people.find(({ info }) => info.registered_token === c.req.query('token'));
      if (!person) return c.text('This link is no longer valid.', 404);
      person.info.email_verified = true;
      return c.text(`Thank you, ${person.info.first_name}. You can sign in now.`);
    })
    .post('/v4/users', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      if (refusal) return refusal;
      const user = userFields(fields);
      const refused = refuseSignUp(c, user);
      if (refused) return refused;
      const person: Person = {
        password: user.password || newText(),
        info: {
          ...detailsOf(user),
          id: 1001 + sessions.people.length,
          email: String(user.email).trim().toLowerCase(),
          email_verified: false,
          registered_token: newText(),
          role: 'guest',
          timestamp: 1,
        },
      };
      sessions.people.push(person);
      sendActivation(c, person);
      return c.json(signedIn(person), 201);
    })
    .put('/v4/users/:id', async (c) => {
      const { fields, person, refusal } = await authorizeUser(hotel, c);
      if (refusal) return refusal;
      if (String(person.info.id) !== c.req.param('id')) return refuse(c, 403, 'You can only change your own profile');
      const user = userFields(fields);
      if (user.password) {
        if (user.current_password !== person.password) return refuse(c, 422, 'Current password is invalid');
        person.password = user.password;
      }
      Object.assign(person.info, detailsOf(user), { timestamp: Number(person.info.timestamp) + 1 });
      return c.json(person.info);
    })
    .post('/v4/users/resend_activation', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      if (refusal) return refusal;
      const person = byMail(fields.email);
      if (!person) return c.json({ status: false, message: 'We know nobody with this e-mail address.' });
      if (person.info.email_verified) {
        return c.json({ status: false, message: 'This e-mail address is already confirmed.' });
      }
      person.info.registered_token ??= newText();
      sendActivation(c, person);
      return c.json({ status: true });
    })

    .post('/v5/users/background_login', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      if (refusal) return refusal;
      const person = byMail(fields.email);
      if (!person || person.password !== fields.password) return refuse(c, 401, 'Wrong e-mail address or password.');
      if (!person.info.email_verified) return refuse(c, 403, 'unverified');
      person.info.registered_token ??= newText();
      const job_id = newText();
      jobs.set(job_id, { person, roundsLeft: WORK_ROUNDS });
      return c.json({ registered_token: person.info.registered_token, job_id });
    })
    .post('/v5/users/auto_login', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      if (refusal) return refusal;
      const token = fields.registered_token;
      const person = token ? sessions.people.find(({ info }) => info.registered_token === token) : undefined;
      if (!person) return refuse(c, 404, 'user_not_found');
      if (person.mustAcceptTerms) {
        return refuse(c, 422, 'The terms have not been accepted', { error_code: 'dez:terms_error' });
      }
      const job = jobs.get(String(fields.job_id));
      if (!person.info.email_verified || (job && job.roundsLeft-- > 0)) return c.json({ status: 'processing' });
      return c.json(signedIn(person));
    })
    .get('/v4/mobile/get_user', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      if (refusal) return refusal;
      const tablet = sessions.tablets.get(String(fields.device_uid));
      // Its name alone opens no account.
      if (!tablet?.guest || tablet.key !== fields.device_key) return c.json({});
      const token_body = tokenBody(sessions.issue(tablet.guest));
      return c.json({ user_token: token_body.access_token, token_body });
    })

    .get('/v4/current_location', async (c) => {
      const { refusal } = await authorize(hotel, c, ['lat', 'lng', 'device_uid']);
      return refusal ?? c.json({ city: 'Trieste', country: 'Italy' });
    })
    .get('/v4/mobile/paired_guest', async (c) => {
      const { person, refusal } = await authorizeUser(hotel, c);
      if (refusal) return refusal;
      const room = hotel.hub.roomOf(person.info.id);
      const guests = sessions.people.filter(({ info }) => room && hotel.hub.roomOf(info.id) === room);
      return c.json(
        guests.map(({ info: { first_name, last_name, avatar } }) => ({
          first_name,
          last_name,
          user_profile_picture: avatar?.url ?? '',
        })),
      );
    })

    .get('/v5/users/web_token', async (c) => {
      const { refusal } = await authorizeUser(hotel, c);
      return refusal ?? c.json({ status: true, user_token: { access_token: newText(), expires_in: 600 } });
    })
    .get('/v5/users/synxis_token', async (c) => {
      const { refusal } = await authorize(hotel, c);
      return refusal ?? c.json({ access_token: newText() });
    })
    .get('/v5/bookings/syn_xis_token', async (c) => {
      const { refusal } = await authorize(hotel, c, ['chain_id', 'property_id']);
      return refusal ?? c.json({ access_token: newText() });
    })

    .get('/v4/pending_carts', pendingCarts)
    .get('/v4/companies/:company/brands/:brand/properties/:property/store_shopping_carts/pending_carts', pendingCarts)
    .get('/v4/fulfillments/order_histories', histories)
    .get('/v4/companies/:company/brands/:brand/properties/:property/fulfillments/order_histories', histories)
    .get('/v4/fulfillments/user_histories', histories);

  async function pendingCarts(c: Context) {
    const { refusal } = await authorizeUser(hotel, c);
    return refusal ?? c.json({ pending_carts: [] });
  }

  async function histories(c: Context) {
    const { fields, person, refusal } = await authorizeUser(hotel, c);
    if (refusal) return refusal;
    const start = (Number(fields.page ?? 1) - 1) * PAGE;
    return c.json(findHistories(person.info.id).slice(start, start + PAGE));
  }
}
