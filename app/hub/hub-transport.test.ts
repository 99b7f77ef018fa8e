/*
 * Checks what openTransport hands out for a path and for a host name, and that the signing kit's
 * HMAC agrees with Node's. For the cloud service, a stubbed fetch records each request, answers a
 * PUT with the status under test and anything else with fixed keys. That makes the order of the
 * calls and the signed address comparable. Globals and the clock are put back after each test.
 */
import { createHmac } from 'node:crypto';
import { hmac } from '#/platform/kits/signing';
import { openTransport } from './hub-transport';

const iot = { policyName: 'rooms/7', cognitoIdentityId: 'eu-west-1:guest', identityPoolId: 'pool', token: 'proof' };
const place = { topic: 'b/6/p/12/r/345/', iotRegion: 'eu-central-1', cognitoRegion: 'eu-west-1', iot };

afterEach(() => {
  vi.unstubAllGlobals();
  vi.useRealTimers();
});

it('shows the pass to a broker on the hotel’s own server', async () => {
  expect(await openTransport({ ...place, iotEndpoint: '/mqtt' })).toEqual({
    url: `${location.origin.replace('http', 'ws')}/mqtt`,
    username: 'eu-west-1:guest',
    password: 'proof',
  });
});

it.each([
  ['once its policy is attached', 200],
  ['also when only the backend may attach its policy', 403],
])('signs the cloud service’s address with the keys of the pass, %s', async (_, status) => {
  // The signature's scope contains the day, so the clock stands at 1 January 2027 UTC, which gives
  // 20270101 below. Only Date is faked; timers stay real.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.UTC(2027, 0, 1) });
  const requests: { url: string; body: string; authorization: string | null }[] = [];
  vi.stubGlobal('fetch', async (input: RequestInfo, init?: RequestInit) => {
    // Wrapping the arguments gives one shape to read, whether fetch was called with an address and
    // options or with a finished Request.
    const request = new Request(input, init);
    const authorization = request.headers.get('authorization');
    requests.push({ url: request.url, body: await request.text(), authorization });
    if (request.method === 'PUT') return new Response('{}', { status });
    return Response.json({ Credentials: { AccessKeyId: 'KEY', SecretKey: 'secret', SessionToken: 'session' } });
  });

  const access = await openTransport({ ...place, iotEndpoint: 'hub.example' });
  const { host, pathname, searchParams } = new URL(access.url);
  expect([host, pathname]).toEqual(['hub.example', '/mqtt']);
  expect(Object.fromEntries(searchParams)).toMatchObject({
    'X-Amz-Credential': 'KEY/20270101/eu-central-1/iotdevicegateway/aws4_request',
    'X-Amz-Security-Token': 'session',
    'X-Amz-Signature': expect.stringMatching(/^[0-9a-f]{64}$/),
  });
  // Keys come first, since the second request is signed with them. The slash in "rooms/7" has to
  // arrive as %2F, or it would split the path.
  expect(requests).toMatchObject([
    { url: 'https://cognito-identity.eu-west-1.amazonaws.com/', body: expect.stringContaining('proof') },
    {
      url: 'https://iot.eu-central-1.amazonaws.com/target-policies/rooms%2F7',
      body: expect.stringContaining('"target":"eu-west-1:guest"'),
      authorization: expect.stringContaining('Credential=KEY/20270101/eu-central-1/'),
    },
  ]);
});

// SHA-256 works on blocks of 64 bytes, and HMAC hashes a longer key before using it. The second
// key is 32 characters repeated 4 times, 128 bytes, so it takes that branch.
it.each([['short'], ['longer than a block of the hash '.repeat(4)]])(
  'signs on a phone as everywhere: %s',
  async (key) => {
    const bytes = (text: string) => new Uint8Array(new TextEncoder().encode(text));
    const signature = Buffer.from(await hmac(bytes(key), bytes('message'))).toString('hex');
    expect(signature).toBe(createHmac('sha256', key).update('message').digest('hex'));
  },
);
