/*
 * Drives the whole app against a test backend to check that requests, pictures and membership
 * applications arrive once, even when buttons are pressed twice or answers get lost. Each test
 * starts with a signed-in guest and a loaded property, dispatches actions, waits for the state to
 * settle, and then looks at the history or at the recorded calls. Troubles are switched on for a
 * path and must be ended before the attempt that should succeed.
 */
import { accountActions } from '#/account/account-slice';
import { guest, openApp } from '#/core/testing';
import { propertyActions } from '#/property/property-slice';
import { type GuestRequest, guestRequestActions } from '../guest-request-slice';

let app: ReturnType<typeof openApp>;
// The steps build on each other: the app has to be running before the guest signs in, and a
// request needs the guest's token before it can be sent.
beforeEach(async () => {
  app = openApp();
  await app.started();
  await app.signIn();
  app.dispatch(propertyActions.propertyGetAllDataRequest({ id: 12 }));
  await app.until(({ property }) => property.info);
});
afterEach(() => app.close());

/**
 * Each call makes a new object URL, so two pictures differ in their path even with equal content.
 * The path is what an upload is recognised by.
 */
const picture = (content: string, type = 'image/jpeg') => ({
  path: URL.createObjectURL(new Blob([content], { type })),
  mime: type,
});

/**
 * Every call gives an equal but separate request. Titles run parallel to the photos, one for each.
 */
const towels = (photos: GuestRequest['photos'] = []): GuestRequest => ({
  node: {
    id: 1300,
    tag: '',
    node_type: 'fulfillment',
    title: 'Bath towels',
    data: { fulfillment_type: 'towels' },
  },
  body: 'How many: 3\n',
  room_number: '101',
  location_id: null,
  autoReminder: [],
  addToGuestProfile: null,
  sendNodeIdOptions: { id: 1300, type: null, selection_options: [] },
  staff_id: 0,
  photos,
  title: photos.map(() => 'Show us'),
});

const send = (request = towels()) => app.dispatch(guestRequestActions.requestFulfillmentNodeExecute(request));

/** Waits until nothing is on its way any more. */
const settled = () =>
  app.until(
    ({ guestRequest: { fulfillmentNodeExecuteFetching, addPhotosFetching, addPhotosLoadingFetching } }) =>
      !(fulfillmentNodeExecuteFetching || addPhotosFetching || addPhotosLoadingFetching),
  );

/**
 * Loads the history anew and keeps just the orders for bath towels, so whatever else the guest has
 * ordered doesn't disturb the counts.
 */
async function inHistory() {
  app.dispatch(accountActions.requestMyHistory());
  const { account } = await app.until((state) => !state.account.myHistoryFetching);
  return (account.myHistoryPayload?.orderHistoriesPayload ?? []).filter(
    ({ fulfillment_type }) => fulfillment_type?.title === 'Bath towels',
  );
}

it('brings a request and its pictures to the hotel, and two presses bring it once', async () => {
  const request = towels([picture('one'), picture('two')]);
  send(request);
  // The clone is equal in content but another object, so this passes only if twins are found by
  // comparing what they hold.
  send(structuredClone(request));
  const { guestRequest } = await settled();
  expect(guestRequest.failedPhotos).toEqual([]);
  const [arrived, ...others] = await inHistory();
  expect(others).toEqual([]);
  expect(arrived).toMatchObject({
    status: 'received',
    data: { note: 'How many: 3\n' },
    details: { room_number: '101' },
  });
  // The photos are fetched back by their addresses, to prove content and order and not just their
  // number.
  const urls = arrived?.details?.photos?.map(({ url }) => url ?? '') ?? [];
  const contents = urls.map(async (url) => (await app.backend.hotel.fetch(new Request(url))).text());
  expect(await Promise.all(contents)).toEqual(['one', 'two']);
});

it.each(['lost', 'cut', 'page'] as const)('sends nothing twice when the answer to a request is %s', async (trouble) => {
  // Just the timeouts are faked, so that a minute of waiting can be skipped while other work runs
  // normally.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  app.backend.hotel.troubles.make(trouble, '/fulfillments');
  send();
  if (trouble === 'lost') {
    // The call has to be on its way before the clock moves; otherwise the minute would pass with
    // nothing waiting for an answer.
    await vi.waitFor(() => expect(app.requests.at(-1)?.path).toContain('/fulfillments?'));
    await vi.advanceTimersByTimeAsync(60_000);
  }
  vi.useRealTimers();
  await app.until(({ guestRequest }) => guestRequest.fulfillmentNodeExecuteError);

  app.backend.hotel.troubles.end();
  // The second attempt finds the first one in the history and takes over its id, so a single order
  // is there at the end.
  send();
  const { guestRequest } = await settled();
  const [arrived, ...others] = await inHistory();
  expect(guestRequest.fulfillmentNodeExecutePayload).toEqual({ fulfillment_id: arrived?.id });
  expect(others).toEqual([]);
});

