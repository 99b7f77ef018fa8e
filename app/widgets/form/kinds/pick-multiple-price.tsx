/*
 * Lets the guest choose several priced options, and tells the form's owner of the usual choice and
 * of each press.
 */
import { flipMark, type Marks, markUsual, pricedName, reportMarks, useReportUsual } from '../choices';
import { type FieldKind, hasChoice } from '../form-field';
import { OptionList } from '../parts/OptionList';

export const pickMultiplePrice: FieldKind<Marks> = {
  answer: (field, marks = markUsual(field, 1)) => ({ marks }),
  isFilled: hasChoice,

  Field({ field, form, onChange, label }) {
    useReportUsual(field, form);
    // The same new marks go to the report and to onChange, so the owner's prices and the answer
    // agree.
    function choose(position: number) {
      const marks = flipMark(field, position, form.countOrder);
      reportMarks(field, marks, position, form);
      onChange(marks);
    }
    return <OptionList isMultiple field={field} form={form} label={label} nameOf={pricedName} onChoose={choose} />;
  },
};
