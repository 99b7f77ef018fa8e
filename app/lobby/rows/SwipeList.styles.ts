/*
 * Centres the divider at nine tenths of the width.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  line: { width: '90%', alignSelf: 'center' },
});
