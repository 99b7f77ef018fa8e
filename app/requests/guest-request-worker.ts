import { put } from 'typed-redux-saga';
import { callBackend } from '#/core/backend';
import { record } from '#/core/expected';
import { messageOf } from '#/core/response-check';
import { GET } from '#/core/rest-client';
import { forSameUser } from '#/core/while-same';
import { defineWorker, onLatest } from '#/core/worker';
import { guestRequestActions, type MembershipOptions } from './guest-request-slice';

function* loadMembershipOptions() {
  try {
    const options = yield* callBackend('v5/memberships/membership_options', GET, {}, record<MembershipOptions>());
    yield* put(guestRequestActions.membershipOptionsSuccess(options));
  } catch (error) {
    yield* put(guestRequestActions.membershipOptionsFailure(messageOf(error)));
  }
}

export const guestRequestWorker = defineWorker(
  onLatest(guestRequestActions.requestMembershipOptions, forSameUser(loadMembershipOptions)),
);
