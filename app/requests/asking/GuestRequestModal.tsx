/*
 * Shows what is about to be requested and for which room, with the hotel's automatic reply if
 * there is one, and sends it on confirmation. The params come from the request form, while the
 * room is either the one chosen there or the one the guest is paired to. `useSending` holds the
 * course of the sending and supplies the busy flag and the handlers for confirming and closing.
 */
import { ScrollView, View } from 'react-native';
import { isStaff } from '#/core/roles';
import type { RootState } from '#/core/state/root';
import { useAppSelector } from '#/core/state/store';
import { getCurrentLanguage, translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { buttonStylePreset, hotelColor, setBackgroundColorPreset } from '#/theme/preset-looks';
import { theme } from '#/theme/theme';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { ModalCard } from '#/widgets/ModalCard';
import { autoReplyOf } from './fulfillment';
import { styles } from './GuestRequestModal.styles';
import type { HandOff } from './hand-off';
import { useRoomStatus, useSending } from './use-sending';

/**
 * An empty string when there is no paired room, so callers can test it and compare it without a
 * null check.
 */
const pairedRoom = ({ pairingRoom }: RootState) => pairingRoom.info?.room?.number ?? '';

/** "You have just requested Towels for room 101". */
function Sentence({ title, room }: { title: string; room: string }) {
  // Sets the title and the room apart within the sentence. Both are data and not translation keys,
  // hence `noTranslate`.
  const own = (text: string) => (
    <AppText noTranslate style={styles.title}>
      {text}
    </AppText>
  );
  // Japanese puts the room first and the verb last, without spaces between the parts. In both
  // orders the words around the room are left out when there is none.
  const isJapanese = getCurrentLanguage() === 'ja';
  return (
    <AppText noTranslate preset="INSTRUCTION" style={styles.text}>
      {isJapanese ? (
        <>
          {room && translate('FOR_ROOM')}
          {own(room)}
          {room && translate('TO')}
          {own(title)}
          {translate('YOU_HAVE_JUST_REQUEST')}
        </>
      ) : (
        <>
          {`${translate('YOU_HAVE_JUST_REQUEST')} `}
          {own(title)}
          {room ? ` ${translate('FOR_ROOM')} ` : ' '}
          {own(room)}
        </>
      )}
    </AppText>
  );
}

/** The last look at a request before it goes to the hotel. It stays until all of it has arrived. */
export function GuestRequestModal({ navigation, route }: ScreenProps<'GuestRequestModal'>) {
  // Params may be missing, so the reads in this component allow for absent values, although
  // `useSending` takes the object as complete.
  const handOff: Partial<HandOff> = route.params ?? {};
  const { node, addToGuestProfile } = handOff;
  const isForStaff = node?.visibilities?.staff === '1';
  // The node decides, not who is looking: a node visible to staff takes the room from the form,
  // another one the paired room. A `room_number` of null ends as an empty string, and a numeric
  // 101 as '101'.
  const room = String(useAppSelector((state) => (isForStaff ? handOff.room_number : pairedRoom(state))) ?? '');
  // A hook can't be called conditionally, so an empty room is passed where no status is wanted.
  useRoomStatus(isForStaff ? room : '');
  const { isBusy, confirm, close } = useSending(handOff as HandOff, navigation);

  const presets = useAppSelector(({ property }) => property.presets);
  const background = useAppSelector((state) => setBackgroundColorPreset(node, state) || undefined);
  // For staff, while `room_status_paired` is set, this is false only if the request goes to their
  // own paired room: '101' against '101' gives false, '102' or no room gives true. Testing `room`
  // first keeps two empty strings from counting as a match.
  const isForProfileOnly = useAppSelector(
    (state) => isStaff(state) && state.property.room_status_paired && !(room && pairedRoom(state) === room),
  );
  const reply = autoReplyOf(node);
  // Shared by both buttons. `as const` keeps literal types such as '80%', which would otherwise
  // widen to string and no longer fit a narrower prop.
  const look = {
    preset: buttonStylePreset(),
    size: '80%',
    resourceType: 'Property',
    uppercase: true,
    textStyle: theme.title.large,
    bgColor: hotelColor(presets, 'app_home_color_primary', color.primary) || color.primary,
  } as const;

  return (
    <ModalCard title={translate('CONFIRMATION').toUpperCase()} backgroundColor={background} onClose={close}>
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <Sentence title={node?.title ?? ''} room={room} />
        {addToGuestProfile && isForProfileOnly ? (
          <AppText style={styles.notice}>THIS_REQUEST_GUEST_PROFILE</AppText>
        ) : null}
        {reply ? (
          <AppText noTranslate preset="INSTRUCTION" style={styles.text}>
            {reply}
          </AppText>
        ) : null}
      </ScrollView>
      <View style={styles.buttons}>
        <AppButton
          {...look}
          label="CONFIRM"
          testID="onClickConfirm"
          accessibilityLabel={translate('CONFIRM')}
          onPress={confirm}
        />
        <AppButton {...look} label="CANCEL" onPress={() => navigation.goBack()} />
      </View>
      {isBusy && (
        <BusyLayer
          color={hotelColor(presets, 'app_loading_icon_color', color.primary) || color.primary}
          veil={color.blackOpacity20Percent}
        />
      )}
    </ModalCard>
  );
}
