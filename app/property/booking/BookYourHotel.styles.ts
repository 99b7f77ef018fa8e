/*
 * Holds the look of the booking form, from the top bar to the logo at the foot. Tablets get larger
 * text and gaps, and screens narrower than 360 get less padding. The metrics are read once, as the
 * module loads, so the styles don't follow a later change of size.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const { isTablet, screenWidth, bottomHeightSafeAreaView } = metrics;
const fontFamily = typography.type.regular;
const SIZE = isTablet ? 18 : 16;

/**
 * half has a minWidth of 0 so that long text can't push its neighbour out of the row. step is 52
 * high because the 54 of counter include a border of 1 above and below. flexGrow on form and the
 * automatic margin of logo work together: the logo sinks to the foot of a page that isn't full and
 * otherwise follows the fields.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: { minHeight: 56, flexDirection: 'row', alignItems: 'center', gap: 14, paddingHorizontal: 20 },
  title: { fontFamily: typography.type.title, fontSize: isTablet ? 24 : 20 },
  page: { flex: 1, backgroundColor: '#f6f5f2' },
  form: {
    flexGrow: 1,
    width: '100%',
    maxWidth: 680,
    alignSelf: 'center',
    gap: isTablet ? 30 : 22,
    padding: screenWidth < 360 ? 14 : 24,
    paddingBottom: bottomHeightSafeAreaView + 24,
  },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  half: { flex: 1, minWidth: 0 },
  label: { marginBottom: 8, fontFamily, fontSize: isTablet ? 14 : 12, letterSpacing: 1, color: color.titleTextColor },
  box: {
    minHeight: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 14,
    borderRadius: 10,
    borderWidth: 1,
    borderColor: color.lineOrDivider,
    backgroundColor: color.white,
  },
  pressed: { backgroundColor: color.lightGrayPicker },
  value: { flex: 1, fontFamily, fontSize: SIZE, color: color.charcoal },
  hint: { color: color.titleTextColor },
  counter: {
    height: 54,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderRadius: 10,
    borderWidth: 1,
    borderColor: color.lineOrDivider,
    backgroundColor: color.white,
  },
  step: { width: 50, height: 52, alignItems: 'center', justifyContent: 'center', borderRadius: 10 },
  off: { opacity: 0.25 },
  count: { fontFamily, fontSize: SIZE + 2, color: color.charcoal },
  clue: { marginTop: 6, fontFamily, fontSize: isTablet ? 15 : 13, color: color.titleTextColor },
  options: {
    maxHeight: 300,
    marginTop: 6,
    borderRadius: 10,
    backgroundColor: color.white,
    boxShadow: '0 6px 24px rgba(0, 0, 0, .14)',
  },
  option: { minHeight: 48, justifyContent: 'center', paddingHorizontal: 14 },
  search: { alignSelf: 'center', marginTop: 8 },
  searchText: { fontSize: SIZE, letterSpacing: 1 },
  logo: { alignSelf: 'center', width: '35%', height: 90, marginTop: 'auto' },
});
