/*
 * Lets the remote fill its parent, on a white ground.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';

export const styles = StyleSheet.create({
  remote: { flex: 1, backgroundColor: color.white },
});
