/*
 * Lets a node's page fill the space it is given.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  screen: { flex: 1 },
});
