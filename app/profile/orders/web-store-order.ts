/*
 * Maps one entry of the order history onto the record that a web store's order page reads. The
 * frame, such as title and status, comes from the entry itself, the amounts and products from the
 * data nested in its item.
 */
import type { UserHistoryItem, WebStoreRecord } from '#/requests/request-records';
import { amountOf } from './history-entry';

/** The order as the page of a web store's orders expects it; this list keeps it inside its data. */
export function webStoreOf(entry: UserHistoryItem): WebStoreRecord {
  const { item = {}, fAvatar } = entry;
  const { data = {}, details } = item;
  // This currency is only the fallback. The one in `data` wins unless it is null or undefined.
  const { amount, currency } = amountOf(item);
  const { first_name = '', last_name = '' } = details?.staff ?? {};
  return {
    icon: entry.fIcon,
    title: entry.fTitle,
    currency_code: data.currency ?? currency,
    total: amount,
    staff: {
      avatar:
        fAvatar && typeof fAvatar === 'object' && 'uri' in fAvatar ? { thumbnail: { url: fAvatar.uri } } : undefined,
      name: `${first_name} ${last_name}`,
      role: entry.fStaffRole,
    },
    status: entry.fStatus,
    room_number: entry.roomNumber,
    created_at: item.created_at,
    subtotal: data.sub_total ?? 0,
    product_items: data.products ?? [],
    extra_charges: data.extra_charges ?? [],
    kind: entry.kind || '3rd_party_order',
    notes: data.notes ?? '',
  };
}
