/*
 * Spreads the rows evenly and keeps them narrower than the page.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  body: { flex: 1, justifyContent: 'space-evenly' },
  row: { width: '70%', alignSelf: 'center', flexDirection: 'row', justifyContent: 'space-between' },
});
