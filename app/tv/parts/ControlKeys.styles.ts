/*
 * Lets the corner rows sit at the upper and lower edge, with the arrow pad laid over both.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  body: { flex: 1, paddingVertical: 10 },
  power: { alignItems: 'center' },
  around: { flex: 1, justifyContent: 'space-between' },
  row: { flexDirection: 'row', justifyContent: 'space-between' },
  pad: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});
