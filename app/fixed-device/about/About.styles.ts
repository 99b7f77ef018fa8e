/*
 * Holds the layout of the About screen, with sizes picked once, at load, for tablet or phone.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const { isTablet, bottomHeightSafeAreaView } = metrics;
/**
 * Shared by the section bands and the rows, so titles and labels start on the same edge.
 */
const EDGE = isTablet ? 32 : 20;
const fontFamily = typography.type.regular;

/**
 * A label keeps its width and the value gives way, so a long value is what gets cut. The bottom
 * inset is padding inside the scrolled content, because the screen's safe area leaves out the
 * bottom edge.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1, backgroundColor: color.white },
  content: { paddingBottom: bottomHeightSafeAreaView + 24 },
  band: { paddingVertical: 14, paddingHorizontal: EDGE },
  title: { fontFamily, fontSize: isTablet ? 15 : 13, letterSpacing: 1, color: color.coal },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 52,
    marginHorizontal: EDGE,
    borderBottomWidth: 1,
    borderBottomColor: color.lineOrDivider,
  },
  label: { flexShrink: 0, fontFamily, fontSize: isTablet ? 18 : 15, color: color.coal },
  value: { flexShrink: 1, fontFamily, fontSize: isTablet ? 17 : 15, color: color.titleTextColor },
  foot: { alignItems: 'center', gap: 8, paddingTop: 24, paddingHorizontal: 10 },
});
