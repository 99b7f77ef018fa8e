/*
 * Shows the children of a menu node as rows, or the devices of the paired room when the node's tag
 * stands for a kind of device. The node comes from the route; its visible children, the devices
 * and the zones come from the store. Each row is a List, and a tap hands its node to
 * executeNodeType, which receives this page's node as the parent along with the route's settings.
 */
import { FlatList } from 'react-native';
import { shallowEqual } from 'react-redux';
import type { Presets } from '#/core/records';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import { deviceRows } from '#/lobby/services/device-rows';
import { executeNodeType } from '#/lobby/services/execute-node';
import { visibleChildren } from '#/lobby/services/node-visibility';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { listEnd } from '#/theme/metrics';
import { setBackgroundColorPreset } from '#/theme/preset-looks';
import { STAY_ICONS } from '#/widgets/top-bar/top-bar-buttons';
import { List } from './List';
import { NodeScreen } from './NodeScreen';

export interface ListNodeParams {
  node: GuestServiceNode;
  parent?: Partial<GuestServiceNode> | null;
  presets?: Presets | null;
  isBrandLobby?: boolean;
  /** Opened from the left menu. */
  childStack?: boolean;
}

/** What a list of the menu holds, or the room's devices of one kind. */
export function ListNode({ navigation, route }: ScreenProps<'ListNode'>) {
  const { node, presets, isBrandLobby, childStack }: Partial<ListNodeParams> = route.params ?? {};
  const level = node?.resource_type;
  const isOfBrand = level === 'Brand';
  // Comparing the children one by one keeps the page from redrawing when the selector builds a new
  // array of the same nodes.
  const children = useAppSelector((state) => visibleChildren(node, undefined, state), shallowEqual);
  // Undefined as long as there is no pairing info or room; deviceRows is called with that too.
  const devices = useAppSelector(({ pairingRoom }) => pairingRoom.info?.room?.devices);
  const zones = useAppSelector(({ hub }) => hub.zones);
  const background = useAppSelector((state) => setBackgroundColorPreset(node, state)) || color.white;
  // A node without a type takes the brand's bar colour, in line with the Brand type that
  // NodeScreen is given below.
  const barColor = useAppSelector(({ brand, property }) =>
    String((isOfBrand || !level ? brand : property).presets?.app_top_nav_bg_color || color.primary),
  );

  // The fallback to children happens when deviceRows answers null or undefined. An empty array of
  // devices counts as an answer and leaves the list empty, so the difference matters to whoever
  // changes deviceRows.
  return (
    <NodeScreen
      screenName="list-node"
      barColor={barColor}
      leftTitle={node?.title}
      icons={isOfBrand ? [] : STAY_ICONS}
      resourceType={level ?? 'Brand'}
      navigation={navigation}
    >
      <FlatList
        data={deviceRows(node?.tag ?? '', devices, zones) ?? children}
        keyExtractor={({ id }) => String(id)}
        style={{ backgroundColor: background }}
        contentContainerStyle={listEnd}
        renderItem={({ item }) => (
          <List
            node={item}
            preset={String(presets?.app_use_list_icon_style || 'none')}
            resourceType={level}
            onPress={() =>
              executeNodeType({ node: item, parentNode: node, isBrandLobby, presets, childStack, navigation })
            }
          />
        )}
      />
    </NodeScreen>
  );
}
