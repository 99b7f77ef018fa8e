/*
 * Each test opens a hotel and hands Requests straight to its fetch, so no server has to listen.
 * Sessions are read directly to see what a request changed.
 */
import { openHotel } from '../hotel';

const form = (fields: Record<string, string>) => ({ method: 'POST', body: new URLSearchParams(fields) });

it('books a stay from today on, once', async () => {
  const { fetch } = openHotel();
  const book = (arrival: string, departure: string) =>
    fetch(new Request('http://hotel/app/booking/12?lang=en', form({ arrival, departure, room: 'suite' })));

  // The far year keeps these dates in the future. One night in the suite makes the total 340 × 1;
  // the `s` flag lets the pattern run across lines.
  const confirmed = await book('2999-12-30', '2999-12-31');
  expect(confirmed.status).toBe(303);
  const page = await fetch(new Request(new URL(confirmed.headers.get('location') ?? '', 'http://hotel')));
  expect(await page.text()).toMatch(/booked.*Suite.*€340/s);

  // One stay ends before it begins, the other lies in the past: each breaks one half of the rule.
  const refused = await Promise.all([book('2999-12-31', '2999-12-30'), book('2001-01-01', '2001-01-02')]);
  for (const answer of refused) expect(await answer.text()).toContain('role="alert"');
});

it('deletes the account of whoever confirms it, and nobody’s without a token', async () => {
  const { fetch, sessions } = openHotel();
  const [guest] = sessions.people;
  const ask = (token: string) => fetch(new Request('http://hotel/app/delete_account/', form({ token })));
  const count = sessions.people.length;

  // The count is checked after the refusal too, as a status alone would not show that nobody was
  // deleted.
  expect((await ask('wrong')).status).toBe(401);
  expect(sessions.people).toHaveLength(count);
  expect((await ask(sessions.issue(guest).access_token)).status).toBe(200);
  expect(sessions.people).toHaveLength(count - 1);
  expect(sessions.people).not.toContain(guest);
});
