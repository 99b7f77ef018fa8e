/*
 * Makes a photograph fill the box its parent gives it.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  photograph: { width: '100%', height: '100%' },
});
