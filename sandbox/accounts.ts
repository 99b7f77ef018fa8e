/*
 * Answers for the accounts of the sandbox hotel, from signing up and editing a profile to orders,
 * keys and tokens. Each route first calls `authorize`, or `authorizeUser` where it needs a person,
 * and returns the refusal if there is one. Form fields then pass through `userFields`,
 * `stayFields` and `detailsOf`, which turn flat names and texts into the shape of a profile.
 * People are kept in `sessions.people` and changed in place, so an edit shows in the next request.
 */
import dayjs from 'dayjs';
import { type Context, Hono } from 'hono';
import { checkEmail } from '#/core/utils/validation';
import { sendActivation } from './account-mail';
import { allHotelsHistory } from './data/all-hotels-history';
import { speak } from './data/nodes';
import type { Person } from './data/people';
import { frontDoorCode, parking } from './data/stay';
import { chatToken } from './guest-chat';
import type { Hotel } from './hotel';
import { type Fields, missingOf, refuse } from './http';
import { authorize, authorizeUser, newText, tokenBody } from './sessions';

const PAGE = 10;

/** `user[first_name]` → `first_name`; a list keeps its brackets: `user[user_loyalty_attributes][cuisines][]`. */
function userFields(fields: Fields) {
  // Names with a second pair of brackets don't match and are left to `stayFields`. A name that
  // doesn't fit gives an empty list, which `flatMap` drops.
  const entries = Object.entries(fields).flatMap(([name, value]) => {
    const field = name.match(/^user\[(\w+)\]$/)?.[1];
    return field ? [[field, value]] : [];
  });
  return Object.fromEntries(entries) as Record<string, string | undefined>;
}

/** What a guest likes: texts, lists, and whether the room has to be accessible. */
function stayFields(fields: Fields) {
  const entries = Object.entries(fields).flatMap(([name, value]): [string, unknown][] => {
    // `user[user_loyalty_attributes][cuisines][]` gives the field `cuisines` and a set `isList`.
    // For other names the match is null, and the empty list in its place leaves `field` undefined.
    const [, field, isList] = name.match(/^user\[user_loyalty_attributes\]\[(\w+)\](\[\])?$/) ?? [];
    // A sent id is dropped, so it can't replace the one that the profile route puts in.
    if (!field || field === 'id') return [];
    // One value and several end up alike: "Thai" becomes ["Thai"], and a lone empty text becomes
    // an empty list, which is how a choice gets cleared.
    if (isList) return [[field, [value].flat().filter(Boolean)]];
    return [[field, field === 'accessible_room' ? value === 'true' : value]];
  });
  return Object.fromEntries(entries);
}

const SECRETS = ['password', 'password_confirmation', 'current_password'];
const FLAGS = ['subscribe_offers', 'subscribe_newsletter', 'partner_offers'];

/**
 * Turns form texts into profile values. Passwords are left out because the result is merged into
 * `info`, which is sent back to the client. A flag is true for "1" or "true" and false for any
 * other text; one that wasn't sent stays absent, so an edit leaves it as it was.
 */
function detailsOf(user: Record<string, string | undefined>): Fields {
  const { remote_avatar_url, avatar, username: _, provider: __, ...rest } = user;
  const details = Object.entries(rest)
    .filter(([name]) => !SECRETS.includes(name))
    .map(([name, value]) => [name, FLAGS.includes(name) ? value === '1' || value === 'true' : value]);
  const url = remote_avatar_url || avatar;
  // Without a picture there is no `avatar` key at all, and merging the result keeps the present
  // one.
  return { ...Object.fromEntries(details), ...(url && { avatar: { url } }) };
}

/** What is wrong with a new password, if anything. */
export function faultOfPassword(password = '', again = '') {
  if (!password) return "Password can't be blank";
  // "Harbour7" just passes, with 8 characters of all three kinds; "harbour7" lacks the capital.
  // The repetition is compared last, so a weak password is named first.
  if (!/^(?=.*[a-z])(?=.*[A-Z])(?=.*\d).{8,}$/.test(password)) {
    return 'Please choose a password of at least 8 characters, with a lowercase letter, a capital letter and a number.';
  }
  return password === again ? undefined : "The two passwords don't match.";
}

/**
 * Pages count from 1: page 2 takes items 10 to 19. A page past the end is an empty list, not an
 * error.
 */
function pageOf<Item>({ page = 1 }: Fields, items: readonly Item[]) {
  const start = (Number(page) - 1) * PAGE;
  return items.slice(start, start + PAGE);
}

