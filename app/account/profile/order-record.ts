import type { RequestRecord } from '#/requests/request-records';
import { symbolToCurrency } from '#/shop/money';

const GROUPS: Record<string, 'active' | 'completed'> = {
  scheduled: 'active',
  received: 'active',
  in_progress: 'active',
  done: 'completed',
  cancelled: 'completed',
  unresolved: 'completed',
};

/** Still under way, or over; what has failed is neither. */
export const groupOf = ({ status = '' }: RequestRecord) => GROUPS[status];

/** What the record's own page shows. */
export function kindOf({ type, fulfillment_type, data }: RequestRecord) {
  const { kind, name } = fulfillment_type ?? {};
  if (type === 'webstore') return 'web-store';
  if (kind === 'guest_request') {
    return name === 'pre_checkin' ? 'check-in' : name === 'member_event' ? 'member-event' : 'request';
  }
  const isSpa = kind === 'store_order' && name === 'spa_service_order' && (data?.treatment_items || data?.services);
  return isSpa ? 'spa' : 'shop';
}

const SPA_SYSTEMS = ['booker', 'book_4_time', 'zenoti'];

const isMissing = (total: unknown) => total === undefined || total === null;

const currencyOf = (code?: string, symbol?: string) => code || (symbol && symbolToCurrency(symbol)) || undefined;

/**
 * What an order came to, in whole units. Shops count in cents, spas don't; a web store's total stands beside its data
 * where the guest is staying, and inside it in the list across hotels.
 */
export function amountOf(record: RequestRecord, isAcrossHotels = false) {
  const { type, data, extra_data, payment_method_type } = record;
  if (type === 'webstore' && !isAcrossHotels) {
    return { amount: record.total, currency: record.currency_code };
  }
  const isSettled = isMissing(data?.total) || (!isAcrossHotels && payment_method_type === 'credit_card');
  if (isSettled) return { amount: extra_data?.total, currency: extra_data?.currency_code };
  const { store_kind, currency_code, currency_symbol, currency } = data ?? {};
  const total = Number(data?.total);
  const isWhole = store_kind ? SPA_SYSTEMS.includes(store_kind) : isAcrossHotels;
  return { amount: isWhole ? total : total / 100, currency: currencyOf(currency_code || currency, currency_symbol) };
}

/** Where it was to go: a place, a room, or the hotel that it was ordered from. */
export function placeOf({ details }: RequestRecord) {
  if (details?.order_from_property_id) return details.property_name;
  return details?.location_name || details?.room_number;
}

/** The guest's answers; a line without a colon is only a heading. */
export const answersOf = (note = '') =>
  note
    .split('\n')
    .filter(Boolean)
    .map((line) => {
      const colon = line.indexOf(': ');
      return colon < 0 ? { label: line } : { label: line.slice(0, colon), value: line.slice(colon + 2) };
    });
