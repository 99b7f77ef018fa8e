import { useEffect, useState } from 'react';
import { ScrollView, TouchableOpacity, View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import { listEnd } from '#/theme/metrics';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { useControlColors } from './control-colors';
import { DeviceTile } from './DeviceTile';
import { styles } from './DeviceZones.styles';
import { roomGroups, type Zone } from './zone-list';

/** Whether zones start open. A room that has been read anew starts them again. */
function useOpenState() {
  const groups = useAppSelector(roomGroups);
  const startsOpen = useAppSelector((state) => Boolean(state.property.presets?.auto_expand_lighting_zones));
  const [isOpen, setOpen] = useState(startsOpen);
  // biome-ignore lint/correctness/useExhaustiveDependencies: of the groups only their change counts
  useEffect(() => setOpen(startsOpen), [startsOpen, groups]);
  return [isOpen, setOpen] as const;
}

/** A heading that opens and closes, with a round tile for each device under it. */
function DeviceZone({ zone }: { zone: Zone }) {
  const colors = useControlColors();
  const [isOpen, setOpen] = useOpenState();
  return (
    <View>
      <TouchableOpacity
        role="button"
        aria-expanded={isOpen}
        onPress={() => setOpen(!isOpen)}
        style={[styles.header, { backgroundColor: colors.zone }]}
      >
        <AppText noTranslate numberLines={1} color={colors.title} style={styles.title}>
          {zone.name}
        </AppText>
        <Icon
          type="ion-icon"
          name={isOpen ? 'chevron-up' : 'chevron-down'}
          size={styles.title.fontSize}
          color={colors.title}
        />
      </TouchableOpacity>
      {isOpen && (
        <View style={styles.tiles}>
          {zone.devices.map((device) => (
            <DeviceTile key={device.component_uid} device={device} />
          ))}
        </View>
      )}
    </View>
  );
}

/** The content of a control whose devices stand in zones. */
export const DeviceZones = ({ zones }: { zones: Zone[] }) => (
  <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={listEnd}>
    {zones.map((zone) => (
      <DeviceZone key={zone.key} zone={zone} />
    ))}
  </ScrollView>
);
