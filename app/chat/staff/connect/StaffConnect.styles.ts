/*
 * Lets the tabs fill the space that the page leaves them.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({ tabs: { flex: 1 } });
