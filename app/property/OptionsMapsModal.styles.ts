/*
 * Styles the map choice: a centred column of buttons with even gaps.
 */
import { StyleSheet } from 'react-native';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  label: theme.regular.medium,
  content: { alignItems: 'center', gap: 8, paddingVertical: 24, cursor: 'auto' },
});
