/*
 * Styles for the heading and the sideways row of round pictures; the 10 points of gap are counted
 * again in the row's item layout, so both change together.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';

export const styles = StyleSheet.create({
  heading: { fontFamily: typography.type.title, fontSize: 15, letterSpacing: 0.5, color: color.coal },
  line: { height: 1, backgroundColor: color.lineOrDivider },
  row: { gap: 10, paddingVertical: 4 },
  avatar: { borderWidth: 2, borderColor: color.lineOrDivider, backgroundColor: color.white, overflow: 'hidden' },
  mark: StyleSheet.absoluteFill,
});
