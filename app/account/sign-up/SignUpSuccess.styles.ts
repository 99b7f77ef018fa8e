/*
 * Styles for the page after sign-up. `onPicture` changes nothing but the colour, so it has to
 * follow `text` or `link` in a style array for its white to win.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';

const text = {
  fontFamily: typography.type.regular,
  fontSize: 15,
  lineHeight: 22,
  textAlign: 'center',
  color: color.charcoal,
} as const;

export const styles = StyleSheet.create({
  text,
  address: { fontWeight: '700', color: color.coal },
  link: { ...text, fontWeight: '600', textDecorationLine: 'underline', color: color.coal },
  onPicture: { color: color.white },
  paragraph: { gap: 4 },
  busy: { height: 40, alignItems: 'center', justifyContent: 'center' },
});
