/*
 * Draws the bodies of two kinds of request: a plain wish, and an order with items, charges and a
 * total. Both start with the same head, and read their shared facts through getRequestDetailData
 * and their amounts through moneyOf. Orders come in two shapes, told apart by isPaidOutside: those
 * paid outside keep items and charges in extra_data, the others in data, where the items lie in
 * the first shopping cart. itemsOf and chargesOf turn either shape into the same rows.
 */
import { View } from 'react-native';
import type { Presets } from '#/core/records';
import { weekdayLabel } from '#/core/utils/day-labels';
import { checkHourlyInventory } from '#/core/utils/forms';
import { readDay } from '#/core/utils/read-date';
import { checkItemSelection } from '#/core/utils/text';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import type { CartItem, RequestRecord } from '../request-records';
import { isPaidOutside, moneyOf } from './order-money';
import {
  AmountRow,
  AssignedLabel,
  chargeLabel,
  ItemRow,
  Notes,
  PhotoItem,
  PlaceRow,
  Separator,
  StaffRow,
  SummaryRow,
} from './parts';
import { GLYPH, styles } from './parts.styles';
import { getRequestDetailData } from './shapers';
import { linesOf } from './texts';

export interface BodyProps {
  item: RequestRecord;
  presets?: Presets | null;
}

/**
 * Notes of an order paid outside come from its details; when linesOf gives null or undefined
 * there, the note in data is used. An empty list would count as an answer and stop the fallback,
 * because of the ??.
 */
const notesOf = (record: RequestRecord) =>
  (isPaidOutside(record) ? linesOf(record.details?.notes) : undefined) ?? linesOf(record.data?.note);

/** What it is and costs, who sees to it, and where it stands. */
function Head({ item, presets }: BodyProps) {
  const { icon, title, color: tint, avatar, staffName, staffRole, status } = getRequestDetailData(item, presets);
  return (
    <>
      <SummaryRow icon={icon} title={title} price={moneyOf(item).total} tint={tint} />
      <Separator />
      <AssignedLabel />
      <StaffRow avatar={avatar} name={staffName} role={staffRole} status={status} tint={tint} />
    </>
  );
}

/** Something that a guest has asked for. */
export function PlainRequest({ item, presets }: BodyProps) {
  const { color: tint, roomNumber, locationName, createTime } = getRequestDetailData(item, presets);
  return (
    <>
      <Head item={item} presets={presets} />
      <PlaceRow place={locationName || roomNumber} time={createTime} tint={tint} />
      <Separator />
      <Notes lines={notesOf(item)} />
      <PhotoItem photos={item.details?.photos} />
      <Separator />
    </>
  );
}

/**
 * Both branches return the quantity, name, options and formatted price that ItemRow takes, or an
 * empty list when the record has no items.
 */
function itemsOf(record: RequestRecord) {
  const { price } = moneyOf(record);
  if (isPaidOutside(record)) {
    // The price is taken as that of one piece, so 12.5 with a quantity of 2 is shown as the price
    // of 25. A missing price or quantity counts as 0.
    return (record.extra_data?.product_prices ?? []).map(({ title, options, price: each = 0, quantity = 0 }) => ({
      quantity,
      name: title,
      options: [options ?? ''],
      price: price(each * quantity),
    }));
  }
  const items = record.data?.store_shopping_carts?.[0]?.store_shopping_cart_items ?? [];
  // Here item_price is formatted as it stands, without multiplying by the quantity.
  return items.map(({ item_quantity, item_name, item_selection, item_price }) => ({
    quantity: item_quantity,
    name: item_name,
    options: [checkItemSelection(item_selection ?? '')],
    price: price(item_price),
  }));
}

/**
 * The label of an outside charge is composed by chargeLabel, while a cart charge brings its own
 * name, or an empty one.
 */
function chargesOf(record: RequestRecord) {
  const { price } = moneyOf(record);
  if (isPaidOutside(record)) {
    return (record.extra_data?.extra_charges ?? []).map((charge) => ({
      label: chargeLabel(charge),
      amount: price(charge.amount),
    }));
  }
  return (record.data?.extra_charges ?? []).map(({ charge_name = '', charge_amount }) => ({
    label: charge_name,
    amount: price(charge_amount),
  }));
}

/** The hour that an item books, on the day as it is written. */
function TimeSlot({ item }: { item: CartItem }) {
  const { hourlyFindDate, hourlyFindTime } = checkHourlyInventory(item);
  const day = readDay(hourlyFindDate);
  // An item without a booked day, or with one that cannot be read, gets no line at all.
  if (!hourlyFindDate || !day.isValid()) return null;
  return (
    <View style={[styles.row, styles.line, styles.slot]}>
      <Icon name="calendar" size={GLYPH} color={color.textSmall} />
      <AppText noTranslate style={styles.small}>
        {weekdayLabel(day)}
      </AppText>
      <Icon name="clock-o" size={GLYPH} color={color.textSmall} />
      <AppText noTranslate style={styles.small}>
        {hourlyFindTime ?? ''}
      </AppText>
    </View>
  );
}

/** An order from a shop or the kitchen. */
export function CartOrder({ item, presets }: BodyProps) {
  const { color: tint, roomNumber, createTime } = getRequestDetailData(item, presets);
  // With an order_from_property_id the place is the property's name, even when there is a room
  // number.
  const { order_from_property_id, property_name } = item.details ?? {};
  const { total, subtotal } = moneyOf(item);
  // Left empty for orders paid outside, which therefore show no time slots. The slots also sit
  // inside the block that needs a total, so an order without one shows none either.
  const cartItems = isPaidOutside(item) ? [] : (item.data?.store_shopping_carts?.[0]?.store_shopping_cart_items ?? []);
  return (
    <>
      <Head item={item} presets={presets} />
      <PlaceRow
        hasGlyph={Boolean(roomNumber || order_from_property_id)}
        place={order_from_property_id ? property_name : roomNumber}
        time={createTime}
        tint={tint}
      />
      <Separator />
      {itemsOf(item).map((ordered, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: the same thing may be ordered twice
        <ItemRow key={index} {...ordered} />
      ))}
      {total ? (
        <>
          <Separator />
          <AmountRow label="Subtotal" amount={subtotal} />
          {chargesOf(item).map((charge) => (
            <AmountRow key={charge.label} {...charge} />
          ))}
          <Separator />
          <AmountRow isTotal label="Total" amount={total} />
          {cartItems.map((cartItem, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: the same thing may be ordered twice
            <TimeSlot key={index} item={cartItem} />
          ))}
        </>
      ) : null}
      <PhotoItem photos={item.details?.photos} />
      <Notes lines={notesOf(item)} />
    </>
  );
}
