import { StyleSheet, type ViewStyle } from 'react-native';
import { getScreenHeight, metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';

/** A few tiles stand below one another, more of them in two columns, so that all are in sight. */
export function tileSize(count: number, isLandscape?: boolean): ViewStyle {
  const height = getScreenHeight(isLandscape);
  return count > 3 ? { width: '50%', minHeight: height * 0.205 } : { width: '100%', minHeight: height * 0.23 };
}

export const styles = StyleSheet.create({
  menu: { flex: 1 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', paddingTop: metrics.tripleBaseMargin },
  tile: { alignItems: 'center' },
  label: { ...theme.title.large, ...typography.style.roomControl.titleText },
});
