/*
 * Issues, checks and ends the tokens behind a sign-in, and serves the OAuth routes that hand them
 * out. A token carries its own signed facts, so what stays in memory is the list of people and the
 * set of ended sessions. Other routes go through `authorize` or `authorizeUser`, which look the
 * access token up with `find` and give back a finished refusal or, where there is one, the person.
 * A caller has to return that refusal before it does anything else.
 */
import { randomBytes } from 'node:crypto';
import { type Context, Hono } from 'hono';
import { people as everybody, type Person } from './data/people';
import { setUpAccounts } from './data/set-up';
import type { Hotel } from './hotel';
import { type Fields, fieldsOf, missingOf, refuse } from './http';
import { createLimit } from './limit';
import { readSigned, sign } from './signed';

/**
 * In seconds, like `createdAt`. It bounds access tokens; `renew` doesn't look at the age.
 */
const LIFETIME = 7200;
/** Six digits alone open an account, so nobody gets to try them all. */
const WRONG_PINS = 5;

interface Token {
  access_token: string;
  /** Works once. */
  refresh_token?: string;
  created_at: number;
  expires_in: number;
  /**
   * Missing in the app's own token and in an installer's.
   */
  person?: Person;
  /** Whose tablets it may set up. */
  propertyId?: number;
}

export interface Sessions {
  /** Everybody with an account, new ones included. */
  people: Person[];
  byMail(email: unknown): Person | undefined;
  /** Issues a token: a person's, or the app's own. */
  issue(person?: Person): Token;
  /** Issues a token to whoever sets up the hotel's tablets. */
  issueForSetUp(propertyId: number): Token;
  find(accessToken: unknown): Token | undefined;
  renew(refreshToken: unknown): Token | undefined;
  revoke(accessToken: unknown): void;
}

const now = () => Math.floor(Date.now() / 1000);
export const newText = () => randomBytes(24).toString('hex');

/** What a token says of itself: the hotel needs no list of them. */
interface TokenFacts {
  /** The access token and its refresh token share it. */
  session: string;
  /**
   * The id alone is signed; `find` looks the person up anew and so returns the present record.
   */
  person?: Person['info']['id'];
  propertyId?: number;
  createdAt: number;
  /**
   * Keeps the two kinds apart: `find` turns a token with this mark away, `renew` one without it.
   */
  refreshes?: true;
}

export function createSessions(): Sessions {
  /** Signed out, or renewed. */
  const ended = new Set<string>();
  const readToken = (token: unknown) => {
    const facts = readSigned<TokenFacts>(token);
    // One entry in `ended` shuts out both tokens of a pair, because they share the session.
    return facts && !ended.has(facts.session) ? facts : undefined;
  };
  // Signs the facts just as they come. `find` passes on those it has read, `createdAt` included,
  // so looking a token up doesn't lengthen its life.
  const tokenOf = (facts: TokenFacts, person?: Person): Token => ({
    access_token: sign(facts),
    ...(person && { refresh_token: sign({ ...facts, refreshes: true }) }),
    created_at: facts.createdAt,
    expires_in: LIFETIME,
    person,
    propertyId: facts.propertyId,
  });
  // The people are a clone: accounts added or changed here leave the imported list as it was.
  const sessions: Sessions = {
    people: structuredClone(everybody),
    // Only the asked address is trimmed and put in lower case, so a stored one must already be in
    // lower case to be found.
    byMail: (email) => sessions.people.find(({ info }) => info.email === String(email).trim().toLowerCase()),
    issue: (person) => tokenOf({ session: newText(), person: person?.info.id, createdAt: now() }, person),
    issueForSetUp: (propertyId) => tokenOf({ session: newText(), propertyId, createdAt: now() }),
    find(accessToken) {
      const facts = readToken(accessToken);
      // A token 7199 seconds old still passes, one of 7200 doesn't.
      if (!facts || facts.refreshes || now() - facts.createdAt >= LIFETIME) return undefined;
      const person = sessions.people.find(({ info }) => info.id === facts.person);
      // A token that names a person falls with the account; one that names nobody stays good
      // without it.
      return person || !facts.person ? tokenOf(facts, person) : undefined;
    },
    renew(refreshToken) {
      const facts = readToken(refreshToken);
      const person = sessions.people.find(({ info }) => info.id === facts?.person);
      if (!facts?.refreshes || !person) return undefined;
      // Makes the refresh token work once, and ends the access token that came with it. `issue`
      // then starts a new session.
      ended.add(facts.session);
      return sessions.issue(person);
    },
    // Either token of a pair will do. One that can't be read, or has ended already, is passed over
    // in silence.
    revoke(accessToken) {
      const facts = readToken(accessToken);
      if (facts) ended.add(facts.session);
    },
  };
  return sessions;
}

/** A token as the app receives it. */
export const tokenBody = ({ person: _, propertyId: __, ...token }: Token) => token;

function refuseWithout(c: Context, fields: Fields, needed: readonly string[]) {
  const missing = missingOf(fields, needed);
  return missing ? refuse(c, 422, `${missing} is missing`) : undefined;
}

