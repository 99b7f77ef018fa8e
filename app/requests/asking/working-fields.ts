import type { FieldOption, SelectionField } from '#/widgets/form/form-field';

/** What some fields are filled in with. */
export interface KnownAnswers {
  /** How the guest is addressed. */
  title?: string;
}

const pickEntries = (record: object, isKept: (value: unknown) => unknown) =>
  Object.fromEntries(Object.entries(record).filter(([, value]) => isKept(value)));

const isSet = (value: unknown) => value || value === 0;

const SINGLE = ['pick_one', 'dropdowns'];

function workingOptions(field: SelectionField, options: readonly FieldOption[], known: KnownAnswers): FieldOption[] {
  const { selection_type = '', input_name, default: usual } = field;
  if (selection_type === 'add_to_guest_profile') return ['Yes', 'No'].map((name) => ({ name, select: false }));
  const ofTitle = options.findIndex(({ name }) => name === known.title);
  const isChosen = (option: FieldOption, position: number) => {
    if (selection_type === 'dropdowns' && input_name === 'title') return position === ofTitle;
    return SINGLE.includes(selection_type) ? String(position) === String(usual) : Boolean(option.default);
  };
  return options.map((option, position) => ({
    ...pickEntries(option, Boolean),
    select: isChosen(option, position),
  }));
}

/** The copies that a form's answers are written into: the menu that the fields came with never changes. */
export const workingFields = (selections: readonly SelectionField[], known: KnownAnswers = {}): SelectionField[] =>
  selections.map((selection, id) => {
    const field: SelectionField = { id, ...pickEntries(selection, isSet) };
    const { selection_type, input_name } = field;
    const isTitle = selection_type === 'dropdowns' && input_name === 'title';
    return {
      ...field,
      // A single choice is wanted unless it says otherwise.
      ...(selection_type === 'pick_one' && {
        force_input: 'force_input' in selection ? selection.force_input : true,
      }),
      ...((Array.isArray(selection.values) || selection_type === 'add_to_guest_profile') && {
        values: workingOptions(field, (selection.values as FieldOption[] | undefined) ?? [], known),
      }),
      ...(isTitle && { value: known.title ?? '' }),
    };
  });

/** The jobs to choose from arrive after the form has opened. */
export function offerTypesOfWork(fields: readonly SelectionField[], types: Record<string, unknown> = {}) {
  for (const field of fields) {
    if (field.selection_type !== 'dropdowns' || field.input_name !== 'type_of_work') continue;
    field.values = Object.keys(types).map((name) => ({ name, select: name === field.value }));
  }
}
