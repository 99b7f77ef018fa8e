/*
 * The link colour and the note's row, with a margin measured once at load.
 */
import { StyleSheet } from 'react-native';
import { getScreenWidth, metrics } from '#/theme/metrics';

export const styles = StyleSheet.create({
  link: { color: 'blue' },
  row: { flexDirection: 'row' },
  note: {
    marginStart: getScreenWidth() * (metrics.isTablet ? 0.01 : 0.0125),
    marginVertical: 4,
    color: 'gray',
  },
});
