/*
 * Styles for a modal card with a code field and its success and error texts. The phone's maker is
 * read once, when the module loads.
 */
import { StyleSheet } from 'react-native';
import { maker } from '#/platform/device/device';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';

const { baseMargin, doubleBaseMargin } = metrics;

/**
 * Order matters in "code": the theme's text style comes first and yields to the values below it,
 * while the typography preset comes last and overrides them all. For other makers "placeholder" is
 * an empty object, so it can be applied without a check.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1 },
  card: { maxWidth: 560 },
  content: { padding: doubleBaseMargin, gap: doubleBaseMargin },
  text: { textAlign: 'center' },
  code: {
    ...theme.normal.xLarge,
    height: 64,
    textAlign: 'center',
    borderRadius: baseMargin,
    borderWidth: 1,
    borderColor: color.backgroundGray,
    color: color.darkGrayColor,
    ...typography.style.pairingModal.textInput,
  },
  /** OPPO's phones don't draw a placeholder in the middle. */
  placeholder: maker === 'OPPO' ? { textAlign: 'left', paddingHorizontal: '17.5%' } : {},
  success: { color: '#126805' },
  error: { ...theme.normal.normal, color: color.error },
});
