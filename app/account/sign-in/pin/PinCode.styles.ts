/*
 * Lays out the PIN pages: the frame with its header, the cells with their dots, and the texts and
 * buttons around them. Apart from RED, colours are not set here; the components add background,
 * border and ink beside these styles as they render. Whether the cells get their tablet or phone
 * width is settled once, when the module loads and the sheet is built.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const { type } = typography;
/**
 * The corner radius is half of this, so a box of 12 by 12 with a radius of 6 comes out as a
 * circle.
 */
const DOT = 12;

/**
 * Marks a refused PIN in the message and under the cells, whatever colours the brand has set.
 */
export const RED = '#ED1C24';

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  header: { flexDirection: 'row', alignItems: 'center', minHeight: 56 },
  side: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  // A chevron points the way back.
  mirrored: { transform: [{ scaleX: -1 }] },
  title: { flex: 1, fontFamily: type.title, fontSize: 20, textAlign: 'center' },
  page: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 28,
    paddingHorizontal: 24,
    paddingBottom: metrics.bottomHeightSafeAreaView + 24,
  },
  text: { fontFamily: type.regular, fontSize: 16, lineHeight: 24, textAlign: 'center', maxWidth: 420 },
  wrong: { minHeight: 24, fontWeight: '600' },
  cells: { flexDirection: 'row', justifyContent: 'center', gap: 12 },
  cell: {
    width: metrics.isTablet ? 56 : 42,
    height: 52,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
  },
  dot: { width: DOT, height: DOT, borderRadius: DOT / 2 },
  /** Takes the digits; the cells show them. */
  input: { ...StyleSheet.absoluteFill, opacity: 0, fontSize: 16 },
  help: { alignSelf: 'stretch', alignItems: 'center', gap: 12, marginTop: 24 },
  button: {
    minHeight: 50,
    width: '80%',
    maxWidth: 360,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 25,
  },
  buttonText: { fontFamily: type.regular, fontSize: 15, fontWeight: '600', letterSpacing: 0.8 },
  link: { textDecorationLine: 'underline' },
});
