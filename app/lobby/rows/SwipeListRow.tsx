/*
 * Draws what an open row holds: a title line, which can double as a back button, above a strip of
 * icons. One useRowItems call supplies the items, their colours and the tap handler. Nearly all
 * measures come from rowHeight: the icons get what is left after the head and their titles, and
 * the side margins are shares of it.
 */
import { TouchableOpacity, View } from 'react-native';
import { useAppSelector } from '#/core/state/store';
import { isRTL } from '#/platform/direction';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { Icon } from '#/widgets/icons/Icon';
import { badgeNumber } from './badge-number';
import { Strip } from './Strip';
import { SwipeIcon } from './SwipeIcon';
import { styles } from './SwipeListRow.styles';
import { type RowProps, useRowItems } from './use-row-items';

interface Props extends RowProps {
  iconStyle?: string;
  /** The row shows what it holds all the time. */
  tagRowOpen?: boolean;
  /** Brings the row's cover back. */
  titleOnPress?: () => void;
}

const { style } = typography;
/**
 * The later spread wins, so a field set in swipeListRow replaces the same field of the theme's
 * medium title.
 */
const headFont = { ...theme.title.medium, ...style.lobby.swipeListRow };
const headSize = headFont.fontSize ?? theme.title.medium.fontSize;
/**
 * Height kept free for the icons' titles. A small font of 10 with a top padding of 4 would give 18
 * + 1.8 = 19.8.
 */
const TITLE_SPACE = 1.8 * theme.regular.small.fontSize + 0.45 * (typography.paddingFont.small.paddingTop ?? 0);

/**
 * Worked out once, when the module loads, so it can tell a tablet from a phone but not follow a
 * rotation; landscape has its own gap in the stylesheet.
 */
const emptyHead = { marginTop: metrics.isTablet ? 40 : 30 };

/** What a row holds: its title over a strip of icons. */
export function SwipeListRow({ iconStyle, tagRowOpen, titleOnPress, ...row }: Props) {
  const { node, isLandscape, rowHeight } = row;
  const { items, look, press } = useRowItems(row);
  // Selected here, once for the whole row, so that a new unread message renders it again. Only
  // group_chat items are given this number; the others get 0.
  const unread = useAppSelector((state) => badgeNumber({ node_type: 'group_chat' }, state));
  // The cover's colour applies while the row isn't held open and its node has an icon address or a
  // font icon; otherwise the open colour does.
  const titleColor =
    !tagRowOpen && (node.icon?.url || node.font_icon)
      ? look('app_home_row_title_color', color.appBrandRowTitleColor)
      : look('app_home_row_title_color_open', color.appBrandRowTitleColorOpen);
  // The head counts for 1.5 font sizes: the text and a quarter of padding above and below. A
  // rowHeight of 200, a headSize of 20 and a TITLE_SPACE of 20 leave 150 for an icon.
  const height = rowHeight - headSize * 1.5 - TITLE_SPACE;

  // The first icon's margin equals the head's padding, 7.5% of rowHeight, which lines it up with
  // the title; later ones get 5%.
  return (
    <View style={{ height: rowHeight }}>
      {node.data?.hide_title_on_row_cover ? (
        <View style={isLandscape ? styles.emptyHeadLandscape : emptyHead} />
      ) : (
        <TouchableOpacity
          role={titleOnPress ? 'button' : 'heading'}
          aria-expanded={titleOnPress && true}
          disabled={!titleOnPress}
          onPress={titleOnPress}
          style={[styles.head, { paddingVertical: headSize * 0.25, paddingStart: rowHeight * 0.075 }]}
        >
          {titleOnPress && <Icon name={isRTL() ? 'angle-right' : 'angle-left'} size={headSize} color={titleColor} />}
          <AppText noTranslate numberLines={1} preset="LOBBY_ROW_HEAD_TITLE" color={titleColor} style={headFont}>
            {node.title}
          </AppText>
        </TouchableOpacity>
      )}
      <Strip
        items={items}
        contentContainerStyle={{ paddingEnd: rowHeight * 0.075 }}
        renderItem={({ item, index }) => (
          <View style={{ marginStart: rowHeight * (index ? 0.05 : 0.075) }}>
            <SwipeIcon
              data={item}
              iconStyle={iconStyle}
              height={height}
              rowHeight={rowHeight}
              isLandscape={isLandscape}
              backgroundColor={look('app_home_icon_bg_color', color.black)}
              fontColor={look('app_home_icon_font_color', color.white)}
              fontTitleColor={look('app_home_row_title_open_color', color.appBrandRowTitleOpenColor)}
              badgeNumber={item.node_type === 'group_chat' ? unread : 0}
              badgeBgColor={look('app_home_badge_number_bg_color', color.black)}
              badgeTextColor={look('app_home_badge_number_text_color', color.white)}
              onPress={() => press(item)}
            />
          </View>
        )}
      />
    </View>
  );
}
