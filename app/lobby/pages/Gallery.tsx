/*
 * Lists the pictures of the node in the route, and opens the tapped one in ImageViewer. The
 * pictures come out of the node's free-form data, so the list is checked once as a whole and each
 * url again as its row is drawn. The viewer receives the same array that the list shows, together
 * with the tapped index.
 */
import { FlatList, TouchableOpacity, View } from 'react-native';
import { getImageUrl } from '#/core/backend/image-url';
import type { Presets } from '#/core/records';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import { isValidURL } from '#/core/utils/links';
import { spokenName } from '#/i18n/spoken-names';
import type { ScreenProps } from '#/navigation/screen-props';
import { listEnd } from '#/theme/metrics';
import { setBackgroundColorPreset } from '#/theme/preset-looks';
import { theme } from '#/theme/theme';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { barColorOf } from './bar-color';
import { styles } from './Gallery.styles';
import { NodeScreen } from './NodeScreen';

export interface GalleryParams {
  node: GuestServiceNode;
  presets?: Presets | null;
}

/**
 * Missing data, or images that are not an array, give an empty list. The cast does not check the
 * entries themselves; isValidURL does that for each url.
 */
const picturesOf = (node?: GuestServiceNode) =>
  Array.isArray(node?.data?.images) ? (node.data.images as { url: string }[]) : [];

const height = theme.lobby.lobbyRowHeight;

/** The pictures of a node, one below the other; a tap shows them as large as the screen. */
export function Gallery({ navigation, route }: ScreenProps<'Gallery'>) {
  const { node }: Partial<GalleryParams> = route.params ?? {};
  // Left unfiltered on purpose of position: an entry with an invalid url draws an empty view but
  // keeps its place. If the second of three is invalid, the third is still announced as 3 / 3 and
  // opens with index 2, which is its place in the array that the viewer gets.
  const pictures = picturesOf(node);
  // Each render makes a new selector here, but its result is a string, so an unchanged colour
  // causes no further render.
  const barColor = useAppSelector(barColorOf(node));
  const background = useAppSelector((state) => setBackgroundColorPreset(node, state));

  return (
    <NodeScreen
      screenName="gallery"
      barColor={barColor}
      title={node?.title || spokenName('gallery')}
      resourceType={node?.resource_type}
      navigation={navigation}
    >
      <FlatList
        data={pictures}
        keyExtractor={(_, index) => String(index)}
        showsVerticalScrollIndicator={false}
        style={{ backgroundColor: background || undefined }}
        contentContainerStyle={[styles.list, listEnd]}
        renderItem={({ item: { url }, index }) =>
          isValidURL(url) ? (
            <TouchableOpacity
              role="button"
              aria-label={`${index + 1} / ${pictures.length}`}
              onPress={() => navigation.push('ImageViewer', { imageUrls: pictures, imageIndex: index })}
            >
              <ImagesComponent source={{ uri: getImageUrl(url) }} style={[styles.picture, { height }]} />
            </TouchableOpacity>
          ) : (
            <View />
          )
        }
      />
    </NodeScreen>
  );
}
