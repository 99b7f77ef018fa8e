import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';

const { isTablet } = metrics;
const PICTURE = isTablet ? 84 : 64;
const CELL = PICTURE + 2 * metrics.mediumMargin;

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingVertical: metrics.mediumMargin, paddingEnd: metrics.mediumMargin },
  pressed: { backgroundColor: color.lightGrayPicker },
  cell: { width: CELL, alignItems: 'center' },
  wideCell: { width: (PICTURE / 0.6) * (5 / 3) },
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderRadius: PICTURE / 2,
    borderWidth: 2,
    borderColor: color.lineOrDivider,
  },
  badge: { top: -4, end: 'auto', start: -4, minWidth: 24, paddingVertical: 2 },
  texts: { flex: 1, minWidth: 0, gap: 4 },
  title: { fontSize: isTablet ? 22 : 17 },
  subtitle: { fontSize: isTablet ? 17 : 14, lineHeight: isTablet ? 24 : 20, color: color.titleTextColor },
  nearby: { color: color.textSmall },
  time: { alignSelf: 'flex-end', fontSize: isTablet ? 15 : 12 },
});
