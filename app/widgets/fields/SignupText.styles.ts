/*
 * Styles a form's caption. Both containers take up free height; a title has its space above,
 * another caption both above and below.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';

export const styles = StyleSheet.create({
  title: { flex: 1, paddingTop: metrics.tripleBaseMargin },
  between: { flex: 1, marginVertical: metrics.baseMargin },
  text: { ...theme.regular.normal, ...typography.style.signUp.signupText, color: color.placeholder },
  bold: { fontWeight: '600' },
});
