/*
 * Lets a date be chosen on three wheels and either saves it as a birthday or hands it back to the
 * opener. The wheels share one DateChoice, which each turn corrects to a day that exists, and the
 * select button checks it against today before it leaves the screen. A save closes the picker once
 * it has succeeded; handing back closes it at once.
 */
import dayjs from 'dayjs';
import { useState } from 'react';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { convertDateFormat } from '#/core/utils/dates';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { showAlert } from '#/platform/touch/alert';
import { color } from '#/theme/color';
import { BusyLayer } from '#/widgets/BusyLayer';
import { PickerSheet, SelectButton } from '#/widgets/pickers/PickerSheet';
import { WheelRow } from '#/widgets/pickers/WheelRow';
import {
  type DateChoice,
  dateText,
  daysIn,
  isPossible,
  MONTH_NAMES,
  startOf,
  toRealDay,
  yearsOf,
  yesterday,
} from './date-wheels';
import { useSaving } from './use-saving';

export interface DatePickerParams {
  /** "date-of-birthday" unless "date-of-expiry" or "date-of-checkin". */
  featureType?: string;
  /** "user-profile" saves a birthday; "pre-checkin" and "fulfillment-node" hand the date back. */
  featureKind?: string;
  /** Begins "YYYY-MM-DD". */
  birthday?: string | null;
  /**
   * Gets "YYYY-MM-DD", or "DD/MM/YYYY" for "pre-checkin"; it isn't called for "user-profile".
   */
  getBirthDate?: (date: string) => void;
  titlePicker?: string;
  resourceType?: string;
}

/** Three wheels for a date of birth, of a passport's expiry or of an arrival. */
export function BirthDayPicker({ navigation, route }: Pick<ScreenProps<'BirthDayPicker'>, 'navigation' | 'route'>) {
  const {
    featureType = 'date-of-birthday',
    featureKind = 'user-profile',
    birthday,
    getBirthDate,
    titlePicker,
    resourceType = 'Brand',
  } = route.params ?? {};
  // Kept for the life of the picker, so the starting day and the years rest on the same moment,
  // even past midnight.
  const [now] = useState(() => dayjs());
  const [choice, setChoice] = useState(() => startOf(featureType, birthday, now));
  // Needs the first choice, because an early birth year lengthens the list: with 2027 as the
  // present year and 1920 chosen it holds 108 years instead of 100.
  const [years] = useState(() => yearsOf(featureType, now, choice));
  const close = () => navigation.goBack();
  const { isBusy, save } = useSaving('BirthDayPicker', { onSaved: close });

  const buttonColor = useAppSelector((state) =>
    resourceType === 'Property'
      ? getPresetByKey(state.property.presets, null, 'app_home_color_primary', color.primary)
      : getPresetByKey(null, switchLevelPresets(state), 'app_brand_color_primary', color.primary),
  );
  const busyColor = useAppSelector((state) =>
    getPresetByKey(null, switchLevelPresets(state), 'app_loading_icon_color', color.primary),
  );

  // Corrects the day after each turn: from 31 March, turning to April gives 30 April, and turning
  // back to March keeps the 30, since the earlier day isn't remembered. The updater form builds on
  // the latest choice when turns follow each other quickly.
  const turn = (change: Partial<DateChoice>) => setChoice((at) => toRealDay({ ...at, ...change }));

  function select() {
    // Read afresh, unlike now above, so a picker left open overnight is judged by the day on which
    // it is confirmed.
    const today = dayjs();
    if (!isPossible(featureType, choice, today)) {
      // An impossible birthday moves the wheels to yesterday, the latest day that passes; an
      // arrival in the past stays as chosen. Expiry dates don't get here, as isPossible accepts
      // them all.
      if (featureType !== 'date-of-checkin') setChoice(yesterday(today));
      return showAlert('You select not correct \n please select again');
    }
    const date = dateText(choice);
    if (featureKind === 'user-profile') return save({ birthday: date });
    getBirthDate?.(featureKind === 'pre-checkin' ? convertDateFormat(date, 'YYYY-MM-DD', 'DD/MM/YYYY') : date);
    close();
  }

  const title = translate(featureType === 'date-of-expiry' ? 'SELECT_PASSPORT_EXPIRY' : 'SELECT_BIRTHDAY');
  return (
    <PickerSheet
      title={titlePicker || title}
      share={0.85 / 2.05}
      onClose={close}
      foot={<SelectButton buttonColor={buttonColor} resourceType={resourceType} onPress={select} />}
    >
      <WheelRow
        sign="date"
        wheels={[
          {
            name: translate('MONTH'),
            flex: 1.6,
            labels: MONTH_NAMES,
            place: choice.month,
            onTurn: (month) => turn({ month }),
          },
          {
            name: translate('DAY'),
            labels: Array.from({ length: daysIn(choice) }, (_, index) => String(index + 1)),
            place: choice.day - 1,
            onTurn: (place) => turn({ day: place + 1 }),
          },
          {
            name: translate('YEAR'),
            labels: years.map(String),
            place: Math.max(years.indexOf(choice.year), 0),
            onTurn: (place) => turn({ year: years[place] ?? choice.year }),
          },
        ]}
      />
      {isBusy && <BusyLayer color={busyColor} veil={color.blackOpacity20Percent} />}
    </PickerSheet>
  );
}
