/*
 * Text styles for the sign-in options, in one set for a plain card and one in white for a
 * background picture.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';

const { type } = typography;
/**
 * The const assertion keeps 'center' a literal; widened to string it wouldn't fit the type of
 * textAlign.
 */
const text = { fontFamily: type.regular, fontSize: 14, lineHeight: 20, textAlign: 'center' } as const;

export const styles = StyleSheet.create({
  text: { ...text, color: color.charcoal },
  onPicture: { ...text, color: color.white },
  titleOnPicture: { fontFamily: type.title, fontSize: 20, lineHeight: 28, textAlign: 'center', color: color.white },
  terms: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  link: { ...text, fontWeight: '600', color: color.white, textDecorationLine: 'underline' },
  newHere: { marginTop: 6 },
  signUp: { fontSize: 15, letterSpacing: 0.8 },
});
