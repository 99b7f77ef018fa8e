import { getPresetByKey } from '#/core/presets';
import type { Presets } from '#/core/records';
import { isNRIStore, SPA_KINDS } from '#/requests/detail/order-money';
import { glyphOf, labelOf, linesOf, timestampOf } from '#/requests/detail/texts';
import type { RequestRecord, UserHistoryItem } from '#/requests/request-records';
import { priceFormat, symbolToCurrency } from '#/shop/money';
import { color } from '#/theme/color';
import { imageRegistry, type Picture } from '#/theme/image-registry';

/** An order without a total of its own holds what was paid beside it. */
export const isPaidElsewhere = ({ data }: RequestRecord) => Boolean(data) && isNRIStore(data?.total);

/** Whether a record counts in whole units: only shops that say what they are count in cents. */
export const isInUnits = ({ data }: RequestRecord) => !data?.store_kind || SPA_KINDS.includes(data.store_kind);

/** What it came to, in whole units. */
export function amountOf(record: RequestRecord) {
  const { type, data = {}, extra_data } = record;
  if (isPaidElsewhere(record)) {
    return { amount: Number(extra_data?.total ?? 0), currency: extra_data?.currency_code ?? '' };
  }
  const isWebStore = type === 'webstore' && !data.store_kind;
  const currency = isWebStore ? data.currency : data.currency_code || symbolToCurrency(data.currency_symbol ?? '');
  const total = Number(data.total ?? 0);
  return { amount: isInUnits(record) ? total : total / 100, currency: currency ?? '' };
}

const pictureAt = (url?: string): Picture | undefined => (url ? { uri: url } : undefined);

/** A record as the list and the pages behind it show it. */
function entryOf(record: RequestRecord, presets?: Presets | null): UserHistoryItem {
  const { fulfillment_type, details, status, data } = record;
  const { amount, currency } = amountOf(record);
  return {
    currencyCode: currency,
    tCost: priceFormat(amount, currency),
    fTitle: fulfillment_type?.title || 'Store',
    fIcon: glyphOf(fulfillment_type?.icon) || 'shopping-cart',
    fAvatar: pictureAt(details?.property_system_icon?.url),
    fStaffName: details?.staff?.first_name ?? '',
    fStaffRole: labelOf(details?.staff?.role),
    fStatus: labelOf(status) || ' ',
    fCreatedTime: timestampOf(record.created_at),
    fKind: fulfillment_type?.kind ?? '',
    propertyName: details?.property_name ?? '',
    roomNumber: details?.room_number ?? '',
    note: linesOf(data?.note),
    fName: fulfillment_type?.name ?? '',
    kind: record.kind ?? '',
    type: record.type ?? '',
    item: record,
    pColor: getPresetByKey(null, presets, 'app_brand_color_primary', color.primary),
    brandIcon: pictureAt(details?.brand_system_icon?.url) ?? imageRegistry.talvenLogo,
    brandName: details?.brand_name ?? '',
  };
}

/** Applications for a membership are told elsewhere. */
export const entriesOf = (records: readonly RequestRecord[], presets?: Presets | null) =>
  records
    .filter((record) => record && record.fulfillment_type?.name !== 'membership')
    .map((record) => entryOf(record, presets));

/** What a request asks for isn't paid here. */
export const shownCost = ({ fKind, tCost }: UserHistoryItem) => (!fKind || fKind === 'store_order' ? tCost : '');
