/*
 * Styles the closing bar, the columns of keys, the switch and the grip.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { theme } from '#/theme/theme';

/**
 * The switch clips its parts, as the rounding belongs to its outer shape while each part brings a
 * square border.
 */
export const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  columns: { flexDirection: 'row', justifyContent: 'space-around' },
  column: { alignItems: 'center', justifyContent: 'space-between' },
  switch: { flexDirection: 'row', overflow: 'hidden' },
  part: { flex: 1, alignItems: 'center', justifyContent: 'center', borderWidth: 1, paddingHorizontal: 4 },
  partText: theme.regular.normal,
  grip: { borderRadius: 20, backgroundColor: color.white50Percent },
  gripBelow: { alignItems: 'center' },
});
