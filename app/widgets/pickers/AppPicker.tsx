import dayjs from 'dayjs';
import { Fragment, useRef, useState } from 'react';
import { Modal, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import { fieldOf, getPresetByKey } from '#/core/presets';
import type { Presets } from '#/core/records';
import type { RootState } from '#/core/state/root';
import { useAppSelector } from '#/core/state/store';
import { type TranslationKey, translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { styles } from './AppPicker.styles';
import { PickerSheet, SelectButton } from './PickerSheet';
import type { PickerField } from './picker-field';
import { type RowWheel, WheelRow } from './WheelRow';
import { answerOf, planWheels, type WheelName } from './wheel-plan';

export interface AppPickerParams {
  /** The field to choose for; it is only read. */
  pickerData?: PickerField;
  presets?: Presets | null;
  /** Handed back with the answer. */
  pickerIndex?: unknown;
  onPress?: (text: string, pickerIndex?: never) => void;
  // What the field holds now, by its kind.
  timeText?: string;
  dateText?: string;
  /** "Tue, Dec 22+14:30" */
  dateAndTimeText?: string;
  timeRelative?: string;
  pickNumberText?: string | number;
  dropdownText?: string;
  /** Of the stay that the guest checks in for. */
  checkInDate?: string;
  /** The service that the form belongs to. */
  node?: { min_booking_notice_days?: number | string };
  /** "modal" slides in over the opener; any other value shows at once. */
  viewType?: string;
}

const names: Record<WheelName, TranslationKey> = {
  date: 'DAY',
  hour: 'HOUR',
  minute: 'MINUTE',
  half: 'HALF_OF_DAY',
  period: 'PART_OF_DAY',
  item: 'SELECT',
};

/** What stands side by side; a wheel that the field doesn't need leaves its place to the others. */
const rows: { sign?: 'date' | 'time'; wheels: WheelName[] }[] = [
  { sign: 'date', wheels: ['date'] },
  { sign: 'time', wheels: ['hour', 'minute', 'half'] },
  { sign: 'time', wheels: ['period'] },
  { wheels: ['item'] },
];

const factsOfState = ({ pairingRoom, guestRequest }: RootState) => ({
  checkedOutAt: pairingRoom.info?.room?.checked_in?.checked_out_at,
  typesOfWork: fieldOf(fieldOf(fieldOf(guestRequest, 'membershipOptionsPayload'), 'options'), 'type_of_work'),
});

function useWheels({ pickerData = {}, presets, node, checkInDate, ...current }: AppPickerParams) {
  const { checkedOutAt, typesOfWork } = useAppSelector(factsOfState, shallowEqual);
  const [plan] = useState(() =>
    planWheels(pickerData, {
      now: dayjs(),
      hasHalves: presets?.standard_time_hour_format !== '24-hour',
      noticeDays: Number(node?.min_booking_notice_days) || 0,
      checkInDate,
      checkedOutAt,
      typesOfWork: Object.keys(typesOfWork ?? {}),
      dateText: current.dateText ?? '',
      dateAndTimeText: current.dateAndTimeText ?? '',
      timeRelative: current.timeRelative ?? '',
      pickNumberText: String(current.pickNumberText ?? ''),
      dropdownText: current.dropdownText ?? '',
    }),
  );
  const [places, setPlaces] = useState(plan.start);
  // A press in the moment after a turn still reaches the button as it was before.
  const latest = useRef(places);
  latest.current = places;

  const wheelOf = (name: WheelName): RowWheel[] => {
    const labels = plan.wheels[name];
    if (!labels?.length) return [];
    const turn = (to: number) => setPlaces((at) => plan.turn?.(at, name, to, dayjs()) ?? { ...at, [name]: to });
    return [{ name: translate(names[name]), labels, place: places[name] ?? 0, onTurn: turn }];
  };
  return {
    groups: rows
      .map(({ sign, wheels }) => ({ sign, wheels: wheels.flatMap(wheelOf) }))
      .filter(({ wheels }) => wheels.length),
    answer: () => answerOf(plan, latest.current),
  };
}

/** Wheels for one answer of a form: a time, a day, both, a number or an option. */
export function AppPicker({ navigation, route }: Pick<ScreenProps<'AppPicker'>, 'navigation' | 'route'>) {
  const params = route.params ?? {};
  const { pickerData = {}, pickerIndex, onPress, presets, viewType } = params;
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  const { groups, answer } = useWheels(params);
  const asksForDay = pickerData.selection_type === 'pick_date' || pickerData.from_spa_booker;
  const close = () => navigation.goBack();

  function select() {
    onPress?.(answer(), pickerIndex as never);
    close();
  }

  const sheet = (
    <PickerSheet
      title={asksForDay ? translate('WHEN') : (pickerData.title ?? '')}
      hasCross={asksForDay}
      share={isLandscape ? 1 / 2.2 : 0.85 / 2.05}
      onClose={close}
      foot={
        <SelectButton
          buttonColor={getPresetByKey(presets, null, 'app_home_color_primary', color.primary)}
          onPress={select}
        />
      }
    >
      <View style={styles.body}>
        {groups.map(({ sign, wheels }, index) => (
          <Fragment key={wheels[0]?.name}>
            {index > 0 && <View style={styles.line} />}
            <View style={styles.half}>
              <WheelRow sign={sign} wheels={wheels} />
            </View>
          </Fragment>
        ))}
      </View>
    </PickerSheet>
  );
  return viewType === 'modal' ? (
    <Modal transparent animationType="slide" onRequestClose={close}>
      {sheet}
    </Modal>
  ) : (
    sheet
  );
}
