import { accountActions } from '#/account/account-slice';
import { config } from '#/core/config';
import { getSmoochAppId, openChatData } from '#/core/levels';
import { metaInfoActions } from '#/core/meta-info-slice';
import { featureActions } from '#/core/state/feature-actions';
import { aMoment, openApp } from '#/core/testing';
import { propertyActions } from '#/property/property-slice';
import { chatIdOf } from '../../../sandbox/guest-chat';
import { findChat } from './chat-access';
import { type GuestChatState, guestChatActions } from './guest-chat-slice';
import { newThread } from './window/thread';

const GUEST = 1001;
const HARBOUR = chatIdOf(12);

let app: ReturnType<typeof openApp>;
afterEach(() => app.close());

/** A guest who looks at the first hotel. */
async function openGuest(device?: Parameters<typeof openApp>[0]) {
  app = openApp(device);
  await app.started();
  await app.signIn();
  app.dispatch(propertyActions.propertyGetAllDataRequest({ id: 12 }));
  await app.until(({ property }) => property.info);
  return app.backend.hotel.guestChat;
}

async function openChat() {
  app.dispatch(guestChatActions.requestOpenChatWindow(openChatData()));
  await app.until(({ smooch }) => smooch.openThread && !smooch.openChatFetching);
  app.dispatch(guestChatActions.setChatWindowStatus('OPEN'));
  await app.until(({ smooch }) => threadIn(smooch).isRead);
}

const threadIn = ({ threads, openThread = '' }: GuestChatState) => threads[openThread] ?? newThread('');
const texts = () => threadIn(app.state().smooch).messages.map(({ text }) => text);

let count = 0;
function write(text: string) {
  const message = { _id: `local-${count++}`, text, createdAt: Date.now(), user: { _id: String(GUEST) } };
  app.dispatch(guestChatActions.sendGuestMessage(app.state().smooch.openThread ?? '', message));
  return message;
}
const settled = () => app.until(({ smooch }) => threadIn(smooch).unsent.every(({ status }) => status === 'failed'));

it('lists the brand first, then the hotels by their last message, and those nearby once', async () => {
  const chat = await openGuest();
  chat.answer(chatIdOf(22), GUEST, 'The garden is in bloom.');
  chat.answer(chatIdOf(), GUEST, 'A new hotel has opened.');
  app.dispatch(guestChatActions.requestConversations({ requestNearestProperties: true }));
  const { smooch } = await app.until(({ smooch }) => smooch.conversationsPayload && smooch.countMessage);
  const rows = smooch.conversationsPayload ?? [];
  expect(rows.slice(0, 3).map((row) => [row.hotel_name, row.last_message_body, row.unread_message_count])).toEqual([
    [config.brand, 'A new hotel has opened.', 1],
    ['Solvera Gardens', 'The garden is in bloom.', 1],
    ['Solvera Harbour', expect.stringContaining('Welcome'), 0],
  ]);
  const ids = rows.map(({ property_id }) => property_id);
  expect(new Set(ids).size).toBe(ids.length);
  expect(smooch.countMessage).toBe(2);
});

it('lists a room’s tablet the chats of hotels only, each with its own count', async () => {
  const chat = await openGuest();
  app.dispatch(metaInfoActions.mobileLaunchSuccess({ device_type: 'fixed_device' }));
  chat.answer(HARBOUR, GUEST, 'Your table is ready.');
  chat.answer(chatIdOf(), GUEST, 'A new hotel has opened.');
  for (const text of ['Good morning!', 'The garden is in bloom.']) chat.answer(chatIdOf(22), GUEST, text);
  app.dispatch(guestChatActions.requestFixedDeviceConversations());
  const { smooch } = await app.until(({ smooch }) => smooch.conversationsPayload && smooch.countMessage === 3);
  const counts = smooch.conversationsPayload?.map((row) => [row.property_id, row.unread_message_count]);
  expect(new Map(counts as [number, number][])).toEqual(new Map([12, 22].map((id, at) => [id, at + 1])));
});

it.each([
  ['the brand’s chat', getSmoochAppId(), { appId: config.smoochAppId }],
  ['the hotel’s', `${HARBOUR}-android`, { appId: HARBOUR, propertyId: 12 }],
  ['one that nobody knows', 'other', { appId: 'other' }],
  ['none', '', { appId: '' }],
])('finds %s by the id of the platform', async (_, windowId, place) => {
  await openGuest();
  expect(findChat(windowId)).toEqual(place);
});

it('asks once for two requests in the same moment, and ends the wait of a third', async () => {
  await openGuest();
  await app.until(({ smooch }) => !smooch.fetching);
  const asked = () => app.requests.filter(({ path }) => path.includes('smooch_app_tokens')).length;
  const before = asked();
  const held = app.holdBack('smooch_app_tokens');
  app.dispatch(guestChatActions.requestConversations({ refreshNearestProperties: true }));
  await held.asked();
  app.dispatch(guestChatActions.requestConversations());
  await held.letGo();
  await app.until(({ smooch }) => smooch.conversationsPayload && !smooch.fetching);
  app.dispatch(guestChatActions.requestConversations());
  await app.until(({ smooch }) => !smooch.fetching && !smooch.messageListFetching);
  expect(asked()).toBe(before + 1);
});

