/*
 * Shows a fan's speeds as a column of buttons, read from its configuration, and sends the pressed
 * one to the room. Each button's command is compared with the speed from useDeviceState, which
 * also gives the status line. A press is remembered there, so with a connection the new button
 * lights up before the room answers.
 */
import { ScrollView } from 'react-native';
import { fieldOf } from '#/core/presets';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { ControlSheet, useSheetSizes } from '#/room-control/ControlSheet';
import { useControlColors } from '#/room-control/control-colors';
import { useDeviceState } from '#/room-control/device-state';
import { TvButton } from '#/widgets/TvButton';
import { styles } from './FanControlModal.styles';

interface Speed {
  /** Shown as it is. */
  label: string;
  /**
   * Kept as a string, even where the configuration holds the number 2, because it is compared with
   * the current speed by strict equality.
   */
  command: string;
}

/** The hotel lists them for each fan. */
function speedsOf(config?: Record<string, unknown>): Speed[] {
  const list = config?.fanSpeed;
  // The configuration is untyped, so anything but a list gives no buttons. With flatMap an entry
  // drops out by returning an empty list.
  return (Array.isArray(list) ? list : []).flatMap((speed) => {
    const command = fieldOf(speed, 'levelCommand') ?? '';
    // An entry is dropped when its command is missing or empty, but a numeric 0 stays and becomes
    // "0". A speed without a text is labelled with its command.
    return command === '' ? [] : [{ label: String(fieldOf(speed, 'levelText') ?? command), command: String(command) }];
  });
}

/** One fan's speeds. */
export function FanControlModal({ navigation, route }: ScreenProps<'FanControlModal'>) {
  const { component_uid: uid = '', name, config } = route.params?.device ?? {};
  const { state, ask } = useDeviceState(uid);
  const { button } = useSheetSizes();
  const colors = useControlColors();
  const { SPEED: current = '' } = state;
  // A fan whose speed isn't known counts as off, like one at speed 0.
  const isOn = current !== '' && current !== '0';

  return (
    <ControlSheet
      title={name}
      status={isOn ? `${translate('FAN_ON')} | ${current}` : translate('FAN_OFF')}
      onClose={navigation.goBack}
    >
      <ScrollView bounces={false} contentContainerStyle={styles.speeds}>
        {speedsOf(config).map(({ label, command }) => {
          // Pressing the current speed sends nothing. The command is also the key of the button,
          // so two speeds of one fan mustn't share it: both would light up, and React needs
          // distinct keys.
          const isCurrent = command === current;
          return (
            <TvButton
              key={command}
              text={label}
              width={button * 1.6}
              iconSize={18}
              textIconStyle={[styles.label, { color: isCurrent ? colors.iconOn : colors.iconOff }]}
              bgIconColor={isCurrent ? colors.buttonOn : colors.buttonOff}
              borderColor="transparent"
              animatedPressColor={colors.highlight}
              onPress={() => isCurrent || ask(`SPEED ${uid} ${command}`, { SPEED: command })}
            />
          );
        })}
      </ScrollView>
    </ControlSheet>
  );
}
