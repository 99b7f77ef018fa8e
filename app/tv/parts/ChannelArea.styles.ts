/*
 * Gives the channels the free space, and the cover all of it.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  area: { flex: 1 },
  cover: StyleSheet.absoluteFill,
});
