/*
 * Asks in how many minutes something should happen. The held value is the very text that the guest
 * reads, and it is also what is answered and handed to the picker.
 */
import { translate } from '#/i18n/translate';
import { accentOf } from '../form-colors';
import { type FieldKind, hasAnswer } from '../form-field';
import { openPicker } from '../open-picker';
import { FieldButton } from '../parts/FieldButton';

/** "Now", or in how many minutes. */
export const pickTimeRelative: FieldKind<string> = {
  // "Now" goes before any count. A count of 0 still makes a text; no count, or no translation,
  // starts empty, which counts as missing.
  start({ enable_asap, start_time_from_now: count }) {
    if (enable_asap) return 'Now';
    return count === undefined ? '' : (translate('MINUTES_DURATION', { count }) ?? '');
  },
  answer: (_field, text) => ({ values: text }),
  isFilled: hasAnswer,
  read: (text) => text,

  Field: ({ field, value, onChange, form, label }) => (
    <FieldButton
      label={label}
      parts={[{ sign: 'time', text: value }]}
      signColor={accentOf(form)}
      onPress={() => openPicker(field, form, { timeRelative: value }, onChange)}
    />
  ),
};
