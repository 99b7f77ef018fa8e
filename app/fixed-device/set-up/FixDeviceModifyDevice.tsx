/*
 * Lists a room's tablets and leads on from the one that is pressed. The devices come with the
 * route; the record and the chosen room in the store say which room to show beside them. The
 * tablet's own id decides the way: its own entry opens the choice of a room, another one's goes to
 * the confirmation together with the status to carry out.
 */
import { View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { isTablet, roomFacts } from './registration';
import { Facts, SetUpPage } from './SetUpPage';
import { styles } from './SetUpPage.styles';
import type { RoomDevice } from './set-up-slice';
import { useDeviceId } from './set-up-state';

/** The tablets of a room: this one can move elsewhere, or take another one's place. */
export function FixDeviceModifyDevice({ navigation, route }: ScreenProps<'FixDeviceModifyDevice'>) {
  const { devices = [], status, fromAboutScreen } = route.params ?? {};
  const { mobileSyncPayload, roomSelected } = useAppSelector(({ fixDevice }) => fixDevice);
  const uid = useDeviceId();
  // Before the tablet knows which one it is, it would offer to replace itself.
  const tablets = uid ? devices.filter(isTablet) : [];
  const isMoving = status === 'MOVE';
  // On a move the record still names the room being left, so the chosen room is shown instead:
  // registered in 101 with 102 chosen, the facts say 102. Otherwise the record comes first, and
  // the chosen room fills in each value that it lacks.
  const { room_type, room_number } = (!isMoving && mobileSyncPayload?.room_information) || {};
  const room = { type: room_type || roomSelected?.type, number: room_number || roomSelected?.number };

  function modify({ device_uid, device_name }: RoomDevice) {
    if (device_uid === uid) return navigation.navigate('SetupDeviceRoom', { fromAboutScreen });
    // SELECT joins the move and the replacement in one step.
    const next = isMoving ? 'SELECT' : 'REPLACE';
    navigation.navigate('FixDeviceConfirmation', { device_uid, device_name, status: next });
  }

  return (
    <SetUpPage label="BACK" onPress={() => navigation.goBack()}>
      <AppText numberLines={2} style={styles.title}>
        {isMoving ? 'PLEASE_SELECT_THE_DEVICE' : 'CURRENT_DEVICE_ON_THIS_ROOM'}
      </AppText>
      {tablets.map((device) => {
        const isOwn = device.device_uid === uid;
        return (
          <View key={device.device_uid} style={styles.device}>
            <Facts facts={[...roomFacts(room), [device.device_name, device.device_uid]]} />
            {isOwn && <AppText style={styles.own}>THIS_DEVICE</AppText>}
            <AppButton
              preset="ROUNDED_BUTTON"
              uppercase
              label={isMoving ? 'SELECT' : isOwn ? 'MOVE' : 'BUTTON_REPLACE'}
              bgColor={color.primary}
              style={styles.small}
              textStyle={styles.choice}
              onPress={() => modify(device)}
            />
          </View>
        );
      })}
    </SetUpPage>
  );
}
