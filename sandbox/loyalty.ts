import { Hono } from 'hono';
import type { Person } from './data/people';
import type { Hotel } from './hotel';
import { type Fields, refuse } from './http';
import { authorize, newText, tokenBody } from './sessions';

const WORK_ROUNDS = 1;

/** The member goes on with one of their profiles. */
function chooseProfile({ info }: Person, profileId: unknown) {
  const loyalty = info.user_loyalty?.extra_data;
  const profiles = (loyalty?.profile_list ?? []) as { profile_id: string }[];
  if (loyalty && profiles.some(({ profile_id }) => profile_id === String(profileId))) {
    loyalty.profile_id = String(profileId);
  }
}

/** Signing in with a loyalty account: the programme takes its time, and the app asks how far it is. */
export function loyaltyRoutes(hotel: Hotel) {
  const { sessions } = hotel;
  const jobs = new Map<string, { roundsLeft: number }>();

  return new Hono()
    .post('/v5/users/background_login', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      if (refusal) return refusal;
      const person = sessions.byMail(fields.email);
      if (!person || person.password !== fields.password) return refuse(c, 401, 'Wrong e-mail address or password.');
      if (!person.info.email_verified) return refuse(c, 403, 'unverified');
      chooseProfile(person, (fields.extra_data as Fields | undefined)?.profile_id);
      person.info.registered_token ??= newText();
      const job_id = newText();
      jobs.set(job_id, { roundsLeft: WORK_ROUNDS });
      return c.json({ registered_token: person.info.registered_token, job_id });
    })
    .post('/v5/users/auto_login', async (c) => {
      const { fields, refusal } = await authorize(hotel, c);
      if (refusal) return refusal;
      const token = fields.registered_token;
      const person = token ? sessions.people.find(({ info }) => info.registered_token === token) : undefined;
      if (!person) return refuse(c, 404, 'user_not_found');
      if (person.mustAcceptTerms) {
        return refuse(c, 422, 'Please accept the new terms of DEZ DISCOVERY first.', { error_code: 'dez:terms_error' });
      }
      const job = jobs.get(String(fields.job_id));
      if (!person.info.email_verified || (job && job.roundsLeft-- > 0)) return c.json({ status: 'processing' });
      return c.json({ ...person.info, token_body: tokenBody(sessions.issue(person)) });
    });
}
