/*
 * Draws one field of a form and keeps the guest's answer up to date in the owner's object.
 * Selector deals with the types that ask nothing, then passes the kind that `kindOf` finds to
 * Field, which holds the guest's value as state. Each drawing first turns that value into an
 * answer and writes it, then works out the complaints and the label. The kind's widget gets the
 * value with its setter, so a choice leads to a new drawing and thereby to a new answer.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { useChanged } from '#/core/screen-hooks';
import { useAppSelector } from '#/core/state/store';
import { checkTimeDefaultNotPassed } from '#/core/utils/forms';
import { translate, useLanguage } from '#/i18n/translate';
import { color } from '#/theme/color';
import { hotelColor } from '#/theme/preset-looks';
import { typography } from '#/theme/typography';
import { kindOf } from './field-kinds';
import { type FieldKind, type FormContext, type SelectionField, writeAnswer } from './form-field';
import { FieldText } from './parts/FieldText';
import { styles } from './Selector.styles';

interface Props extends Omit<FormContext, 'accountInfo'> {
  /** The owner's copy, into which the answer is written at every drawing. */
  data: SelectionField;
  /** The field's kind; "static_text" only shows the title. */
  preset?: string;
  /** An answer for the field whose id is `newId`. */
  newData?: string;
  /**
   * Compared with the owner's `id`. When both are left out they are equal too, and the answer is
   * taken.
   */
  newId?: number;
}

/** The owner draws these itself. */
const OF_OWNER = ['hourly_product', 'fixed_inventory_selection'];

const TIME_PASSED = 'The time you have selected is not available. Please choose an available time.';

/** One field of a form: its title, what is wrong with its answer, and where the guest answers. */
export function Selector({ preset, ...props }: Props) {
  const type = preset ?? props.data.selection_type;
  // Returning early is allowed because Selector calls no hooks; they are all in Field.
  if (type === 'static_text') return <FieldText style={styles.staticText}>{props.data.title}</FieldText>;
  if (type && OF_OWNER.includes(type)) return <View style={styles.ofOwner} />;
  const kind = kindOf(type, props.data.input_name);
  // The key mounts Field anew when the type changes, since the value of one kind has no meaning
  // for another. An unknown type draws nothing.
  return kind ? <Field key={type} {...props} kind={kind} /> : null;
}

function Field({ kind, data: field, newData, newId, ...owner }: Omit<Props, 'preset'> & { kind: FieldKind }) {
  useLanguage();
  const accountInfo = useAppSelector(({ account }) => account.info);
  const form: FormContext = { ...owner, accountInfo };
  // `start` runs once, at mounting. A default or an account that changes later doesn't replace
  // what the guest has chosen.
  const [value, setValue] = useState(() => kind.start?.(field, form));
  useChanged(newId === form.id ? newData : undefined, (text) => {
    if (text && kind.read) setValue(kind.read(text));
  });

  // Has to come before the checks below, as the check for a passed time sees nothing but the
  // field. React may draw more than once for the same value, so writing again must give the same
  // result.
  if (kind.answer) writeAnswer(field, kind.answer(field, value, form));

  const isWanted = field.force_input && !kind.isFree;
  // Compared with false, so a kind that has no `isFilled` is not reported as missing.
  const isMissing = Boolean(form.checkValidation && isWanted && kind.isFilled?.(field, value, form) === false);
  // Doesn't depend on isWanted: a time that has passed is reported for an optional field too.
  const isPassed = Boolean(form.checkValidation) && checkTimeDefaultNotPassed(field);
  const isPrecheckin = field.feature_kind === 'pre-checkin';
  // Pre-checkin gets the general text even where the kind has its own, and shows it below the
  // widget instead of above.
  const missing = translate((!isPrecheckin && kind.missingText) || 'PLEASE_FILL_OUT_REQUIRED');
  const required = isWanted && translate('REQUIRED');
  // Parts that don't apply are false and drop out, so an optional field titled "Tour" with nothing
  // wrong is just "Tour".
  const label = [field.title, required, isMissing && missing, isPassed && TIME_PASSED].filter(Boolean).join(', ');

  const complaint = (text: string | null | undefined) => (
    <FieldText role="alert" aria-live="polite" style={styles.complaint}>
      {text}
    </FieldText>
  );

  return (
    <View testID="selectorContent" style={styles.field}>
      <View
        style={[
          styles.header,
          {
            backgroundColor:
              hotelColor(form.presets, 'app_home_selection_header_color', color.borderGray) || color.borderGray,
          },
        ]}
      >
        <FieldText role="heading" style={[styles.title, typography.style.selector.chooseTextLeft]}>
          {field.title}
          {required && isPrecheckin ? <FieldText style={styles.note}>{` * ${required}`}</FieldText> : null}
        </FieldText>
        {required && !isPrecheckin ? (
          <FieldText style={[styles.required, typography.style.selector.chooseTextRight]}>{required}</FieldText>
        ) : null}
      </View>
      <View style={styles.body}>
        {isMissing && !isPrecheckin && complaint(missing)}
        {isPassed && complaint(TIME_PASSED)}
        <kind.Field field={field} value={value} onChange={setValue} form={form} label={label} />
        {isMissing && isPrecheckin && complaint(missing)}
      </View>
    </View>
  );
}
