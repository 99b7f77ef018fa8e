/*
 * Styles shared by the cards for channel categories and the TV lift, with most spacing taken from
 * the app's base margins.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { baseMargin, doubleBaseMargin, tripleBaseMargin } = metrics;

/**
 * busy has a fixed height, so the arrows around it stay put when the spinner comes and goes.
 */
export const styles = StyleSheet.create({
  list: { alignItems: 'center', gap: baseMargin, paddingTop: doubleBaseMargin, paddingBottom: tripleBaseMargin },
  instruction: { textAlign: 'center', marginHorizontal: doubleBaseMargin, marginBottom: baseMargin },
  row: { minHeight: 48, justifyContent: 'center', alignSelf: 'stretch' },
  rowText: { ...theme.regular.large, textAlign: 'center', color: '#95989a' },
  lift: { alignItems: 'center' },
  busy: { height: tripleBaseMargin * 1.5, justifyContent: 'center' },
  waiting: { opacity: 0.5 },
  button: { alignItems: 'center', padding: baseMargin },
});
