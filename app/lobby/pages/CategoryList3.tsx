/*
 * Draws a category's nodes as tiles in three columns, each a box with a picture and a title. The
 * items, the press handler and the grid's settings come from useCategory, and CategoryGrid lays
 * out the cells. A tile picks its box by device and orientation, and its colours from the node and
 * the store. The title changes place: under the box when there is a picture, inside it when there
 * is none.
 */
import { TouchableOpacity, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import { wayOf } from '#/lobby/rows/tile-sizes';
import { nodeIcon } from '#/lobby/services/node-picture';
import { getScreenHeight, getScreenWidth, metrics } from '#/theme/metrics';
import { sentenceCase, typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { CategoryGrid } from './CategoryGrid';
import { styles } from './CategoryList3.styles';
import { plainColors } from './tile-colors';
import { type CategoryProps, useCategory } from './use-category';

const S = getScreenWidth();
const L = getScreenHeight();

/**
 * Needs an entry for each key that wayOf can return. The width also limits the title, so a box
 * that is made narrower wraps or cuts its title sooner.
 */
const BOXES = {
  landscapeIos: { width: 0.19 * S, height: 0.19 * S },
  landscapeAndroid: { width: (0.65 * S) / 3, height: 0.21 * S },
  tabletIos: { width: 0.27 * S, height: 0.2 * L },
  tabletAndroid: { width: 0.27 * S, height: 0.16 * L },
  phone: { width: 0.28 * S, height: 0.13 * L },
};

interface TileProps {
  node: GuestServiceNode;
  isBrandLobby?: boolean;
  onPress: () => void;
}

/** A picture over its title, or the title alone on the picture's ground. */
function List3({ node, isBrandLobby, onPress }: TileProps) {
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  // The selector yields two colours in one object. Comparing them with shallowEqual keeps a tile
  // from redrawing when a new object holds the same colours.
  const { ground, title } = useAppSelector((state) => plainColors(node, isBrandLobby, state), shallowEqual);
  const icon = node.icon?.url ? nodeIcon(node) : undefined;
  const box = BOXES[wayOf({ isLandscape })];
  // Built once and placed in one of two spots below. Under a picture it gets one line; alone in
  // the box it may take two, or three in landscape.
  const text = (
    <AppText
      noTranslate
      numberLines={icon ? 1 : isLandscape ? 3 : 2}
      color={title}
      style={[
        styles.title,
        { fontSize: typography.size[metrics.isTablet ? '$normal' : '$xnormal'], maxWidth: box.width },
        typography.style.categoryListNode.titleStyle,
      ]}
    >
      {sentenceCase(node.title)}
    </AppText>
  );

  // The ground is painted behind a picture too, and shows through wherever the picture is
  // transparent.
  return (
    <TouchableOpacity role="button" aria-label={node.title} onPress={onPress} style={styles.tile}>
      <View style={[styles.box, box, { backgroundColor: ground }]}>
        {icon ? <ImagesComponent source={icon.source} style={styles.fill} /> : text}
      </View>
      {icon && text}
    </TouchableOpacity>
  );
}

/** A category as tiles in three columns; a short last row stands in the middle. */
export function CategoryList3(props: CategoryProps) {
  const { items, press, isBrandLobby, ...category } = useCategory(props);
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  // Slightly less than a third in portrait: with S at 400 a cell is about 129 wide, three take
  // 387, and a phone's box of 112 fits inside.
  const width = isLandscape ? L / 6.2 : S / 3.1;

  return (
    <CategoryGrid {...category} isCentred bounces={!isLandscape}>
      {items.map((item) => (
        <View key={item.id} style={{ width }}>
          <List3 node={item} isBrandLobby={isBrandLobby} onPress={() => press(item)} />
        </View>
      ))}
    </CategoryGrid>
  );
}
