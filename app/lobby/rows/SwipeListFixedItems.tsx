/*
 * Sets a row's items out as a grid that stays in view, without scrolling sideways. The row's tag
 * and the number of items decide the tile sizes through fixedTile, while useRowItems provides the
 * items, colours and press handler. RowFrame puts the heading on top.
 */
import { View } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { NodeFace } from './NodeFace';
import { RowFrame } from './RowFrame';
import { Tile } from './Tile';
import { styles } from './Tiles.styles';
import { fixedTile } from './tile-sizes';
import { type RowProps, useRowItems } from './use-row-items';

/**
 * Comes after the theme's small text style in the title, so its values win.
 */
const { swipeIconText } = typography.style.lobby;

/** A row whose tiles stand in lines, two or three in each. */
export function SwipeListFixedItems(row: RowProps) {
  // The tag tells rows of two from rows of three, as both use this component.
  const { node, isLandscape } = row;
  const { items, look, press } = useRowItems(row);
  // The slot is the width a tile takes up in its line, and width and height belong to the coloured
  // box inside. A row with few items gets the spread style on top.
  const { width, height, slot, isFew } = fixedTile(node.tag, items.length, { isLandscape });

  // A drawn icon is measured by the shorter side, so it fits flat and tall boxes alike: 100 by 80
  // gives 33.6. Item ids serve as keys and must differ within the row. A hidden title is left out
  // entirely, without a blank line in its place.
  return (
    <RowFrame {...row} look={look}>
      <View style={[styles.lines, isFew && styles.spread]}>
        {items.map((item) => (
          <Tile
            key={item.id}
            item={item}
            onPress={() => press(item)}
            style={[styles.slot, { width: slot, marginBottom: metrics.isTablet ? 20 : 10 }]}
          >
            <View style={[styles.box, { width, height, backgroundColor: look('app_home_icon_bg_color', color.white) }]}>
              <NodeFace
                node={item}
                drawnSize={Math.min(width, height) * 0.42}
                glyphSize={theme.lobby.lobbyRowIconSize.fontSize}
                color={look('app_home_icon_font_color', color.white)}
              />
            </View>
            {!item.data?.hide_title && (
              <AppText
                noTranslate
                numberLines={1}
                preset="LOBBY_ROW_ICON_TITLE"
                color={look('app_home_row_title_open_color', color.appBrandRowTitleOpenColor)}
                style={[
                  theme.regular.small,
                  swipeIconText,
                  styles.title,
                  metrics.isTablet && { marginHorizontal: isLandscape ? 20 : 10 },
                  isLandscape && { fontSize: typography.size.$medium },
                ]}
              >
                {item.title}
              </AppText>
            )}
          </Tile>
        ))}
      </View>
    </RowFrame>
  );
}