/** Who asks, or the refusal that they get: also for a request without one of the needed fields. */
export async function authorize(hotel: Hotel, c: Context, needed: readonly string[] = []) {
  const fields = await fieldsOf(c);
  const token = hotel.sessions.find(fields.access_token);
  // The token is judged before the fields: 401 comes ahead of 422. The app's own token passes here
  // without a person.
  const refusal = token ? refuseWithout(c, fields, needed) : refuse(c, 401, 'The access token is invalid');
  return refusal ? { fields, refusal } : { fields, person: token?.person };
}

/** The same where only a signed-in user may ask. */
export async function authorizeUser(hotel: Hotel, c: Context, needed: readonly string[] = []) {
  // `needed` is held back from `authorize`, so that whoever isn't signed in hears that first, and
  // not which field is missing.
  const { fields, person, refusal } = await authorize(hotel, c);
  if (!person) return { fields, refusal: refusal ?? refuse(c, 401, 'Please sign in') };
  const lack = refuseWithout(c, fields, needed);
  return lack ? { fields, refusal: lack } : { fields, person };
}

/**
 * A function, so the environment is read at each request and not once at import.
 */
const CLIENTS = () => [
  [process.env.EXPO_PUBLIC_CLIENT_ID, process.env.EXPO_PUBLIC_CLIENT_SECRET],
  [process.env.EXPO_PUBLIC_COMPANY_CLIENT_ID, process.env.EXPO_PUBLIC_COMPANY_CLIENT_SECRET],
  [process.env.EXPO_PUBLIC_PROPERTY_CLIENT_UID, process.env.EXPO_PUBLIC_PROPERTY_CLIENT_SECRET],
];

/**
 * Without the check on `id`, a pair that isn't set would equal a request that names no client:
 * undefined on both sides.
 */
const isKnownClient = ({ client_id, client_secret }: Fields) =>
  CLIENTS().some(([id, secret]) => id && id === client_id && secret === client_secret);

export function sessionRoutes(hotel: Hotel) {
  const { sessions } = hotel;
  // One count for all who ask this hotel, not one for each caller.
  const wrongPins = createLimit(WRONG_PINS, 60_000);

  return new Hono()
    .post('/oauth/token', async (c) => {
      const fields = await fieldsOf(c);
      if (!isKnownClient(fields)) {
        return refuse(c, 401, 'invalid_client', { error_description: 'Client authentication failed.' });
      }
      switch (fields.grant_type) {
        case 'client_credentials':
          return c.json(tokenBody(sessions.issue()));
        case 'refresh_token': {
          const token = sessions.renew(fields.refresh_token);
          return token ? c.json(tokenBody(token)) : refuse(c, 401, 'invalid_grant');
        }
        case 'password':
          return signIn(c, fields);
        default:
          return refuse(c, 400, 'unsupported_grant_type');
      }
    })
    .post('/oauth/revoke', async (c) => {
      const fields = await fieldsOf(c);
      if (!isKnownClient(fields)) return refuse(c, 401, 'invalid_client');
      sessions.revoke(fields.token);
      return c.json({});
    });

  /** A tablet's own client signs in whoever sets it up, and nobody else. */
  function signInInstaller(c: Context, fields: Fields) {
    const account = setUpAccounts.find(({ id, secret }) => id === fields.email && secret === fields.password);
    if (!account) return refuse(c, 401, 'Wrong property ID or secret.');
    const token = sessions.issueForSetUp(account.propertyId);
    return c.json({ ...tokenBody(token), property_id: account.propertyId });
  }

  function signIn(c: Context, fields: Fields) {
    // Comes first, so a tablet's client is held against the set-up accounts and doesn't get as far
    // as the people.
    if (fields.client_id === process.env.EXPO_PUBLIC_PROPERTY_CLIENT_UID) return signInInstaller(c, fields);
    const byPin = fields.pin_code !== undefined;
    // A company's app signs in to all of its brands.
    const missing = missingOf(fields, byPin ? ['pin_code'] : fields.scope === 'user' ? [] : ['brand_id']);
    if (missing) return refuse(c, 400, 'invalid_request', { error_description: `${missing} is missing` });
    // Stands before the search: once the limit is reached, even the right PIN is refused. Wrong
    // ones alone are counted.
    if (byPin && wrongPins.isReached()) return refuse(c, 429, 'too_many_attempts');
    const person = sessions.people.find(({ info, password, pin }) =>
      byPin
        ? pin === String(fields.pin_code)
        : info.email === String(fields.email).toLowerCase() && password === fields.password,
    );
    if (!person) {
      if (byPin) wrongPins.count();
      return refuse(c, 401, 'invalid_grant', { error_description: 'Wrong e-mail address or password.' });
    }
    // This and the next refusal come after the credentials have matched, so a wrong password
    // doesn't reveal the state of an account.
    if (person.isAtMicrosoft) return refuse(c, 401, 'microsoft_azure_user');
    if (!person.info.email_verified) {
      return refuse(c, 403, 'unverified', { error_description: 'Please verify your e-mail address first.' });
    }
    return c.json(tokenBody(sessions.issue(person)));
  }
}
