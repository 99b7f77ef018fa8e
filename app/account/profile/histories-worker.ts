import { all, call, put } from 'typed-redux-saga';
import type { PendingCarts } from '#/account/account-records';
import { accountActions } from '#/account/account-slice';
import { callRestApi } from '#/core/backend';
import { config } from '#/core/config';
import { list, record } from '#/core/expected';
import { isCurrentlyPaired } from '#/core/pairing-state';
import { messageOf } from '#/core/response-check';
import { GET } from '#/core/rest-client';
import type { Action } from '#/core/slice';
import { currentState } from '#/core/store';
import { callRefreshToken, getUserToken } from '#/core/user-token';
import { existLanguage } from '#/i18n/exist-language';
import type { OrderRecord } from './order-record';

const PER_PAGE = 10;

/** A paired room knows its hotel; anybody else asks the hotel that is open. */
function historyPaths() {
  if (isCurrentlyPaired()) return { carts: 'v4/pending_carts', orders: 'v4/fulfillments/order_histories' };
  const { actions } = currentState().property.info ?? {};
  if (!actions) throw new Error('no hotel is open');
  const [company, brand, property] = [actions.company_id, actions.brand_id, actions.property_id].map((id) =>
    encodeURIComponent(id ?? ''),
  );
  const hotel = `v4/companies/${company}/brands/${brand}/properties/${property}`;
  return {
    carts: `${hotel}/store_shopping_carts/pending_carts`,
    orders: `${hotel}/fulfillments/order_histories`,
  };
}

/** What the guest has asked for where they are, and what still lies in the basket. */
export function* requestMyHistory({ myHistoryAction }: Action<typeof accountActions.requestMyHistory>) {
  try {
    const currentPage = myHistoryAction?.page ?? 1;
    yield* call(callRefreshToken);
    const { carts, orders } = historyPaths();
    const query = { access_token: getUserToken(), language: existLanguage() };
    const { pendingHistoriesPayload, orderHistoriesPayload } = yield* all({
      pendingHistoriesPayload: call(callRestApi<PendingCarts>, carts, GET, query, record<PendingCarts>()),
      orderHistoriesPayload: call(
        callRestApi<OrderRecord[]>,
        orders,
        GET,
        { ...query, page: currentPage, per_page: PER_PAGE },
        list<OrderRecord>(),
      ),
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
    const { membershipScannerPayload } = currentState().membership;
    const query = {
      access_token: getUserToken(),
      brand_id: config.brandId,
      language: existLanguage(),
      page: userHistoriesAction,
      per_page: PER_PAGE,
      user_id: membershipScannerPayload?.id,
    };
    const page = yield* callRestApi('v4/fulfillments/user_histories', GET, query, list<OrderRecord>());
    yield* put(accountActions.userHistoriesSuccess(page));
  } catch (error) {
    yield* put(accountActions.userHistoriesFailure(messageOf(error)));
  }
}
