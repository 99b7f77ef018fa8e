/*
 * Lets the guest choose one priced option, and tells the form's owner of the usual choice and of
 * each press.
 */
import { type Marks, markOnly, markUsualOne, pricedName, reportMarks, useReportUsual } from '../choices';
import { type FieldKind, hasChoice } from '../form-field';
import { OptionList } from '../parts/OptionList';

export const pickOnePrice: FieldKind<Marks> = {
  answer: (field, marks = markUsualOne(field, 1)) => ({ marks }),
  isFilled: hasChoice,

  Field({ field, form, onChange, label }) {
    useReportUsual(field, form);
    // The chosen option gets the form's countOrder as its quantity, and the report sees the same
    // marks as the answer.
    function choose(position: number) {
      const marks = markOnly(field, position, form.countOrder);
      reportMarks(field, marks, position, form);
      onChange(marks);
    }
    return <OptionList field={field} form={form} label={label} nameOf={pricedName} onChoose={choose} />;
  },
};
