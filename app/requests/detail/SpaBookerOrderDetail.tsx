/*
 * Shows a spa order from one of several booking systems: its head, treatments, charges, total,
 * notes and the time it begins. getSpaOrderDetailsData first brings the record into one shape,
 * whose storeKind then decides how prices and times are read. treatmentOf and hoursOf work out
 * each row, and beginningOf the day and hour at the foot. The source decides whether the property
 * or the staff member is shown.
 */
import dayjs from 'dayjs';
import advancedFormat from 'dayjs/plugin/advancedFormat';
import { View } from 'react-native';
import type { Presets } from '#/core/records';
import { changeMinutesToTime } from '#/core/utils/dates';
import { readDay } from '#/core/utils/read-date';
import { translate } from '#/i18n/translate';
import { priceFormat } from '#/shop/money';
import { color } from '#/theme/color';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import type { RequestRecord, Treatment, UserHistoryItem } from '../request-records';
import {
  AmountRow,
  AssignedLabel,
  chargeLabel,
  Notes,
  PlaceRow,
  PropertyRow,
  Separator,
  StaffRow,
  SummaryRow,
} from './parts';
import { GLYPH, styles } from './parts.styles';
import { getSpaOrderDetailsData, type SpaOrderDetailsData, type SpaSource } from './shapers';

// The Do in the day format below, as in 5th, comes from this plugin, so it must be in place before
// that format is used.
dayjs.extend(advancedFormat);

/**
 * A value that cannot be read as a time gives an empty string and not the text of an invalid date.
 */
const clock = (date: unknown) => {
  const time = readDay(String(date ?? ''));
  return time.isValid() ? time.format('HH:mm') : '';
};

/** From when to when, as each spa's system writes it. */
function hoursOf({ start_time, end_time, duration = 0 }: Treatment, storeKind: string) {
  // Zenoti gives both ends as dates; for the others start_time counts minutes, and the end follows
  // from the duration.
  if (storeKind === 'zenoti') return `${clock(start_time)} - ${clock(end_time)}`;
  // Turned into a number first so that the sum below adds: '600' with a duration of 90 gives 690,
  // where text would give '60090'.
  const start = Number(start_time ?? 0);
  const { startTime, endTime } = changeMinutesToTime(start, start + duration);
  return `${startTime} - ${endTime}`;
}

function treatmentOf(treatment: Treatment, { storeKind, currencyCode }: SpaOrderDetailsData) {
  if (storeKind !== 'booker') {
    const { service_name = '', price } = treatment;
    return { above: service_name, below: hoursOf(treatment, storeKind), price: priceFormat(price, currencyCode) };
  }
  // Booker's price is multiplied and then divided by 100: 4500 with a quantity of 2 gives 90. The
  // price from other systems is formatted as it stands.
  const { item_subcategory = '', item_name = '', item_price = 0, item_quantity = 0 } = treatment;
  return {
    above: item_subcategory.toUpperCase(),
    below: item_name,
    price: priceFormat((item_price * item_quantity) / 100, currencyCode),
  };
}

/** The offset that Booker writes is the hotel's: its guests read the hotel's clocks. */
const OFFSET = /(Z|[+-]\d\d:?\d\d)$/;

/**
 * Any kind but the two named here is read as Booker's. A date ending in 14:30:00-08:00 loses the
 * -08:00, so the hour stays 14:30 and is written as 02:30 PM, whatever zone the phone is in.
 */
function beginningOf({ storeKind, spaDate, spaTime }: SpaOrderDetailsData) {
  const isBooker = storeKind !== 'book_4_time' && storeKind !== 'zenoti';
  const start = readDay(isBooker ? spaDate.replace(OFFSET, '') : spaDate);
  // Without a readable date the day stays blank, but the time that came with the order is still
  // shown.
  if (!start.isValid()) return { day: '', time: spaTime };
  // The locale is set on this value alone, so the day reads in English whatever locale dayjs uses
  // elsewhere.
  return { day: start.locale('en').format('ddd, MMM Do, YYYY'), time: isBooker ? start.format('hh:mm A') : spaTime };
}

interface Props {
  item?: RequestRecord | UserHistoryItem | null;
  source: SpaSource;
  presets?: Presets | null;
}

/** Treatments in a spa, whichever system has booked them. */
export function SpaBookerOrderDetail({ item, source, presets }: Props) {
  if (!item) return null;
  const order = getSpaOrderDetailsData(item, source, presets);
  const { color: tint, avatar, cost, extraCharges, currencyCode } = order;
  // In the profile the property takes the place of the staff row, and the notes are asked for in
  // capitals.
  const isInProfile = source === 'userOrderHistory';
  const { day, time } = beginningOf(order);
  return (
    <>
      <SummaryRow icon={order.icon} title={order.title} price={cost} tint={tint} />
      <Separator />
      {isInProfile ? (
        <PropertyRow label="Requested At" picture={avatar} name={order.propertyName} />
      ) : (
        <>
          <AssignedLabel />
          <StaffRow avatar={avatar} name={order.staffName} role={order.staffRole} status={order.status} tint={tint} />
        </>
      )}
      <PlaceRow place={order.roomNumber} time={order.createdTime} tint={tint} />
      <Separator />
      {order.treatmentListItem?.map((treatment, index) => {
        const { above, below, price } = treatmentOf(treatment, order);
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: the same treatment may be booked twice
          <View key={index} style={[styles.row, styles.top, styles.line]}>
            <View style={styles.fill}>
              <AppText noTranslate numberLines={1} style={styles.name}>
                {above}
              </AppText>
              <AppText noTranslate numberLines={1} style={styles.small}>
                {below}
              </AppText>
            </View>
            <AppText noTranslate style={styles.amount}>
              {price}
            </AppText>
          </View>
        );
      })}
      <Separator />
      {extraCharges.length > 0 && (
        <>
          {extraCharges.map((charge) => (
            <AmountRow
              key={chargeLabel(charge)}
              label={chargeLabel(charge)}
              amount={priceFormat(charge.amount, currencyCode)}
            />
          ))}
          <Separator />
        </>
      )}
      <AmountRow isTotal label="Total" amount={String(cost)} />
      <Notes lines={order.spaNotes} isUpperCase={isInProfile} />
      <View style={styles.band}>
        <AppText noTranslate role="heading" style={styles.bandText}>
          {translate('WHEN')}
        </AppText>
      </View>
      <View style={[styles.row, styles.when]}>
        <Icon name="calendar" size={GLYPH} color={color.textSmall} />
        <AppText noTranslate numberLines={1} style={styles.whenText}>
          {day}
        </AppText>
        <Icon name="clock-o" size={GLYPH} color={color.textSmall} />
        <AppText noTranslate numberLines={1} style={styles.whenText}>
          {time}
        </AppText>
      </View>
    </>
  );
}
