/*
 * Lets the picture above the rows take the full width.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  header: { width: '100%' },
});
