/*
 * Sends push notifications through the app's real store and checks what the commands ask for in
 * return. A test first calls open, which prepares the app and then replaces the store's dispatch
 * by a recorder. The function it returns still holds the real dispatch, so a notification gets in,
 * while the actions that follow from it end in `asked` and the navigation in `moves`. Nothing
 * asked for is carried out, so the store doesn't change between pushes.
 */
import { metaInfoActions } from '#/core/meta-info-slice';
import { guest, openApp, staff } from '#/core/testing';
import { propertyActions } from '#/property/property-slice';
import { pushActions } from './push-slice';

/**
 * Hoisted for the mock's factory, which keeps hold of this very array: it is emptied by its
 * length, never replaced.
 */
const moves = vi.hoisted(() => [] as unknown[][]);
vi.mock('#/navigation/navigation-service', async (original) => {
  const record =
    (name: string) =>
    (...details: unknown[]) =>
      void moves.push([name, ...details]);
  // These functions record their name and arguments; the rest of the module stays real.
  const names = ['navigate', 'deepNavigate', 'deepReplace', 'navigateToAuth', 'goBack', 'openMyRequest'];
  return { ...(await original<object>()), ...Object.fromEntries(names.map((name) => [name, record(name)])) };
});

let app: ReturnType<typeof openApp>;
let asked: { type: string }[];

/**
 * Signing in and setting the hotel have to reach the store, so they come before the recorder.
 * Without a person nobody is signed in and there is no hotel.
 */
async function open(person?: typeof guest | typeof staff, deviceType?: 'fixed_device') {
  app = openApp();
  await app.started();
  if (person) await app.signIn(person);
  if (person) app.dispatch(propertyActions.setPropertyData({ info: { id: 12 } }));
  if (deviceType) app.dispatch(metaInfoActions.mobileLaunchSuccess({ device_type: deviceType }));
  // Starting and signing in may have navigated already.
  moves.length = 0;
  asked = [];
  // Taken before the spy is set; afterwards it would be the recorder, and no notification would
  // arrive.
  const { dispatch } = app.store;
  // What the commands ask for is what is looked at: nobody carries it out.
  vi.spyOn(app.store, 'dispatch').mockImplementation((action) => {
    asked.push(action);
    return action;
  });
  // The fields are the notification's data, and `isOpened` says that the guest tapped it. The
  // title “Hotel” comes back below as the header of a chat.
  return (data: Record<string, unknown>, isOpened = false) =>
    dispatch(pushActions.handlePushNotificationRequest({ title: 'Hotel', body: '', data, user_interaction: isOpened }));
}

afterEach(() => {
  vi.restoreAllMocks();
  app.close();
});

type Asked = [type: string, fields?: object];
/**
 * Number and order of the actions must match exactly; of their fields, just the ones named are
 * compared.
 */
const expectAsked = (expected: Asked[]) =>
  expect(asked).toEqual(expected.map(([type, fields]) => expect.objectContaining({ ...fields, type })));

it('does on a guest’s phone what each command says, and nothing for what is none', async () => {
  const push = await open(guest);
  // A case without moves expects none. Sizes arrive as texts: “3” becomes 3, while “many” is no
  // number and becomes 0. A `message_action` serves when there is no command, but not when the
  // command is an object. “toString” is a name that plain objects inherit, so a careless lookup
  // would take it for a command.
  const cases: [data: object, asked: Asked[], moves?: unknown[][]][] = [
    [{ command: 'update_badge' }, [['REQUEST_CONVERSATIONS']]],
    [{ command: 'new_fulfillment' }, [['REQUEST_MY_HISTORY']], [['openMyRequest', undefined]]],
    [
      { command: 'unread_fulfillments_counter', size: '3' },
      [['SET_UNREAD_NUMBERS', { unreadNumbers: { unreadFulfillments: 3 } }]],
    ],
    [{ command: 'live_chat', size: 'many' }, [['SET_UNREAD_NUMBERS', { unreadNumbers: { unreadLiveChats: 0 } }]]],
    [{ command: 'check_in' }, [['AUTO_PAIR_REQUEST']]],
    [{ command: 'check_out' }, [['UNPAIR_ROOM_REQUEST']]],
    [{ command: 'checked_in_update' }, [['CHECKIN_UPDATE', { roomUpdate: 'roomGotUpdated' }]]],
    [{ command: 'account_deleted' }, [['REQUEST_LOGOUT']]],
    [{ command: 'profile_updated' }, [['REQUEST_USER_PROFILE']]],
    [{ command: 'device_add' }, [['REQUEST_RESTART_APP']]],
    [{ command: 'pairing_info', status: 'UNPAIRED' }, [['UNPAIR_ROOM_REQUEST']], [['deepReplace', 'MainLobby']]],
    [
      { message_action: 'popup_text', chat_message_id: '7', promotion_message_id: '8' },
      [['POPUP_MESSAGE_REQUEST', { popupMessageRequestAction: { promotionMessageId: '8' } }]],
    ],
    // Nobody is taken out of their account.
    [{ command: 'sign_up_successful', registered_token: 'abc' }, [['SET_AUTO_LOGIN_TIME_STAMP']]],
    // A tablet’s, staff’s, and no commands at all.
    [{ command: 'locate_device' }, []],
    [{ command: 'new_message', chat_room_id: 501 }, []],
    [{ command: 'toString' }, []],
    [{ command: { odd: true }, message_action: 'popup_text' }, []],
  ];
  for (const [data, expected, ways = []] of cases) {
    // Both records are emptied in place, so that a case sees nothing of the one before.
    asked.length = 0;
    moves.length = 0;
    push(data as Record<string, unknown>);
    expectAsked(expected);
    expect(moves).toEqual(ways);
  }
});

