/*
 * Turns request records into the shape that the list across hotels uses, with an order's figures
 * under data and the hotel's name and pictures under details. allHotelsHistory runs each record
 * through inThisList, which calls dataOf, and then slips in one fixed visit. HOUSE supplies the
 * hotel's fields to both, and a record's own details win over it.
 */
import type { OrderData, RequestRecord } from '#/requests/request-records';
import type { Say } from './nodes';

const HOUSE = {
  property_name: 'Solvera Harbour',
  property_system_icon: { url: '/pictures/mark-harbour.svg' },
  brand_system_icon: { url: '/pictures/mark-harbour.svg' },
  brand_name: 'Solvera Hotels',
};

/** This list keeps a web store's order inside its data, and a shop says what it is. */
function dataOf(record: RequestRecord): OrderData {
  const { type, data = {}, payment_method_type, fulfillment_type } = record;
  if (type === 'webstore') {
    const { total, subtotal, currency_code, product_items, extra_charges, notes } = record;
    return {
      total,
      sub_total: subtotal,
      currency: currency_code,
      products: product_items,
      extra_charges,
      notes: typeof notes === 'string' ? notes : undefined,
    };
  }
  const { total, ...rest } = data;
  // This check comes before the shop mark, so a store order paid by credit card loses its total
  // and gets no store_kind.
  if (payment_method_type === 'credit_card') return rest;
  // A store_kind already in data wins, because data is spread after it.
  return fulfillment_type?.kind === 'store_order' ? { store_kind: 'shop', ...data } : data;
}

/** The same requests and orders as one hotel tells them, in the words of the list across all hotels. */
const inThisList = (record: RequestRecord): RequestRecord => ({
  id: record.id,
  type: record.type,
  kind: record.kind ?? (record.type === 'webstore' ? 'hotel_order' : undefined),
  status: record.status,
  created_at: record.created_at,
  fulfillment_type: record.fulfillment_type ?? { title: record.title, icon: record.icon },
  data: dataOf(record),
  extra_data: record.extra_data,
  details: { ...HOUSE, room_number: record.room_number, staff: record.staff, ...record.details },
});

export function allHotelsHistory(records: readonly RequestRecord[], say: Say): RequestRecord[] {
  // An empty history stays empty, without the visit.
  if (!records.length) return [];
  const visit = {
    id: 8000,
    status: 'done',
    created_at: new Date(Date.UTC(2026, 10, 5, 18, 20)).toISOString(),
    fulfillment_type: {
      kind: 'guest_request',
      name: 'member_event',
      title: say('Wine evening', 'Soirée vin', 'أمسية المأكولات'),
      icon: 'fa-glass',
    },
    data: { note: say('Table by the window', 'Table près de la fenêtre', 'طاولة بجانب النافذة') },
    details: HOUSE,
  };
  // The visit becomes the fourth entry; with two records, index 3 lies past the end and it comes
  // last.
  return [...records.map(inThisList).toSpliced(3, 0, visit)];
}
