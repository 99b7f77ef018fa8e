/*
 * Lays out SwipeListRow's title line and the landscape gap replacing it.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  emptyHeadLandscape: { marginTop: 60 },
});
