/*
 * Sets the two choices side by side, wrapping when space is short.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';

export const styles = StyleSheet.create({
  sideBySide: { flexDirection: 'row', flexWrap: 'wrap', columnGap: metrics.fourBaseMargin },
});
