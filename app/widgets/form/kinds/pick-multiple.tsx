/*
 * Lets the guest choose several options of a list; a press flips one. The usual marks answer until
 * the first press.
 */
import { View } from 'react-native';
import { metrics } from '#/theme/metrics';
import { flipMark, type Marks, markUsual } from '../choices';
import { type FieldKind, hasChoice } from '../form-field';
import { OptionList } from '../parts/OptionList';

const INDENTED = { paddingStart: metrics.smallMargin };

export const pickMultiple: FieldKind<Marks> = {
  answer: (field, marks = markUsual(field)) => ({ marks }),
  isFilled: hasChoice,

  // Guest requests get an indent; otherwise the style is false or undefined, which React Native
  // ignores.
  Field: (props) => (
    <View style={props.form.isGuestRequest && INDENTED}>
      <OptionList {...props} isMultiple onChoose={(position) => props.onChange(flipMark(props.field, position))} />
    </View>
  ),
};
