/*
 * Styles the tabs: a flat, see-through bar, semi-bold titles, and pages that `hidden` can take out
 * of the layout.
 */
import { StyleSheet } from 'react-native';
import { clipped } from '#/platform/touch/clipped';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  tabs: clipped,
  bar: { backgroundColor: 'transparent', elevation: 0, shadowOpacity: 0 },
  title: { ...theme.normal.medium, fontWeight: '600' },
  page: { flex: 1 },
  hidden: { display: 'none' },
});
