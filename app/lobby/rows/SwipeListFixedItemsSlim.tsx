/*
 * Draws a lobby row as low tiles that wrap two to a line. The row's props go to useRowItems, which
 * gives back the visible items, a reader for preset colours and a tap handler, while slimTile
 * gives one size that all tiles share. Colours are settled once per render; each item then picks
 * its own icon size and whether its title stands beside the icon or lies over a picture.
 */
import { View } from 'react-native';
import { config } from '#/core/config';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import { color } from '#/theme/color';
import { getScreenWidth, metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { NodeFace } from './NodeFace';
import { RowFrame } from './RowFrame';
import { Tile } from './Tile';
import { styles } from './Tiles.styles';
import { slimTile } from './tile-sizes';
import { type RowProps, useRowItems } from './use-row-items';

const { lobbyRowIconFixedItemSlimSize, lobbyRowIconFixedItemSlimSizeNoTitle } = theme.lobby;
const { lobby } = typography.style;

/** A row of low tiles, two in a line: an icon with its title beside it, or a title on a photograph. */
export function SwipeListFixedItemsSlim(row: RowProps) {
  const { isLandscape } = row;
  const { items, look, press } = useRowItems(row);
  // Only the orientation is passed, so wayOf asks the device for the rest: on a phone a tile gets
  // 5% of the screen's height and 46% of its width.
  const size = slimTile({ isLandscape });
  const ofCompany = config.enableCompanyApp;
  // The company branch passes no fallback, so without presets the tile stays unpainted there;
  // otherwise white stands in.
  const background = ofCompany ? look('app_home_fixed_items_bg_color') : look('app_home_icon_bg_color', color.white);
  const titleColor = ofCompany ? color.white : look('app_home_row_title_open_color', color.appBrandRowTitleOpenColor);
  const titleStyle = ofCompany && !isLandscape ? lobby.tremonaSwipeIconText : lobby.swipeIconText;

  // Each slot is the screen's width over 2.05, so two take about 97.6% of it and a third goes to
  // the next line.
  return (
    <RowFrame {...row} look={look}>
      <View style={[styles.lines, items.length <= 2 && styles.spread]}>
        {items.map((item) => {
          const hasTitle = !item.data?.hide_title;
          const glyph = hasTitle ? lobbyRowIconFixedItemSlimSize : lobbyRowIconFixedItemSlimSizeNoTitle;
          // Such a face fills the tile in an absolute layer. It is rendered before the title, so
          // that the title is painted over it, with a shadow to keep it readable.
          const isPhotograph = item.icon_type === 'Graphic' && !item.icon?.url;
          return (
            <Tile
              key={item.id}
              item={item}
              onPress={() => press(item)}
              style={[
                styles.slot,
                { width: getScreenWidth(isLandscape) / 2.05, marginBottom: metrics.isTablet ? 20 : 13 },
              ]}
            >
              <View style={[styles.slim, size, { backgroundColor: background }, brandIsRuvel() && styles.rounded]}>
                <View style={isPhotograph && styles.behind}>
                  <NodeFace
                    node={item}
                    drawnSize={size.height * 0.5}
                    glyphSize={glyph.fontSize}
                    color={look('app_home_icon_font_color', color.white)}
                  />
                </View>
                {hasTitle && (
                  <AppText
                    noTranslate
                    numberLines={1}
                    preset="LOBBY_ROW_ICON_TITLE"
                    color={titleColor}
                    style={[
                      theme.regular.small,
                      titleStyle,
                      styles.slimTitle,
                      isPhotograph && styles.onPhotograph,
                      isLandscape && { fontSize: typography.size.$medium },
                    ]}
                  >
                    {item.title}
                  </AppText>
                )}
              </View>
            </Tile>
          );
        })}
      </View>
    </RowFrame>
  );
}