it('sends a request again that never left, and the same wish once more after it was shown', async () => {
  app.backend.isOpen = false;
  send();
  const { guestRequest } = await app.until((state) => state.guestRequest.fulfillmentNodeExecuteError);
  expect(guestRequest.fulfillmentNodeExecuteFetching).toBe(false);
  app.backend.isOpen = true;
  send();
  await settled();
  expect(await inHistory()).toHaveLength(1);
  // Once the outcome has been shown, an equal request counts as a new wish, and the history grows
  // from one to two.
  app.dispatch(guestRequestActions.requestShown());
  send();
  await settled();
  expect(await inHistory()).toHaveLength(2);
});

it('tells which pictures the hotel refused, and sends only these again', async () => {
  const request = towels([picture('one'), picture('two', 'text/plain'), picture('three')]);
  send(request);
  const { failedPhotos = [] } = (await settled()).guestRequest;
  // The plain text is refused, and the picture after it still goes through.
  expect(failedPhotos.map(({ photos }) => photos)).toEqual([request.photos[1]]);

  // The card was closed meanwhile, and the form sends the same once more.
  send(structuredClone(request));
  await settled();
  // The second sending leaves out the two pictures that have arrived, so the refused one is alone
  // in the list again.
  const [photo] = (await settled()).guestRequest.failedPhotos ?? [];
  if (photo) app.dispatch(guestRequestActions.requestAddPhotos(photo));
  await settled();
  const [arrived, ...others] = await inHistory();
  expect(others).toEqual([]);
  expect(arrived?.details?.photos).toHaveLength(2);
  // Three uploads at first, one when the form is sent again, and one when the picture is sent by
  // itself: 3 + 1 + 1 = 5. The two accepted ones went once each.
  expect(app.requests.filter(({ path }) => path.includes('upload_photo'))).toHaveLength(5);
});

it('asks for a picture again whose answer got lost before it sends it again', async () => {
  app.backend.hotel.troubles.make('cut', '/upload_photo');
  // The upload reaches the hotel but its answer is cut off, so the app counts the picture as
  // failed.
  send(towels([picture('one')]));
  const { failedPhotos = [] } = (await settled()).guestRequest;
  app.backend.hotel.troubles.end();
  app.dispatch(guestRequestActions.requestAddPhotosAsync(failedPhotos));
  expect((await settled()).guestRequest.failedPhotos).toEqual([]);
  // One photo and not two: the second attempt saw it in the history and uploaded nothing.
  expect((await inHistory())[0]?.details?.photos).toHaveLength(1);
});

it('applies for a membership with what the form has gathered, once for two presses', async () => {
  app.dispatch(guestRequestActions.keepMembershipObject({ email: guest.email, ref_members: [] }));
  // Both are dispatched without waiting in between, so the second comes while the first is under
  // way.
  for (const _ of [1, 2]) app.dispatch(guestRequestActions.requestMembership(towels()));
  const { guestRequest } = await app.until((state) => state.guestRequest.membershipFetching === false);
  expect(guestRequest).toMatchObject({ membershipPayload: { status: 'pending' }, membershipError: null });
  const [sent, ...others] = app.requests.filter(({ path }) => path.endsWith('/v5/memberships'));
  expect(others).toEqual([]);
  // The title was never gathered and is sent as null.
  expect(JSON.parse(sent?.body ?? '').user).toMatchObject({ email: guest.email, title: null });
});

it('applies once for a membership when the answer got lost', async () => {
  const { data, ...node } = towels().node ?? { id: 0, tag: '', node_type: '' };
  // Same wish, but with the type that marks a node as a membership.
  const wish = { ...towels(), node: { ...node, data: { ...data, fulfillment_type: 'membership' } } };
  const apply = async () => {
    app.dispatch(guestRequestActions.requestMembership(wish));
    return (await app.until((state) => state.guestRequest.membershipFetching === false)).guestRequest;
  };
  app.dispatch(guestRequestActions.keepMembershipObject({ email: guest.email }));
  app.backend.hotel.troubles.make('cut', '/v5/memberships');
  expect((await apply()).membershipError).toBeTruthy();
  app.backend.hotel.troubles.end();
  expect(await apply()).toMatchObject({ membershipPayload: expect.anything(), membershipError: null });
  // The second attempt ends well without another call, so the application must have been
  // recognised as received.
  expect(app.requests.filter(({ path }) => path.endsWith('/v5/memberships'))).toHaveLength(1);
});
