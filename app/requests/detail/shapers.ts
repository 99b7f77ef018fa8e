/*
 * Turns raw records into flat objects of texts for the pages: requests, spa orders, web store
 * orders and membership events. A request and a spa order from the guest's requests share
 * `headOf`, while a spa order from the profile gets its head from `headOfEntry` in the same shape.
 * Each of the exported shapers accepts a missing record and answers with empty values, so a page
 * can read the fields without checking first.
 */
import { getPresetByKey } from '#/core/presets';
import type { Presets } from '#/core/records';
import { changeMinutesToTime } from '#/core/utils/dates';
import { readDay } from '#/core/utils/read-date';
import { priceFormat } from '#/shop/money';
import { color } from '#/theme/color';
import { imageRegistry, type Picture } from '#/theme/image-registry';
import type { ExtraCharge, Money, RequestRecord, Treatment, UserHistoryItem, WebStoreRecord } from '../request-records';
import { currencyOf, orderDataOf } from './order-money';
import { avatarOf, glyphOf, labelOf, linesOf, timestampOf } from './texts';

/** A request as its page shows it: every text is ready. */
export interface RequestDetailData {
  icon?: string;
  title: string;
  avatar: Picture;
  staffName: string;
  staffRole: string;
  status: string;
  roomNumber: string;
  locationName: string;
  createTime: string;
  /**
   * 0 without a record, an empty text for a total of 0, and the bare total when it has no
   * currency.
   */
  cost: string | number;
  color: string;
}

/**
 * `||` makes an empty preset fall back to the theme's colour just as a missing one does.
 */
export const accentColor = (presets?: Presets | null) =>
  getPresetByKey(presets, null, 'app_home_color_primary') || color.primary;

/** Amounts are written as the record holds them; who shows them in other units scales them first. */
function costOf({ total, currency_code }: Money = {}) {
  if (!total) return '';
  return currency_code ? priceFormat(total, currency_code) : total;
}

/** Who sees to a request, and where it stands. */
function headOf({ fulfillment_type, details, status, created_at }: RequestRecord, presets?: Presets | null) {
  return {
    icon: glyphOf(fulfillment_type?.icon),
    title: fulfillment_type?.title || ' ',
    avatar: avatarOf(details?.staff),
    staffName: details?.staff?.first_name ?? '',
    staffRole: labelOf(details?.staff?.role),
    status: labelOf(status) || ' ',
    roomNumber: details?.room_number ?? '',
    created: timestampOf(created_at),
    color: accentColor(presets),
  };
}

export function getRequestDetailData(item?: RequestRecord | null, presets?: Presets | null): RequestDetailData {
  if (!item) {
    const texts = { title: '', staffName: '', staffRole: '', status: '', roomNumber: '', locationName: '' };
    return { ...texts, createTime: '', avatar: imageRegistry.avatarMale1, cost: 0, color: '' };
  }
  // `created` is taken out of the head because the shapes name it differently: `createTime` here,
  // `createdTime` for a spa order.
  const { created, ...head } = headOf(item, presets);
  return {
    ...head,
    createTime: created,
    locationName: item.details?.location_name ?? '',
    cost: costOf(item.data),
  };
}

export interface SpaOrderDetailsData extends Omit<RequestDetailData, 'avatar' | 'locationName' | 'createTime'> {
  avatar: Picture | '';
  createdTime: string;
  propertyName: string;
  storeKind: string;
  currencyCode: string;
  treatmentListItem?: Treatment[];
  /**
   * Kept as the record holds it, so it may be a bare date or a full timestamp.
   */
  spaDate: string;
  spaTime: string;
  spaNotes?: string[];
  extraCharges: ExtraCharge[];
}

/** Where an order comes from: the guest's requests, or the list in their profile. */
export type SpaSource = 'myRequestDetail' | 'userOrderHistory';

/**
 * The same object is handed out for each missing item, so whoever gets it must only read it; a
 * change would show up in later answers.
 */
const NO_SPA: SpaOrderDetailsData = {
  title: '',
  icon: '',
  avatar: '',
  staffName: '',
  staffRole: '',
  status: '',
  color: '',
  roomNumber: '',
  createdTime: '',
  propertyName: '',
  storeKind: '',
  currencyCode: '',
  cost: 0,
  spaDate: '',
  spaTime: '',
  extraCharges: [],
};

/**
 * Has the same keys as `headOf`, so `getSpaOrderDetailsData` can take either. The entry's texts
 * are copied as they stand, without `labelOf` or `timestampOf`.
 */
function headOfEntry(entry: UserHistoryItem) {
  return {
    title: entry.fTitle ?? '',
    icon: entry.fIcon ?? '',
    avatar: entry.fAvatar ?? ('' as const),
    staffName: entry.fStaffName ?? '',
    staffRole: entry.fStaffRole ?? '',
    status: entry.fStatus ?? '',
    created: entry.fCreatedTime ?? '',
    color: entry.pColor ?? '',
    roomNumber: entry.roomNumber ?? '',
  };
}

