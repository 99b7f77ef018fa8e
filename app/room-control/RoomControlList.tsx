/*
 * Shows the menu from which a guest picks a room control. The tiles come from the store through
 * controlTiles, and each one brings its own label, icon and way to open. Their number decides the
 * layout: up to three stand below one another, four or more in two columns.
 */
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { shallowEqual } from 'react-redux';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { hubActions } from '#/hub/hub-slice';
import { translate } from '#/i18n/translate';
import type { DrawerProps } from '#/navigation/screen-props';
import { getScreenWidth, listEnd } from '#/theme/metrics';
import { TvButton } from '#/widgets/TvButton';
import { useControlColors } from './control-colors';
import { type ControlTile, controlTiles } from './control-tiles';
import { DrawerHeader } from './DrawerHeader';
import { styles, tileSize } from './RoomControlList.styles';

/** The menu of the room's controls, one tile for each kind of device. */
export function RoomControlList({ navigation }: Pick<DrawerProps, 'navigation'>) {
  // Compared entry by entry, so a new array that holds the same tiles causes no redraw. That works
  // only as long as the tile objects themselves are kept.
  const tiles = useAppSelector(controlTiles, shallowEqual);
  const isLandscape = useAppSelector(({ metaInfo }) => metaInfo.isLandscape);
  const colors = useControlColors();
  const dispatch = useAppDispatch();

  // A screen width of 400 gives buttons of 96 in portrait and 60 in landscape, with a
  // plusTouchableWidth of 72 or 45.
  const width = getScreenWidth() * (isLandscape ? 0.15 : 0.24);

  const open = (tile: ControlTile) => {
    // The check of the hub starts before the control opens, but its outcome isn't waited for: the
    // control opens either way.
    dispatch(hubActions.checkHub());
    tile.open(navigation);
  };

  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.menu, { backgroundColor: colors.header }]}>
      <DrawerHeader title={translate('ROOM_CONTROLS')} onClose={navigation.goBack} />
      <ScrollView style={{ backgroundColor: colors.body }} contentContainerStyle={[styles.tiles, listEnd]}>
        {tiles.map((tile) => (
          <View key={tile.label} style={[styles.tile, tileSize(tiles.length, isLandscape)]}>
            <TvButton
              text={translate(tile.label)}
              width={width}
              plusTouchableWidth={width * 0.75}
              iconType="Svg"
              icon={tile.icon}
              iconSize={tile.iconSize ?? 60}
              iconColor={colors.menuIcon}
              bgIconColor={colors.menuTile}
              textStyle={[styles.label, { color: colors.title }]}
              borderColor="transparent"
              onPress={() => open(tile)}
            />
          </View>
        ))}
      </ScrollView>
    </SafeAreaView>
  );
}
