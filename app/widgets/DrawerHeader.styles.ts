/*
 * Sizes the drawer's header from one height, 72 on a tablet and 56 elsewhere.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';

const height = metrics.isTablet ? 72 : 56;

/**
 * Half the header's height: 36 on a tablet, otherwise 28.
 */
export const GLYPH = height / 2;

/**
 * In `title` the typography is spread last, so it wins over the theme.
 */
export const styles = StyleSheet.create({
  header: { height, flexDirection: 'row', alignItems: 'center' },
  side: { width: height, height, alignItems: 'center', justifyContent: 'center' },
  keys: { flexDirection: 'row', gap: metrics.baseMargin, paddingEnd: metrics.mediumMargin },
  title: {
    flex: 1,
    textAlign: 'center',
    ...theme.title.xLarge,
    ...typography.style.labelNormalStyleUpperCase,
  },
});
