/*
 * Draws a node's icon box with its badge, and below it a title when the icon stands in a strip.
 * The named style is turned into a shape by iconShape, and the sizes follow from that shape and
 * the height given. The same content is then wrapped in a plain view on a cover or in a button
 * elsewhere, so that a cover has no second press target inside it.
 */
import { TouchableOpacity, View } from 'react-native';
import type { GuestServiceNode } from '#/core/service-tree';
import { color } from '#/theme/color';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { Badge } from '#/widgets/Badge';
import { iconShape } from './icon-shapes';
import { NodeFace } from './NodeFace';
import { styles } from './SwipeIcon.styles';

interface Props {
  /**
   * Partial, because a cover passes just the three icon fields.
   */
  data: Partial<GuestServiceNode>;
  iconStyle?: string;
  /**
   * The base of the icon's width and of its container.
   */
  height: number;
  /**
   * Used for the space around the title alone.
   */
  rowHeight: number;
  backgroundColor?: string;
  fontColor?: string;
  fontTitleColor?: string;
  /** On a row's cover an icon has no title of its own, and the cover is what gets pressed. */
  isOnCover?: boolean;
  badgeNumber?: number;
  badgeBgColor?: string;
  badgeTextColor?: string;
  isLandscape?: boolean;
  /**
   * Ignored on a cover, where the cover itself takes the press.
   */
  onPress?: () => void;
}

/** One node as an icon: a picture, a drawn icon or a glyph, with its title below. */
export function SwipeIcon({
  data,
  iconStyle,
  height,
  rowHeight,
  backgroundColor = 'transparent',
  fontColor = color.white,
  fontTitleColor = color.white,
  isOnCover,
  badgeNumber = 0,
  badgeBgColor = color.fire,
  badgeTextColor = color.white,
  isLandscape,
  onPress,
}: Props) {
  // The shape holds shares of the height, not pixels.
  const shape = iconShape(iconStyle, isOnCover);
  // With a picture share of 0.5, a ratio of 1.2 and a height of 200, the box is 100 wide and 120
  // high.
  const width = shape.picture * height;
  const box = { width, height: width * shape.ratio, backgroundColor };
  // A hidden title becomes a single space further down, so the line keeps its height and the icons
  // of a strip stay level.
  const title = data.data?.hide_title ? '' : data.title;

  // Round shapes take half the width as radius, which makes a full circle when the ratio is 1. A
  // drawn icon gets 0.42 of the width: 42 in a box 100 wide.
  const content = (
    <>
      <View style={[styles.picture, box, shape.isRound ? { borderRadius: width / 2 } : styles.corners]}>
        <NodeFace
          node={data}
          drawnSize={width * 0.42}
          glyphSize={theme.lobby.lobbyRowIconSize.fontSize}
          color={fontColor}
        />
      </View>
      {!isOnCover && (
        <AppText
          noTranslate
          numberLines={1}
          preset="LOBBY_ROW_ICON_TITLE"
          color={fontTitleColor}
          style={[
            theme.regular.small,
            typography.style.lobby.swipeIconText,
            isLandscape && { fontSize: typography.size.$medium },
            { width, marginVertical: shape.isAtTop ? 5 : rowHeight * 0.025 },
            styles.title,
          ]}
        >
          {title || ' '}
        </AppText>
      )}
      <Badge number={badgeNumber} backgroundColor={badgeBgColor} color={badgeTextColor} />
    </>
  );

  // The container has its own share of the height, so it can be wider than the picture and leave a
  // gap between neighbours.
  const container = [styles.container, { width: shape.width * height }];
  if (isOnCover) return <View style={container}>{content}</View>;
  // The spoken label uses the node's title even where the visible one is hidden.
  return (
    <TouchableOpacity role="button" aria-label={data.title} onPress={onPress} style={container}>
      {content}
    </TouchableOpacity>
  );
}
