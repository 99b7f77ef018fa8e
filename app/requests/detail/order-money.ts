import { priceFormat, symbolToCurrency } from '#/shop/money';
import type { Money, RequestRecord } from '../request-records';

/** An order without a total of its own was paid elsewhere: its money stands beside it. 0 is a total. */
export const isNRIStore = (total: unknown) => total === null || total === undefined;

export const SPA_KINDS = ['booker', 'book_4_time', 'zenoti'];

/** Where an order keeps its amounts and items, the one rule for every list and page. */
export const isPaidOutside = ({ data, payment_method_type }: RequestRecord) =>
  Boolean(data && isNRIStore(data.total)) || payment_method_type === 'credit_card';

export const orderDataOf = (record: RequestRecord) => (isPaidOutside(record) ? record.extra_data : record.data);

export const currencyOf = ({ currency_code, currency_symbol }: Money = {}) =>
  currency_code || symbolToCurrency(currency_symbol ?? '');

/** Orders from the hotel's own shop count in cents; spas and whatever is paid outside in whole units. */
export function moneyOf(record: RequestRecord) {
  const isOutside = isPaidOutside(record);
  const data = orderDataOf(record) ?? {};
  const isWhole = isOutside || SPA_KINDS.includes(data.store_kind ?? '');
  const currency = isOutside ? (data.currency_code ?? '') : currencyOf(data);
  const price = (amount?: unknown) => priceFormat(Number(amount ?? 0) / (isWhole ? 1 : 100), currency);
  return { price, total: price(data.total), subtotal: price(data.subtotal) };
}
