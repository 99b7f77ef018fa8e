/*
 * Shows the keys for one curtain and turns each press into a text command for the room. The status
 * line and the lit key come from one level kept by useDeviceState, so a press shows at once, and
 * whatever the room reports later replaces it. Opening and closing name the level they lead to;
 * stopping names none and leaves the display as it was.
 */
import { View } from 'react-native';
import { spokenName } from '#/i18n/spoken-names';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { ControlSheet, SheetButton } from '#/room-control/ControlSheet';
import { useDeviceState } from '#/room-control/device-state';
import { imageRegistry } from '#/theme/image-registry';
import { styles } from './CurtainModal.styles';
import { HIGHEST } from './curtain-keys';

const { shade_up, shade_open, shade_down, shade_up2, shade_open2, shade_close2 } = imageRegistry;

/** For a curtain that can only be opened, stopped and closed. */
export function CurtainSwitchModal({ navigation, route }: ScreenProps<'CurtainSwitchModal'>) {
  // The route may come without params or without a device; the fallback keeps the destructuring
  // from throwing.
  const { component_uid: uid = '', name, config } = route.params?.device ?? {};
  const { state, ask } = useDeviceState(uid);
  // A missing level counts as closed, just like 0, and a level between the ends, say 40, counts as
  // open. So one of the two end keys is lit at any time.
  const isOpen = Boolean(state.LEVEL);

  const isSideways = config?.userinterfacePosition === 'Horizontal';
  // Names are taken by position, so both lists must keep the order open, stop, close.
  const [open, stop, close] = isSideways ? [shade_up2, shade_open2, shade_close2] : [shade_up, shade_open, shade_down];

  return (
    <ControlSheet
      title={name}
      status={translate(isOpen ? 'CURTAIN_OPEN' : 'CURTAIN_CLOSE')}
      onClose={navigation.goBack}
    >
      <View style={isSideways ? styles.sideways : styles.upright}>
        <SheetButton
          name={spokenName('openFully')}
          iconType="Image"
          icon={open}
          isLit={isOpen}
          onPress={() => ask(`OPEN ${uid}`, { LEVEL: HIGHEST })}
        />
        <SheetButton name={spokenName('stop')} iconType="Image" icon={stop} onPress={() => ask(`STOP ${uid}`, {})} />
        <SheetButton
          name={spokenName('closeFully')}
          iconType="Image"
          icon={close}
          isLit={!isOpen}
          onPress={() => ask(`CLOSE ${uid}`, { LEVEL: 0 })}
        />
      </View>
    </ControlSheet>
  );
}
