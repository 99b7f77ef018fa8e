/*
 * Lists a field's options as radios or checkboxes and reports which one was pressed. It changes no
 * option itself: the caller updates select on the options, and the next render shows it. A single
 * choice is therefore kept by the caller, not by the radio role.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { accentOf } from '../form-colors';
import { type FieldOption, type FormContext, optionsOf, type SelectionField } from '../form-field';
import { Choice } from './Choice';

interface Props {
  field: SelectionField;
  form: FormContext;
  label: string;
  /** Whether several can be chosen. */
  isMultiple?: boolean;
  /**
   * When it returns undefined, the row is drawn with an empty text.
   */
  nameOf?: (option: FieldOption, form: FormContext) => string | undefined;
  /** Beside an option's name. */
  besideName?: (option: FieldOption) => ReactNode;
  /**
   * Gets the index in optionsOf(field), not the option's id, so the caller must look it up in that
   * same list.
   */
  onChoose: (position: number) => void;
}

const plainName = ({ name }: FieldOption) => name;

/**
 * Options without an id are keyed by name, so those names must differ. Only a select of exactly
 * true counts as chosen.
 */
export const OptionList = ({ field, form, label, isMultiple, nameOf = plainName, besideName, onChoose }: Props) => (
  <View role={isMultiple ? 'group' : 'radiogroup'} aria-label={label}>
    {optionsOf(field).map((option, position) => (
      <Choice
        key={option.id ?? option.name}
        role={isMultiple ? 'checkbox' : 'radio'}
        text={nameOf(option, form)}
        isChosen={option.select === true}
        accent={accentOf(form)}
        onPress={() => onChoose(position)}
      >
        {besideName?.(option)}
      </Choice>
    ))}
  </View>
);
