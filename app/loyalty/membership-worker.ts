/*
 * Talks to the backend for the membership fee and for members' visits, and puts each outcome into
 * the membership state. Paying takes two steps: preparePayment obtains a job and stores it, then
 * followPayment reads that job back from the state and polls until there is a page to pay on.
 * Scanning works likewise: findMember stores the member, and recordVisit later takes the name from
 * there. Every handler runs inside forSameUser and turns what it catches into a failure action.
 */
import { call, put } from 'typed-redux-saga';
import type { AccountInfo } from '#/account/account-records';
import { callBackend } from '#/core/backend/backend';
import { record } from '#/core/backend/expected';
import { adviceFor } from '#/core/backend/failure-reason';
import { messageOf } from '#/core/backend/response-check';
import { GET, POST } from '#/core/backend/rest-client';
import { startTimeOutFunction, stopTimeOutFunction } from '#/core/retry-timers';
import type { Action } from '#/core/state/slice';
import { currentState, getStore } from '#/core/state/store';
import { forSameUser } from '#/core/state/while-same';
import { defineWorker, onEvery, onLatest } from '#/core/state/worker';
import { isOwnOrigin } from '#/core/utils/web-addresses';
import { translate } from '#/i18n/translate';
import { showAlert } from '#/platform/touch/alert';
import { membershipActions, type PaymentJob, type PaymentPage } from './membership-slice';

const POLL_EVERY = 3000;
/**
 * Counts requests, not repeats: the fifth "fetching" answer ends the payment, after four waits of
 * 3000 ms.
 */
const MOST_POLLS = 5;
const TIMER = 'requestPayPlusPaymentStatus';

function* preparePayment() {
  try {
    // Without a membership the token goes out blank and the request is still made, so it is the
    // backend that refuses.
    const fields = {
      invited_token: currentState().account.info?.membership?.invited_token ?? '',
      payment_type: 'membership_fee',
    };
    const job = yield* callBackend('v5/payments/payplus_payment_link', POST, fields, record<PaymentJob>('job_id'));
    yield* put(membershipActions.payPlusPaymentSuccess(job));
    // Has to follow the success action: followPayment takes job_id from the state that action
    // fills, and gives up if there is none.
    yield* put(membershipActions.requestPayPlusPaymentStatus());
  } catch (error) {
    yield* put(membershipActions.payPlusPaymentFailure(messageOf(error)));
  }
}

/** Guests type their card there: nobody may read it on its way. */
const isPage = ({ payment_link = '' }: PaymentPage) => /^https:\/\//i.test(payment_link) || isOwnOrigin(payment_link);

/** Asks once whether the page to pay on is ready, and again a little later. */
function* followPayment({ payPlusPaymentStatusAction }: Action<typeof membershipActions.requestPayPlusPaymentStatus>) {
  // The first request carries no counter, so this is round 1. The timer is handed the finished
  // round, and a counter of 4 makes this round 5, the last one.
  const round = (payPlusPaymentStatusAction?.counter ?? 0) + 1;
  try {
    const { job_id } = currentState().membership.payPlusPaymentPayload ?? {};
    // Whoever asked for it has signed out.
    if (!job_id) throw new Error('');
    const answer = yield* callBackend(
      'v5/payments/payplus_payment_link_status',
      GET,
      { job_id },
      record<PaymentPage & { status: string }>('status'),
    );
    if (answer.status === 'fetching') {
      // Checked before another timer starts. The error lands in the catch below, which clears the
      // timer and stores this text as the reason.
      if (round >= MOST_POLLS) throw new Error(translate('WE_ARE_SORRY_BUT_SOMETHING'));
      startTimeOutFunction(TIMER, POLL_EVERY, round);
    } else {
      // Only "finish" together with an acceptable link counts as ready. An unknown status fails at
      // once and is not polled again.
      if (answer.status !== 'finish' || !isPage(answer)) throw new Error('');
      stopTimeOutFunction(TIMER);
      yield* put(membershipActions.payPlusPaymentStatusSuccess(answer));
    }
  } catch (error) {
    stopTimeOutFunction(TIMER);
    yield* put(membershipActions.payPlusPaymentStatusFailure(messageOf(error)));
  }
}

function* findMember({ membershipScannerAction }: Action<typeof membershipActions.requestMembershipScanner>) {
  try {
    // This is the code as read from the card. The visit is later recorded under the id of the
    // account that comes back.
    const fields = { membership_id: membershipScannerAction.membershipId };
    const member = yield* callBackend('v4/brands/membership', GET, fields, record<AccountInfo>('id'));
    yield* put(membershipActions.membershipScannerSuccess(member));
  } catch (error) {
    // The scanner screen compares this text with the translated offline message, so a change in
    // what adviceFor yields also changes which alert staff see.
    yield* put(membershipActions.membershipScannerFailure(adviceFor(error)));
  }
}

type VisitAction = Action<typeof membershipActions.requestMembershipTracking>;

/**
 * The button sends the very same action again, so the note and the member's id survive the retry.
 * It runs outside the worker, which is why it goes through the store. With no name known, the
 * title is the general alert one.
 */
const offerAgain = (name: string, visit: VisitAction) =>
  showAlert(name || translate('ALERT'), translate('VISIT_NOT_RECORDED'), [
    { text: translate('CANCEL'), style: 'cancel' },
    { text: translate('RETRY'), onPress: () => getStore()?.dispatch(visit) },
  ]);

/** By then staff may look at the next member: they learn whose visit it was, and the note isn't lost. */
function* recordVisit(action: VisitAction) {
  const { membershipId = '', note = '' } = action.membershipTrackingAction;
  // Read before the request goes out: by the time it fails, the scanner may have cleared this
  // payload or filled it with someone else.
  const { first_name, last_name } = currentState().membership.membershipScannerPayload ?? {};
  const name = [first_name, last_name].filter(Boolean).join(' ');
  try {
    const fields = { user_id: membershipId, notes: note };
    const answer = yield* callBackend('v4/brands/membership_tracking', POST, fields);
    yield* put(membershipActions.membershipTrackingSuccess(answer));
  } catch (error) {
    // The failure is stored before the alert opens, so a retry starts from a visit that has
    // already ended.
    yield* put(membershipActions.membershipTrackingFailure(messageOf(error)));
    yield* call(offerAgain, name, action);
  }
}

export const membershipWorker = defineWorker(
  onLatest(membershipActions.requestPayPlusPayment, forSameUser(preparePayment)),
  onLatest(membershipActions.requestPayPlusPaymentStatus, forSameUser(followPayment)),
  onLatest(membershipActions.requestMembershipScanner, forSameUser(findMember)),
  // The next member's visit must not end the one that is being recorded.
  onEvery(membershipActions.requestMembershipTracking, forSameUser(recordVisit)),
);
