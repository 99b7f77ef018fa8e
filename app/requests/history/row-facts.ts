/*
 * Turns a request or a basket into the plain texts that its row shows, so that the row needs no
 * cases of its own. Missing values become empty texts or a blank title. Prices appear for store
 * orders only.
 */
import { priceFormat } from '#/shop/money';
import { moneyOf } from '../detail/order-money';
import { getWebStoreData } from '../detail/shapers';
import { avatarOf, glyphOf, labelOf, timestampOf } from '../detail/texts';
import type { PendingCart, RequestRecord } from '../request-records';

/** A request as its row shows it; a web store's order says everything at its top. */
export function rowFacts(record: RequestRecord) {
  const { fulfillment_type, details = {}, status, created_at } = record;
  const { order_from_property_id, property_name, location_name, room_number } = details;
  // Common to both branches, so status and time read the same for each type of request.
  const head = { status: labelOf(status), time: timestampOf(created_at) };
  if (record.type === 'webstore') {
    const { icon, title, total, staffAvatar, staffName, staffRole, roomNumber } = getWebStoreData(record);
    const staff = { avatar: staffAvatar, name: staffName, role: staffRole };
    // A total of 0 or none gives an empty text, not "0".
    return { ...head, icon, title, price: String(total || ''), staff, place: roomNumber, isStore: true };
  }
  // Other requests have no price, and an order from another property names that property as its
  // place.
  const isStore = fulfillment_type?.kind === 'store_order';
  return {
    ...head,
    icon: glyphOf(fulfillment_type?.icon),
    title: fulfillment_type?.title || ' ',
    price: isStore ? moneyOf(record).total : '',
    staff: {
      avatar: avatarOf(details.staff),
      name: details.staff?.first_name ?? '',
      role: labelOf(details.staff?.role),
    },
    place: order_from_property_id ? property_name : location_name || room_number,
    isStore,
  };
}

export function cartFacts({ fulfillment_type, data = {}, created_at }: PendingCart) {
  // The total counts hundredths: 1850 is passed on as 18.5, while 0 shows no price.
  const { total = 0, currency_code } = data;
  return {
    icon: glyphOf(fulfillment_type?.icon),
    title: fulfillment_type?.title || ' ',
    price: fulfillment_type?.kind === 'store_order' && total > 0 ? priceFormat(total / 100, currency_code) : '',
    time: timestampOf(created_at),
  };
}