/** When the first treatment begins: each spa's system says it in its own way. */
const beginnings: Partial<Record<string, (first?: Treatment) => { spaDate?: string; spaTime?: string }>> = {
  // `start_time` is in minutes since midnight: 810 gives "1:30 pm". Without a treatment both
  // values are undefined and become empty texts in the caller.
  book_4_time: (first) => ({
    spaDate: first?.scheduler_date,
    spaTime: first && changeMinutesToTime(first.start_time).startTime,
  }),
  // `start_time` is a full timestamp that serves as the date unchanged: "2027-01-30T09:00:00"
  // gives the time "09:00 AM". One that can't be read leaves the time empty.
  zenoti(first) {
    const start = String(first?.start_time ?? '');
    const time = readDay(start);
    return { spaDate: start, spaTime: time.isValid() ? time.format('hh:mm A') : '' };
  },
};

export function getSpaOrderDetailsData(
  item: RequestRecord | UserHistoryItem | null | undefined,
  source: SpaSource,
  presets?: Presets | null,
): SpaOrderDetailsData {
  if (!item) return NO_SPA;
  const isRequest = source === 'myRequestDetail';
  // A profile entry carries its order in `item`; without one, an empty order stands in and the
  // entry's head is still returned.
  const order = isRequest ? (item as RequestRecord) : ((item as UserHistoryItem).item ?? {});
  const { created, ...head } = isRequest ? headOf(order, presets) : headOfEntry(item as UserHistoryItem);
  const data = orderDataOf(order) ?? {};
  const storeKind = data.store_kind ?? '';
  // These two kinds list their treatments under `services`, the others under `treatment_items`.
  const isServices = storeKind === 'book_4_time' || storeKind === 'zenoti';
  const treatments = isServices ? data.services : data.treatment_items;
  const [first] = treatments ?? [];
  // A kind without a rule in `beginnings` uses the first treatment's `item_startdatetime` and
  // leaves the time empty.
  const { spaDate = '', spaTime = '' } = beginnings[storeKind]?.(first) ?? { spaDate: first?.item_startdatetime };
  const ownNotes = isRequest ? linesOf(order.data?.note) : (item as UserHistoryItem).note;
  const currencyCode = currencyOf(data);
  // Notes in `details` win over the order's own, and the two kinds with services don't fall back
  // to their own at all. Extra charges come from `extra_data` even when the amounts are read from
  // `data`.
  return {
    ...head,
    createdTime: created,
    propertyName: ('propertyName' in item && item.propertyName) || '',
    storeKind,
    currencyCode,
    cost: priceFormat(data.total, currencyCode),
    treatmentListItem: treatments,
    spaDate,
    spaTime,
    spaNotes: linesOf(order.details?.notes) ?? (isServices ? undefined : ownNotes),
    extraCharges: order.extra_data?.extra_charges ?? [],
  };
}

export interface WebStoreData {
  icon?: string;
  title: string;
  currencyCode: string;
  total: string | number;
  /**
   * A plain number that is still to be formatted, unlike `total`.
   */
  subtotal: number;
  staffAvatar?: Picture;
  staffName: string;
  staffRole: string;
  status: string;
  roomNumber: string;
  createTime: string;
}

export function getWebStoreData(item?: WebStoreRecord | null): WebStoreData {
  if (!item) {
    const texts = { title: '', currencyCode: '', staffName: '', staffRole: '', status: '', roomNumber: '' };
    return { ...texts, createTime: '', total: 0, subtotal: 0 };
  }
  const { total = 0, subtotal = 0, currency_code, staff } = item;
  // A missing currency becomes a space, which would pass as true, so the total is tested against
  // the raw `currency_code`. Without a currency the total is passed on unformatted: 12.5 stays
  // 12.5.
  return {
    icon: glyphOf(item.icon),
    title: item.title || ' ',
    currencyCode: currency_code || ' ',
    total: total && currency_code ? priceFormat(total, currency_code) : total,
    subtotal,
    staffAvatar: avatarOf(staff),
    staffName: staff?.name ?? '',
    staffRole: labelOf(staff?.role),
    status: labelOf(item.status) || ' ',
    roomNumber: item.room_number ?? '',
    createTime: timestampOf(item.created_at),
  };
}

/** An event of a membership, as the profile shows it. */
export const getMemberEventData = (entry?: UserHistoryItem | null) => ({
  icon: entry?.fIcon,
  title: entry ? entry.fTitle || ' ' : '',
  staffAvatar: entry?.brandIcon,
  staffName: entry?.brandName ?? '',
  createTime: entry?.fCreatedTime ?? '',
  note: entry?.note ?? [],
});
