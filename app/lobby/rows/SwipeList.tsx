/*
 * Turns the nodes of a lobby into a vertical list of rows and picks a component for each by its
 * tag and children. Rows and badge numbers are selected from the store, heights and colours come
 * from the theme and the presets. The id of the open row lives here and not in the rows, which is
 * why opening one closes another. Each openable row gets callbacks that set or clear that id;
 * other rows go straight to their node or hold tiles that do.
 */
import { type ComponentType, type ReactElement, type Ref, useState } from 'react';
import { type ScrollViewProps, View } from 'react-native';
import { shallowEqual } from 'react-redux';
import type { Id, Presets } from '#/core/records';
import type { GuestServiceNode } from '#/core/service-tree';
import { useAppSelector } from '#/core/state/store';
import type { Navigation } from '#/navigation/screen-props';
import { LongList, type LongListHandle } from '#/platform/touch/long-list';
import { getScreenHeight } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { rowBadgeNumber } from './badge-number';
import { lookOf, nodePress } from './lobby-look';
import { isOpenable, lobbyRows } from './lobby-rows';
import { OpenableRow } from './OpenableRow';
import { SwipeCover } from './SwipeCover';
import { styles } from './SwipeList.styles';
import { SwipeListCardView } from './SwipeListCardView';
import { SwipeListFixedItems } from './SwipeListFixedItems';
import { SwipeListFixedItemsSlim } from './SwipeListFixedItemsSlim';
import { SwipeListRow } from './SwipeListRow';
import type { RowProps } from './use-row-items';

/** Rows that never hide what they hold, by their tag. */
const OPEN_ROWS: Record<string, ComponentType<RowProps>> = {
  '2_fixed_items': SwipeListFixedItems,
  '3_fixed_items': SwipeListFixedItems,
  '2_fixed_items_slim': SwipeListFixedItemsSlim,
  card_view: SwipeListCardView,
};

interface Props extends Pick<ScrollViewProps, 'refreshControl'> {
  /**
   * Reaches the list itself, so the parent can steer its scrolling.
   */
  ref?: Ref<LongListHandle>;
  /** Stands above the rows and scrolls with them. */
  header: ReactElement;
  /** What stands directly below the top of the menu. */
  nodes?: readonly GuestServiceNode[];
  presets?: Presets | null;
  isBrandLobby?: boolean;
  navigation: Navigation;
}

/**
 * Shares of the screen's height, except for the line height, which is used as it is.
 */
const { lobbyRowHeightRatio, lobbyRowHeightPoster, lobbyRowLineHeight } = theme.lobby;
const LARGE = 'poster_enlarge';

/** The page of a lobby: what a hotel offers, row by row. Only the rows around the screen are drawn. */
export function SwipeList({ nodes, presets, isBrandLobby, navigation, ref, header, refreshControl }: Props) {
  // Undefined means that every openable row is closed.
  const [openId, setOpenId] = useState<Id>();
  // Compared element by element, so a new array with the same rows causes no redraw.
  const rows = useAppSelector((state) => lobbyRows(nodes, presets, state), shallowEqual);
  // Runs parallel to rows: the badge at an index belongs to the row at that index, which
  // renderItem relies on.
  const badges = useAppSelector((state) => rows.map((row) => rowBadgeNumber(row, state)), shallowEqual);
  const isLandscape = useAppSelector((state) => state.metaInfo.isLandscape);
  const look = lookOf(isBrandLobby, presets);
  const openStyle = look('app_home_icon_style_open', 'poster');
  const screenHeight = getScreenHeight(isLandscape);
  const baseHeight = screenHeight * lobbyRowHeightRatio;
  // With shares of 0.25 and 0.4, a screen 800 high gives rows of 200, or 320 for the enlarged
  // poster.
  const openHeight = openStyle === LARGE ? screenHeight * lobbyRowHeightPoster : baseHeight;
  // Builds on openHeight, so covers take the enlarged height when both the normal and the open
  // style ask for it, and the base height otherwise.
  const coverHeight = look('app_home_icon_style_normal', 'poster') === LARGE ? openHeight : baseHeight;
  // A divider needs both the switch and a colour; if either is missing, the rows follow each other
  // without a line.
  const lineColor = look('app_home_row_divider') && look('app_home_row_divider_color');

  // The order of the checks matters: row_open comes first, then the tags in OPEN_ROWS, and what
  // remains is either openable or a plain link.
  function drawRow(node: GuestServiceNode, badgeNumber = 0) {
    const shared = { node, isBrandLobby, isLandscape, navigation };
    // Sized by the open style, while cover below is sized by the normal one.
    const strip = { ...shared, iconStyle: openStyle, rowHeight: openHeight };
    const cover = { ...shared, presets, rowHeight: coverHeight, badgeNumber };
    const isOpenRow = node.tag === 'row_open';
    if (isOpenRow && node.children?.length) return <SwipeListRow {...strip} tagRowOpen />;
    // Nothing to show inside, so the cover stands in for the strip and cannot be pressed.
    if (isOpenRow) return <SwipeCover {...cover} tagRowOpen />;
    const OpenRow = OPEN_ROWS[node.tag];
    // These rows work out their own tile sizes and take the base height whatever the icon style.
    if (OpenRow) return <OpenRow {...shared} rowHeight={baseHeight} />;
    if (!isOpenable(node)) {
      return <SwipeCover {...cover} onPress={() => nodePress({ node, isBrandLobby, presets, navigation })} />;
    }
    // While any row is open, all openable rows take openHeight, not just the open one; they return
    // to coverHeight when the last is closed.
    return (
      <OpenableRow
        {...strip}
        presets={presets}
        coverHeight={openId === undefined ? coverHeight : openHeight}
        isOpen={openId === node.id}
        onOpen={() => setOpenId(node.id)}
        onClose={() => setOpenId(undefined)}
      />
    );
  }

  const line = lineColor
    ? () => (
        <View
          style={[
            styles.line,
            { height: lobbyRowLineHeight, marginVertical: lobbyRowLineHeight, backgroundColor: lineColor },
          ]}
        />
      )
    : undefined;

  // The header scrolls along with the rows. extraData names the values that drawRow reads besides
  // the node, so the list redraws its rows when one of them changes though the rows stay the same.
  return (
    <LongList
      ref={ref}
      data={rows}
      extraData={[openId, badges, presets, isLandscape]}
      keyExtractor={({ id }) => String(id)}
      overScrollMode="never"
      refreshControl={refreshControl}
      ListHeaderComponent={header}
      ItemSeparatorComponent={line}
      renderItem={({ item, index }) => drawRow(item, badges[index])}
    />
  );
}
