/*
 * Gives the slide its proportions: picture and texts share the height equally, while a slide
 * without a picture leaves 1.4 parts empty above 1 part of texts.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';

export const styles = StyleSheet.create({
  picture: { flex: 1 },
  withoutPicture: { flex: 1.4 },
  shade: { position: 'absolute', top: 0, start: 0, end: 0 },
  texts: { flex: 1, alignItems: 'flex-start', paddingHorizontal: metrics.doubleBaseMargin },
  title: { marginTop: metrics.baseMargin, justifyContent: 'flex-end' },
  subtitle: { color: '#888888', marginTop: metrics.smallMargin },
  foot: { flex: 1, justifyContent: 'center', alignItems: 'flex-start' },
  room: { flex: 0.8 },
});
