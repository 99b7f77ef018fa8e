/*
 * Builds a field whose answer is picked by name in the search popup, for rooms and for locations.
 * The caller supplies what the popup searches and when the field is filled; answering, opening and
 * clearing are shared. The popup hands back a name and an id, which become the value.
 */
import type { Id } from '#/core/records';
import { isStaff } from '#/core/roles';
import { useAppSelector } from '#/core/state/store';
import { navigate } from '#/navigation/navigation-service';
import type { FieldKind, FormContext, SelectionField } from './form-field';
import { ChosenLine } from './parts/ChosenLine';

/** What the search list is opened with. */
interface Search {
  type: 'text_input_room' | 'text_input_location';
  keyboardType?: 'default' | 'number-pad';
  roomsData?: FormContext['roomsData'];
  locationsData?: FormContext['locationsData'];
}

interface Place {
  name: string;
  /**
   * Missing while the default stands and after clearing, so valueId is then undefined.
   */
  id?: Id;
}

/**
 * Only a missing choice falls back to the default. With the default "12", undefined gives "12",
 * but a cleared { name: '' } gives ""; with || the default would come back after clearing.
 */
const textOf = (field: SelectionField, chosen?: Place) => chosen?.name ?? String(field.default ?? '');

/** A room or a place chosen by name; nothing until the guest chooses, "" once the choice is taken back. */
export const placeField = (
  search: (form: FormContext) => Search,
  isFilled: (field: SelectionField, chosen: string | undefined, form: FormContext) => boolean,
): FieldKind<Place | undefined> => ({
  answer: (field, chosen) => ({ values: textOf(field, chosen), valueId: chosen?.id }),
  isFilled: (field, chosen, form) => isFilled(field, chosen?.name, form),

  Field({ field, value, onChange, form, label }) {
    // Staff can clear in any form, others only where the form allows it.
    const canClear = useAppSelector(isStaff) || form.canClearPlace;
    const text = textOf(field, value);
    // What search returns is spread after the default keyboard, so a room list's number pad wins.
    const open = () =>
      navigate('PopupSearchModal', {
        keyboardType: 'default',
        ...search(form),
        onPress: (name: string, id?: Id) => onChange({ name, id }),
        rowData: field,
        isLandscape: form.isLandscape,
      });
    // With no text there is nothing to take back, so the search sign shows instead of the clearing
    // mark.
    return (
      <ChosenLine
        label={label}
        text={text}
        onPress={open}
        onClear={canClear && text ? () => onChange({ name: '' }) : undefined}
      />
    );
  },
});
