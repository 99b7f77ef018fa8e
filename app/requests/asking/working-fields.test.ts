/*
 * Checks how menu selections become form fields that can be filled in. Each row of the table gives
 * a rule, a selection and the field expected of it, all built with 'Ms' as the known title. A last
 * test covers options that are offered once the field exists.
 */
import type { SelectionField } from '#/widgets/form/form-field';
import { offerTypesOfWork, workingFields } from './working-fields';

/**
 * The default flag sits on the second option while the single-choice case names position 0, so the
 * two ways of choosing give different results. The price of 0 is missing from the expected options
 * because falsy entries are dropped there.
 */
const values = [
  { id: 1, name: 'Mr', price: 0 },
  { id: 2, name: 'Ms', default: true },
];

test.each<[string, SelectionField, Partial<SelectionField>]>([
  ['what is empty is left out', { title: '', step: 0, full_width: false }, { id: 0, step: 0 }],
  ['an id of its own stays', { id: 7 }, { id: 7 }],
  [
    'a single choice opens with the option that it names, and is wanted',
    { selection_type: 'pick_one', default: 0, values },
    {
      id: 0,
      selection_type: 'pick_one',
      default: 0,
      force_input: true,
      values: [
        { id: 1, name: 'Mr', select: true },
        { id: 2, name: 'Ms', default: true, select: false },
      ],
    },
  ],
  [
    'unless it says otherwise',
    { selection_type: 'pick_one', force_input: false },
    { id: 0, selection_type: 'pick_one', force_input: false },
  ],
  [
    'several options open as they say themselves',
    { selection_type: 'pick_multiple', values },
    {
      id: 0,
      selection_type: 'pick_multiple',
      values: [
        { id: 1, name: 'Mr', select: false },
        { id: 2, name: 'Ms', default: true, select: true },
      ],
    },
  ],
  [
    'a title is known',
    { selection_type: 'dropdowns', input_name: 'title', values: [{ name: 'Mr' }, { name: 'Ms' }] },
    {
      id: 0,
      selection_type: 'dropdowns',
      input_name: 'title',
      value: 'Ms',
      values: [
        { name: 'Mr', select: false },
        { name: 'Ms', select: true },
      ],
    },
  ],
  [
    'the guest’s profile takes a yes or a no',
    { selection_type: 'add_to_guest_profile' },
    {
      id: 0,
      selection_type: 'add_to_guest_profile',
      values: [
        { name: 'Yes', select: false },
        { name: 'No', select: false },
      ],
    },
  ],
])('%s', (_rule, selection, field) => {
  // Answers are written into the returned fields, so the selection is compared with a deep copy
  // taken beforehand.
  const before = structuredClone(selection);
  expect(workingFields([selection], { title: 'Ms' })).toEqual([field]);
  expect(selection).toEqual(before);
});

test('jobs to choose from may arrive late', () => {
  const [field] = workingFields([{ selection_type: 'dropdowns', input_name: 'type_of_work' }]);
  // Only the keys count: 'Music' becomes the option and its 4 is ignored.
  if (field) offerTypesOfWork([field], { Music: 4 });
  expect(field?.values).toEqual([{ name: 'Music', select: false }]);
});
