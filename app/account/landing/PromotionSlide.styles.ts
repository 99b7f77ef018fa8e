import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const { type, style } = typography;
// A brand may replace the group, and then leave some of it out.
const { fullPageHeaderText, fullPageDetailText }: Partial<typeof style.landingPage> = style.landingPage;
const { isTablet, statusBarHeight } = metrics;

/** Room for the dots, which lie over the slides. */
export const DOTS_HEIGHT = 64;

// A browser would drag the picture off instead of turning the page.
const image = { width: '100%', height: '100%', pointerEvents: 'none' } as const;
const header = {
  fontFamily: type.title,
  fontSize: isTablet ? 42 : 30,
  lineHeight: isTablet ? 52 : 38,
  textAlign: 'center',
} as const;
const text = {
  maxWidth: 520,
  fontFamily: type.regular,
  fontSize: isTablet ? 19 : 16,
  lineHeight: isTablet ? 30 : 25,
  textAlign: 'center',
} as const;

// Readable also where the picture stays bright.
const shadow = { textShadowColor: 'rgba(0, 0, 0, .7)', textShadowRadius: 10 } as const;

export const pageStyles = StyleSheet.create({
  slide: { flex: 1, backgroundColor: color.black },
  content: { flex: 1, justifyContent: 'flex-end' },
  wide: { flexDirection: 'row' },
  picture: { position: 'absolute', top: 0, start: 0, end: 0, height: '84%' },
  sidePicture: { width: '62%' },
  wholePicture: StyleSheet.absoluteFill,
  image,
  shade: StyleSheet.absoluteFill,
  texts: { alignItems: 'center', gap: 14, paddingHorizontal: 32, paddingBottom: DOTS_HEIGHT + 8 },
  sideTexts: { flex: 1, justifyContent: 'center' },
  header: { ...header, ...shadow, color: fullPageHeaderText?.color ?? color.white },
  // Titles stay where they are from slide to slide.
  text: {
    ...text,
    ...shadow,
    minHeight: text.lineHeight * (isTablet ? 3 : 5),
    color: fullPageDetailText?.color ?? color.white,
  },
});

export const cardStyles = StyleSheet.create({
  slide: {
    flex: 1,
    alignItems: 'center',
    paddingTop: statusBarHeight + (isTablet ? 48 : 32),
    paddingBottom: DOTS_HEIGHT,
  },
  content: {
    flex: 1,
    width: '90%',
    overflow: 'hidden',
    borderRadius: 5,
    backgroundColor: color.white,
    boxShadow: '0 8px 28px rgba(0, 0, 0, .22)',
  },
  wide: { flexDirection: 'row' },
  picture: { flex: 7 },
  sidePicture: { width: '55%' },
  image,
  texts: { flex: 3, alignItems: 'center', justifyContent: 'center', gap: 10, paddingHorizontal: 24 },
  sideTexts: { flex: 1, gap: 20 },
  header: { ...header, fontSize: isTablet ? 36 : 25, lineHeight: isTablet ? 46 : 32, color: color.coal },
  text: { ...text, fontSize: isTablet ? 18 : 15, lineHeight: isTablet ? 28 : 22, color: color.charcoal },
});
