import type { ReactNode } from 'react';
import { type StyleProp, TouchableOpacity, type ViewStyle } from 'react-native';
import type { GuestServiceNode } from '#/core/service-tree';
import { BadgeMessageAppearance } from './BadgeMessageAppearance';

interface TileProps {
  item: GuestServiceNode;
  onPress: () => void;
  style: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** One node of a row, to press, with the number of what is new there. */
export const Tile = ({ item, onPress, style, children }: TileProps) => (
  <TouchableOpacity role="button" aria-label={item.title} onPress={onPress} style={style}>
    {children}
    <BadgeMessageAppearance item={item} />
  </TouchableOpacity>
);
