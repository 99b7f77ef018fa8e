import { useMemo } from 'react';
import type { Presets } from '#/core/records';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import { executeNodeType } from '#/lobby/services/execute-node';
import { visibleChildren } from '#/lobby/services/node-visibility';
import type { Navigation } from '#/navigation/screen-props';
import { setBackgroundColorPreset } from '#/theme/preset-looks';
import { STAY_ICONS } from '#/widgets/top-bar/top-bar-buttons';
import { hotelBarColor } from './bar-color';

export interface CategoryParams {
  node: GuestServiceNode;
  parent?: Partial<GuestServiceNode> | null;
  presets?: Presets | null;
  isBrandLobby?: boolean;
}

export interface CategoryProps {
  navigation: Navigation;
  route: { params?: CategoryParams };
}

/** A list that the backend names after another node begins with that node, which has a screen of its own. */
export const categoryItems = (node?: GuestServiceNode) =>
  visibleChildren({ children: node?.children?.slice(typeof node.id === 'string' ? 1 : 0) });

/** What all category pages share: what they list, the frame around it, and what a tap does. */
export function useCategory({ navigation, route }: CategoryProps) {
  const { node, parent, presets, isBrandLobby }: Partial<CategoryParams> = route.params ?? {};
  const barColor = useAppSelector(hotelBarColor);
  const background = useAppSelector((state) => setBackgroundColorPreset(node, state)) || undefined;
  // Drawn up once: no entry comes or goes under a finger.
  const items = useMemo(() => categoryItems(node), [node]);

  return {
    node,
    parent,
    items,
    background,
    isBrandLobby,
    frame: {
      screenName: 'category-list',
      barColor,
      leftTitle: node?.title,
      icons: node?.resource_type === 'Brand' ? [] : STAY_ICONS,
      resourceType: node?.resource_type,
      navigation,
    },
    press: (item: GuestServiceNode) =>
      executeNodeType({ node: item, parentNode: node, isBrandLobby, presets, navigation }),
  };
}
