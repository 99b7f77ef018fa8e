import { useAppSelector } from '#/core/state/store';
import { type TranslationKey, translate } from '#/i18n/translate';
import { type DrawerProps, sheetParams } from '#/navigation/screen-props';
import { ControlDrawer } from './ControlDrawer';
import { DeviceZones } from './DeviceZones';
import { roomGroups, zonesOf } from './zone-list';

/** The drawer is named after the kind of device. */
const TITLES: Partial<Record<string, TranslationKey>> = { curtain: 'CURTAIN', fan: 'FAN', window: 'SMART_WINDOWS' };

/** The room's curtains, fans or windows, zone by zone. */
export function KindControl({ navigation, state }: DrawerProps) {
  const { drawerName: kind = '' } = sheetParams(state);
  const groups = useAppSelector(roomGroups);
  return (
    <ControlDrawer key={kind} title={translate(TITLES[kind] ?? 'ROOM_CONTROLS')} navigation={navigation}>
      <DeviceZones zones={zonesOf(groups, (other) => other === kind)} />
    </ControlDrawer>
  );
}
