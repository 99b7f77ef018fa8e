/*
 * Declares the shop's part of the state with its starting values, its actions and the reducer,
 * whose one handler is for `STARTUP`. The action creators wrap their argument in a named field,
 * which is where a receiver finds it.
 */
import type { Id, Presets } from '#/core/records';
import { defineActions, defineReducer } from '#/core/state/slice';

/** A restaurant's bill that the guest pays on a partner's page. */
export interface PayMyTabRequest {
  accessToken: string | null;
  presets?: Presets | null;
  webstoreUrl: string;
  nodeId: Id;
  title?: string;
}

/**
 * The flags marked optional are missing from `INITIAL_STATE`, so a reader must take undefined like
 * false.
 */
export interface ShopState {
  /** Whether everything in a basket is still to be had. */
  checkoutInventoryFetching?: boolean;
  payMyTabFetching?: boolean;
  createStoreShoppingCartFetching: boolean;
  updateStoreShoppingCartFetching: boolean;
  checkoutCartPayload: unknown;
  checkoutCartError: unknown;
  checkoutProductPayload: unknown;
  checkoutProductError: unknown;
}

/**
 * `STARTUP` repeats these values by hand, so a field that is added here and has to be cleared at
 * startup needs a line there as well.
 */
export const INITIAL_STATE: ShopState = {
  createStoreShoppingCartFetching: false,
  updateStoreShoppingCartFetching: false,
  checkoutCartPayload: null,
  checkoutCartError: null,
  checkoutProductPayload: null,
  checkoutProductError: null,
};

export const shopActions = defineActions({
  requestPayMyTabAction: (payMyTabAction: PayMyTabRequest) => ({ payMyTabAction }),
  resetStoreUpdateFetching: () => ({}),
  /** Of the store whose node has the tag. */
  requestShoppingCartList: (shoppingCartListAction?: string) => ({ shoppingCartListAction }),
  startup: () => ({}),
});

export const reducer = defineReducer<ShopState, typeof shopActions>(INITIAL_STATE, {
  // The spread comes first and the resets after it, or the old values would win. Fields that
  // aren't named here, such as `payMyTabFetching`, are carried over unchanged.
  STARTUP: (state) => ({
    ...state,
    checkoutCartError: null,
    checkoutProductError: null,
    checkoutCartPayload: null,
    checkoutProductPayload: null,
    createStoreShoppingCartFetching: false,
    updateStoreShoppingCartFetching: false,
  }),
});
