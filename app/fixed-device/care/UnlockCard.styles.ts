/*
 * Styles the card that asks for a code: a padded column, centred text and a bordered input. The
 * field spreads a theme text style first, so the keys written after it win.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { baseMargin, doubleBaseMargin } = metrics;

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  content: { padding: doubleBaseMargin, gap: doubleBaseMargin },
  text: { textAlign: 'center' },
  refusal: { fontSize: theme.normal.normal.fontSize },
  field: {
    ...theme.normal.xLarge,
    height: 64,
    textAlign: 'center',
    borderRadius: baseMargin,
    borderWidth: 1,
    borderColor: color.backgroundGray,
    color: color.darkGrayColor,
  },
});
