/*
 * Gives a lobby row the children that this person may see, a reader for its look and a tap
 * handler, all based on the same presets, which come from the level or from the lobby.
 */
import { shallowEqual } from 'react-redux';
import { switchLevelPresets } from '#/core/levels';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import { visibleChildren } from '#/lobby/services/node-visibility';
import type { Navigation } from '#/navigation/screen-props';
import { lobbyPresets } from '#/property/property-slice';
import { lookOf, nodePress } from './lobby-look';

export interface RowProps {
  node: GuestServiceNode;
  isBrandLobby?: boolean;
  isLandscape?: boolean;
  rowHeight: number;
  navigation: Navigation;
}

/** What a row holds for this person now, how the lobby paints it, and what a tap on one does. */
export function useRowItems({ node, isBrandLobby, navigation }: Omit<RowProps, 'rowHeight'>) {
  const presets = useAppSelector(isBrandLobby ? switchLevelPresets : lobbyPresets);
  // shallowEqual compares the items one by one, so a new array with the same nodes doesn't render
  // the row again.
  return {
    items: useAppSelector((state) => visibleChildren(node, presets, state), shallowEqual),
    look: lookOf(isBrandLobby, presets),
    // The row's node goes along as the parent of the tapped one.
    press: (item: GuestServiceNode) => nodePress({ node: item, parentNode: node, isBrandLobby, presets, navigation }),
  };
}
