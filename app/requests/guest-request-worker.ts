/*
 * Answers the slice's request actions by talking to the hotel's backend, with each saga wrapped in
 * forSameUser. The two membership sagas stand here in full: they put the reply back as a success
 * action, and their catch blocks turn an error into a failure action for the reducer.
 */
import { call, put } from 'typed-redux-saga';
import { callBackend } from '#/core/backend/backend';
import { record } from '#/core/backend/expected';
import { isRefusal, messageOf } from '#/core/backend/response-check';
import { GET, POST } from '#/core/backend/rest-client';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { forSameUser } from '#/core/state/while-same';
import { defineWorker, onEvery, onFirst, onLatest } from '#/core/state/worker';
import { sendPhoto, sendPhotosAgain } from './asking/send-photos';
import { findUnanswered, sendRequest } from './asking/send-request';
import { guestRequestActions, type MembershipOptions } from './guest-request-slice';

function* loadMembershipOptions() {
  try {
    const options = yield* callBackend('v5/memberships/membership_options', GET, {}, record<MembershipOptions>());
    yield* put(guestRequestActions.membershipOptionsSuccess(options));
  } catch (error) {
    yield* put(guestRequestActions.membershipOptionsFailure(messageOf(error)));
  }
}

function* applyForMembership({ membershipAction: request }: Action<typeof guestRequestActions.requestMembership>) {
  // Taken before anything is sent, so that it is no later than the moment the application leaves.
  const since = Date.now();
  try {
    // Read before the first yield, because the form's object in the state may be replaced or set
    // to null while findUnanswered runs.
    const application = { user: currentState().guestRequest.membershipObject };
    const arrived = yield* call(findUnanswered, request);
    // A reply that findUnanswered brings is used as it is, and nothing is posted.
    const reply = arrived ?? (yield* callBackend('v5/memberships', POST, application, record()));
    yield* put(guestRequestActions.membershipSuccess(reply));
  } catch (error) {
    // A refusal is an answer, so nothing stays open. After another error the reducer keeps the
    // request with this time as unanswered.
    yield* put(guestRequestActions.membershipFailure(messageOf(error), isRefusal(error) ? undefined : since));
  }
}

export const guestRequestWorker = defineWorker(
  onEvery(guestRequestActions.requestFulfillmentNodeExecute, forSameUser(sendRequest)),
  onEvery(guestRequestActions.requestAddPhotos, forSameUser(sendPhoto)),
  onEvery(guestRequestActions.requestAddPhotosAsync, forSameUser(sendPhotosAgain)),
  onLatest(guestRequestActions.requestMembershipOptions, forSameUser(loadMembershipOptions)),
  onFirst(guestRequestActions.requestMembership, forSameUser(applyForMembership)),
);
