/*
 * Asks for a date, with a screen of its own for birthdays. The shown text and the answer both come
 * from dateOf, so they agree: a birthday field that holds "Today" gives the account's birthday if
 * there is one, and "Today" otherwise.
 */
import { navigate } from '#/navigation/navigation-service';
import { accentOf } from '../form-colors';
import { accountValue, type FieldKind, type FormContext, hasAnswer, type SelectionField } from '../form-field';
import { openPicker } from '../open-picker';
import { startOfPickDate } from '../open-times';
import { FieldButton } from '../parts/FieldButton';

/** A birthday that is known already answers until another one is picked. */
const dateOf = ({ input_name }: SelectionField, date: string, form: FormContext) =>
  (input_name === 'birthday' && date === 'Today' && accountValue(form, 'birthday')) || date;

export const pickDate: FieldKind<string> = {
  // The node may ask for some days of notice, which the first date is worked out with.
  start: (field, { node }) => startOfPickDate(field, node?.min_booking_notice_days),
  answer: (field, date, form) => ({ values: dateOf(field, date, form) }),
  isFilled: hasAnswer,
  read: (text) => text,

  Field({ field, value, onChange, form, label }) {
    const openBirthdays = () =>
      navigate('BirthDayPicker', {
        birthday: form.accountInfo?.birthday,
        getBirthDate: onChange,
        featureKind: 'fulfillment-node',
        resourceType: form.node?.resource_type ?? 'Brand',
      });
    // Used for fields other than a birthday, where the held value is also the shown one; a
    // birthday's screen gets the account's date instead.
    const openDates = () => openPicker(field, form, { dateText: value }, onChange);
    return (
      <FieldButton
        label={label}
        parts={[{ sign: 'date', text: dateOf(field, value, form) }]}
        signColor={accentOf(form)}
        onPress={field.input_name === 'birthday' ? openBirthdays : openDates}
      />
    );
  },
};
