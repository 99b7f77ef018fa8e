/*
 * Styles for a dark page with a search line on top, a list of hotels in the middle and a logo at
 * the foot. Sizes taken from the metrics are fixed when the module loads.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const { type } = typography;
/**
 * Spread first into searchText and name, which then add their own flex. The const assertion keeps
 * the literal types.
 */
const text = { fontFamily: type.regular, fontSize: metrics.isTablet ? 20 : 17, color: color.white } as const;
const MARK = metrics.baseMargin * 2;

/**
 * Heights go by flex shares: stacked on a page 775 high, 0.3, 1 and 0.25 come to 150, 500 and 125.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#13213c' },
  top: {
    flex: 0.3,
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingEnd: 32,
    paddingBottom: 24,
    borderBottomWidth: 1,
    borderBottomColor: 'rgba(255, 255, 255, .5)',
  },
  back: { width: 64, height: 48, alignItems: 'center', justifyContent: 'center' },
  search: {
    flex: 1,
    maxWidth: 560,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderBottomWidth: 1,
    borderBottomColor: color.white,
  },
  searchText: { ...text, flex: 1 },
  nearby: { flex: 1, paddingTop: 24, paddingHorizontal: 32 },
  heading: { fontFamily: type.title, fontSize: 24, marginBottom: 12, color: color.tremonaSearchIconColor },
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 10 },
  mark: { width: MARK, height: MARK },
  name: { ...text, flex: 1 },
  foot: {
    flex: 0.25,
    alignItems: 'center',
    justifyContent: 'flex-end',
    paddingBottom: metrics.bottomHeightSafeAreaView + 16,
  },
  logo: { width: '35%', height: '100%' },
});
