/*
 * Centres a single message, both ways, in the space below the drawer's header.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: metrics.tripleBaseMargin },
  text: { ...theme.normal.large, textAlign: 'center' },
});
