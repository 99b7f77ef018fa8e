/*
 * Sends a node's link to the place that can handle it. `openAddress` tells map links, links into
 * apps and web addresses apart, and `open_in_browser` takes a web address out of the app. Pages
 * that stay inside go through `openPage`, where the partner named by the node decides how the
 * address is completed. Links handed to the system end in `openOutside`, which swallows failures,
 * so callers never learn that nothing opened.
 */
import dayjs from 'dayjs';
import { getUserToken } from '#/core/backend/user-token';
import { config } from '#/core/config';
import { isFixedDevice } from '#/core/meta-info-slice';
import { currentState, getStore } from '#/core/state/store';
import { brandIsUlbrook } from '#/core/utils/brand-tests';
import { addDateToBooking, getTabitSso } from '#/core/utils/links';
import {
  appleMapLink,
  isMapLink,
  isTrustedAt,
  isWebAddress,
  isWebStore,
  withBookingGuest,
  withQuery,
} from '#/core/utils/web-addresses';
import { navigate } from '#/navigation/navigation-service';
import { platformName } from '#/platform/device/device';
import { openLink } from '#/platform/pages/links';
import { propertyActions } from '#/property/property-slice';
import { shopActions } from '#/shop/shop-slice';
import type { NodeCall } from './node-call';

/** Opens a link in the device's own app for it; one that the device can't open does nothing. */
export const openOutside = (link: string) => openLink(link).catch(() => {});

export function dial(number?: string) {
  // Encoding keeps characters such as # from cutting the number short, and the plus is put back
  // for international numbers: "+44 20 #1" becomes "tel:+44%2020%20%231". A blank number does
  // nothing.
  if (number?.trim()) openOutside(`tel:${encodeURIComponent(number.trim()).replaceAll('%2B', '+')}`);
}

function openMap(url: string) {
  const isLeftToSystem = brandIsUlbrook() && (platformName !== 'ios' || isFixedDevice());
  // "browser" opens the link unchanged, another stored choice goes through `appleMapLink`, and no
  // choice yet brings up the question first.
  const choice = isLeftToSystem ? 'browser' : currentState().account.typeOfMap;
  if (!choice) navigate('OptionsMapsModal', { url });
  else openOutside(choice === 'browser' ? url : appleMapLink(url));
}

const today = () => dayjs().format('DD/MM/YYYY');

/** A page in the app's own browser, completed with what the partner behind it wants to know. */
function openPage(url: string, { node, parentNode: parent, presets, isBrandLobby }: NodeCall) {
  const partners = node.data?.action?.data?.partners ?? '';
  const title = node.generic_title;
  const page = { presets, title, parent, nodeTitle: node.title, node, isBrandLobby };
  switch (partners) {
    case 'PayMyTab':
      getStore()?.dispatch(
        shopActions.requestPayMyTabAction({ accessToken: getUserToken(), presets, webstoreUrl: url, nodeId: node.id }),
      );
      return;
    case 'Tabit SSO':
      // `sharedUrl` keeps the plain link, without what is added for this guest; the same holds for
      // RetailKey.
      navigate('OpenWebView', { ...page, url: getTabitSso(url, node.id) || url, sharedUrl: url });
      return;
    case 'RetailKey': {
      const { guest_id, reservation_id, folio_id, property_id } =
        currentState().preCheckin.reservationInfoPayload ?? {};
      navigate('OpenWebView', {
        ...page,
        url: withQuery(url, { guest_id, reservation_id, folio_id, property_id }),
        sharedUrl: url,
      });
      return;
    }
  }
  // Reached only when none of the partners above has returned, so a partner's handling wins over
  // the tag.
  if (node.tag === 'booking_link') {
    navigate('OpenWebView', { ...page, node: undefined, url: addDateToBooking(url), nodeTag: node.tag });
  } else if (partners === 'TALVEN SSO') {
    // For other addresses this is `false`, which spreads to nothing; for a web store its title
    // replaces the node's because it is spread last.
    const store = isWebStore(url) && { title: 'Webstore', topbar: false, bottomBar: false };
    navigate('OpenWebView', { url, presets, title, method: 'GET', isBrandLobby, partners, ...store });
  } else {
    const isBooking = isTrustedAt(config.groupBookingHost, url);
    navigate('OpenWebView', { ...page, url: isBooking ? withBookingGuest(url, today()) : url });
  }
}

/** A link to a place in an app: this one's chat with a hotel, or whatever app answers to it. */
function openAppLink(url: string) {
  const [, screen] = url.match(/:\/\/(\w+)/) ?? [];
  if (!screen) return;
  const query = new URLSearchParams(url.split('?')[1]);
  // A missing or unreadable id gives NaN, and like 0 it sends the link outside instead of opening
  // the chat.
  const propertyId = Number.parseInt(query.get('property_id') ?? '', 10);
  if (screen === 'propertychatscreen' && propertyId) {
    const title = query.get('title') ?? undefined;
    getStore()?.dispatch(propertyActions.requestPropertySmooch({ propertyId, title, openChat: true }));
  } else {
    openOutside(url);
  }
}

/** Follows the link of a "redirect_to" node. */
export function openAddress(call: NodeCall) {
  const { url = '', open_in_browser } = call.node.data?.action?.data ?? {};
  // Maps are tested first because a map link may itself be a web address and would otherwise open
  // as a page.
  if (isMapLink(url) && !open_in_browser) openMap(url);
  else if (!isWebAddress(url)) openAppLink(url);
  else if (open_in_browser) openOutside(url);
  else openPage(url, call);
}
