/*
 * Lets the page fill its parent, whose background shows through.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: 'transparent' } });
