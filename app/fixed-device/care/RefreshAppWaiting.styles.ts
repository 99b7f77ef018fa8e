/*
 * Gives the waiting screen a black ground and lets its picture fill it.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.black },
  picture: { flex: 1 },
});
