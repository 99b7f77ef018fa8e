/*
 * Lays out the heading of a zone and the wrapping rows of tiles under it. The title may shrink, so
 * a long name is cut short and the chevron keeps its place.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { baseMargin, mediumMargin, doubleBaseMargin } = metrics;

export const styles = StyleSheet.create({
  header: {
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: doubleBaseMargin,
    marginBottom: 1,
  },
  title: { flexShrink: 1, ...theme.title.large, fontWeight: '600' },
  tiles: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: mediumMargin,
    paddingVertical: doubleBaseMargin,
    paddingHorizontal: baseMargin,
  },
});
