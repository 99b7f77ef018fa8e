import dayjs, { type Dayjs } from 'dayjs';
import { MONTHS } from './dates';

// English, whatever the app's language: the backend and other screens read these texts.

/** "Tue, Dec 5" */
export const weekdayLabel = (day: Dayjs) => day.locale('en').format('ddd, MMM D');

/** "Today, Dec 5" */
export const todayLabel = (today: Dayjs) => today.locale('en').format('[Today, ]MMM D');

/** "Tomorrow, Dec 05" */
export const tomorrowLabel = (tomorrow: Dayjs) => tomorrow.locale('en').format('[Tomorrow, ]MMM DD');

/** "Today, Dec 5", "Tomorrow, Dec 6", "Thu, Dec 7": a day as people choose it from a list. */
export function labelOfDay(day: Dayjs, now = dayjs()) {
  if (day.isSame(now, 'day')) return todayLabel(day);
  const isTomorrow = day.isSame(now.add(1, 'day'), 'day');
  return isTomorrow ? day.locale('en').format('[Tomorrow, ]MMM D') : weekdayLabel(day);
}

/** The day that one of these texts means, at its beginning. They name no year: it is the next such day from today on. */
export function dayOfLabel(label: string, now = dayjs()) {
  const today = now.startOf('day');
  if (label.includes('Today')) return today;
  if (label.includes('Tomorrow')) return today.add(1, 'day');
  const [, month = '', date] = label.match(/([A-Z][a-z]{2}) (\d{1,2})$/) ?? [];
  if (!MONTHS.includes(month)) return undefined;
  const day = today.date(1).month(MONTHS.indexOf(month)).date(Number(date));
  return day.isBefore(today) ? day.add(1, 'year') : day;
}
