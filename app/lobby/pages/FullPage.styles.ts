/*
 * Styles for a written page: a picture that fills its header, a title, and a text column that
 * stops growing at 760.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';

export const styles = StyleSheet.create({
  picture: { width: '100%', height: '100%' },
  article: { alignSelf: 'stretch' },
  title: {
    alignSelf: 'flex-start',
    paddingVertical: metrics.doubleBaseMargin,
    paddingHorizontal: metrics.tripleBaseMargin,
  },
  body: { width: '100%', maxWidth: 760, paddingHorizontal: metrics.tripleBaseMargin },
});
