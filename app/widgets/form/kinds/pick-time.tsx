/*
 * Asks for a time of day. The picker and the answer use the held text, while the button shows what
 * shownTime makes of it.
 */
import { accentOf } from '../form-colors';
import { type FieldKind, hasAnswer } from '../form-field';
import { openPicker } from '../open-picker';
import { startOfPickTime } from '../open-times';
import { FieldButton } from '../parts/FieldButton';
import { shownTime } from '../shown-time';

export const pickTime: FieldKind<string> = {
  start: (field) => startOfPickTime(field),
  answer: (_field, time) => ({ values: time }),
  isFilled: hasAnswer,
  read: (text) => text,

  // When start and end are the same, say both "09:00", there is one time to have and the button is
  // fixed.
  Field: ({ field, value, onChange, form, label }) => (
    <FieldButton
      label={label}
      parts={[{ sign: 'time', text: shownTime(value, form) }]}
      signColor={accentOf(form)}
      isFixed={Boolean(field.start) && field.start === field.end}
      onPress={() => openPicker(field, form, { timeText: value }, onChange)}
    />
  ),
};
