/*
 * Lets the guest choose one option of a list; the usual one answers until a press.
 */
import { type Marks, markOnly, markUsualOne } from '../choices';
import { type FieldKind, hasChoice } from '../form-field';
import { OptionList } from '../parts/OptionList';

export const pickOne: FieldKind<Marks> = {
  answer: (field, marks = markUsualOne(field, 1)) => ({ marks }),
  isFilled: hasChoice,

  Field: (props) => <OptionList {...props} onChoose={(position) => props.onChange(markOnly(props.field, position))} />,
};
