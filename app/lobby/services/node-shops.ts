/*
 * Opens what the shops' nodes stand for: a shop, an item, a shortcut to an item or a web store.
 * Where a node points to another, that one is looked up in the menu it belongs to, so that the
 * screen gets the parent it is really under. A web store leaves by one of two ways, a request
 * through the store or a web view.
 */
import { getUserToken } from '#/core/backend/user-token';
import { GetDeviceType } from '#/core/meta-info-slice';
import { isCurrentlyPaired } from '#/core/pairing-state';
import { signedInStatus } from '#/core/roles';
import { getParentAndNodeById } from '#/core/service-tree';
import { getStore } from '#/core/state/store';
import { isWebStore, withQuery } from '#/core/utils/web-addresses';
import { navigate } from '#/navigation/navigation-service';
import { platformName } from '#/platform/device/device';
import { shopActions } from '#/shop/shop-slice';
import { rootOf, type Step, targetOf } from './node-call';

/** A shop that stands for another one opens with the list which that one is in. */
export const openShop: Step = (run) => {
  const { node_tag } = targetOf(run.node);
  // The node_tag serves as an id here. When it is missing or finds nothing, the parent that came
  // with the tap is used.
  const shown = node_tag ? getParentAndNodeById(rootOf(run), node_tag) : undefined;
  navigate('StoreList', { node: run.node, parentNode: shown?.parentNode ?? run.parentNode });
};

export const openItem: Step = ({ node, parentNode }) =>
  navigate('StoreDetail', { node, parentNode, enablePlaceOrder: true, productId: node.data?.product_id });

/** A shortcut to an item somewhere in the shops. */
export const openProduct: Step = (run) => {
  const { product_id: productId, product_external_id } = run.node.data ?? {};
  const item = getParentAndNodeById(rootOf(run), product_external_id);
  // An item that the menu doesn't hold opens nothing. The product id comes from the shortcut, not
  // from the found node.
  if (item) navigate('StoreDetail', { ...item, enablePlaceOrder: true, productId, nodeExtra: run.node });
};

export const openWebStore: Step = ({ node, parentNode, presets, isBrandLobby }) => {
  const { url, partners } = targetOf(node);
  const accessToken = getUserToken();
  // This comes first, so the partner's address isn't put to the isWebStore test.
  if (url && partners === 'PayMyTab') {
    const bill = { accessToken, presets, webstoreUrl: url, nodeId: node.id, title: parentNode?.title };
    getStore()?.dispatch(shopActions.requestPayMyTabAction(bill));
  } else if (url && isWebStore(url)) {
    const guest = {
      device_type: GetDeviceType(),
      platform: platformName,
      ...(accessToken && { access_token: accessToken }),
      pair_guest: isCurrentlyPaired(),
      sign_in: signedInStatus(),
    };
    const bare = { topbar: false, bottomBar: false, method: 'GET' };
    navigate('WebappWebview', {
      url: withQuery(url, guest),
      presets,
      title: 'Webstore',
      ...bare,
      isBrandLobby,
      partners,
    });
  }
};
