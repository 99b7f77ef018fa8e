import type { Id } from '#/core/records';
import type { Picture } from '#/theme/image-registry';

/** Whatever the backend leaves out of these records is shown as empty. */

export interface RequestType {
  /** "guest_request" or "store_order" */
  kind?: string;
  /** "spa_service_order", "pre_checkin"… */
  name?: string;
  title?: string | null;
  /** "fa-bath" */
  icon?: string | null;
}

export interface RequestStaff {
  first_name?: string;
  /** Of web-store orders. */
  name?: string;
  /** "front_desk" */
  role?: string;
  last_name?: string;
  avatar?: { url?: string; thumbnail?: { url?: string } };
}

export interface RequestPicture {
  url?: string | null;
  title?: string | null;
}

export interface ExtraCharge {
  title?: string;
  amount?: number;
  /** "percent" */
  type?: string;
  value?: number | string;
}

export interface CartItem {
  id?: Id;
  item_name?: string;
  item_quantity?: number;
  /** In cents, of one piece. */
  item_price?: number;
  item_selection?: string;
  selection_options?: { type?: string; values?: { date?: string; time?: string }[] }[];
}

export interface OrderedProduct {
  uid?: Id;
  title?: string;
  options?: string;
  /** In whole units, of one piece. */
  price?: number;
  quantity?: number;
}

/** One treatment in a spa. Which fields there are depends on the spa's own system. */
export interface Treatment {
  id?: Id;
  /** Booker: a date with its own offset. */
  item_startdatetime?: string;
  item_subcategory?: string;
  item_name?: string;
  /** In cents, of one piece. */
  item_price?: number;
  item_quantity?: number;
  service_name?: string;
  /** In whole units. */
  price?: number;
  /** Book4Time: the day, minutes since midnight, and minutes. */
  scheduler_date?: string;
  duration?: number;
  /** Zenoti: dates. */
  start_time?: number | string;
  end_time?: string;
}

export interface Money {
  total?: number | string | null;
  subtotal?: number;
  currency_code?: string;
  currency_symbol?: string;
  /** In the list across hotels. */
  currency?: string;
}

interface SpaOrder {
  /** "booker", "book_4_time", "zenoti" or another kind of store. */
  store_kind?: string;
  treatment_items?: Treatment[];
  services?: Treatment[];
}

export interface PreCheckinData {
  number_of_rooms?: number | string;
  number_of_guests?: number | string;
  guest?: {
    first_name?: string;
    last_name?: string;
    email?: string;
    phone?: string;
    /** "DD/MM/YYYY" */
    dob?: string;
    country?: string;
    nationality?: string;
  };
  passport?: string;
  arrival_card?: string | number;
  /** "KNG", "TWN" */
  bed_kind?: string[];
  flight_no?: string;
  arrival_time?: string;
  special_request?: string;
}

export interface OrderData extends Money, SpaOrder, PreCheckinData {
  /** Lines such as "Time: 10:30". */
  note?: string;
  store_name?: string;
  store_shopping_carts?: { store_shopping_cart_items?: CartItem[] }[];
  extra_charges?: ({ charge_name?: string; charge_amount?: number } & ExtraCharge)[];
  // Of a web store's order, in the list across hotels.
  sub_total?: number;
  products?: WebStoreProduct[];
  notes?: string;
}

/** Of what is paid outside the app's own shop, in whole units. */
export interface OutsideData extends Money, SpaOrder {
  product_prices?: OrderedProduct[];
  extra_charges?: ExtraCharge[];
}

export type RequestStatus =
  'scheduled' | 'received' | 'in_progress' | 'done' | 'cancelled' | 'unresolved' | 'failed' | (string & {});

export interface WebStoreProduct {
  id?: Id;
  name?: string;
  title?: string;
  quantity?: number;
  price?: number;
  total?: number;
  selection?: Record<string, unknown>[];
}

/** A web store's order holds everything at the top. */
export interface WebStoreRecord {
  /** "3rd_party_order" for one from elsewhere. */
  kind?: string;
  title?: string;
  icon?: string;
  status?: string;
  created_at?: string;
  room_number?: string;
  currency_code?: string;
  total?: number;
  subtotal?: number;
  staff?: RequestStaff;
  product_items?: WebStoreProduct[];
  extra_charges?: ExtraCharge[];
  photos?: RequestPicture[];
  notes?: string | { text?: string }[];
}

/** One thing that a guest has asked for or ordered. */
export interface RequestRecord extends Omit<WebStoreRecord, 'status'> {
  id?: Id;
  status?: RequestStatus;
  /** "webstore" */
  type?: string;
  payment_method_type?: string;
  fulfillment_type?: RequestType;
  data?: OrderData;
  extra_data?: OutsideData;
  details?: {
    staff?: RequestStaff;
    room_number?: string;
    location_name?: string;
    order_from_property_id?: Id;
    property_name?: string;
    property_system_icon?: { url?: string };
    brand_system_icon?: { url?: string };
    brand_name?: string;
    notes?: string | null;
    photos?: RequestPicture[];
  };
}

export interface PendingCart {
  fulfillment_type?: RequestType;
  data?: { total?: number; currency_code?: string; store_name?: string };
  created_at?: string;
}

export interface PendingCarts {
  pending_carts?: PendingCart[];
}

/** A request as the profile lists it: some of its texts are ready to show. */
export interface UserHistoryItem {
  fTitle?: string;
  fIcon?: string;
  fAvatar?: Picture;
  fStaffName?: string;
  fStaffRole?: string;
  fStatus?: string;
  fCreatedTime?: string;
  fKind?: string;
  fName?: string;
  pColor?: string;
  roomNumber?: string;
  propertyName?: string;
  note?: string[];
  brandIcon?: Picture;
  brandName?: string;
  kind?: string;
  type?: string;
  currencyCode?: string;
  tCost?: string;
  item?: RequestRecord;
}