// Eight notifications lead to five actions: the device information asks for two, and the last
// three for none, the first of them because it has no body.
it('starts a room’s tablet anew for the next guest, locks it, and shows what people are to read', async () => {
  const push = await open(undefined, 'fixed_device');
  push({ command: 'check_out' });
  push({ command: 'locate_device' });
  push({ command: 'device_information', title: 'Good evening', body: 'The bar is open' });
  push({ title: 'Good evening', body: 'The pool is open' });
  push({ title: 'Nothing to read' });
  // Nobody is signed in.
  push({ command: 'new_fulfillment' });
  // Leads to the membership screen for somebody signed in, as the last test shows; here no move
  // may follow.
  push({ command: 'membership_payment', status: 'success' });
  expectAsked([
    ['REQUEST_RESTART_APP', { requestRestartAppAction: { status: 'check_out' } }],
    ['IS_LOCK_DEVICE', { lockDevice: true }],
    ['FIXED_DEVICE_STATUS_REQUEST'],
    ['SET_PUSH_NOTIFICATION_IN_APP', { pushNotificationMessage: expect.objectContaining({ title: 'Good evening' }) }],
    ['SET_PUSH_NOTIFICATION_IN_APP'],
  ]);
  expect(moves).toEqual([]);
  // Two messages with the same title still need ids of their own, since the banner's queue removes
  // a message by its id and uses it as the key. Actions without a message give an empty list,
  // which flatMap drops.
  const ids = asked.flatMap((action) => (Object(action).pushNotificationMessage?.id as number | undefined) ?? []);
  expect(new Set(ids).size).toBe(2);
});

it('signs in once for a sign-up that is told twice, and only where somebody waits for it', async () => {
  // No person, so this is a device where somebody may be waiting to be signed in.
  const push = await open();
  push({ command: 'sign_up_successful', registered_token: 'abc' });
  expectAsked([
    ['SET_AUTO_LOGIN_TIME_STAMP', { timestamp: { registeredToken: 'abc', timeStamp: expect.any(Number) } }],
    ['REQUEST_AUTO_LOGIN', { autoLoginAction: { registeredToken: 'abc' } }],
  ]);
  // The recorder kept the first time stamp from the store, so a state that holds one is supplied,
  // in whole seconds as of now.
  vi.spyOn(app.store, 'getState').mockReturnValue({
    ...app.state(),
    account: { ...app.state().account, autoLoginTimeStamp: { timeStamp: Math.floor(Date.now() / 1000) } },
  });
  asked.length = 0;
  push({ command: 'sign_up_successful', registered_token: 'abc' });
  push({ command: 'email_verified' });
  // The repeated sign-up renews the stamp but asks for no second login, and the verified email
  // asks for nothing.
  expectAsked([['SET_AUTO_LOGIN_TIME_STAMP']]);
});

it('leads where a tapped message belongs', async () => {
  const push = await open(staff);
  // The command may also lie one level deeper, under `data`; the room's id arrives as a text and
  // leaves as the number 501.
  push({ data: { command: 'new_message', chat_room_id: '501' } }, true);
  push({ command: 'reset_password' }, true);
  push({ command: 'membership_payment', status: 'success' }, true);
  // While its command still waits for the room.
  const chat = { smooch_user_id: 'a', smooch_integration_id: 'b', smooch_user_jwt: 'c' };
  // Leads to the lobby and opens the chat from the three fields, with the integration's id as the
  // app's id.
  push({ command: 'pairing_info', status: 'PAIRED', ...chat }, true);
  expect(moves).toEqual([
    ['navigate', 'ChatWindow', { itemId: 501 }],
    ['navigateToAuth', 'SendEmail', { title: 'FORGOT_PASSWORD' }],
    ['navigate', 'MembershipPayment', { membershipPaymentStatus: 'success' }, expect.any(String)],
    ['deepNavigate', 'MainLobby'],
  ]);
  const openChatWindowAction = expect.objectContaining({ smoochAppId: 'b', smoochConversationHeader: 'Hotel' });
  // Looks at the last action alone, since the taps before may have asked for others.
  expect(asked.at(-1)).toMatchObject({ type: 'REQUEST_OPEN_CHAT_WINDOW', openChatWindowAction });

  push({ command: 'chat_assignment' }, true);
  // This move comes some time after the push has returned, so the check is repeated until it
  // holds.
  await vi.waitFor(() =>
    expect(moves.at(-1)).toEqual(['navigate', 'OpenWebView', expect.objectContaining({ title: 'Live Chat' })]),
  );
});
