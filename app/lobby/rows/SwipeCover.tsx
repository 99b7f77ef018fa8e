/*
 * Draws the closed face of a lobby row. From bottom to top it stacks the node's picture, a shade,
 * then the icon and the texts, with the badge on the icon or, lacking one, on the cover itself.
 * Whether the node has an icon steers most of the layout: padding, alignment, title colour and the
 * badge's place. The cover keeps no state of its own; what a press does is up to the parent, be it
 * opening the row or going to the node.
 */
import { TouchableOpacity, View } from 'react-native';
import type { Presets } from '#/core/records';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import { nodePicture } from '#/lobby/services/node-picture';
import { fillPairingCode, pairingCode } from '#/lobby/services/pairing-code';
import { Shade } from '#/platform/touch/shade';
import { color } from '#/theme/color';
import { theme } from '#/theme/theme';
import { sentenceCase, typography } from '#/theme/typography';
import { AppText } from '#/widgets/AppText';
import { Badge } from '#/widgets/Badge';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { lookOf } from './lobby-look';
import { styles } from './SwipeCover.styles';
import { SwipeIcon } from './SwipeIcon';

/**
 * Heights come from the parent, so that the cover fits the row around it.
 */
interface Props {
  node: GuestServiceNode;
  presets?: Presets | null;
  isBrandLobby?: boolean;
  isLandscape?: boolean;
  rowHeight: number;
  /** The row shows what it holds all the time. */
  tagRowOpen?: boolean;
  /**
   * Zero also drops out of the spoken label.
   */
  badgeNumber?: number;
  /** Whether the press that the cover answers opens what lies behind it. */
  isExpandable?: boolean;
  /**
   * Left out, the cover is disabled and loses its button role, as with an open row or one tagged
   * row_open.
   */
  onPress?: () => void;
}

/** Keeps texts readable on any photograph. */
const SHADE = ['rgba(0,0,0,0.2)', 'rgba(0,0,0,0.68)', 'rgba(0,0,0,0.35)'] as const;

const { lobby } = typography.style;

/** A row of the lobby: its picture across the whole width, its title and what it says about itself. */
export function SwipeCover({
  node,
  presets,
  isBrandLobby,
  isLandscape,
  rowHeight,
  tagRowOpen,
  badgeNumber = 0,
  isExpandable,
  onPress,
}: Props) {
  // Looks up preset values, with a fallback as second argument where the cover needs one.
  const look = lookOf(isBrandLobby, presets);
  // The subtitle may hold a place for the pairing code, which is filled in from the store before
  // the text is shown or read out.
  const subtitle = fillPairingCode(node.subtitle, useAppSelector(pairingCode));
  // Without a picture the shade is left out as well.
  const picture = nodePicture(node);
  // Handed on to SwipeIcon too, so icon and texts are laid out by the same style.
  const iconStyle = look('app_home_icon_style_normal', 'poster');
  // Either an uploaded icon or a font glyph will do; an icon object without an address does not
  // count.
  const hasIcon = Boolean(node.icon?.url || node.font_icon);
  // Any style that begins with poster, poster_enlarge included, moves the texts to the top beside
  // the icon. Without an icon they stay centred.
  const isAtTop = iconStyle?.startsWith('poster') && hasIcon;
  // Shared by the icon and the text block, so their edges line up. A row 200 high gives 170 in
  // portrait and the full 200 in landscape.
  const textHeight = rowHeight * (isLandscape ? 1 : 0.85);

  // An open row's colour goes first, whether or not there is an icon; after that, covers with and
  // without an icon have a preset each.
  const titleColor = tagRowOpen
    ? look('app_home_row_title_color_open', color.appBrandRowTitleColorOpen)
    : hasIcon
      ? look('app_home_row_title_color', color.appBrandRowTitleColor)
      : look('app_home_row_title_color_no_icon', color.appBrandRowTitleColorNoIcon);
  // Goes to SwipeIcon as a whole when there is an icon; otherwise the Badge at the end of the
  // cover uses the same values. Exactly one of the two is drawn.
  const badge = {
    badgeNumber,
    badgeBgColor: look('app_home_badge_number_bg_color', color.black),
    badgeTextColor: look('app_home_badge_number_text_color', color.white),
  };

  // The spoken label joins the parts that are not empty: title Spa, no subtitle and 3 messages
  // read as "Spa, 3". An expandable cover reports itself as collapsed, since OpenableRow hides it
  // from screen readers once the row is open.
  return (
    <TouchableOpacity
      role={onPress ? 'button' : undefined}
      aria-expanded={isExpandable ? false : undefined}
      aria-label={[node.title, subtitle, badgeNumber || ''].filter(Boolean).join(', ')}
      activeOpacity={0.85}
      disabled={!onPress}
      onPress={onPress}
      style={[styles.cover, { height: rowHeight }, hasIcon && { paddingStart: rowHeight * 0.075 }]}
    >
      {picture && (
        <>
          <ImagesComponent source={picture} style={styles.layer} />
          <Shade colors={SHADE} style={styles.layer} />
        </>
      )}
      {hasIcon && (
        <SwipeIcon
          isOnCover
          data={{ icon: node.icon, icon_type: node.icon_type, font_icon: node.font_icon }}
          iconStyle={iconStyle}
          height={textHeight}
          rowHeight={rowHeight}
          backgroundColor={look('app_home_icon_bg_color', color.clear)}
          fontColor={look('app_home_icon_font_color', color.white)}
          {...badge}
        />
      )}
      <View
        style={[
          styles.texts,
          { height: textHeight },
          hasIcon ? { marginStart: rowHeight * 0.075 } : styles.centred,
          isAtTop && styles.atTop,
        ]}
      >
        {!node.data?.hide_title_on_row_cover && (
          <AppText
            noTranslate
            numberLines={1}
            preset="LOBBY_ROW_TITLE"
            color={titleColor}
            style={[
              theme.title.large,
              styles.shaded,
              lobby.swipeListCover,
              isLandscape && { fontSize: typography.size.$xLarge },
            ]}
          >
            {node.title}
          </AppText>
        )}
        {subtitle ? (
          <AppText
            noTranslate
            numberLines={3}
            preset="LOBBY_ROW_SUB_TITLE"
            color={look('app_home_row_subtitle_color', color.white)}
            style={[
              theme.regular.normal,
              styles.shaded,
              hasIcon ? styles.beside : styles.centredText,
              lobby.swipeListCoverSubTitle,
            ]}
          >
            {sentenceCase(subtitle)}
          </AppText>
        ) : null}
      </View>
      {!hasIcon && <Badge number={badgeNumber} backgroundColor={badge.badgeBgColor} color={badge.badgeTextColor} />}
    </TouchableOpacity>
  );
}
