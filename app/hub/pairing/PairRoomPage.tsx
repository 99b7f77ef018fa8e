/*
 * Lets staff choose a room number and shows its pairing code, or a notice when there is none. The
 * rooms, the code and their errors live in the store; the page itself keeps the chosen room and
 * the lookup, which ties an answer to the room it was asked for. A press of the button dispatches
 * the request, and the end of fetching decides between an alert and the card. Pressing again puts
 * the card away.
 */
import { useEffect, useState } from 'react';
import { TouchableOpacity, View } from 'react-native';
import { useChanged } from '#/core/screen-hooks';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { ServicePage } from '#/lobby/pages/ServicePage';
import { navigate } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { showAlert } from '#/platform/touch/alert';
import { propertyActions } from '#/property/property-slice';
import { color } from '#/theme/color';
import { hotelColor } from '#/theme/preset-looks';
import { theme } from '#/theme/theme';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { styles } from './PairRoomPage.styles';
import { pairingActions } from './pairing-slice';

/**
 * The callback runs on the press of OK, not when the alert opens, so the reason can be read before
 * the page is left.
 */
const refuse = (reason: string, onPress?: () => void) =>
  showAlert(translate('SORRY'), reason, [{ text: 'OK', onPress }]);

function useHotelColors() {
  const presets = useAppSelector(({ property }) => property.presets);
  // The fallback is handed to hotelColor and applied again after it, so an empty result also ends
  // in a usable colour.
  return {
    action: hotelColor(presets, 'app_home_color_primary', color.primary) || color.primary,
    text: hotelColor(presets, 'app_home_text_call_to_action', color.white) || color.white,
  };
}

/** For the guest who stands at the desk; a room that nobody has checked in to has no code. */
function CodeCard({ room, code }: { room: string; code?: string }) {
  const { action, text } = useHotelColors();
  return (
    <View aria-live="polite" style={[styles.card, { width: code ? '60%' : '70%', backgroundColor: action }]}>
      {code ? (
        <>
          <AppText numberLines={2} color={text} style={styles.cardText}>
            GIVE_THIS_PAIRING_CODE
          </AppText>
          <AppText color={text} style={styles.cardText}>
            ROOM_NUMBER
          </AppText>
          <AppText noTranslate color={text} style={styles.code}>
            {room}
          </AppText>
          <AppText color={text} style={styles.cardText}>
            ROOM_PAIRING_CODE
          </AppText>
          <AppText noTranslate selectable color={text} style={styles.code}>
            {code}
          </AppText>
        </>
      ) : (
        <AppText numberLines={4} color={text} style={styles.cardText}>
          PLEASE_CHECKIN_THIS_ROOM
        </AppText>
      )}
    </View>
  );
}

interface FieldProps {
  room: string;
  onPress: () => void;
}

/**
 * The spoken label is "Room Number, 101" once a room is chosen; before that the empty room is
 * filtered out, so no comma trails.
 */
const RoomField = ({ room, onPress }: FieldProps) => (
  <>
    <AppText style={styles.header}>ENTER_ROOM_NUMBER</AppText>
    <TouchableOpacity
      role="button"
      aria-label={[translate('ROOM_NUMBER'), room].filter(Boolean).join(', ')}
      onPress={onPress}
      style={styles.room}
    >
      <AppText noTranslate style={styles.number}>
        {room}
      </AppText>
    </TouchableOpacity>
    <AppText style={styles.hint}>PLEASE_ENTER_ROOM_NUMBER</AppText>
    <AppText style={styles.header}>GET_PAIRING_CODE</AppText>
  </>
);

/** Staff look up the code that a guest pairs with. */
export function PairRoomPage({ navigation, route }: ScreenProps<'PairRoomPage'>) {
  const { node } = route.params ?? {};
  const dispatch = useAppDispatch();
  // The default stands in for an undefined list only. A null passes through it, which is why the
  // uses below have "?.".
  const {
    roomNumbersPayload: rooms = [],
    roomNumbersFetching,
    roomNumbersError,
  } = useAppSelector(({ property }) => property);
  const { pairingRoomCode, pairingRoomCodeFetching, pairingRoomCodeError } = useAppSelector(
    ({ pairingRoom }) => pairingRoom,
  );
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  const { action } = useHotelColors();
  const [room, setRoom] = useState('');
  /** The room that was asked about, and whether its answer shows. */
  const [lookup, setLookup] = useState({ room: '', isShown: false });

  useEffect(() => {
    dispatch(propertyActions.requestRoomNumbers());
  }, [dispatch]);

  // Without the list no room can be looked up, so this error leads back once it is confirmed.
  useChanged(roomNumbersError, (error) => error && refuse(error, () => navigation.goBack()));
  useChanged(pairingRoomCodeFetching, (isFetching) => {
    // Acts only when fetching is over and this page has asked. An empty lookup.room means that no
    // question of its own is open, so a code request from elsewhere shows nothing here.
    if (isFetching || !lookup.room) return;
    // On an error isShown stays false: the room field remains, and the next press asks again.
    if (pairingRoomCodeError) refuse(pairingRoomCodeError);
    else setLookup({ ...lookup, isShown: true });
  });

  // The sheet receives setRoom itself as its callback, so a choice there lands directly in this
  // page's state.
  const choose = () =>
    navigate('PopupSearchModal', {
      onPress: setRoom,
      roomsCodeData: rooms?.map(({ number }) => number),
      type: 'pairing_code_table',
      keyboardType: 'number-pad',
      isLandscape,
    });

  function lookUp() {
    // Ignores a press without a room, or while an answer is on its way, so the request doesn't
    // depend on how the button treats aria-disabled.
    if (!room || pairingRoomCodeFetching) return;
    // With room 101 chosen, the first press asks, the second closes the card and the third asks
    // anew, because the chosen room is kept.
    if (lookup.isShown) return setLookup({ room: '', isShown: false });
    // The sheet yields a number, while the request needs the room's id. The comparison is strict,
    // and the first match counts.
    const id = rooms?.find(({ number }) => number === room)?.id;
    if (!id) return refuse(translate('ROOM_NUMBER_NOT_FOUND'));
    // Recorded along with the request, so that the end of fetching finds which room was meant. The
    // card reads its number from here, not from the current choice.
    setLookup({ room, isShown: false });
    dispatch(pairingActions.pairingRoomCodeRequest(id));
  }

  return (
    <ServicePage
      node={node}
      bar={{ leftTitle: translate('PAIRING_CODE_LOOKUP'), title: '', resourceType: node?.resource_type }}
      button={{ label: translate('PREVIOUS').toUpperCase(), onPress: () => navigation.goBack() }}
      isBusy={roomNumbersFetching || pairingRoomCodeFetching}
    >
      <View style={styles.page}>
        {lookup.isShown ? (
          <CodeCard room={lookup.room} code={pairingRoomCode?.pairing_code} />
        ) : (
          <RoomField room={room} onPress={choose} />
        )}
        <AppButton
          preset="ROUNDED_BUTTON"
          size="60%"
          label="LOOKUP_PAIRING_CODE"
          textStyle={theme.title.medium}
          resourceType="Property"
          bgColor={room ? action : color.lineLocationDetector2}
          aria-disabled={!room}
          onPress={lookUp}
        />
      </View>
    </ServicePage>
  );
}
