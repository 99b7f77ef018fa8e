/*
 * Draws a category's nodes as tiles in two columns, parted by thin lines. The hook useCategory
 * turns the props into the items, the press handler and what CategoryGrid needs; each item then
 * gets a cell that owns the lines, with a tile inside that owns the picture and title. Whether a
 * cell has a line depends on its index and on the number of items. Sizes are fractions of the
 * screen, while orientation and colours come from the store, so a turn or a new preset redraws the
 * tiles.
 */
import { TouchableOpacity, View } from 'react-native';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import { wayOf } from '#/lobby/rows/tile-sizes';
import { nodeIcon } from '#/lobby/services/node-picture';
import { color } from '#/theme/color';
import { getScreenHeight, getScreenWidth } from '#/theme/metrics';
import { sentenceCase, typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { CategoryGrid } from './CategoryGrid';
import { styles } from './CategoryList2.styles';
import { titleColor } from './tile-colors';
import { type CategoryProps, useCategory } from './use-category';

/**
 * Measured once, when the module loads. A later turn of the screen does not change S or L, which
 * is why the landscape column widths below are taken from L instead of S.
 */
const S = getScreenWidth();
const L = getScreenHeight();

/** The tile's height, and where its picture stands in it. */
const SIZES = {
  landscapeIos: { height: 0.19 * L, start: 0.012 * L, top: 0.015 * L, width: 0.3 * S, share: '85%' },
  landscapeAndroid: { height: 0.17 * L, start: 0.018 * L, top: 0.02 * L, width: 0.34 * S, share: '80%' },
  tabletIos: { height: 0.19 * L, start: 0.04 * S, top: 0.014 * L, width: 0.42 * S, share: '85%' },
  tabletAndroid: { height: 0.16 * L, start: 0.04 * S, top: 0.012 * L, width: 0.42 * S, share: '85%' },
  phone: { height: 0.17 * L, start: 0.05 * S, top: 0.02 * L, width: 0.4 * S, share: '75%' },
} as const;

interface TileProps {
  node: GuestServiceNode;
  isBrandLobby?: boolean;
  onPress: () => void;
}

/** A tile with its title on its picture. */
function List2({ node, isBrandLobby, onPress }: TileProps) {
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  const ink = useAppSelector((state) => titleColor(node, isBrandLobby, state));
  const { height, start, top, width, share } = SIZES[wayOf({ isLandscape })];
  // Without an icon url the tile has no picture and no veil, and the title keeps its own look
  // without the white colour and shadow of onPicture.
  const icon = node.icon?.url ? nodeIcon(node) : undefined;

  return (
    <TouchableOpacity role="button" aria-label={node.title} onPress={onPress} style={[styles.tile, { height }]}>
      {icon && (
        <View style={[styles.picture, { start, top, width, height: share }]}>
          <ImagesComponent source={icon.source} style={styles.fill} />
          <View style={styles.veil} />
        </View>
      )}
      <AppText
        noTranslate
        numberLines={isLandscape ? 3 : 2}
        color={ink}
        style={[styles.title, icon && styles.onPicture, typography.style.categoryListNode.titleStyle]}
      >
        {sentenceCase(node.title)}
      </AppText>
    </TouchableOpacity>
  );
}

/** Whether a line parts the tile from the next row: under the last row there is none. */
export const hasLineBelow = (index: number, count: number) =>
  index < count - 1 && !(index === count - 2 && index % 2 === 0);

/** A category as tiles in two columns, with fine lines between them. */
export function CategoryList2(props: CategoryProps) {
  // The tiles use items, press and isBrandLobby, and frame is completed below; whatever else the
  // hook returns goes to the grid unchanged.
  const { items, press, isBrandLobby, frame, ...category } = useCategory(props);
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  const line = useAppSelector(({ property }) =>
    String(property.presets?.app_category_list_2_line_color || color.primary),
  );
  // Two columns: with S at 400 a portrait cell is 200 wide and its lower line about 174. Landscape
  // keeps the same proportion, so L at 800 also gives 200 and about 174. The grid has to leave
  // room for two such cells side by side, or the left and right tiles below no longer match their
  // columns.
  const width = isLandscape ? L / 4 : S / 2;
  const lineWidth = isLandscape ? L / 2.3 / 2 : S / 2.3;

  return (
    <CategoryGrid
      {...category}
      frame={{ ...frame, leftTitle: frame.leftTitle ?? '', resourceType: frame.resourceType ?? 'Brand' }}
      heroTexts={typography.style.categoryList2}
      bounces={false}
    >
      {items.map((item, index) => {
        // Even indexes stand in the left column. They carry the upright line on their end edge,
        // and their lower line is pushed to that edge, so the gaps in the lower lines fall on the
        // outer sides.
        const isFirst = index % 2 === 0;
        return (
          <View key={item.id} style={[{ width, borderColor: line }, isFirst && styles.lineBeside]}>
            <List2 node={item} isBrandLobby={isBrandLobby} onPress={() => press(item)} />
            {hasLineBelow(index, items.length) && (
              <View style={[styles.lineBelow, isFirst && styles.atEnd, { width: lineWidth, borderColor: line }]} />
            )}
          </View>
        );
      })}
    </CategoryGrid>
  );
}
