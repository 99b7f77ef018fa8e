import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';

export const styles = StyleSheet.create({
  scroll: { flexGrow: 1, justifyContent: 'center', padding: metrics.doubleBaseMargin },
  text: { textAlign: 'center' },
  footer: { alignItems: 'center', paddingBottom: metrics.doubleBaseMargin },
});
