/*
 * Asks for a confirmation, sends the request to leave the room and closes when that has ended. The
 * button only dispatches; the effect watches `isRunning` and `isPaired` in the state to learn the
 * outcome. A failure is shown as an alert and closes the sheet too. The question names the room
 * and the hotel, in an order that depends on the language's texts.
 */
import { useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { getFromPreset, getPresetByKey } from '#/core/presets';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { showAlert } from '#/platform/touch/alert';
import { color } from '#/theme/color';
import { getScreenWidth } from '#/theme/metrics';
import { buttonStylePreset } from '#/theme/preset-looks';
import { typography } from '#/theme/typography';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { ModalCard } from '#/widgets/ModalCard';
import { pairingActions } from './pairing-slice';
import { styles } from './UnpairToRoomModal.styles';

const { unpairRoomModal, unpairButtonName } = typography.style;

/**
 * For one brand, a hotel whose name contains the given text, in capitals or not, goes by the
 * brand's short name. The default covers a hotel without a name, on which `toLowerCase` would
 * throw.
 */
const shownName = (hotel = '') =>
  brandIsRuvel() && hotel.toLowerCase().includes('ruvel tokyo') ? translate('BRAND_SHORT_NAME') : hotel;

/**
 * The spaces around the name keep it apart from the translated pieces beside it, which are joined
 * without any.
 */
const Name = ({ children }: { children?: string }) => (
  <AppText noTranslate style={styles.name}>
    {` ${children ?? ''} `}
  </AppText>
);

/** Some languages name the hotel first and end with words of their own. */
function Question() {
  const hotel = shownName(useAppSelector((state) => state.property.info?.name));
  const room = useAppSelector((state) => state.pairingRoom.info?.room?.number);
  // This text decides the order. With an ending: hotel, question, "101", ending, where the
  // typography may hide the hotel. Without one: question, "101", the word for "at", hotel and a
  // question mark.
  const ending = translate('ARE_YOU_SURE_2');
  return (
    <AppText noTranslate preset="INSTRUCTION" style={styles.text}>
      {ending && !unpairRoomModal.unpairHideHotelName && <Name>{hotel}</Name>}
      {translate('ARE_YOU_SURE')}
      <Name>{room}</Name>
      {ending || translate('AT')}
      {!ending && <Name>{hotel}</Name>}
      {!ending && '?'}
    </AppText>
  );
}

/** Asks before this phone leaves its room. */
export function UnpairToRoomModal({ navigation, route }: ScreenProps<'UnpairToRoomModal'>) {
  const isBrandPresets = Boolean(route.params?.isBrandPresets);
  const presets = useAppSelector((state) => state.property.presets);
  const isLandscape = useAppSelector((state) => state.metaInfo.isLandscape);
  const buttonStyle = useAppSelector(buttonStylePreset);
  const isPaired = useAppSelector((state) => Boolean(state.pairingRoom.info));
  const isRunning = useAppSelector((state) => Boolean(state.pairingRoom.unpairingFetching));
  const failure = useAppSelector((state) => state.pairingRoom.unpairingErrorMessage);
  const dispatch = useAppDispatch();
  // Holds the `isRunning` of the effect's last run, so that the end of a request can be told from
  // a sheet on which nothing was started.
  const wasRunning = useRef(false);

  useEffect(() => {
    const hasEnded = wasRunning.current && !isRunning;
    // Must come after `hasEnded` is worked out, which needs the earlier value.
    wasRunning.current = isRunning;
    // Tied to the end of a request, so a message left in the state by an earlier try isn't shown
    // when the sheet opens.
    if (hasEnded && failure) showAlert('Disconnect Failed', failure, [{ text: 'OK' }], { cancelable: true });
    // Also closes a sheet that is opened without a room. While a request runs it stays, even if
    // the room is gone already, so that success goes back once and not twice.
    if (hasEnded || (!isPaired && !isRunning)) navigation.goBack();
  }, [isPaired, isRunning, failure, navigation]);

  // A portrait width of 400 gives a card 360 wide and at most 540 high.
  const width = isLandscape ? getScreenWidth(true) / 2 : getScreenWidth() * 0.9;
  // Shared by both buttons. `as const` keeps values such as '100%' and 'Brand' as literal types
  // instead of plain strings.
  const button = {
    noTranslateText: true,
    preset: buttonStyle,
    size: '100%',
    bgColor: getFromPreset(isBrandPresets, presets, 'app_home_color_primary') || undefined,
    resourceType: isBrandPresets ? 'Brand' : 'Property',
  } as const;

  return (
    <ModalCard title={translate('CONFIRM_DISCONNECT')} width={width} maxHeight={width * 1.5}>
      <ScrollView contentContainerStyle={styles.content}>
        <AppText preset="INSTRUCTION" style={styles.text}>
          DISCONNECT_CONFIRM
        </AppText>
        <Question />
        <View style={styles.buttons}>
          <AppButton
            {...button}
            label={unpairButtonName || translate('CONFIRM').toUpperCase()}
            onPress={() => dispatch(pairingActions.unpairRoomRequest())}
          />
          <AppButton {...button} label={translate('CANCEL').toUpperCase()} onPress={() => navigation.goBack()} />
        </View>
      </ScrollView>
      {isPaired && isRunning && (
        <BusyLayer
          color={getPresetByKey(presets, null, 'app_loading_icon_color', color.primary)}
          veil={color.white75Percent}
        />
      )}
    </ModalCard>
  );
}
