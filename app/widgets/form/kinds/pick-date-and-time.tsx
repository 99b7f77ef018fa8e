/*
 * Asks for a date and a time with one picker, which hands both back in one text. That text is
 * split for showing and answering but also kept whole, since the picker is given it again when it
 * is reopened.
 */
import { accentOf } from '../form-colors';
import { type FieldKind, hasAnswer } from '../form-field';
import { openPicker } from '../open-picker';
import { type DateAndTime, startOfDateAndTime } from '../open-times';
import { FieldButton } from '../parts/FieldButton';
import { shownTime } from '../shown-time';

/** "Today, Dec 5+09:30" */
function readDateAndTime(text: string): DateAndTime {
  // The example above gives the date "Today, Dec 5" and the time "09:30"; a text without a plus
  // leaves the time empty.
  const [date = '', time = ''] = text.split(/\++/);
  return { date, time, picked: text };
}

export const pickDateAndTime: FieldKind<DateAndTime> = {
  start: (field, { node }) => startOfDateAndTime(field, node?.min_booking_notice_days),
  answer: (_field, { date, time }) => ({
    // Nothing chosen is no answer, not a lone comma.
    values: date || time ? `${date}, ${time}` : '',
    valueDate: date,
    valueTime: time,
  }),
  isFilled: hasAnswer,
  read: readDateAndTime,

  Field({ field, value: { date, time, picked = '' }, onChange, form, label }) {
    // The picker knows one name for the three kinds that ask for both.
    const asked = { ...field, selection_type: 'pick_date_and_time' };
    // The button shows the time as shownTime puts it, while the answer keeps it as picked. Equal,
    // non-empty ends leave a single time, hence isFixed.
    return (
      <FieldButton
        label={label}
        parts={[
          { sign: 'date', text: date },
          { sign: 'time', text: shownTime(time, form) },
        ]}
        signColor={accentOf(form)}
        isFixed={Boolean(field.time_start) && field.time_start === field.time_end}
        onPress={() => openPicker(asked, form, { dateAndTimeText: picked }, (text) => onChange(readDateAndTime(text)))}
      />
    );
  },
};
