/*
 * Keeps the texts at the foot of the hero, while picture and shade fill it as layers outside the
 * flow and take no room from them.
 */
import { StyleSheet } from 'react-native';
import { metrics, normalize } from '#/theme/metrics';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  hero: {
    justifyContent: 'flex-end',
    alignItems: 'center',
    paddingHorizontal: metrics.doubleBaseMargin,
    paddingBottom: metrics.doubleBaseMargin,
    overflow: 'hidden',
  },
  layer: StyleSheet.absoluteFill,
  title: { ...theme.title.medium, fontSize: normalize(17), textAlign: 'center' },
  subtitle: { ...theme.regular.normal, textAlign: 'center', marginTop: metrics.smallMargin },
});
