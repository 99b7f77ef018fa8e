/*
 * Puts the interactive map into the common screen frame. The title is the parent's, else the map's
 * own, and an empty title counts as none. A node of the brand gets no icons in the bar, other
 * nodes get the three listed here.
 */
import type { Presets } from '#/core/records';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import { barColorOf } from '#/lobby/pages/bar-color';
import { NodeScreen } from '#/lobby/pages/NodeScreen';
import type { ScreenProps } from '#/navigation/screen-props';
import { InteractiveImage } from './InteractiveImage';

export interface MapParams {
  node: GuestServiceNode;
  parent?: Partial<GuestServiceNode> | null;
  isBrandLobby?: boolean;
  presets?: Presets | null;
}

/**
 * Kept outside the component, so that every render hands over the same array.
 */
const ICONS = ['my-request', 'room-control', 'folio'] as const;

export function InteractiveImageScreen({ navigation, route }: ScreenProps<'InteractiveImageScreen'>) {
  // A route without params gives an undefined `node`, which the reads below allow for.
  const { node, parent }: Partial<MapParams> = route.params ?? {};
  const barColor = useAppSelector(barColorOf(node));
  return (
    <NodeScreen
      screenName="interactive-image"
      barColor={barColor}
      leftTitle={parent?.title || node?.title || ''}
      icons={node?.resource_type === 'Brand' ? [] : ICONS}
      resourceType={node?.resource_type}
      navigation={navigation}
    >
      <InteractiveImage node={node} navigation={navigation} />
    </NodeScreen>
  );
}
