/*
 * Draws the page of a web store order from top to bottom: summary, staff, place, products,
 * charges, total, photos and notes. The record takes two paths. Texts for the head and the totals
 * go through `getWebStoreData` first, while products, extra charges, photos and notes are read
 * straight from the record. The record's `kind` decides which product fields are read and whether
 * the notes are split into rows.
 */
import { priceFormat } from '#/shop/money';
import type { ExtraCharge, WebStoreProduct, WebStoreRecord } from '../request-records';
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
import type { BodyProps } from './RequestBodies';
import { accentColor, getWebStoreData } from './shapers';

/** An order from elsewhere: its products and notes are written in another way. */
const isFromElsewhere = (kind?: string) => kind === '3rd_party_order';

interface MoneyProps {
  currencyCode: string;
  /** Amounts are whole units; without it they are cents. */
  priceWithDot?: boolean;
}

/**
 * Brings an amount to whole units before it is formatted: 1250 gives 12.5 as cents and stays 1250
 * with `priceWithDot`. A missing amount counts as 0.
 */
const inUnits = (amount = 0, priceWithDot = false) => (priceWithDot ? amount : amount / 100);

/** A single option is the product itself. */
function optionsOf({ selection = [] }: WebStoreProduct, kind?: string) {
  // From two options on, a usual order gets one line of the texts joined without a separator, and
  // one from elsewhere a line per entry: `{ Size: 'L' }` gives "Size: L".
  if (selection.length < 2) return [];
  if (!isFromElsewhere(kind)) return [selection.map(({ text }) => text ?? '').join('')];
  return selection.flatMap((option) => Object.entries(option).map(([name, value]) => `${name}: ${value}`));
}

interface ProductProps extends MoneyProps {
  products?: readonly WebStoreProduct[];
  kind?: string;
}

export const ProductItem = ({ products = [], kind, currencyCode, priceWithDot }: ProductProps) =>
  products.map((product) => {
    if (!product) return null;
    const { id, quantity, name, title, price, total } = product;
    // An order from elsewhere keeps a product's name in `title` and its amount in `total`; others
    // use `name` and `price`.
    const [shownName, amount] = isFromElsewhere(kind) ? [title, total] : [name, price];
    return (
      <ItemRow
        key={id}
        quantity={quantity}
        name={shownName}
        options={optionsOf(product, kind)}
        price={priceFormat(inUnits(amount, priceWithDot), currencyCode)}
      />
    );
  });

interface PaymentProps extends MoneyProps {
  extraCharges?: readonly ExtraCharge[];
  /** Whole units, always. */
  subtotal?: number;
}

export const PaymentDetail = ({ extraCharges = [], subtotal, currencyCode, priceWithDot }: PaymentProps) => (
  <>
    <AmountRow label="Subtotal" amount={priceFormat(subtotal, currencyCode)} />
    {extraCharges.map((charge) => (
      <AmountRow
        key={chargeLabel(charge)}
        label={chargeLabel(charge)}
        amount={priceFormat(inUnits(charge.amount, priceWithDot), currencyCode)}
      />
    ))}
  </>
);

function notesOf({ notes, kind }: WebStoreRecord) {
  // Missing notes, an empty text and an empty list all end here, so below there is only a text or
  // a list to tell apart.
  if (!notes?.length) return [];
  const texts = typeof notes === 'string' ? notes.split('\n') : notes.map(({ text }) => text ?? '');
  // "A", a blank line and "B" stay one text when they come from elsewhere; otherwise they become
  // the two rows "A" and "B".
  return isFromElsewhere(kind) ? [texts.join('\n')] : texts.filter(Boolean);
}

/** An order from one of the hotel's web stores. */
export function WebStoreDetail({ item, presets }: Partial<Pick<BodyProps, 'item' | 'presets'>>) {
  if (!item) return null;
  const store = getWebStoreData(item);
  const { currencyCode, roomNumber, createTime } = store;
  const tint = accentColor(presets);
  return (
    <>
      <SummaryRow icon={store.icon} title={store.title} price={store.total} tint={tint} />
      <Separator />
      <AssignedLabel />
      <StaffRow
        avatar={store.staffAvatar}
        name={store.staffName}
        role={store.staffRole}
        status={store.status}
        tint={tint}
      />
      <PlaceRow place={roomNumber} time={createTime} tint={tint} />
      <Separator />
      <ProductItem products={item.product_items} currencyCode={currencyCode} kind={item.kind} priceWithDot />
      <Separator />
      <PaymentDetail
        extraCharges={item.extra_charges}
        subtotal={store.subtotal}
        currencyCode={currencyCode}
        priceWithDot
      />
      <Separator />
      <AmountRow isTotal label="Total" amount={String(store.total || '')} />
      <PhotoItem photos={item.photos} />
      <Notes lines={notesOf(item)} isWhole={isFromElsewhere(item.kind)} />
    </>
  );
}
