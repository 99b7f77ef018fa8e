/*
 * Full-width pictures with a narrow gap between the rows.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  list: { gap: 2 },
  picture: { width: '100%' },
});
