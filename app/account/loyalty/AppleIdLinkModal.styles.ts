/*
 * Lays out the linking card as a padded column: a row of signs, centred texts, and an underlined
 * password field narrower than the card.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';

export const styles = StyleSheet.create({
  body: { gap: 14, padding: 24 },
  signs: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-evenly' },
  sign: { width: 48, height: 48 },
  text: { textAlign: 'center' },
  address: { fontWeight: '700', color: color.black },
  input: {
    alignSelf: 'center',
    width: '70%',
    height: 44,
    borderBottomWidth: 2,
    borderBottomColor: color.placeholder,
    fontSize: 16,
    textAlign: 'center',
    color: color.black,
  },
});
