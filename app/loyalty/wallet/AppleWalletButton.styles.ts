/*
 * Draws the black wallet button with its thin white border, its picture and its two lines of text.
 */
import { StyleSheet } from 'react-native';

/**
 * Icon and texts share the width 2 to 5, so 130 leaves roughly 37 for the icon.
 */
export const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    borderWidth: 1,
    borderRadius: 8,
    borderColor: '#ffffff',
    backgroundColor: '#000000',
  },
  pressed: { opacity: 0.8 },
  icon: { flex: 2, height: '100%', alignItems: 'center', justifyContent: 'center' },
  picture: { width: '80%', height: '80%' },
  texts: { flex: 5 },
});
