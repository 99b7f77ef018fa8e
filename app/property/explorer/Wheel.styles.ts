/*
 * Styles a wheel's rows and their text.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';

/**
 * Lines scale from their left edge, so a shrinking name keeps its start in place instead of
 * drifting to the middle; right-to-left text is held at its right edge.
 */
export const styles = StyleSheet.create({
  wheel: { flexGrow: 0, flexShrink: 0 },
  rows: { paddingTop: 50 },
  row: { justifyContent: 'center', paddingStart: 28, paddingEnd: '8%' },
  pressed: { opacity: 0.9 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10, transformOrigin: 'left center' },
  fromRight: { transformOrigin: 'right center' },
  name: {
    flexShrink: 1,
    fontFamily: typography.type.title,
    color: color.white,
    textShadowColor: 'rgba(0, 0, 0, .55)',
    textShadowRadius: 8,
  },
});
