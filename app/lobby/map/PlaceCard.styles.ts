/*
 * Styles a card whose picture overlaps the top of a white panel. For a card 200 wide, the panel
 * runs from 25 to 200 of its 225 in height, and the picture, 175 wide, starts at 12.5 to stand in
 * the middle.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

/**
 * The button repeats the panel's radius at its lower corners, so that it doesn't stick out of
 * them.
 */
const RADIUS = 10;

export const styles = StyleSheet.create({
  panel: {
    marginTop: 25,
    justifyContent: 'flex-end',
    borderRadius: RADIUS,
    backgroundColor: color.white,
    boxShadow: '0 3px 4px rgba(0, 0, 0, 0.25)',
  },
  texts: { marginHorizontal: 20, marginBottom: 8, gap: 2 },
  title: { ...theme.title.medium, fontSize: metrics.isTablet ? 20 : 15, color: color.black },
  subtitle: { ...theme.regular.small, fontSize: metrics.isTablet ? 15 : 12, color: color.black },
  button: { borderBottomStartRadius: RADIUS, borderBottomEndRadius: RADIUS },
  picture: {
    position: 'absolute',
    top: 0,
    start: 12.5,
    borderRadius: RADIUS,
    overflow: 'hidden',
    pointerEvents: 'none',
    boxShadow: '0 3px 6px rgba(0, 0, 0, 0.3)',
  },
  fill: { width: '100%', height: '100%' },
});
