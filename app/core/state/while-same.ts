import type { Action } from 'redux';
import { call, put, race, take } from 'typed-redux-saga';
import type { RootState } from './root';
import { currentState } from './store';

type SubjectOf = (state: RootState) => unknown;

/** What began for nobody goes on when somebody comes: it may be what brings them. */
function* untilOther(subjectOf: SubjectOf) {
  let subject = subjectOf(currentState());
  while (true) {
    yield* take('*');
    const present = subjectOf(currentState());
    if (subject !== undefined && present !== subject) return true;
    subject = present;
  }
}

/**
 * An answer that comes late must not act for people, rooms or orders that aren't there any more: the worker ends as soon
 * as what it was asked for does.
 *
 *     const forSameOrder = whileSame(({ store }) => store.order?.id);
 *     onLatest(shopActions.requestPayment, forSameOrder(pay, shopActions.paymentFailure)),
 *
 * The failure, if one is named, ends the wait of whoever watches a slice that keeps its state meanwhile.
 */
export const whileSame =
  (subjectOf: SubjectOf) =>
  <Taken>(worker: (action: Taken) => Generator, fail?: (reason: string) => Action) =>
    function* run(action: Taken) {
      const { isGone } = yield* race({ done: call(worker, action), isGone: call(untilOther, subjectOf) });
      if (isGone && fail) yield* put(fail('Failed'));
    };

/** From one person to the next there is always a moment without one. */
export const forSameUser = whileSame(({ account }) => Boolean(account.token || account.info) || undefined);
export const forSameRoom = whileSame(({ pairingRoom }) => pairingRoom.info?.room?.room_id);
export const forSameHotel = whileSame(({ property }) => property.info?.id);
