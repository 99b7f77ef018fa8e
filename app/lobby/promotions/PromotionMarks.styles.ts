/*
 * Places the row of marks across the block and shrinks those of the slides not shown.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  marks: {
    position: 'absolute',
    start: 0,
    end: 0,
    flexDirection: 'row',
    justifyContent: 'center',
  },
  atFoot: { bottom: 0 },
  holder: { paddingHorizontal: 2, paddingTop: 6, paddingBottom: 8 },
  rest: { transform: [{ scale: 0.8 }] },
});