it('shows what the hotel writes, and counts it as read', async () => {
  const chat = await openGuest();
  await openChat();
  expect(texts()).toEqual([expect.stringContaining('Welcome')]);
  write('Is the pool open?');
  await settled();
  chat.answer(HARBOUR, GUEST, 'Until ten.');
  // The phone is called.
  app.dispatch(featureActions.handlePushNotificationRequest({ data: {} }));
  await app.until(() => texts().includes('Until ten.'));
  expect(texts().slice(-3, -1)).toEqual(['Until ten.', 'Is the pool open?']);
  await vi.waitFor(() => expect(chat.talkOf(HARBOUR, GUEST).unread).toBe(0));
});

it('tells on a room’s tablet of other chats than the one in sight', async () => {
  await openGuest();
  await openChat();
  app.dispatch(metaInfoActions.mobileLaunchSuccess({ device_type: 'fixed_device' }));
  for (const chat of [HARBOUR, chatIdOf(22)]) {
    const body = `About ${chat}: solvera://nodescreen?node_id=1242`;
    const data = { command: 'update_badge', title: 'Hotel', body, smooch_integration_id: chat };
    app.dispatch(featureActions.handlePushNotificationRequest({ data }));
  }
  const { metaInfo } = await app.until(({ metaInfo }) => metaInfo.pushDataNightTime?.length);
  expect(metaInfo.pushDataNightTime).toMatchObject([{ detail: `About ${chatIdOf(22)}: Roof pool` }]);
});

it('keeps what wasn’t sent, and sends it once when it is asked to', async () => {
  const chat = await openGuest();
  await openChat();
  app.backend.isOpen = false;
  const message = write('Two towels, please.');
  await settled();
  expect(threadIn(app.state().smooch).unsent).toMatchObject([{ text: 'Two towels, please.', status: 'failed' }]);

  app.backend.isOpen = true;
  app.dispatch(guestChatActions.sendGuestMessage(HARBOUR, message));
  app.dispatch(guestChatActions.sendGuestMessage(HARBOUR, message));
  await app.until(({ smooch }) => !threadIn(smooch).unsent.length);
  await aMoment();
  expect(chat.talkOf(HARBOUR, GUEST).messages.filter(({ role }) => role === 'appUser')).toHaveLength(1);
});

it('knows that a message arrived whose answer got lost, and sends the next ones in order', async () => {
  const chat = await openGuest();
  await openChat();
  const { fetch } = app.backend.hotel;
  app.backend.hotel.fetch = async (request) => {
    const answer = await fetch(request);
    if (request.method !== 'POST' || !request.url.endsWith('/messages')) return answer;
    app.backend.hotel.fetch = fetch;
    throw new TypeError('Failed to fetch');
  };
  const first = write('One');
  write('One');
  write('Two');
  await settled();
  app.dispatch(guestChatActions.sendGuestMessage(HARBOUR, first));
  await app.until(({ smooch }) => !threadIn(smooch).unsent.length);
  const sent = chat.talkOf(HARBOUR, GUEST).messages.filter(({ role }) => role === 'appUser');
  expect(sent.map(({ text }) => text)).toEqual(['One', 'One', 'Two']);
});

it('reads a long conversation back to its first message', async () => {
  const chat = await openGuest();
  for (let number = 1; number <= 120; number += 1) chat.ask(HARBOUR, GUEST, String(number));
  await openChat();
  expect(texts()).toHaveLength(50);
  expect(texts()[0]).toBe('120');
  while (!threadIn(app.state().smooch).hasOldest) {
    app.dispatch(guestChatActions.requestOlderMessages(HARBOUR));
    await app.until(({ smooch }) => !threadIn(smooch).isLoadingOlder);
  }
  expect(texts()).toHaveLength(121);
  expect(texts().at(-1)).toContain('Welcome');
});

it('fetches the key to a chat when the device has none', async () => {
  await openGuest();
  app.dispatch(guestChatActions.requestOpenChatWindow({ ...openChatData(), smoochJwtToken: '' }));
  await app.until(({ smooch }) => smooch.openThread);
  app.dispatch(guestChatActions.setChatWindowStatus('OPEN'));
  await app.until(({ smooch }) => threadIn(smooch).messages.length);
});

it('leaves nothing of a conversation at sign-out, and lets no late answer bring it back', async () => {
  await openGuest();
  await openChat();
  const held = app.holdBack('/messages');
  write('My passport number is 1234.');
  await held.asked();
  app.dispatch(accountActions.requestLogout());
  await app.until(({ account }) => !account.info);
  await held.letGo();
  expect(app.state().smooch.threads).toEqual({});
  expect(JSON.stringify(app.state())).not.toMatch(/passport number|Welcome to Solvera/);
  expect(JSON.stringify(localStorage)).not.toMatch(/passport number|Welcome to Solvera/);
});
