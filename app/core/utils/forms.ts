import dayjs, { type ConfigType } from 'dayjs';
import type { Id } from '#/core/records';
import { currentState } from '#/core/state/store';
import { platformName } from '#/platform/device/device';
import { addTimeFormat, getTimeWithTimeZone, MONTHS } from './dates';

/** What these rules read of a form's field once the guest has filled it in. */
export interface AnsweredField {
  id?: unknown;
  selection_type?: string;
  title?: string;
  /** The answer as text, or the options of a choice. */
  values?: unknown;
  /** "HH:mm"; "" and "00:00" stand for none. */
  default?: unknown;
  end?: unknown;
  time_default?: unknown;
  time_end?: unknown;
  /** "Today, Mar 5", "Tomorrow, Mar 6", "Sat, Mar 7" */
  valueDate?: string;
  valueTime?: string;
}

interface Option {
  id?: unknown;
  name?: unknown;
  select?: unknown;
}

function answersOf(values: unknown) {
  if (!Array.isArray(values)) return [{ value: values || '-' }];
  return (values as Option[])
    .filter(({ select }) => select === true)
    .map(({ id = null, name = null, select }) => ({ id, name, value: name, select }));
}

/** The node and every field's answer, as a request or a line of the cart carries them. */
export const sendNodeIdAndOptions = (
  node: { id?: Id; type?: string } | null | undefined,
  fields: readonly AnsweredField[],
) => ({
  id: node?.id ?? null,
  type: node?.type ?? null,
  selection_options: fields.map(({ id, selection_type: type, title, values }, index) => ({
    id,
    type,
    index,
    title,
    values: answersOf(values),
  })),
});

export interface ExtraCharge {
  title: string;
  /** A percentage or a sum. */
  amount: number;
  is_percent?: unknown;
  /** Taken of the price with the other charges. */
  last_mark_up?: unknown;
}

const chargesOn = (price: number, charges: readonly ExtraCharge[]) =>
  charges.map(({ title, amount, is_percent }) =>
    is_percent
      ? { title: `${title} (${amount}%)`, charge: (price * Number(amount)) / 100 }
      : { title, charge: Number(amount) },
  );

const sum = (lines: readonly { charge: number }[]) => lines.reduce((total, { charge }) => total + charge, 0);

/** A product's price with everything that comes on top. */
export function calculatingExtraCharge(basePrice: number, data?: { extra_charge?: readonly ExtraCharge[] | null }) {
  const charges = data?.extra_charge ?? [];
  const first = chargesOn(
    basePrice,
    charges.filter(({ last_mark_up }) => !last_mark_up),
  );
  const subtotal = basePrice + sum(first);
  const last = chargesOn(
    subtotal,
    charges.filter(({ last_mark_up }) => last_mark_up),
  );
  const total = subtotal + sum(last);
  return { priceTotal: platformName === 'ios' ? total.toFixed(2) : total, priceDetail: [...first, ...last] };
}

const hourAndMinute = (time: unknown) => {
  const [hour = 0, minute = 0] = typeof time === 'string' ? time.split(':').map(Number) : [];
  return { hour, minute };
};

function isTimePassed(chosen: unknown, usual: unknown, end: unknown) {
  const now = new Date();
  const hasDefault = Boolean(usual) && usual !== '00:00';
  const { hour, minute } = hourAndMinute(chosen || (hasDefault && usual));
  const isInWindow = hasDefault && now.getHours() > hour && now.getHours() < hourAndMinute(end).hour;
  return isInWindow || (now.getHours() === hour && now.getMinutes() > minute);
}

/** True when the time chosen for today is over. Without a default time only the chosen hour itself is looked at. */
export function checkTimeDefaultNotPassed(field: AnsweredField) {
  if (field.selection_type === 'pick_time') return isTimePassed(field.values, field.default, field.end);
  if (field.selection_type !== 'pick_date_and_time') return false;
  const today = new Date();
  const isToday = field.valueDate === `Today, ${MONTHS[today.getMonth()]} ${today.getDate()}`;
  return isToday && isTimePassed(field.valueTime, field.time_default, field.time_end);
}

export interface Reminder {
  title: string;
  /** Whole seconds since the epoch. */
  timestamp: number;
}

