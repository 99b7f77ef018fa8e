/*
 * Shows a volume control for each amplifier zone of the paired room, or an apology when there is
 * none. The zones come from the pairing data, the colours from the presets, and one set of volume
 * keys serves all zones while the screen is mounted. On opening, the keys send the amplifiers a
 * query for zone after zone, a second apart. The measured width helps decide between columns and
 * blocks, and a veil covers the controls while the hub isn't connected.
 */
import { useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, TouchableOpacity, View } from 'react-native';
import { findNodeByTag, type GuestServiceNode } from '#/core/service-tree';
import type { RootState } from '#/core/state/root';
import { useAppSelector } from '#/core/state/store';
import { GetHubStatus } from '#/hub/hub-slice';
import { translate } from '#/i18n/translate';
import { executeNodeType } from '#/lobby/services/execute-node';
import { openTvRemoteControl } from '#/navigation/navigation-service';
import type { DrawerProps } from '#/navigation/screen-props';
import { showAlert } from '#/platform/touch/alert';
import { glide } from '#/platform/touch/motion';
import { ControlDrawer } from '#/room-control/ControlDrawer';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { styles } from './AudioControl.styles';
import { useAudioColors } from './audio-colors';
import { createVolumeKeys, zonesOfAmplifiers } from './audio-zones';
import { LyingZone, UprightZone } from './ZoneVolume';

const FADE = 1000;

/** The brand's own way; many zones lie one under the other as well, where they can't stand side by side. */
const { volumeSliderHorizontal: isBrandLying } = typography.style;
/**
 * In points for each column: four zones on a width of 320 get 80 each and lie down, on 360 they
 * get 90 and can stand.
 */
const NARROWEST = 85;

const isHeard = (state: RootState) => ['CONNECTED', 'ACTIVITY'].includes(GetHubStatus(state) ?? '');

/** Keeps fingers off the controls while the room can't hear them. */
function ConnectingVeil() {
  const isConnecting = !useAppSelector(isHeard);
  const { on } = useAudioColors();
  // Starts clear, so a room that is connected already shows no veil on opening.
  const opacity = useRef(new Animated.Value(0)).current;
  // Only the opacity fades; `pointerEvents` changes at once, so touches are stopped before the
  // veil can be seen in full.
  useEffect(() => glide(opacity, isConnecting ? 1 : 0, FADE), [isConnecting, opacity]);
  return (
    <Animated.View
      aria-hidden={!isConnecting}
      style={[styles.veil, { opacity, pointerEvents: isConnecting ? 'auto' : 'none' }]}
    >
      <View style={[styles.connecting, { backgroundColor: on }]}>
        <AppText style={styles.connectingText}>CONNECTING_AUDIO_CONTROLS</AppText>
      </View>
    </Animated.View>
  );
}

/** How to play one's own music here, as the hotel's menu explains it. */
function HelpLink({ navigation }: Pick<DrawerProps, 'navigation'>) {
  // The brand's presets count only where the hotel has none at all; the two aren't merged.
  const presets = useAppSelector(({ property, brand }) => property.presets ?? brand.presets);
  const lobby = useAppSelector(({ property }) => property.guestServices?.lobby);
  function open() {
    const node = findNodeByTag(lobby, 'audio_streaming');
    if (!node.node_type) return showAlert('Audio Streaming node not found.');
    navigation.goBack();
    executeNodeType({ node: node as GuestServiceNode, presets });
  }
  return (
    <TouchableOpacity role="link" onPress={open} style={styles.help}>
      <AppText style={styles.helpText}>NEED_HELP</AppText>
    </TouchableOpacity>
  );
}

/** The volume of each part of the room. */
export function AudioControl({ navigation }: DrawerProps) {
  // Anything but a list, also a room not known yet, gives no zones and so the apology.
  const amplifiers = useAppSelector(({ pairingRoom }) => pairingRoom.info?.room?.presets?.audio_zones);
  const zones = zonesOfAmplifiers(amplifiers);
  const colors = useAudioColors();
  // Made once: the gate and the pending follow-ups live in the keys, and new ones on each render
  // would forget the last press.
  const [keys] = useState(() => createVolumeKeys());
  const [width, setWidth] = useState(0);

  // biome-ignore lint/correctness/useExhaustiveDependencies: only what plays when the screen opens is asked for
  useEffect(() => keys.askAll(zones), []);

  function openRemote() {
    navigation.goBack();
    openTvRemoteControl(navigation);
  }

  // The width is 0 until the first layout, when nothing counts as cramped; without zones the
  // quotient is infinite and doesn't either.
  const isCramped = width > 0 && width / zones.length < NARROWEST;
  const isLying = isBrandLying || isCramped;
  // A change between the two mounts the zones anew, and a level being dragged is lost.
  const Zone = isLying ? LyingZone : UprightZone;
  // Lying zones get 0.8 of the width, 320 of 400, because the style pads a tenth on each side.
  return (
    <ControlDrawer title={translate('VOLUME_CONTROLS')} navigation={navigation}>
      <ScrollView
        bounces={false}
        contentContainerStyle={styles.page}
        style={isBrandLying && { backgroundColor: colors.bar }}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      >
        {zones.length ? (
          <View style={isLying ? styles.lying : styles.upright}>
            {zones.map((zone) => (
              <Zone key={zone.key} zone={zone} keys={keys} width={isLying ? width * 0.8 : width / zones.length} />
            ))}
          </View>
        ) : (
          <View style={styles.empty}>
            <AppText color={isBrandLying ? colors.on : undefined} style={styles.emptyText}>
              WE_ARE_SORRY_BUT_SOMETHING
            </AppText>
          </View>
        )}
        <View style={styles.below}>
          <AppButton
            slim
            uppercase
            preset="ROUNDED_BUTTON"
            size="55%"
            label="REMOTE_CONTROL"
            textStyle={theme.title.medium}
            bgColor={isBrandLying ? colors.on : colors.button}
            textButtonColor={isBrandLying ? colors.off : undefined}
            resourceType="Property"
            onPress={openRemote}
          />
          {!isBrandLying && <HelpLink navigation={navigation} />}
        </View>
      </ScrollView>
      <ConnectingVeil />
    </ControlDrawer>
  );
}
