/*
 * Picks the page for a request by asking its type first, then its fulfillment kind and name, and
 * for a spa also whether the order holds a list of treatments or services.
 */
import type { RequestRecord } from '../request-records';
import { orderDataOf } from './order-money';

export type Body = 'webStore' | 'spa' | 'preCheckin' | 'request' | 'cart';

/** Which page a request gets; what is unknown shows as a cart. */
export function bodyOf(record: RequestRecord): Body {
  // Asked first, so a web store order stays one even with a spa's fulfillment type.
  if (record.type === 'webstore') return 'webStore';
  const { kind, name } = record.fulfillment_type ?? {};
  const data = orderDataOf(record);
  if (kind === 'store_order' && name === 'spa_service_order' && (data?.treatment_items || data?.services)) return 'spa';
  if (kind !== 'guest_request') return 'cart';
  return name === 'pre_checkin' ? 'preCheckin' : 'request';
}
