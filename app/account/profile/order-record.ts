import type { Id } from '#/core/records';
import { symbolToCurrency } from '#/shop/money';

interface Picture {
  url?: string;
  thumbnail?: { url?: string };
}

interface Line {
  title?: string;
  /** In whole units. */
  amount?: number;
  /** "percent": the value stands beside the title. */
  type?: string;
  value?: number;
  [field: string]: unknown;
}

/** What a guest has asked for or ordered, as the backend tells it. Every field may be missing. */
export interface OrderRecord {
  id?: Id;
  status?: 'scheduled' | 'received' | 'in_progress' | 'done' | 'cancelled' | 'unresolved' | 'failed' | (string & {});
  created_at?: string;
  payment_method_type?: string;
  fulfillment_type?: { name?: string; title?: string; kind?: string; icon?: string };
  data?: {
    total?: number;
    subtotal?: number;
    currency?: string;
    currency_code?: string;
    currency_symbol?: string;
    store_kind?: string;
    store_name?: string;
    /** Answers, one to a line: "Time: as soon as possible". */
    note?: string;
    treatment_items?: unknown[];
    services?: unknown[];
    [field: string]: unknown;
  };
  /** As it was paid, in whole units. */
  extra_data?: {
    total?: number;
    subtotal?: number;
    currency_code?: string;
    product_prices?: Line[];
    extra_charges?: Line[];
    [field: string]: unknown;
  };
  details?: {
    room_number?: string;
    location_name?: string;
    order_from_property_id?: Id;
    property_name?: string;
    property_system_icon?: Picture;
    brand_system_icon?: Picture;
    brand_name?: string;
    staff?: { first_name?: string; last_name?: string; role?: string; avatar?: Picture };
    photos?: { url?: string; title?: string | null; photo_type?: string }[];
    notes?: string | null;
  };
  /** "webstore": ordered in an outside web store, which keeps its own fields beside these. */
  type?: string;
  kind?: string;
  total?: number;
  currency_code?: string;
  [field: string]: unknown;
}

const GROUPS: Record<string, 'active' | 'completed'> = {
  scheduled: 'active',
  received: 'active',
  in_progress: 'active',
  done: 'completed',
  cancelled: 'completed',
  unresolved: 'completed',
};

/** Still under way, or over; what has failed is neither. */
export const groupOf = ({ status = '' }: OrderRecord) => GROUPS[status];

/** What the record's own page shows. */
export function kindOf({ type, fulfillment_type, data }: OrderRecord) {
  const { kind, name } = fulfillment_type ?? {};
  if (type === 'webstore') return 'web-store';
  if (kind === 'guest_request') {
    return name === 'pre_checkin' ? 'check-in' : name === 'member_event' ? 'member-event' : 'request';
  }
  const isSpa = kind === 'store_order' && name === 'spa_service_order' && (data?.treatment_items || data?.services);
  return isSpa ? 'spa' : 'shop';
}

const SPA_SYSTEMS = ['booker', 'book_4_time', 'zenoti'];

const currencyOf = (code?: string, symbol?: string) => code || (symbol && symbolToCurrency(symbol)) || undefined;

/**
 * What an order came to, in whole units. Shops count in cents, spas don't; a web store's total stands beside its data
 * where the guest is staying, and inside it in the list across hotels.
 */
export function amountOf(record: OrderRecord, isAcrossHotels = false) {
  const { type, data, extra_data, payment_method_type } = record;
  if (type === 'webstore' && !isAcrossHotels) {
    return { amount: record.total, currency: record.currency_code };
  }
  const isSettled = data?.total === undefined || (!isAcrossHotels && payment_method_type === 'credit_card');
  if (isSettled) return { amount: extra_data?.total, currency: extra_data?.currency_code };
  const { total = 0, store_kind, currency_code, currency_symbol, currency } = data;
  const isWhole = store_kind ? SPA_SYSTEMS.includes(store_kind) : isAcrossHotels;
  return { amount: isWhole ? total : total / 100, currency: currencyOf(currency_code || currency, currency_symbol) };
}

/** Where it was to go: a place, a room, or the hotel that it was ordered from. */
export function placeOf({ details }: OrderRecord) {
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
