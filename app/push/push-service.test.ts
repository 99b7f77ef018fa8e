/*
 * Runs the whole app against a hotel backend in the same process and checks how messages travel
 * from one to the other. Each test gets a fresh app, sends through `app.push` or the hotel's own
 * `pushes`, and waits until the state shows the result, as delivery takes a moment. Covered are
 * lost networks and answers, several messages at once, a restart, a change of person and the
 * rights to a channel. The badge of the icon is replaced by a mock, so that its number can be
 * read.
 */
import { config } from '#/core/config';
import { appStateActions } from '#/core/launch/app-state-slice';
import { metaInfoActions } from '#/core/meta-info-slice';
import { openApp, staff } from '#/core/testing';
import { serveInProcess } from '../../sandbox/in-process';

/**
 * `vi.mock` is moved above the imports, so what its factory uses has to be hoisted as well.
 */
const showIconBadge = vi.hoisted(() => vi.fn(async () => true));
vi.mock('#/platform/kits/icon-badge', () => ({ showIconBadge }));

let app: ReturnType<typeof openApp>;
beforeEach(() => (app = openApp()));
afterEach(() => app.close());

/**
 * The state holds just the latest message, so a test that sends two has to wait for the first
 * before it sends the second if it wants to see both.
 */
const lastMessage = () => app.state().pushNotifications.handlePushNotificationRequestPayload;

it('brings what the hotel sends, and what it sent while the network was gone', async () => {
  await app.signIn();
  await app.push({ title: 'Room 101', body: 'Your towels are on their way' });
  await vi.waitFor(() =>
    expect(lastMessage()).toMatchObject({ body: 'Your towels are on their way', user_interaction: false }),
  );

  // The request that is already waiting still brings 'one'; the next one finds the backend closed.
  app.backend.isOpen = false;
  app.backend.hotel.pushes.toUser(1001, { body: 'one' });
  await vi.waitFor(() => expect(lastMessage()?.body).toBe('one'));
  app.backend.hotel.pushes.toUser(1001, { body: 'two' });
  app.backend.isOpen = true;
  // The news of the network cuts short the pause that the listener takes after a failure, and it
  // asks again at once.
  app.dispatch(metaInfoActions.isInternetAvailable(true));
  await vi.waitFor(() => expect(lastMessage()?.body).toBe('two'));
});

it('asks again as soon as somebody looks at the app: an answer may have been lost while it was away', async () => {
  const { hotel } = app.backend;
  const { fetch } = hotel;
  let isLost = false;
  // Swallows the first answer that mentions the towels: its promise never settles, as if the
  // connection had died unnoticed. The body is read from a clone because it can be read once only,
  // and the app needs the original.
  hotel.fetch = async (request) => {
    const answer = await fetch(request);
    if (isLost || !(await answer.clone().text()).includes('towels')) return answer;
    isLost = true;
    return new Promise(() => {});
  };
  await app.signIn();
  await app.push({ body: 'Your towels are on their way' });
  await vi.waitFor(() => expect(isLost).toBe(true));
  // Coming to the front wins the race against the hanging request. As no newer number was noted,
  // the same message is asked for again.
  app.dispatch(appStateActions.appStateChanged('active'));
  await vi.waitFor(() => expect(lastMessage()?.body).toBe('Your towels are on their way'));
});

it('does what each of several messages of the same moment says', async () => {
  await app.signIn(staff);
  await app.push({ command: 'unread_fulfillments_counter', size: '3' });
  // Sent without waiting for the first one to take effect, so that both may arrive in one answer.
  app.backend.hotel.pushes.toUser(app.state().account.info?.id ?? '', { command: 'live_chat', size: '2' });
  const counts = { open_fulfillments: 3, live_chat_messages: 2 };
  await vi.waitFor(() => expect(app.state().account.info?.unread_numbers).toEqual(counts));
  // The app's icon shows the sum, with what is new in the team's own rooms.
  const inTeam = Number(app.state().property.info?.resource_chat_unread);
  // With 3 requests and 2 chats the icon shows 5 plus the unread messages of the team's rooms.
  await vi.waitFor(() => expect(showIconBadge).toHaveBeenLastCalledWith(3 + 2 + inTeam));
});

it('misses nothing that is sent while the app starts', async () => {
  await app.signIn();
  // The account must have been stored before the app closes, or the next start would find nobody
  // signed in.
  await vi.waitFor(() => expect(localStorage.getItem('primary.account')).toContain('1001'));
  app.close();
  // The new app talks to the same hotel, where the person and the channels live on.
  app = openApp('as left', serveInProcess(app.backend.hotel));
  await app.started();
  app.backend.hotel.pushes.toUser(1001, { body: 'early' });
  await vi.waitFor(() => expect(lastMessage()?.body).toBe('early'), 5000);
});

it('brings nothing more once the person has signed out, and nobody else’s messages', async () => {
  await app.signIn();
  await app.push({ body: 'hers' });
  await vi.waitFor(() => expect(lastMessage()?.body).toBe('hers'));
  app.dispatch({ type: 'REQUEST_LOGOUT' });
  await app.until(({ account }) => !account.info);
  expect(lastMessage()).toBeUndefined();

  await app.signIn(staff);
  app.backend.hotel.pushes.toUser(1001, { body: 'still hers' });
  await app.push({ body: 'the front desk’s' });
  await vi.waitFor(() => expect(lastMessage()?.body).toBe('the front desk’s'));
});

it('lets nobody listen to a channel of somebody else', async () => {
  const { hotel } = app.backend;
  const { access_token } = hotel.sessions.issue(hotel.sessions.byMail(staff.email));
  const ask = (path: string, fields: object) =>
    fetch(`${config.backendUrl}v5/pushes/${path}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify({ access_token, ...fields }),
    });
  expect((await ask('subscribe', { channel: 'mobile_user_1001' })).status).toBe(403);
  // The channel's name has the id without its dashes: 'd-e-f' is heard on `mobile_device_def`.
  // Without the key it is refused, with it allowed.
  hotel.tablets.put({ uid: 'd-e-f', roomId: 345, key: 'its key' });
  expect((await ask('subscribe', { channel: 'mobile_device_def' })).status).toBe(403);
  expect((await ask('subscribe', { channel: 'mobile_device_def', device_key: 'its key' })).status).toBe(200);
  // Not awaited yet, so that the messages below are sent while it listens. A number below zero is
  // a moment in milliseconds before now, here one second ago.
  const heard = ask('listen', { channels: { mobile_user_1001: -1000, mobile_device_abc: -1000 } });
  hotel.pushes.toUser(1001, { body: 'hers' });
  hotel.pushes.toDevice('a-b-c', { body: 'the tablet’s' });
  // An array has to match in length too, so a second message, hers, would make this fail.
  expect(await (await heard).json()).toMatchObject({ messages: [{ message: { body: 'the tablet’s' } }] });
});
