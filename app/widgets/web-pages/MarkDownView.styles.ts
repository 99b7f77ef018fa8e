/*
 * Keeps room for a text and centres its spinner meanwhile.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';

export const styles = StyleSheet.create({
  waiting: { height: metrics.spaceFullPageView, justifyContent: 'center' },
});
