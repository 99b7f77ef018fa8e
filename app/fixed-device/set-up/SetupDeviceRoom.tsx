/*
 * Has a room picked on RoomPicker, asks for the devices in it and chooses the next screen by the
 * answer. The choice lives in this screen's own state; the tablet's record in the store supplies
 * the rooms on offer and tells whether the tablet already has one.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { AppText } from '#/widgets/AppText';
import { type RoomEntry, roomsToChoose } from './room-list';
import { SetUpPage } from './SetUpPage';
import { styles } from './SetUpPage.styles';
import { useRoomDevices } from './set-up-state';

/** The installer chooses the room that the tablet is to serve. */
export function SetupDeviceRoom({ navigation, route }: ScreenProps<'SetupDeviceRoom'>) {
  const { fromAboutScreen } = route.params ?? {};
  const tablet = useAppSelector(({ fixDevice }) => fixDevice.mobileSyncPayload) ?? {};
  const [chosen, setChosen] = useState<RoomEntry>();

  const { isAsking, ask } = useRoomDevices((devices) => {
    // A tablet that has a room moves. Where the answer lists no devices there is nothing to pick
    // from, so the confirmation follows at once, with MOVE or, for a new tablet, ADD.
    const status = tablet.room_information?.room_id ? 'MOVE' : undefined;
    if (!devices.length) return navigation.navigate('FixDeviceConfirmation', { status: status ?? 'ADD' });
    navigation.navigate('FixDeviceManageDevice', { status, fromAboutScreen: !status && fromAboutScreen });
  });

  const openPicker = () =>
    navigation.navigate('RoomPicker', {
      itemList: roomsToChoose(tablet),
      // The picker hands over undefined when its list is empty; the former choice stays then.
      selectRoom: (room?: RoomEntry) => room && setChosen(room),
    });

  function goOn() {
    // The entry for no room has an empty number, so NEXT does nothing with it, as without a
    // choice.
    if (chosen?.room) ask({ id: chosen.id, number: chosen.room, type: chosen.type });
  }

  return (
    <SetUpPage screenName="setup-device-room" label="NEXT" isBusy={isAsking} onPress={goOn}>
      {!fromAboutScreen && (
        <>
          <AppText numberLines={2} style={styles.title}>
            WELCOME_START_SETTING
          </AppText>
          <AppText noTranslate role="heading" numberLines={1} style={styles.name}>
            {tablet.property_information?.property_name ?? ''}
          </AppText>
        </>
      )}
      <AppText numberLines={2} style={styles.title}>
        PLEASE_CHOOSE_ROOM_NUMBER
      </AppText>
      <Pressable role="button" testID="input_room_number" onPress={openPicker} style={styles.room}>
        <AppText noTranslate style={styles.title}>
          {chosen?.room || translate('ROOM_NUMBER').toUpperCase()}
        </AppText>
      </Pressable>
    </SetUpPage>
  );
}
