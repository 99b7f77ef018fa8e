/*
 * Checks that a pop-up message is shown and holds back the dock clock, and that it is given up
 * when it has no id or pairing never finishes. Each case starts from an app that has finished its
 * launch.
 */
import { accountActions } from '#/account/account-slice';
import { metaInfoActions } from '#/core/meta-info-slice';
import { featureActions } from '#/core/state/feature-actions';
import { openApp } from '#/core/testing';
import { people } from '../../../sandbox/data/people';

let app: ReturnType<typeof openApp>;
beforeEach(async () => {
  app = openApp();
  await app.started();
});
afterEach(() => {
  vi.useRealTimers();
  app.close();
});

/** On a signed-in guest's device whose pairing never ends. */
function pairInVain() {
  const { hotel } = app.backend;
  const answer = hotel.fetch;
  // The request for auto pairing gets a promise that never settles; all others still reach the
  // hotel's own answer.
  hotel.fetch = (request) => (request.url.includes('auto_pair') ? new Promise(() => {}) : answer(request));
  app.dispatch(accountActions.refreshUserTokenSuccess(hotel.sessions.issue(people[0])));
  app.dispatch(featureActions.autoPairRequest());
}

it.each([
  ['is shown, and no clock covers it', { messageId: 7, promotionMessageId: 8 }, '7', () => {}],
  ['that nobody can name leaves the clock alone', {}, undefined, () => {}],
  ['is given up when the room is not found in time', { messageId: 7 }, undefined, pairInVain],
])('a pop-up message %s', async (_case, which, shown, prepare) => {
  // Only the timeouts are faked, so promises and the clock time go on as usual.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] });
  prepare();
  app.dispatch(metaInfoActions.popupMessageRequest(which));
  // Moves time on in steps of 500 ms, letting pending promises run in between, until the worker
  // has either found the message or given up.
  while (app.state().metaInfo.popupMessageFetching) await vi.advanceTimersByTimeAsync(500);
  const { metaInfo } = app.state();
  expect(metaInfo.popupMessagePayload?.id).toBe(shown);
  expect(metaInfo.disableDockClock).toBe(Boolean(shown));
});
