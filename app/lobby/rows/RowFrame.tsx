/*
 * Frames the rows that stay open: an optional heading on top and the caller's tiles below it. The
 * caller passes in its look function, so heading and tiles draw their colours from the same
 * presets.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import type { GuestServiceNode } from '#/core/service-tree';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import type { lookOf } from './lobby-look';
import { styles } from './RowFrame.styles';

interface Props {
  node: GuestServiceNode;
  look: ReturnType<typeof lookOf>;
  isLandscape?: boolean;
  rowHeight: number;
  children: ReactNode;
}

/**
 * The typography's own row style is spread last and wins over the theme's medium title.
 */
const font = { ...theme.title.medium, ...typography.style.lobby.swipeListRow };
/**
 * Sets the heading's vertical padding, a quarter of it: size 20 gives 5 above and below. Landscape
 * enlarges the text itself, but the padding still follows this size.
 */
const fontSize = font.fontSize ?? theme.title.medium.fontSize;

/** A row that never hides what it holds: its title over its tiles. */
export function RowFrame({ node, look, isLandscape, rowHeight, children }: Props) {
  // A node without data keeps its title.
  const hasTitle = !node.data?.hide_title_on_row_cover;
  // Used just when the title is hidden, to make up for the space the heading would have taken.
  const marginTop = isLandscape ? 60 : metrics.isTablet ? 50 : 40;
  return (
    <View>
      {hasTitle && (
        <AppText
          noTranslate
          role="heading"
          numberLines={1}
          preset="LOBBY_ROW_HEAD_TITLE"
          color={look('app_home_row_title_color_open', color.appBrandRowTitleColorOpen)}
          style={[
            font,
            styles.title,
            isLandscape && { fontSize: typography.size.$xLarge },
            {
              marginTop: metrics.isTablet ? 20 : 15,
              paddingVertical: fontSize * 0.25,
              paddingHorizontal: rowHeight * 0.075,
            },
          ]}
        >
          {node.title}
        </AppText>
      )}
      <View style={[styles.items, !hasTitle && { marginTop }]}>{children}</View>
    </View>
  );
}
