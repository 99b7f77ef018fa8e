/*
 * Turns an entry into the formatted items, subtotal and charges of its detail page. Orders paid
 * elsewhere are read from extra_data, in whole units and its own currency. Others are read from
 * data and its first shopping cart, where the units depend on the entry's kind and the shop.
 */
import { checkHourlyInventory } from '#/core/utils/forms';
import { chargeLabel } from '#/requests/detail/parts';
import type { ExtraCharge, UserHistoryItem } from '#/requests/request-records';
import { priceFormat } from '#/shop/money';
import { isInUnits, isPaidElsewhere } from './history-entry';

interface BillItem {
  quantity?: number;
  name?: string;
  options?: string;
  price: string;
}

export interface Bill {
  items: BillItem[];
  subtotal: string;
  charges: { label: string; amount: string }[];
}

/** What was ordered and what it cost. An entry without a kind holds whole units throughout. */
export function billOf({ item: record = {}, fKind, currencyCode }: UserHistoryItem): Bill {
  const { data, extra_data } = record;
  if (isPaidElsewhere(record)) {
    const price = (amount?: number) => priceFormat(amount, extra_data?.currency_code);
    return {
      items: (extra_data?.product_prices ?? []).map(({ quantity = 0, title, options, price: each = 0 }) => ({
        quantity,
        name: title,
        options,
        price: price(each * quantity),
      })),
      subtotal: price(extra_data?.subtotal),
      charges: (extra_data?.extra_charges ?? []).map((charge) => ({
        label: chargeLabel(charge),
        amount: price(charge.amount),
      })),
    };
  }

  const isRaw = !fKind;
  const currency = data?.currency_code || data?.currency_symbol || currencyCode;
  const inCents = (amount = 0) => priceFormat(amount / 100, currency);
  // With a kind, 2500 times 3 comes to 75; without one it stays 7500.
  const price = isRaw ? (amount = 0) => priceFormat(amount, currency) : inCents;
  // The subtotal also asks isInUnits, as amountOf does for the total. So 1000 from a shop counted
  // in whole units stays 1,000 even when the entry has a kind.
  return {
    items: (data?.store_shopping_carts?.[0]?.store_shopping_cart_items ?? []).map((ordered) => {
      const { item_name, item_selection, item_price = 0, item_quantity = 0 } = ordered;
      // Hourly items show the price of one and ignore the quantity: 2500 gives 25, even for three.
      const isHourly = checkHourlyInventory(ordered).checkHourly;
      return {
        quantity: item_quantity,
        name: item_name,
        options: item_selection,
        price: isHourly ? inCents(item_price) : price(item_price * item_quantity),
      };
    }),
    subtotal: isRaw || isInUnits(record) ? priceFormat(data?.subtotal, currency) : inCents(data?.subtotal),
    charges: (data?.extra_charges ?? []).map((charge) =>
      data?.store_kind
        ? { label: charge.charge_name ?? '', amount: price(charge.charge_amount) }
        : { label: chargeLabel(charge as ExtraCharge), amount: priceFormat((charge as ExtraCharge).amount, currency) },
    ),
  };
}
