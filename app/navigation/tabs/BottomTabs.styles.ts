/*
 * Fixed styles of the tab bar: labels, the badge with its count, and the bar shown or hidden.
 */
import { StyleSheet } from 'react-native';
import { typography } from '#/theme/typography';

/**
 * Half of it, 11, is the corner radius, which makes the badge a circle.
 */
const BADGE_SIZE = 22;

export const styles = StyleSheet.create({
  label: {
    fontFamily: typography.type.normal,
    fontSize: 11,
    marginTop: 1,
    letterSpacing: -0.3,
    textAlign: 'center',
    ...typography.style.bottomTabFontStyle,
  },
  badge: {
    position: 'absolute',
    top: -2,
    end: -25,
    width: BADGE_SIZE,
    height: BADGE_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: BADGE_SIZE / 2,
  },
  count: { fontSize: 10, fontWeight: '600' },
  longCount: { fontSize: 7 },
  bar: { borderTopWidth: 2 },
  noBar: { display: 'none' },
});
