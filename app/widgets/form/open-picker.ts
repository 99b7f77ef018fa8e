import { navigate } from '#/navigation/navigation-service';
import type { FormContext, SelectionField } from './form-field';

/** What a field holds now, under the name by which the picker looks for it. */
interface Current {
  timeText?: string;
  dateText?: string;
  timeRelative?: string;
  dateAndTimeText?: string;
  pickNumberText?: string;
  dropdownText?: string;
}

const NOTHING = {
  timeText: '',
  dateText: '',
  timeRelative: '',
  dateAndTimeText: '',
  pickNumberText: '',
  dropdownText: '',
};

/** The wheels on which a field's answer is chosen. */
export const openPicker = (
  pickerData: SelectionField,
  { id, presets, node }: FormContext,
  current: Current,
  onPress: (text: string) => void,
) => navigate('AppPicker', { pickerData, pickerIndex: id, onPress, presets, node, ...NOTHING, ...current });
