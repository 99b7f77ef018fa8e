/*
 * Lays out the loyalty block of the profile, with tablet or phone sizes settled once when the
 * module loads.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { getScreenWidth, metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const { type } = typography;
const { isTablet } = metrics;
const EDGE = isTablet ? 32 : 16;
/**
 * The base for the block's small print: card text adds 1 and values add 4, giving 15 and 18 on a
 * tablet, 12 and 15 on a phone.
 */
const SMALL = isTablet ? 14 : 11;

/**
 * Card and figures must fit side by side. On a phone 400 wide, the padding leaves 368, the card
 * takes half of that, 184, and the figures take 160 of the screen's width, so 24 remain between
 * them.
 */
export const styles = StyleSheet.create({
  top: { flexDirection: 'row', justifyContent: 'space-between', padding: EDGE },
  card: {
    width: '50%',
    aspectRatio: 1.646,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    borderRadius: isTablet ? 16 : 10,
    padding: isTablet ? 20 : 10,
  },
  picture: { position: 'absolute', top: 0, bottom: 0, start: 0, end: 0 },
  cardText: { fontFamily: type.regular, fontSize: SMALL + 1, fontWeight: '600', color: color.white },

  figures: { width: getScreenWidth() * 0.4, justifyContent: 'center', gap: 10, paddingStart: EDGE },
  figure: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  label: { flexShrink: 1 },
  small: { fontFamily: type.regular, fontSize: SMALL },
  value: { fontFamily: type.regular, fontSize: SMALL + 4, fontWeight: '600' },
  balance: { fontFamily: type.regular, fontSize: isTablet ? 24 : 18, textAlign: 'center' },

  line: { height: StyleSheet.hairlineWidth },
  foot: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', padding: EDGE },
  view: { borderWidth: 1 },
  viewText: { fontSize: isTablet ? 16 : 13, textTransform: 'capitalize' },
  title: { flexShrink: 1, fontFamily: type.regular, fontSize: isTablet ? 18 : 14, fontWeight: '600' },
});
