/*
 * Lays out the explorer's screen: a foreground that pushes its top row and its wheels apart, over
 * a dark ground that shows until a picture is drawn.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const { isTablet, statusBarHeight } = metrics;

/**
 * The menu takes 15% of the width up to 90: 60 on a screen 400 wide, 90 on one of 800, where 15%
 * would be 120.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: '#0b1a22' },
  foreground: { flex: 1, justifyContent: 'space-between' },
  top: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: (isTablet ? 70 : 50) + statusBarHeight,
    paddingTop: statusBarHeight + 8,
    paddingBottom: 32,
  },
  menu: { width: '15%', maxWidth: 90, height: 48, alignItems: 'center', justifyContent: 'center' },
  welcome: { flex: 1, marginEnd: '5%', paddingVertical: 6, borderBottomWidth: 1, borderBottomColor: color.white },
  welcomeText: {
    fontFamily: typography.type.title,
    fontSize: isTablet ? 22 : 17,
    letterSpacing: 1,
    color: color.white,
  },
  wheels: { width: '100%' },
  pages: { flex: 1, flexDirection: 'row' },
});