/** "Sat, Jan 2" → the next such day, which in December lies in another year. */
function nextDay(text: string) {
  const [, monthName = '', day] = text.split(' ');
  const today = dayjs().startOf('day');
  const dayIn = (year: number) => dayjs(new Date(year, MONTHS.indexOf(monthName), Number(day)));
  const date = dayIn(today.year());
  return date.isBefore(today) ? dayIn(today.year() + 1) : date;
}

/** Adds a reminder for the time that the guest chose, on the hotel's clocks. */
export function getAutoReminder(field: AnsweredField, reminders: Reminder[], state = currentState()) {
  const { title, values, valueDate, valueTime } = field;
  const hasDate = Boolean(valueDate || valueTime);
  const time = hasDate ? valueTime : values;
  if (!time || (hasDate && !valueDate)) return reminders;
  const date = valueDate ? nextDay(valueDate) : dayjs();
  const { hour, minute } = hourAndMinute(time);
  const text = `${date.format('YYYY-MM-DD')} ${addTimeFormat(hour, minute)}:00`;
  reminders.push({ title: `${title}: ${values}`, timestamp: getTimeWithTimeZone(text, state) });
  return reminders;
}

interface BookedSlot {
  id?: Id;
  date?: string;
  time?: string;
}

/** A line of the cart, as far as it books something out of a limited stock. */
export interface InventoryLine {
  selection_options?: readonly { type?: string; values?: readonly BookedSlot[] }[] | null;
}

const optionOf = (line: InventoryLine | undefined | null, type: string) =>
  line?.selection_options?.find((option) => option.type === type);

/** The hour that a line books. */
export function checkHourlyInventory(line: InventoryLine, fallback = false) {
  const option = optionOf(line, 'hourly_product');
  if (!option) {
    const checkHourly = line.selection_options?.length === 0 && fallback;
    return { hourlyFindDate: '', hourlyFindTime: '', checkHourly };
  }
  const [slot] = option.values ?? [];
  return { hourlyFindDate: slot?.date, hourlyFindTime: slot?.time, checkHourly: true };
}

/** The last line whose option of the type fits; index 0 and false when there is none. */
function findLine(lines: readonly InventoryLine[], type: string, fits: (slots: readonly BookedSlot[]) => boolean) {
  const index = lines.findLastIndex((line) => fits(optionOf(line, type)?.values ?? []));
  return { index: Math.max(index, 0), findSameTime: index >= 0 };
}

const isOne = (slots: readonly BookedSlot[], field: keyof BookedSlot, value: unknown) =>
  slots.filter((slot) => slot[field] === value).length === 1;

/** Finds the line that already books the same hour, so that its quantity can grow. */
export function checkSplitInventory(lines: readonly InventoryLine[], slot: { id?: Id }, day: ConfigType) {
  const date = dayjs(day).format('YYYY-MM-DD');
  const { index, findSameTime } = findLine(
    lines,
    'hourly_product',
    (slots) => isOne(slots, 'id', slot.id) && isOne(slots, 'date', date),
  );
  return { findArrayItemPrice: index, findSameTime };
}

/** The same for a product booked by the day. */
export function checkFixedInventory(lines: readonly InventoryLine[], _slot: unknown, day: ConfigType) {
  const date = dayjs(day).format('YYYYMMDD');
  const { index, findSameTime } = findLine(lines, 'fixed_inventory_selection', (slots) => isOne(slots, 'date', date));
  return { findArrayItemIndex: index, findSameTime };
}

/** Whether the price depends on the options picked. */
export const checkPickPrice = (line: InventoryLine) => ({ pickPrice: Boolean(optionOf(line, 'pick_product_price')) });

interface DocumentCollection {
  enable_tm_6_collection?: unknown;
  enable_passport_collection?: unknown;
  enable_passport_expiration_date_collection?: unknown;
}

/** True when the hotel wants no passport data before arrival. */
export function checkDisablePassport(node?: { data?: { guest_detail?: unknown } } | null) {
  const detail = node?.data?.guest_detail as { document_collection?: DocumentCollection } | undefined;
  const wanted = detail?.document_collection ?? {};
  return !(
    wanted.enable_tm_6_collection ||
    wanted.enable_passport_collection ||
    wanted.enable_passport_expiration_date_collection
  );
}
