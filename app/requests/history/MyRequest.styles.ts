/*
 * Lays out the list of requests and its headings, hints and empty message, from the theme's sizes
 * and colours and the brand's own typography.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { listEnd, metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';

const brand = typography.style.myRequest;

/**
 * The brand's text styles are spread last, so what they set wins over the theme and the colours
 * before them.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1 },
  content: { flexGrow: 1, padding: metrics.mediumMargin, ...listEnd },
  section: { ...theme.title.xLarge, color: color.black, ...brand.textActiveRequest },
  hint: { ...theme.normal.small, color: color.textSmall, ...brand.textTapToView },
  turned: { alignItems: 'center', paddingBottom: metrics.mediumMargin },
  empty: {
    ...theme.normal.normal,
    padding: metrics.doubleBaseMargin,
    textAlign: 'center',
    color: color.titleTextColor,
    ...brand.sentenceBottom,
  },
});
