/*
 * Signs people in by password, by a token kept from an earlier sign-in, or by an identity that a
 * provider vouches for. The slow ways return a `job_id` first; the app then asks again with it
 * until the rounds in `jobs` are used up. `background_login` hands out the `registered_token` that
 * `auto_login` turns into a session, and `social_login` leads to `social_login_result` when the
 * hotel's preset is 'DEZ'. Jobs live in memory for as long as these routes do.
 */
import { Hono } from 'hono';
import type { Person } from './data/people';
import type { Hotel } from './hotel';
import { type Fields, refuse } from './http';
import { authorize, newText, tokenBody } from './sessions';
import { readSigned, sign } from './signed';

/**
 * How often a job answers that it is still busy. With 1, the first question finds 1 > 0 and leaves
 * 0; the second finds 0 and gets the result.
 */
const WORK_ROUNDS = 1;

/** The member goes on with one of their profiles. */
function chooseProfile({ info }: Person, profileId: unknown) {
  const loyalty = info.user_loyalty?.extra_data;
  const profiles = (loyalty?.profile_list ?? []) as { profile_id: string }[];
  // An id that isn't in the member's own list changes nothing.
  if (loyalty && profiles.some(({ profile_id }) => profile_id === String(profileId))) {
    loyalty.profile_id = String(profileId);
  }
}

interface Identity {
  id: string;
  email?: string;
}

/** Stands in for Apple and Facebook, whose word the hotel takes for who somebody is. */
export const vouchFor = (identity: Identity) => sign(identity);

/** Signing in with a loyalty account: the programme takes its time, and the app asks how far it is. */
export function loyaltyRoutes(hotel: Hotel) {
  const { sessions } = hotel;
  const jobs = new Map<string, { roundsLeft: number; identity?: Identity }>();
  const byIdentity = (identity?: Identity) =>
    sessions.people.find(({ identities }) => identity && identities?.includes(identity.id));
  const signedIn = (person: Person) => ({ ...person.info, token_body: tokenBody(sessions.issue(person)) });

  /** Who they are; for a known address without this identity, the app asks for the password. */
  function resultOf(identity: Identity) {
    // The identity is looked up before the address, so somebody already linked is signed in even
    // if the provider's e-mail differs from the hotel's.
    const person = byIdentity(identity);
    if (person) return { account_status: 'active', user: signedIn(person) };
    const isKnown = identity.email && sessions.byMail(identity.email);
    return {
      account_status: isKnown ? 'email_exist' : 'user_not_found',
      email: identity.email,
      provider_profile_id: identity.id,
    };
  }

  return new Hono()
    .post('/v5/users/background_login', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      if (refusal) return refusal;
      const person = sessions.byMail(fields.email);
      // An unknown address and a wrong password get the same answer, which doesn't tell which of
      // them it was.
      if (!person || person.password !== fields.password) return refuse(c, 401, 'Wrong e-mail address or password.');
      if (!person.info.email_verified) return refuse(c, 403, 'unverified');
      const { profile_id, provider_token } = (fields.extra_data ?? {}) as Fields;
      chooseProfile(person, profile_id);
      const identity = readSigned<Identity>(provider_token);
      // Links the provider's identity to this person, so that `byIdentity` finds them at the next
      // social sign-in without a password.
      if (identity) person.identities = [...(person.identities ?? []), identity.id];
      // An existing token is kept, so other devices that hold it can still use `auto_login`.
      person.info.registered_token ??= newText();
      const job_id = newText();
      jobs.set(job_id, { roundsLeft: WORK_ROUNDS });
      return c.json({ registered_token: person.info.registered_token, job_id });
    })
    .post('/v5/users/auto_login', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      if (refusal) return refusal;
      const token = fields.registered_token;
      // Without the check on `token`, a request that sends none would match the first person who
      // has no `registered_token`.
      const person = token ? sessions.people.find(({ info }) => info.registered_token === token) : undefined;
      if (!person) return refuse(c, 404, 'user_not_found');
      if (person.mustAcceptTerms) {
        return refuse(c, 422, 'Please accept the new terms of DEZ DISCOVERY first.', { error_code: 'dez:terms_error' });
      }
      const job = jobs.get(String(fields.job_id));
      // An unconfirmed address is tested first, so waiting for the mail uses up no round. A job
      // that isn't found causes no wait.
      if (!person.info.email_verified || (job && job.roundsLeft-- > 0)) return c.json({ status: 'processing' });
      return c.json(signedIn(person));
    })
    .post('/v5/users/social_login', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      if (refusal) return refusal;
      const identity = readSigned<Identity>(fields.provider_token);
      if (!identity) return refuse(c, 422, 'We couldn’t find out who you are.');
      if (hotel.changes.presets.app_authentication_type === 'DEZ') {
        const job_id = newText();
        jobs.set(job_id, { roundsLeft: WORK_ROUNDS, identity });
        return c.json({ job_id, data_type: 'social_login' });
      }
      const person = byIdentity(identity);
      return person ? c.json(signedIn(person)) : refuse(c, 404, 'user_not_found');
    })
    .get('/v5/users/social_login_result', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      if (refusal) return refusal;
      const job = jobs.get(String(fields.job_id));
      // Jobs from `background_login` carry no identity and count as not found here.
      if (!job?.identity) return refuse(c, 404, 'job_not_found');
      return c.json(job.roundsLeft-- > 0 ? { status: 'fetching' } : { status: 'finish', ...resultOf(job.identity) });
    });
}
