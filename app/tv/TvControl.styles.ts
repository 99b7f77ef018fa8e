/*
 * Lets the drawer and the white page inside it fill their parents.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';

export const styles = StyleSheet.create({
  drawer: { flex: 1 },
  page: { flex: 1, backgroundColor: color.white },
});
