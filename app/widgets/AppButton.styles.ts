/*
 * Styles for a button's image and its three parts: the middle one grows and centres its content,
 * while the sides are padded at their outer edges.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { baseMargin } = metrics;

export const styles = StyleSheet.create({
  image: { width: theme.widthIcon, height: theme.heightIcon },
  left: { paddingStart: baseMargin },
  middle: { flex: 1, alignItems: 'center', paddingHorizontal: baseMargin },
  right: { paddingEnd: baseMargin, alignItems: 'flex-end' },
});
