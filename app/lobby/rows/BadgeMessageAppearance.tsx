/*
 * Connects a tile's badge to the store: the number is worked out from the item and the state, the
 * colours come from the property's lobby presets.
 */
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import { lobbyPresets } from '#/property/property-slice';
import { theme } from '#/theme/theme';
import { Badge } from '#/widgets/Badge';
import { badgeNumber } from './badge-number';
import { lookOf } from './lobby-look';

const { lobbyRowBageSize: size } = theme.lobby;

/** The badge of a tile. */
export function BadgeMessageAppearance({ item }: { item: GuestServiceNode }) {
  // The selector closes over the item, so a tile given another item shows that item's number.
  const number = useAppSelector((state) => badgeNumber(item, state));
  const look = lookOf(false, useAppSelector(lobbyPresets));
  return (
    <Badge
      number={number}
      backgroundColor={look('app_home_badge_number_bg_color')}
      color={look('app_home_badge_number_text_color')}
      style={{ width: size, height: size }}
    />
  );
}
