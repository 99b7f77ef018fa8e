/*
 * Offers to manage the tablets of a room or to add this one to it, and leads on to the matching
 * wizard step. It serves two situations, told apart by fromAboutScreen: a tablet that already has
 * its room and is to be managed, and a wizard in which a room has been chosen. The status goes
 * along to the device list, so that later steps know whether a move is under way.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import { isFixedDevice, metaInfoActions } from '#/core/meta-info-slice';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { isTablet } from './registration';
import { SetUpPage } from './SetUpPage';
import { styles } from './SetUpPage.styles';
import type { RoomDevice } from './set-up-slice';
import { useDeviceId, useRoomDevices } from './set-up-state';

/** The tablet has a room already, or the room has a tablet: what is to become of them? */
export function FixDeviceManageDevice({ navigation, route }: ScreenProps<'FixDeviceManageDevice'>) {
  const { status, fromAboutScreen } = route.params ?? {};
  const dispatch = useAppDispatch();
  const { mobileSyncPayload, roomSelected, roomDevicesPayload } = useAppSelector(({ fixDevice }) => fixDevice);
  const isLocating = useAppSelector(({ location }) => Boolean(location.gpsLocationFetching));
  const uid = useDeviceId();

  const own = mobileSyncPayload?.room_information;
  const isMoving = status === 'MOVE';
  // Both are needed: a tablet opened from the about screen may no longer have a room, and one in
  // the wizard may still have its old room.
  const isOwnRoom = Boolean(fromAboutScreen && own?.room_id);

  const showDevices = (devices: RoomDevice[]) =>
    navigation.navigate('FixDeviceModifyDevice', { devices, status, fromAboutScreen });
  // The devices arrive through the callback, so the list opens once they are known and not at the
  // press.
  const { isAsking, ask } = useRoomDevices(showDevices);

  // The clock of an idle tablet would cover the wizard.
  useEffect(() => {
    // Off while this screen is mounted and on again when it goes; useClockOnCharger looks at
    // disableDockClock before it opens the clock.
    dispatch(metaInfoActions.isDisableDockClock(true));
    return () => {
      dispatch(metaInfoActions.isDisableDockClock(false));
    };
  }, [dispatch]);

  function manage() {
    // This has to come before the check for the own room: during a move the tablet still has its
    // old room, but the devices of the new one are wanted.
    if (isMoving && roomSelected) return ask(roomSelected);
    if (isOwnRoom) return ask({ id: own?.room_id, number: own?.room_number, type: own?.room_type });
    // Somebody has released the tablet meanwhile.
    if (fromAboutScreen) return navigation.navigate('SetupDeviceRoom');
    // In the wizard the chosen room's devices are in the state already, so nothing is asked; a
    // missing list opens as an empty one.
    showDevices(roomDevicesPayload ?? []);
  }

  // A tablet that the backend still places in a room is moved, which tells the backend of the old
  // room too; one without a room is added.
  const add = () => navigation.navigate('FixDeviceConfirmation', { status: own?.room_id ? 'MOVE' : 'ADD' });
  // The about screen is the target only while this is still a fixed device; otherwise the way back
  // is one step.
  const goBack = () => (fromAboutScreen && isFixedDevice() ? navigation.navigate('About') : navigation.goBack());

  const hasTablets = roomDevicesPayload?.some(isTablet);
  const choice = { preset: 'ROUNDED_BUTTON', size: '90%', bgColor: color.primary, textStyle: styles.choice } as const;

  // During a move the chosen room is shown, and the tablet's name and id are left out because they
  // belong to the old place. Otherwise its own room comes first and the chosen one fills what is
  // missing.
  return (
    <SetUpPage label="BACK" isBusy={isAsking || isLocating} onPress={goBack}>
      {(fromAboutScreen ? isOwnRoom : hasTablets) && (
        <AppText numberLines={2} style={styles.title}>
          {fromAboutScreen ? 'THIS_DEVICE_IS_ALREADY' : 'THERE_IS_A_DEVICE_ALREADY'}
        </AppText>
      )}
      <View style={styles.facts}>
        <AppText noTranslate numberLines={1} style={styles.name}>
          {(!isMoving && own?.room_type) || roomSelected?.type}
        </AppText>
        <AppText noTranslate role="heading" numberLines={2} style={styles.strong}>
          {(!isMoving && own?.room_number) || roomSelected?.number}
        </AppText>
        {own?.device_name && !isMoving && (
          <>
            <AppText noTranslate numberLines={1} style={styles.strong}>
              {own.device_name}
            </AppText>
            <AppText noTranslate numberLines={1} style={styles.id}>
              {uid}
            </AppText>
          </>
        )}
      </View>
      <AppText numberLines={2} style={styles.title}>
        {fromAboutScreen ? 'TO_MOVE_THIS_DEVICE' : 'PLEASE_CHOOSE_WHAT_TO'}
      </AppText>
      <View style={styles.choices}>
        <AppButton {...choice} label="MANAGE_DEVICES" onPress={manage} />
        {!fromAboutScreen && <AppButton {...choice} label="ADD_NEW_DEVICE" onPress={add} />}
      </View>
    </SetUpPage>
  );
}
