/*
 * Shows one device of the room as a round button and passes a tap on to pressDevice. Whether the
 * ring is lit comes from the hub's state in the store, looked up by the device's uid, and not from
 * the tap itself. So the tile also follows changes made elsewhere.
 */
import { View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import type { RoomComponent } from '#/hub/pairing/pairing-slice';
import { translate } from '#/i18n/translate';
import { getScreenHeight } from '#/theme/metrics';
import type { KeyFace } from '#/widgets/icons/KeyIcon';
import { TvButton } from '#/widgets/TvButton';
import { useControlColors } from './control-colors';
import { styles } from './DeviceTile.styles';
import { pressDevice, pressOf } from './press-device';

/**
 * Measured once, when the module loads. A screen 800 high gives a button of 64 with a ring of
 * 7.68.
 */
const WIDTH = getScreenHeight() * 0.08;

/**
 * A graphic needs both its type and a url; with either one lacking, the font icon is used.
 */
function faceOf({ icon_type, icon, font_icon }: RoomComponent): KeyFace {
  if (icon_type === 'Graphic' && icon?.url) return { iconType: 'Graphic', icon: icon.url };
  // No glyph has this name: the disc stays empty.
  return { icon: font_icon || 'none' };
}

/** A device as a round button that shows whether it is on. */
export function DeviceTile({ device }: { device: RoomComponent }) {
  const { component_uid: uid, name = '' } = device;
  // Undefined while the store has no power state for this device: the ring then looks off, but the
  // label gives the name alone and claims neither On nor Off.
  const isOn = useAppSelector(({ hub }) => hub.lightControlState?.[uid]?.POWER);
  const colors = useControlColors();
  const press = pressOf(device);
  return (
    <View style={styles.cell}>
      <TvButton
        {...faceOf(device)}
        width={WIDTH}
        text={name}
        aria-label={isOn === undefined ? name : `${name}, ${translate(isOn ? 'ON' : 'OFF')}`}
        iconSize={50}
        iconColor={isOn ? colors.ringOn : undefined}
        numberOfLines={3}
        plusTextSize={3}
        textStyle={{ color: colors.subtitle }}
        bgIconColor={colors.tile}
        borderColor={isOn ? colors.ringOn : colors.ringOff}
        borderWidth={WIDTH * 0.12}
        // A sheet is answer enough.
        animatedPressColor={press && 'command' in press ? colors.highlight : undefined}
        onPress={() => pressDevice(device)}
      />
    </View>
  );
}
