/*
 * Lays out the sign-in frame: a full-height screen, a scrolling page, a column of limited width
 * and, in it, a card with header and body. Tablets get a wider column and a taller logo.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const { type } = typography;
/**
 * Only an upper limit: the column is 100% wide until the page offers more, so a phone 390 points
 * wide never reaches 420.
 */
const textWidth = metrics.isTablet ? 480 : 420;

/**
 * flexGrow lets short content sit in the middle while long content scrolls. The hidden area covers
 * the middle 34% of the card's width (100 - 33 - 33) at full height; header and body use box-none
 * and the title none, so presses on their gaps fall through to it. Without that they would swallow
 * them.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.appBrandLoginGradientColor },
  faintPicture: { ...StyleSheet.absoluteFill, opacity: 0.3 },
  fill: { flex: 1 },
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: metrics.doubleBaseMargin,
    paddingTop: metrics.statusBarHeight + metrics.doubleBaseMargin,
    paddingBottom: metrics.bottomHeightSafeAreaView + metrics.doubleBaseMargin,
  },
  logo: { width: 220, height: metrics.isTablet ? 130 : 100, marginBottom: metrics.tripleBaseMargin },

  content: { width: '100%', maxWidth: textWidth },
  card: { overflow: 'hidden', borderRadius: 20, backgroundColor: color.white, boxShadow: '0 16px 48px rgba(0,0,0,.3)' },
  hidden: { position: 'absolute', top: 0, bottom: 0, start: '33%', end: '33%' },
  header: { flexDirection: 'row', alignItems: 'center', height: 60, pointerEvents: 'box-none' },
  side: { width: 56 },
  title: {
    flex: 1,
    fontFamily: type.title,
    fontSize: 18,
    letterSpacing: 1,
    textAlign: 'center',
    color: color.darkGrayColor,
    pointerEvents: 'none',
  },
  icon: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  // A chevron points the way back.
  mirrored: { transform: [{ scaleX: -1 }] },
  body: { pointerEvents: 'box-none', gap: 14, paddingHorizontal: 24, paddingTop: 4, paddingBottom: 24 },

  onPicture: { color: color.white },
  version: {
    marginTop: metrics.doubleBaseMargin,
    fontFamily: type.regular,
    fontSize: 11,
    color: 'rgba(255,255,255,.85)',
    textShadowColor: 'rgba(0,0,0,.6)',
    textShadowRadius: 4,
  },
});
