/*
 * Lays out the consent box and the legal texts beside it. The tick area is as wide as the indent
 * of the texts without a box, so that they share one left edge: change both sums together.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';

const { baseMargin, fiveBaseMargin, smallMargin } = metrics;
const { smallTextTerm, smallTextTermBold } = typography.style;
/** Large enough to press its links. */
const text = { ...theme.regular.medium, lineHeight: 24, color: color.textSmall };

/**
 * In text and link the brand's own term styles are spread last, so they win over the size, weight
 * and colour given before them; a value that must hold for each brand has to come after that
 * spread.
 */
export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingVertical: smallMargin },
  /** All texts line up beside the box. */
  indented: { paddingStart: fiveBaseMargin + smallMargin },
  tick: {
    width: fiveBaseMargin + smallMargin,
    minHeight: fiveBaseMargin,
    justifyContent: 'center',
  },
  box: {
    width: 22,
    height: 22,
    borderWidth: 2,
    borderRadius: smallMargin,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { ...text, flex: 1, ...smallTextTerm },
  link: { ...text, fontWeight: '600', textDecorationLine: 'underline', ...smallTextTermBold },
  required: { fontSize: (theme.title.medium.fontSize ?? 13) / 1.25, color: 'gray' },
  error: { ...theme.title.medium, marginTop: baseMargin, fontWeight: '600', textAlign: 'center', color: 'red' },
});
