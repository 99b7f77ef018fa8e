import { findNodeById, findNodeByTag, type GuestServiceNode } from '#/core/service-tree';
import { currentState, getStore } from '#/core/state/store';
import { navigate } from '#/navigation/navigation-service';
import { shopActions } from '#/shop/shop-slice';
import type { PendingCart } from '../request-records';

/** The store's basket is asked for first, so that it is there when the page opens. */
const DELAY = 1000;

/** A store's page expects its own tag in its action. */
function withOwnTag(node: Partial<GuestServiceNode>) {
  if (!node.tag) return node;
  const { action } = node.data ?? {};
  return {
    ...node,
    data: { ...node.data, action: { ...action, data: { ...action?.data, node_tag: node.tag } } },
  };
}

/** Goes on with a basket that was left. */
export function openCart({ data }: PendingCart) {
  const store = data?.store_name;
  const lobby = currentState().property.guestServices?.lobby;
  const node = withOwnTag(findNodeByTag(lobby, store));
  const parentNode = findNodeById(lobby, `list-${store}`);
  getStore()?.dispatch(shopActions.requestShoppingCartList(store));
  setTimeout(() => navigate('ViewBasket', { node, parentNode, fromPendingRequest: true }), DELAY);
}
