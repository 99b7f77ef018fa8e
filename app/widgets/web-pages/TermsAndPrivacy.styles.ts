import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';

const { baseMargin, fiveBaseMargin, smallMargin } = metrics;
const { smallTextTerm, smallTextTermBold } = typography.style;
const text = { ...theme.regular.small, color: color.textSmall };

export const styles = StyleSheet.create({
  /** All texts line up beside the box. */
  row: { paddingStart: fiveBaseMargin + smallMargin, paddingVertical: smallMargin },
  tick: {
    position: 'absolute',
    start: 0,
    top: 0,
    width: fiveBaseMargin,
    height: fiveBaseMargin,
    padding: smallMargin,
  },
  box: {
    width: 22,
    height: 22,
    borderWidth: 2,
    borderRadius: smallMargin,
    alignItems: 'center',
    justifyContent: 'center',
  },
  text: { ...text, ...smallTextTerm },
  link: { ...text, fontWeight: '600', textDecorationLine: 'underline', ...smallTextTermBold },
  required: { fontSize: (theme.title.small.fontSize ?? 12) / 1.25, color: 'gray' },
  error: { ...theme.title.medium, marginTop: baseMargin, fontWeight: '600', textAlign: 'center', color: 'red' },
});
