/*
 * Holds the styles of the form, used by the page itself, its text fields and its picture field.
 * The names for text build on one base, so a change of font size there reaches notes, links,
 * errors and captions at once.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const { type } = typography;
/**
 * Spread first where it is used, so what follows wins: a link keeps the size and line height but
 * takes its own colour.
 */
const text = { fontFamily: type.regular, fontSize: 14, lineHeight: 20, color: color.charcoal } as const;

/**
 * The picture's radius of 75 is half of the 150 a tablet gives it; at 116, where 58 would do, the
 * larger radius still draws a circle. Small buttons are 44 high with a radius of 22, which rounds
 * their ends fully. The eye is placed by end, so it changes sides with the writing direction. In
 * the row of names the title keeps 116 and the first name grows into the rest.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1, backgroundColor: color.white },
  content: {
    width: '100%',
    maxWidth: 640,
    alignSelf: 'center',
    gap: 18,
    paddingHorizontal: 24,
    paddingTop: 20,
    paddingBottom: 32,
  },
  text: { ...text, textAlign: 'center' },
  note: text,
  heading: { fontFamily: type.title, fontSize: 17, lineHeight: 24, marginTop: 8, color: color.coal },
  label: { fontFamily: type.regular, fontSize: 12, lineHeight: 16, letterSpacing: 0.5 },
  link: { ...text, fontWeight: '600', textDecorationLine: 'underline', color: color.coal },
  error: { ...text, color: color.fire },

  avatar: { alignItems: 'center', gap: 14 },
  picture: {
    width: metrics.isTablet ? 150 : 116,
    height: metrics.isTablet ? 150 : 116,
    borderRadius: 75,
    backgroundColor: color.backgroundGray,
  },
  pair: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 12 },
  small: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: 18,
    borderWidth: 1,
    borderColor: color.borderGray,
    borderRadius: 22,
  },
  smallText: { fontFamily: type.regular, fontSize: 14, fontWeight: '600', color: color.black },

  names: { flexDirection: 'row', alignItems: 'flex-start', gap: 16 },
  title: { width: 116, marginTop: 6 },
  grow: { flex: 1 },
  field: { height: 56 },
  locked: { paddingHorizontal: 10, borderRadius: 8, backgroundColor: '#eaeaea' },
  eye: { position: 'absolute', end: -8, bottom: 0 },
  language: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
    borderBottomWidth: 2,
    borderBottomColor: color.placeholder,
  },
  languageName: { fontFamily: type.regular, fontSize: 16, color: color.coal },
  option: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 44 },
  optionText: { ...text, flex: 1, fontWeight: '600', color: color.textSmall },
  terms: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4 },
  send: { height: 1.4 * metrics.navBarHeight },
});
