/*
 * Turns the rooms from the route into the labels of one wheel and hands the chosen entry back
 * through the route's selectRoom before it closes. The wheel's place is an index into the items,
 * so labels and items must keep the same order.
 */
import { useRef, useState } from 'react';
import { View } from 'react-native';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { PickerSheet, SelectButton } from '#/widgets/pickers/PickerSheet';
import { WheelRow } from '#/widgets/pickers/WheelRow';
import { styles } from './SetUpPage.styles';

const labelOf = (room: string) => (room ? `${translate('ROOM')} ${room}` : '-- No Room --');

/** A wheel with the hotel's rooms. */
export function RoomPicker({ navigation, route }: ScreenProps<'RoomPicker'>) {
  const { itemList = [], selectRoom } = route.params ?? {};
  const [place, setPlace] = useState(0);
  // A press in the moment after a turn still reaches the button as it was before.
  const latest = useRef(place);
  latest.current = place;
  const items = itemList.map((item, value) => ({ ...item, label: labelOf(item.room), value }));
  const close = () => navigation.goBack();

  function select() {
    // With an empty list this hands over undefined, which the caller has to expect; otherwise the
    // entry carries its label and index besides the room's own fields.
    selectRoom?.(items[latest.current]);
    close();
  }

  return (
    <PickerSheet
      title={translate('SELECT_ROOM')}
      share={0.4}
      onClose={close}
      foot={<SelectButton buttonColor={color.primary} onPress={select} />}
    >
      <View style={styles.wheel}>
        <WheelRow
          sign="date"
          wheels={[
            { name: translate('ROOM_NUMBER'), labels: items.map(({ label }) => label), place, onTurn: setPlace },
          ]}
        />
      </View>
    </PickerSheet>
  );
}
