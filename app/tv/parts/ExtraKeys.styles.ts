/*
 * Shapes the rows of joined keys and what stands on them.
 */
import { StyleSheet } from 'react-native';
import { theme } from '#/theme/theme';

/**
 * The row clips its content, so its rounded corners also cut the square outer keys.
 */
export const styles = StyleSheet.create({
  body: { flex: 1, justifyContent: 'space-evenly' },
  row: { flexDirection: 'row', overflow: 'hidden' },
  key: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', borderWidth: 1 },
  glyph: { marginHorizontal: 2 },
  text: theme.regular.small,
  dots: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 4 },
});
