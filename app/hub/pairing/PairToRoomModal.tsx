/*
 * Lets a signed-in user type a room's code and send it, then shows what came of it. A tap on the
 * button or the keyboard's go key passes through a gate to `connect`, which only dispatches; the
 * outcome comes back through the `pairingRoom` state. An effect closes the sheet once a room is
 * there and nothing is running any more. Without a sign-in, or with a room already paired, the
 * code field is left out and the button just closes the sheet.
 */
import { useEffect, useRef, useState } from 'react';
import { KeyboardAvoidingView, TextInput, View } from 'react-native';
import { setFireBaseAnalytics } from '#/core/analytics';
import { getUserToken } from '#/core/backend/user-token';
import { switchLevelPresets } from '#/core/levels';
import { getFromPreset, getPresetByKey } from '#/core/presets';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { firstOfBurst } from '#/core/utils/press-gates';
import { translate } from '#/i18n/translate';
import { deepNavigate } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { getScreenHeight, getScreenWidth } from '#/theme/metrics';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { ModalCard } from '#/widgets/ModalCard';
import { styles } from './PairToRoomModal.styles';
import { pairingActions } from './pairing-slice';

/** Stands on the error line in place of what was said of an earlier code. */
const BLANK = ' ';

/** The second tap of a double tap isn't a second try. */
const newGate = () => firstOfBurst(2000, (connect: () => void) => connect());

/** Pairs this phone with a room by the code that the hotel gave out. */
export function PairToRoomModal({ navigation, route }: ScreenProps<'PairToRoomModal'>) {
  const isBrandLobby = Boolean(route.params?.isBrandLobby);
  const isSignedIn = useAppSelector((state) => Boolean(getUserToken(state)));
  const isLandscape = useAppSelector((state) => state.metaInfo.isLandscape);
  const hasProperty = useAppSelector((state) => Boolean(state.property.info));
  const presets = useAppSelector((state) => state.property.presets);
  // The brand's lobby takes its colour from the level presets, any other place from the hotel's
  // own. An empty result becomes `undefined` further down, where the button gets it.
  const buttonColor = useAppSelector((state) =>
    getFromPreset(
      isBrandLobby,
      isBrandLobby ? switchLevelPresets(state) : state.property.presets,
      'app_home_color_primary',
    ),
  );
  const room = useAppSelector((state) => state.pairingRoom.info);
  const isBusy = useAppSelector(({ pairingRoom }) =>
    Boolean(pairingRoom.pairingFetching || pairingRoom.autoPairingFetching),
  );
  const refusal = useAppSelector((state) => state.pairingRoom.pairingErrorMessage);
  const dispatch = useAppDispatch();
  // Raised by `connect` alone, so a room that was paired before the sheet opened doesn't close it:
  // the sheet then says "Already paired". It is a ref because a change of it needn't draw
  // anything.
  const wasRequested = useRef(false);
  const [code, setCode] = useState('');
  const [error, setError] = useState(BLANK);
  // React calls `newGate` once to get the first gate. A gate handed over directly would itself be
  // run as the initializer.
  const [gate, setGate] = useState(newGate);
  const close = () => navigation.goBack();

  function type(text: string) {
    setCode(text);
    // BLANK is a space and so truthy: in `error || refusal || BLANK` it covers a refusal that
    // still stands in the state.
    setError(BLANK);
    // A changed code is a new try, so it may be sent even within the 2000 ms of the last tap.
    // React runs `newGate` as an updater and keeps the gate that it returns.
    setGate(newGate);
  }

  function connect() {
    // The gate covers the first 2000 ms only. If the answer takes 5 seconds, a tap after 3 is
    // stopped here.
    if (isBusy) return;
    if (!code) return setError(translate('PAIRING_EMPTY_ERROR'));
    // Empty and not BLANK: a falsy value lets the refusal from the state show through once it
    // arrives.
    setError('');
    wasRequested.current = true;
    dispatch(pairingActions.resetErrorMessage());
    dispatch(pairingActions.pairToRoomRequest({ pairingCode: code }));
  }

  useEffect(() => {
    setFireBaseAnalytics('PAIR_TO_ROOM_POPUP');
  }, []);

  useEffect(() => {
    // This runs again at each change of the state: it waits while the request runs, and a refusal
    // leaves `room` empty, so the sheet stays open for another code.
    if (!wasRequested.current || isBusy || !room) return;
    // Lowered before closing, or a later change of `hasProperty` or `room` would go back a second
    // time.
    wasRequested.current = false;
    navigation.goBack();
    if (hasProperty) deepNavigate('MainScreen', { screen: 'MainLobby' });
  }, [isBusy, room, hasProperty, navigation]);

  const canPair = isSignedIn && !room;
  // On a landscape width of 1200 this gives 800, on a portrait width of 400 it gives 360; the
  // card's own `maxWidth` caps either.
  const width = isLandscape ? (getScreenWidth(true) * 2) / 3 : getScreenWidth() * 0.9;

  return (
    <KeyboardAvoidingView style={styles.screen} behavior="padding">
      <ModalCard
        isFirm
        title={translate('PAIR_TO_ROOM')}
        width={Math.min(width, styles.card.maxWidth)}
        maxHeight={getScreenHeight(isLandscape) * 0.9}
        onClose={close}
      >
        <View style={styles.content}>
          <AppText preset="INSTRUCTION" style={styles.text}>
            PAIR_TEXT_1
          </AppText>
          {canPair && (
            <TextInput
              autoFocus
              autoCapitalize="none"
              autoCorrect={false}
              autoComplete="off"
              aria-label={translate('PAIRING_CODE')}
              placeholder={translate('PAIRING_CODE').toUpperCase()}
              placeholderTextColor={getPresetByKey(presets, null, 'app_home_color_primary', color.primary)}
              returnKeyType="go"
              value={code}
              onChangeText={type}
              onSubmitEditing={() => gate(connect)}
              blurOnSubmit={false}
              style={[styles.code, !code && styles.placeholder]}
            />
          )}
          {room && (
            <AppText noTranslate style={[styles.text, code ? styles.success : null]}>
              {code ? 'Success' : 'Already paired'}
            </AppText>
          )}
          {!isSignedIn && !room && <AppText style={[styles.text, styles.error]}>ERROR_ANONYMOUS_PAIR</AppText>}
          <AppText noTranslate role="alert" style={[styles.text, styles.error]}>
            {error || refusal || BLANK}
          </AppText>
        </View>
        <AppButton
          label={canPair ? 'PAIR_CONNECT' : 'CANCEL'}
          uppercase
          preset="FULL_WIDTH_BUTTON"
          bgColor={buttonColor || undefined}
          resourceType={isBrandLobby ? 'Brand' : 'Property'}
          onPress={canPair ? () => gate(connect) : close}
        />
        {isBusy && (
          <BusyLayer
            color={getPresetByKey(presets, null, 'app_loading_icon_color', color.primary)}
            veil={color.white75Percent}
          />
        )}
      </ModalCard>
    </KeyboardAvoidingView>
  );
}
