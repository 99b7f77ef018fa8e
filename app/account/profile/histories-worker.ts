/*
 * Loads what a guest has ordered, in two ways: for the present hotel together with the pending
 * carts, or across hotels. Both sagas refresh the token first and only then build their queries,
 * as the query takes whatever token is there. Results and error messages go to the store as
 * actions. Lists come in pages of ten.
 */
import { all, call, put } from 'typed-redux-saga';
import { accountActions } from '#/account/account-slice';
import { callRestApi } from '#/core/backend/backend';
import { list, record } from '#/core/backend/expected';
import { messageOf } from '#/core/backend/response-check';
import { GET } from '#/core/backend/rest-client';
import { callRefreshToken, getUserToken } from '#/core/backend/user-token';
import { config } from '#/core/config';
import { isCurrentlyPaired } from '#/core/pairing-state';
import type { Action } from '#/core/state/slice';
import { currentState } from '#/core/state/store';
import { existLanguage } from '#/i18n/exist-language';
import { hotelPath } from '#/property/hotel-path';
import type { PendingCarts, RequestRecord } from '#/requests/request-records';

const PER_PAGE = 10;

/** A paired room knows its hotel; anybody else asks the hotel that is open. */
function historyPaths() {
  if (isCurrentlyPaired()) return { carts: 'v4/pending_carts', orders: 'v4/fulfillments/order_histories' };
  const hotel = hotelPath();
  // Inside requestMyHistory this is caught and becomes the failure's message. Other callers of
  // loadRequests have to catch it themselves.
  if (!hotel) throw new Error('no hotel is open');
  return {
    carts: `${hotel}/store_shopping_carts/pending_carts`,
    orders: `${hotel}/fulfillments/order_histories`,
  };
}

/**
 * A function and not a constant, so that the token and the language are read for each request; a
 * stored query would keep a token from before the refresh.
 */
const guestQuery = () => ({ access_token: getUserToken(), language: existLanguage() });

/** A page of what the guest has asked for where they are, the newest first. */
export function* loadRequests(page: number) {
  // Doesn't refresh the token, so whoever calls this has to have done so.
  const query = { ...guestQuery(), page, per_page: PER_PAGE };
  return yield* callRestApi(historyPaths().orders, GET, query, list<RequestRecord>());
}

function* loadPendingCarts() {
  return yield* callRestApi(historyPaths().carts, GET, guestQuery(), record<PendingCarts>());
}

/** The same with what still lies in the basket. */
export function* requestMyHistory({ myHistoryAction }: Action<typeof accountActions.requestMyHistory>) {
  try {
    // Pages count from 1, which is also where a request without a page starts.
    const currentPage = myHistoryAction?.page ?? 1;
    // Done once ahead of both requests, which then share the fresh token.
    yield* call(callRefreshToken);
    // Both requests run at the same time. If one fails the other is cancelled and the catch takes
    // over, so the store doesn't get carts without orders or the reverse.
    const { pendingHistoriesPayload, orderHistoriesPayload } = yield* all({
      pendingHistoriesPayload: call(loadPendingCarts),
      orderHistoriesPayload: call(loadRequests, currentPage),
    });
    yield* put(accountActions.myHistorySuccess({ pendingHistoriesPayload, orderHistoriesPayload, currentPage }));
  } catch (error) {
    yield* put(accountActions.myHistoryFailure(messageOf(error)));
  }
}

/** The same across hotels; for staff, of the member whose card they have scanned. */
export function* requestUserHistories({ userHistoriesAction }: Action<typeof accountActions.requestUserHistories>) {
  try {
    yield* call(callRefreshToken);
    // Without a scanned card the id is undefined, and the request names no other member.
    const { membershipScannerPayload } = currentState().membership;
    const query = {
      access_token: getUserToken(),
      brand_id: config.brandId,
      language: existLanguage(),
      page: userHistoriesAction,
      per_page: PER_PAGE,
      user_id: membershipScannerPayload?.id,
    };
    const page = yield* callRestApi('v4/fulfillments/user_histories', GET, query, list<RequestRecord>());
    yield* put(accountActions.userHistoriesSuccess(page));
  } catch (error) {
    yield* put(accountActions.userHistoriesFailure(messageOf(error)));
  }
}
