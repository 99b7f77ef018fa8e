/*
 * Gives the save button a minimum area to touch, with its icon at the lower end.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';

export const styles = StyleSheet.create({
  save: {
    minWidth: metrics.doubleSection,
    minHeight: metrics.doubleSection,
    paddingHorizontal: metrics.baseMargin,
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
  },
});
