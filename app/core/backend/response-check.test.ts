/*
 * Checks which message a failed response is thrown with, whose session a refused token ends, and
 * how execute places fields in the query or the body. Each test opens its own app, whose store and
 * recorded requests the assertions read, and the hook closes it afterwards.
 */
import { openApp } from '#/core/testing';
import { validateOrThrowApiResponse } from './response-check';
import { execute, GET, POST } from './rest-client';

let app: ReturnType<typeof openApp>;
afterEach(() => app.close());

const failure = (status: number, error?: string) => ({ ok: false, status, data: { error }, problem: 'CLIENT_ERROR' });

// A 401 drops the backend's own word: failure(401, 'invalid') has an error, yet the message is its
// problem, CLIENT_ERROR. With status 200 and ok true, the error field alone is enough to throw.
it.each([
  ['no answer at all', undefined, 'response is undefined'],
  ['an unreachable network', { ok: false, problem: 'NETWORK_ERROR' }, 'NETWORK_ERROR'],
  ['a refusal in words', failure(422, 'The code is wrong'), 'The code is wrong'],
  ['a refusal inside a good answer', { ...failure(200, 'Sold out'), ok: true }, 'Sold out'],
  ['a fault of the backend', failure(500, 'NullPointer'), 'Something went wrong, please try again.'],
  ['a refused token', failure(401, 'invalid'), 'CLIENT_ERROR'],
  ['a refusal without words', failure(404), 'CLIENT_ERROR'],
])('tells of %s', (_case, response, message) => {
  app = openApp();
  expect(() => validateOrThrowApiResponse(response)).toThrow(expect.objectContaining({ message }));
});

it.each([
  ['frontdesk', true],
  ['guest', undefined],
])('a refused token ends the session of staff only (%s)', (role, staffSessionExpired) => {
  app = openApp();
  // The profile has to be in the store first, because without account info no session is ended,
  // whatever the role.
  app.dispatch({ type: 'USER_PROFILE_SUCCESS', profilePayload: { id: 1, role } });
  expect(() => validateOrThrowApiResponse(failure(401, 'invalid'))).toThrow();
  expect(app.state().metaInfo.staffSessionExpired).toBe(staffSessionExpired);
});

it('sends fields where the method wants them', async () => {
  app = openApp();
  await execute('v5/memberships?page=1', GET, { access_token: 'a b', ids: [1, 2], none: undefined });
  await execute('v5/memberships', POST, { name: 'Elena' });
  // The GET path already holds a question mark, so its fields follow with an ampersand, and the
  // undefined one drops out.
  expect(app.requests.filter(({ path }) => path.includes('memberships'))).toMatchObject([
    { path: '/api/v5/memberships?page=1&access_token=a+b&ids%5B%5D=1&ids%5B%5D=2' },
    { path: '/api/v5/memberships', body: '{"name":"Elena"}' },
  ]);
});
