import type { Dayjs } from 'dayjs';
import { useState } from 'react';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { ModalCard } from '#/widgets/ModalCard';
import { MonthCalendar } from './MonthCalendar';
import { stayCalendar } from './stay-calendar';

export interface ChosenDay {
  /** "YYYY-MM-DD" */
  dateString: string;
  /** The day's beginning here, in milliseconds. */
  timestamp: number;
}

export interface StayCalendarParams {
  /** "checkin" or "checkout": the day that is asked for. */
  pickerStatus?: string;
  /** "DD/MM/YYYY" */
  checkIn?: string;
  checkOut?: string;
  /** The day of arrival chosen so far. */
  selectedMinDate?: unknown;
  currentScreen?: string;
  onPress?: (day: ChosenDay) => void;
}

/** The day on which a stay begins or ends. */
export function CalendarPickerModal({
  navigation,
  route,
}: Pick<ScreenProps<'CalendarPickerModal'>, 'navigation' | 'route'>) {
  const { onPress, ...stay }: StayCalendarParams = route.params ?? {};
  const [calendar] = useState(() => stayCalendar(stay));
  const close = () => navigation.goBack();

  function choose(day: Dayjs) {
    onPress?.({ dateString: day.format('YYYY-MM-DD'), timestamp: day.valueOf() });
    close();
  }

  return (
    <ModalCard title={translate(stay.pickerStatus === 'checkout' ? 'CHECK_OUT' : 'CHECK_IN')} onClose={close}>
      <MonthCalendar {...calendar} onChoose={choose} />
    </ModalCard>
  );
}
