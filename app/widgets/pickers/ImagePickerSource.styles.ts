/*
 * Spacing for a centred column of buttons.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  buttons: { alignItems: 'center', gap: 10, paddingVertical: 16 },
});
