/*
 * Asks for a number, either stepped in place for guest requests or chosen in a picker. The value
 * is held as a number, so the picker's text is converted on the way in and out.
 */
import { color } from '#/theme/color';
import { accentOf } from '../form-colors';
import { type FieldKind, hasAnswer } from '../form-field';
import { openPicker } from '../open-picker';
import { FieldButton } from '../parts/FieldButton';
import { stepNumber } from '../quantities';
import { TaButtonAddOrder } from '../TaButtonAddOrder';

export const pickNumber: FieldKind<number> = {
  // An empty default must give way to the minimum, as Number('') would be 0: a default of "" with
  // a min of 2 starts at 2. A default of 0 is kept.
  start: (field) => Number((field.default === '' ? undefined : field.default) ?? field.min ?? 0),
  // A 0, or the NaN of an unreadable text, is written but counts as missing in a required field.
  answer: (_field, number) => ({ values: number }),
  isFilled: hasAnswer,
  read: Number,

  Field({ field, value, onChange, form, label }) {
    if (!form.isGuestRequest) {
      const open = () => openPicker(field, form, { pickNumberText: String(value) }, (text) => onChange(Number(text)));
      return <FieldButton label={label} parts={[{ text: String(value) }]} onPress={open} />;
    }
    const accent = accentOf(form);
    return (
      <TaButtonAddOrder
        label={label}
        text={value}
        iconType="IonIcon"
        iconRemove="md-remove-circle"
        iconAdd="md-add-circle"
        iconColor={accent}
        iconColorRemove={accent}
        iconColorAdd={accent}
        borderColor={color.lineOrDivider}
        onPressRemoveOrder={() => onChange(stepNumber(field, value, -1))}
        onPressAddOrder={() => onChange(stepNumber(field, value, 1))}
      />
    );
  },
};
