/*
 * Sizes the header around two side places of equal width, with the title or the keys taking what
 * is left.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';

const SIDE = metrics.isTablet ? 64 : 48;

/**
 * A bit over half the side: 26.4, or 35.2 on a tablet.
 */
export const GLYPH = SIDE * 0.55;

export const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingVertical: metrics.smallMargin },
  side: { width: SIDE, height: SIDE, alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, minHeight: SIDE, justifyContent: 'center' },
  titleText: { ...theme.title.xLarge, ...typography.style.labelUpperRegular },
  keys: { flex: 1, flexDirection: 'row', justifyContent: 'space-around' },
});
