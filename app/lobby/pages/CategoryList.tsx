/*
 * Lists a category's items under its picture, which is the list's header and so scrolls with the
 * rows. The category hook supplies the items, the frame and the usual way to open an item; this
 * component steps in for items with a web address of their own.
 */
import { FlatList } from 'react-native';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import { nodePicture } from '#/lobby/services/node-picture';
import { getScreenHeight, listEnd } from '#/theme/metrics';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { styles } from './CategoryList.styles';
import { List } from './List';
import { NodeScreen } from './NodeScreen';
import { type CategoryProps, useCategory } from './use-category';

/** A category as rows under its picture. */
export function CategoryList(props: CategoryProps) {
  const { node, parent, items, background, frame, press } = useCategory(props);
  const presets = useAppSelector(({ property }) => property.presets);
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  // The fallback 'round' counts only while there are no presets at all; presets without this entry
  // give an empty string.
  const iconStyle = presets ? String(presets.app_home_list_icon_style ?? '') : 'round';

  function open(item: GuestServiceNode) {
    const { action_url: url, title = '' } = item;
    // An address goes before whatever else the item could open. A missing or an empty one leaves
    // the item to the hook's `press`.
    if (!url) return press(item);
    props.navigation.navigate('OpenWebView', {
      url,
      presets,
      title,
      topbar: true,
      bottomBar: false,
      method: 'GET',
    });
  }

  return (
    <NodeScreen {...frame}>
      <FlatList
        data={items}
        keyExtractor={({ id }) => String(id)}
        bounces={false}
        overScrollMode="never"
        style={{ backgroundColor: background }}
        contentContainerStyle={listEnd}
        ListHeaderComponent={
          node?.picture?.url ? (
            <ImagesComponent
              source={nodePicture(node)}
              style={[styles.header, { height: getScreenHeight(isLandscape) * 0.4 }]}
            />
          ) : null
        }
        renderItem={({ item }) => (
          <List
            node={item}
            preset={iconStyle}
            resourceType={node?.resource_type || parent?.resource_type || 'Brand'}
            onPress={() => open(item)}
          />
        )}
      />
    </NodeScreen>
  );
}
