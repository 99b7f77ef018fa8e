import { openApp } from '#/core/testing';
import { setUpActions } from '../set-up/set-up-slice';

const agent = vi.hoisted(() => ({ getStatus: async () => ({}), getDeviceId: vi.fn() }));
vi.mock('#/platform/kits/device-management', () => ({ deviceManagement: agent }));
vi.mock('#/platform/device/device', async (original) => ({ ...(await original<object>()), platformName: 'ios' }));

let app: ReturnType<typeof openApp>;
afterEach(() => {
  vi.useRealTimers();
  app.close();
});

/**
 * The agent's two kinds of answer: a record holding the id, or an empty text while it has none.
 */
const known = async () => ({ deviceId: 'mdm-7' });
const unknown = async () => '';
const broken = async () => {
  throw new Error('No agent');
};

it.each([
  ['under the id that its agent knows', [known], 'mdm-7'],
  ['under the id that its agent knows a moment later', [unknown, known], 'mdm-7'],
  ['without an id where its agent fails', [broken], ''],
])('registers an iPad %s', async (_, answers, device_id) => {
  // The agent fails during startup, so no id is in the store before registration. Answers queued
  // later are used first, then it fails again.
  agent.getDeviceId.mockImplementation(broken);
  app = openApp();
  await app.started();
  app.dispatch(setUpActions.mobileSignInRequest({ email: '000-12', password: 'Tablet-2027' }));
  await app.until(({ fixDevice }) => fixDevice.mobileSignInPayload);

  // Faked only now, since startup and sign-in run on real timers. The loop below moves the clock a
  // second per try, which carries the worker over its 3-second wait.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  for (const answer of answers) agent.getDeviceId.mockImplementationOnce(answer);
  app.dispatch(setUpActions.mobileRegisterRequest({ uid: 'ipad', room_id: 345 }));
  await vi.waitFor(async () => {
    await vi.advanceTimersByTimeAsync(1000);
    expect(app.state().fixDevice.mobileRegisterPayload).toBeTruthy();
  });
  const request = app.requests.find(({ path }) => path.includes('/mobile/register'));
  // With a failing agent the id is sent as an empty text, not left out.
  expect(JSON.parse(request?.body ?? '')).toMatchObject({ uid: 'ipad', room_id: 345, device_id });
});
