import type { GuestServiceNode } from '#/core/service-tree';
import type { Zone } from '#/hub/hub-slice';
import type { RoomDevice } from '#/hub/pairing/pairing-slice';
import { getZonesScenes } from './room-devices';

/** Lists that stand for the paired room's devices of one kind. */
const DEVICE_LISTS: Record<string, string> = { nt_curtains: 'curtain', nt_fans: 'fan', nt_window: 'window' };

/** The room's devices as nodes, each of which opens its own control; nothing for any other list. */
export function deviceRows(tag: string, devices?: readonly RoomDevice[], known?: readonly Zone[] | null) {
  const type = DEVICE_LISTS[tag];
  if (!type) return undefined;
  const zones = devices ? (known ?? getZonesScenes(devices).zones) : [];
  return zones
    .filter(({ component_type }) => component_type === type)
    .map(
      ({ component_uid, name, icon, icon_type }): GuestServiceNode => ({
        id: component_uid,
        tag: '',
        node_type: 'legacy_feature',
        title: name,
        icon,
        icon_type,
        data: { components: component_uid, feature_id: type },
      }),
    );
}
