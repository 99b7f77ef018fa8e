/*
 * Shows a row's items as large cards in a sideways strip, each with a picture above and a title at
 * its foot. The hook useRowItems supplies the items, the preset lookup and the press handler;
 * RowFrame adds the heading and Strip does the scrolling. All cards of a row share one size, which
 * depends on the orientation.
 */
import { View } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { NodeFace } from './NodeFace';
import { RowFrame } from './RowFrame';
import { Strip } from './Strip';
import { Tile } from './Tile';
import { styles } from './Tiles.styles';
import { cardSize } from './tile-sizes';
import { type RowProps, useRowItems } from './use-row-items';

/**
 * Typography's override for icon titles, laid over the theme's small print.
 */
const { swipeIconText } = typography.style.lobby;

/** A row of large cards, one beside the other. */
export function SwipeListCardView(row: RowProps) {
  const { isLandscape } = row;
  // The lookup is shared with RowFrame, and press takes the item of the card touched.
  const { items, look, press } = useRowItems(row);
  // Both the picture's height and a drawn icon's size derive from it: a card 264 high has a
  // picture of 200, which leaves 64 for the title.
  const size = cardSize({ isLandscape });
  // A missing preset counts as square; any other value rounds the corners.
  const isRounded = (look('app_home_card_view_icon_style') ?? 'square') !== 'square';

  // Either of two flags on the item hides its title: the general one or the one for row covers.
  // The foot then goes too, while the card keeps its full size.
  return (
    <RowFrame {...row} look={look}>
      <Strip
        items={items}
        contentContainerStyle={{ paddingStart: isLandscape ? 20 : 10 }}
        renderItem={({ item }) => (
          <Tile
            item={item}
            onPress={() => press(item)}
            style={[
              styles.card,
              size,
              isRounded && styles.roundCard,
              { backgroundColor: look('app_home_card_view_icon_bg_color') ?? '#DBDBDB' },
            ]}
          >
            <View style={[styles.cardPicture, { height: size.height / 1.32 }]}>
              <NodeFace
                node={item}
                drawnSize={size.width * 0.3}
                glyphSize={theme.lobby.lobbyRowIconSize.fontSize}
                color={look('app_home_icon_font_color', color.white)}
              />
            </View>
            {!item.data?.hide_title && !item.data?.hide_title_on_row_cover && (
              <View style={styles.cardFoot}>
                <AppText
                  noTranslate
                  numberLines={2}
                  preset="LOBBY_ROW_ICON_TITLE"
                  color={look('app_home_card_view_row_title_color') ?? color.black}
                  style={[
                    theme.regular.normal,
                    swipeIconText,
                    styles.cardTitle,
                    { marginHorizontal: isLandscape ? 20 : metrics.isTablet ? 10 : 5 },
                    isLandscape && { fontSize: typography.size.$medium },
                  ]}
                >
                  {item.title}
                </AppText>
              </View>
            )}
          </Tile>
        )}
      />
    </RowFrame>
  );
}
