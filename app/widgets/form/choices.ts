import { useEffect } from 'react';
import { priceFormat } from '#/shop/money';
import { type FieldOption, type FormContext, optionsOf, type SelectionField, writeAnswer } from './form-field';

/** What a form writes beside one option. */
export type Mark = Pick<FieldOption, 'select' | 'counter'>;

/** One mark for each option, in their order; nothing until the guest has touched the field. */
export type Marks = Mark[] | undefined;

const chosen = (counter?: number): Mark => ({ select: true, ...(counter !== undefined && { counter }) });

/** One option and no other. */
export const markOnly = (field: SelectionField, position: number, counter?: number): Mark[] =>
  optionsOf(field).map((_, index) => (index === position ? chosen(counter) : { select: false }));

/** The option whose position the field names; the owner's own marks don't count. */
export const markUsualOne = (field: SelectionField, counter?: number) =>
  markOnly(field, Number.parseInt(String(field.default), 10), counter);

/** The options that are chosen from the start, beside what the owner has marked. */
export const markUsual = (field: SelectionField, counter?: number): Mark[] =>
  optionsOf(field).map((option) => (option.default ? chosen(counter) : {}));

/** Chooses an option, or lets it go; the others stay as they are. */
export const flipMark = (field: SelectionField, position: number, count?: number): Mark[] =>
  optionsOf(field).map(({ select = false, counter }, index) =>
    index === position ? { ...chosen(count), select: !select } : { select, ...(counter !== undefined && { counter }) },
  );

export const pricedName = ({ name = '', price }: FieldOption, { currencyCode }: FormContext) =>
  `${name} (+${priceFormat(price, currencyCode)})`;

/** Keeps the marks at once, and tells the owner of the option that they changed. */
export function reportMarks(field: SelectionField, marks: readonly Mark[], position: number, form: FormContext) {
  writeAnswer(field, { marks });
  const option = optionsOf(field)[position];
  if (option) form.refreshData?.(field, option, form.id);
}

/** Tells the owner once of the options that a field opens with: their price counts from the start. */
export function useReportUsual(field: SelectionField, form: FormContext) {
  // biome-ignore lint/correctness/useExhaustiveDependencies: again only for a field that is opened anew
  useEffect(() => {
    for (const option of optionsOf(field)) if (option.select) form.refreshData?.(field, option, form.id);
  }, []);
}
