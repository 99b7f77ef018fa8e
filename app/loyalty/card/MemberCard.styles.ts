/*
 * Styles a member's card from top to bottom: a head with logo and tier, a band with a picture
 * behind the points and the code, the details, a line and the buttons. Sizes taken from the screen
 * here are worked out once, when the module loads. The component therefore sets the heights of the
 * head and the band, and the size of the code, inline at each render, where the orientation is
 * known.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { getScreenHeight, getScreenWidth, metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const { type } = typography;
const { isTablet } = metrics;
/**
 * Shared by the head, the band and the details, so that their contents line up at the sides.
 */
const EDGE = isTablet ? 32 : 20;
/**
 * Other small texts grow from this size: on a phone the points label is 14 and a value 15, on a
 * tablet 16 and 17.
 */
const SMALL = isTablet ? 14 : 12;
/** White stays readable on any picture. */
const shadow = { textShadowColor: color.blackOpacity60Percent, textShadowRadius: 6 };

/**
 * The band's picture is taken out of the row by its absolute position, so the points and the tile
 * still spread to both sides over it.
 */
export const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    paddingVertical: 8,
    paddingHorizontal: EDGE,
  },
  logo: { width: getScreenWidth() * (isTablet ? 0.28 : 0.37), height: getScreenHeight() * 0.045 },
  standing: { flexShrink: 1, alignItems: 'flex-end', gap: 6 },
  badge: { borderRadius: 4, paddingVertical: 3, paddingHorizontal: 8 },
  badgeText: { fontFamily: type.regular, fontSize: SMALL, color: color.white },
  tier: { fontFamily: type.regular, fontSize: isTablet ? 20 : 16, fontWeight: '600', letterSpacing: 1 },

  band: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingHorizontal: EDGE },
  picture: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0 },
  points: { fontFamily: type.regular, fontSize: 38, fontWeight: '600', color: color.white, ...shadow },
  pointsLabel: {
    ...shadow,
    fontFamily: type.regular,
    fontSize: SMALL + 2,
    textTransform: 'capitalize',
    color: color.white,
  },
  tile: { borderRadius: 8, padding: 6, backgroundColor: color.white },

  details: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: 24,
    paddingVertical: 14,
    paddingHorizontal: EDGE,
  },
  column: { flexShrink: 1, gap: 10 },
  label: { fontFamily: type.regular, fontSize: SMALL },
  value: { marginTop: 2, fontFamily: type.regular, fontSize: SMALL + 3, fontWeight: '600' },

  line: { height: StyleSheet.hairlineWidth, backgroundColor: color.white },

  buttons: {
    flexDirection: 'row',
    justifyContent: 'space-evenly',
    gap: 12,
    paddingVertical: 14,
    paddingHorizontal: 12,
  },
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: getScreenWidth() * (isTablet ? 0.2 : 0.3),
    minHeight: getScreenHeight() * 0.04,
    borderRadius: 8,
    paddingVertical: 6,
    paddingHorizontal: 12,
  },
  pressed: { opacity: 0.8 },
  buttonText: { fontFamily: type.regular, fontSize: SMALL, textAlign: 'center', color: color.white },
});
