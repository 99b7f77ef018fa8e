/*
 * Serves members of the brand's programme and the staff who look after them. Paying the fee takes
 * two steps: the first request checks that a fee is owed and opens a job, and the second asks for
 * that job until it returns a link with the signed `Fee`. The other routes give a member their
 * card, and let staff find a member and report a visit. All of them need a signed-in user from
 * `authorizeUser`.
 */
import { Hono } from 'hono';
import type { Hotel } from './hotel';
import { refuse } from './http';
import { authorizeUser, newText } from './sessions';
import { sign } from './signed';

const WORK_ROUNDS = 1;

/** What the page to pay on is told: whose fee it is. */
export interface Fee {
  /**
   * The person's id; it travels to the payment page inside the signed link.
   */
  payer: number;
}

/** Members of the brand's own programme: their fee, and their visits. */
export function memberRoutes(hotel: Hotel) {
  const jobs = new Map<string, { roundsLeft: number; payer: number }>();

  return (
    new Hono()
      .post('/v5/payments/payplus_payment_link', async (c) => {
        const { fields, person, refusal } = await authorizeUser(hotel, c, ['payment_type']);
        if (refusal) return refusal;
        const { status, invited_token } = person.info.membership ?? {};
        // Somebody without a membership has no status, so they owe nothing and are refused below.
        const owes = status === 'approved' || status === 'pending_payment';
        if (!owes || fields.invited_token !== invited_token) return refuse(c, 422, 'There is no fee to pay.');
        const job_id = newText();
        jobs.set(job_id, { roundsLeft: WORK_ROUNDS, payer: Number(person.info.id) });
        return c.json({ job_id });
      })
      .get('/v5/payments/payplus_payment_link_status', async (c) => {
        const { fields, person, refusal } = await authorizeUser(hotel, c);
        if (refusal) return refusal;
        const job = jobs.get(String(fields.job_id));
        // Covers both a job that doesn't exist and one that belongs to somebody else; the answer
        // is the same.
        if (job?.payer !== person.info.id) return refuse(c, 404, 'job_not_found');
        // The count is compared before it goes down: 1 gives 'fetching', and the 0 left over gives
        // the link next time.
        if (job.roundsLeft-- > 0) return c.json({ status: 'fetching' });
        const fee: Fee = { payer: job.payer };
        return c.json({ status: 'finish', payment_link: `/app/membership_fee?fee=${sign(fee)}` });
      })

      // What a pass says, without Apple's signature: no wallet takes it.
      .get('/v5/wallet/loyalty_card_pass', async (c) => {
        const { person, refusal } = await authorizeUser(hotel, c);
        if (refusal) return refusal;
        const { id, membership_number } = person.info.user_loyalty ?? {};
        if (!membership_number) return refuse(c, 404, 'There is no card');
        const pass = { formatVersion: 1, serialNumber: String(id), description: 'Solvera Circle', membership_number };
        return c.body(JSON.stringify(pass), 200, { 'Content-Type': 'application/vnd.apple.pkpass' });
      })

      .get('/v4/brands/membership', async (c) => {
        const { fields, person, refusal } = await authorizeUser(hotel, c);
        if (refusal) return refusal;
        if (person.info.role === 'guest') return refuse(c, 403, 'Only staff can look up a member');
        // The test on `fields.membership_id` keeps a request without a number from matching a
        // person who has none either.
        const member = hotel.sessions.people.find(
          ({ info }) => fields.membership_id && info.user_loyalty?.membership_number === fields.membership_id,
        );
        if (!member) return refuse(c, 404, 'Membership not found');
        // `registered_token` is enough for `auto_login` to open a session, so staff must not
        // receive a member's.
        const { registered_token: _, ...shown } = member.info;
        return c.json(shown);
      })
      .post('/v4/brands/membership_tracking', async (c) => {
        const { fields, person, refusal } = await authorizeUser(hotel, c, ['user_id']);
        if (refusal) return refusal;
        if (person.info.role === 'guest') return refuse(c, 403, 'Only staff can record a visit');
        // Compared as text, since the id may be sent as text and held as a number.
        const member = hotel.sessions.people.find(({ info }) => String(info.id) === String(fields.user_id));
        if (!member) return refuse(c, 404, 'Membership not found');
        console.log(
          `Front desk: member ${member.info.first_name} ${member.info.last_name} is here. ${fields.notes ?? ''}`,
        );
        // The visit is just printed above; nothing is stored with the member.
        return c.json({ status: true }, 201);
      })
  );
}