/** Accounts: who somebody is, signing up, what they have ordered, and tokens for outside pages. */
export function accountRoutes(hotel: Hotel) {
  const { sessions } = hotel;

  // The token is passed in because signing up issues a new one, while reading a profile describes
  // the one in use. If it is undefined, JSON leaves `token_body` out.
  const withToken = ({ info }: Person, token: object | undefined) => ({
    ...info,
    smooch_user_jwt: chatToken(info.id),
    token_body: token,
  });
  const signedIn = (person: Person) => withToken(person, tokenBody(sessions.issue(person)));

  function refusePassword(c: Context, user: Record<string, string | undefined>) {
    const fault = faultOfPassword(user.password, user.password_confirmation);
    return fault ? refuse(c, 422, fault) : undefined;
  }

  // Returns the first fault as a finished response, or undefined if the account may be made. It
  // must run before anything is stored.
  function refuseSignUp(c: Context, user: Record<string, string | undefined>) {
    const missing = missingOf(user, ['first_name', 'last_name']);
    if (missing) return refuse(c, 422, `Please enter your ${missing === 'first_name' ? 'first' : 'last'} name.`);
    if (!checkEmail(String(user.email).trim())) return refuse(c, 422, 'Please enter a valid email address.');
    if (sessions.byMail(user.email)) return refuse(c, 422, 'User with the same login is already registered');
    // No password field at all is allowed, and the account then gets a random one. An empty field
    // is refused as blank.
    return user.password === undefined ? undefined : refusePassword(c, user);
  }

  return new Hono()
    .get('/v4/users/profile', async (c) => {
      const { fields, person, refusal } = await authorizeUser(hotel, c);
      if (refusal) return refusal;
      const token = sessions.find(fields.access_token);
      return c.json(withToken(person, token && tokenBody(token)));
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
          membership: {},
          timestamp: 1,
        },
      };
      sessions.people.push(person);
      sendActivation(hotel, person);
      return c.json(signedIn(person), 201);
    })
    .put('/v4/users/:id', async (c) => {
      const { fields, person, refusal } = await authorizeUser(hotel, c);
      if (refusal) return refusal;
      if (String(person.info.id) !== c.req.param('id')) return refuse(c, 403, 'You can only change your own profile');
      const user = userFields(fields);
      // An empty password means that it isn't to change. Otherwise both checks come before the
      // first write, so a refused request leaves the whole profile as it was.
      if (user.password) {
        if (user.current_password !== person.password) return refuse(c, 422, 'Current password is invalid');
        const refused = refusePassword(c, user);
        if (refused) return refused;
        person.password = user.password;
      }
      const stay = stayFields(fields);
      // The timestamp goes up by one with each accepted edit, even if the values are the same as
      // before.
      Object.assign(person.info, detailsOf(user), { timestamp: Number(person.info.timestamp) + 1 });
      if (Object.keys(stay).length) {
        // Later spreads win: "0" is only the level of somebody without one, stored likes replace
        // the defaults, and what was just sent replaces those. Likes that weren't sent are kept.
        person.info.user_loyalty = { id: person.info.id, loyal_level: '0', ...person.info.user_loyalty, ...stay };
      }
      return c.json(person.info);
    })

    .get('/v4/current_location', async (c) => {
      const { refusal } = await authorize(hotel, c, ['lat', 'lng', 'device_uid']);
      return refusal ?? c.json({ city: 'Trieste', country: 'Italy' });
    })
    .get('/v4/mobile/paired_guest', async (c) => {
      const { person, refusal } = await authorizeUser(hotel, c);
      if (refusal) return refusal;
      const room = hotel.hub.roomOf(person.info.id);
      // Without the test for `room`, a guest who has none would be matched with everybody else who
      // has none. The one who asks is in the list too.
      const guests = sessions.people.filter(({ info }) => room && hotel.hub.roomOf(info.id) === room);
      return c.json(
        guests.map(({ info: { first_name, last_name, avatar } }) => ({
          first_name,
          last_name,
          user_profile_picture: avatar?.url ?? '',
        })),
      );
    })

    .get('/v5/reservations/get_flash_parking_details', async (c) => {
      const { person, refusal } = await authorizeUser(hotel, c);
      if (refusal) return refusal;
      if (!hotel.hub.roomOf(person.info.id)) return refuse(c, 404, 'You have no room at the moment.');
      return c.json({ ...parking, check_out_date: dayjs().add(2, 'day').format('YYYY-MM-DD') });
    })
    .get('/v5/reservations/get_remote_keys', async (c) => {
      const { person, refusal } = await authorizeUser(hotel, c);
      if (refusal) return refusal;
      // Asked on 3 March at 15:20, this is 5 March at 11:00 in the server's time zone, written as
      // UTC.
      const valid_to = dayjs().add(2, 'day').hour(11).startOf('hour').toISOString();
      // No room means an empty list here, whereas the parking details above answer 404.
      return c.json(hotel.hub.roomOf(person.info.id) ? [{ key_code: frontDoorCode, valid_to }] : []);
    })

    .get('/v5/users/web_token', async (c) => {
      const { refusal } = await authorizeUser(hotel, c);
      // The token is made up for this answer and not kept, so nothing here could recognise it
      // later.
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
    .get('/v4/fulfillments/user_histories', async (c) => {
      const { fields, person, refusal } = await authorizeUser(hotel, c);
      if (refusal) return refusal;
      // Staff may look at the orders of a member whose card they have scanned.
      const isStaff = person.info.role !== 'guest';
      // A guest who sends the id of somebody else gets their own orders without a word, while
      // `histories` refuses with 403.
      const guest = fields.user_id && isStaff ? Number(fields.user_id) : person.info.id;
      const say = speak(fields.language);
      return c.json(pageOf(fields, allHotelsHistory(hotel.frontDesk.requestsOf(guest, say), say)));
    });

  // Declared after the `return` that uses it, like `histories`. That works because function
  // declarations are hoisted; as constants, neither would ever be set.
  async function pendingCarts(c: Context) {
    const { refusal } = await authorizeUser(hotel, c);
    return refusal ?? c.json({ pending_carts: [] });
  }

  async function histories(c: Context) {
    const { fields, person, refusal } = await authorizeUser(hotel, c);
    if (refusal) return refusal;
    // Compared as texts, since an id from a request may be a text while the profile holds a
    // number. Naming oneself is fine for guests too.
    const isOfOther = fields.user_id !== undefined && String(fields.user_id) !== String(person.info.id);
    if (isOfOther && person.info.role === 'guest') return refuse(c, 403, 'These are the orders of somebody else');
    const userId = isOfOther ? Number(fields.user_id) : person.info.id;
    return c.json(pageOf(fields, hotel.frontDesk.requestsOf(userId, speak(fields.language))));
  }
}
