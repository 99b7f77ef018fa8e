/*
 * Sizes the rows of the scene list by the screen, so that pictures and rows grow with it. Texts
 * fill the space beside a picture or glyph, or stand centred without one.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { getScreenHeight, getScreenWidth, metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { baseMargin, doubleBaseMargin } = metrics;

/**
 * Shared with the list, which uses it for the requested image width and the glyph size.
 */
export const pictureSize = getScreenWidth() * 0.18;

export const styles = StyleSheet.create({
  row: {
    minHeight: getScreenHeight() * 0.13,
    flexDirection: 'row',
    alignItems: 'center',
    gap: doubleBaseMargin,
    paddingVertical: baseMargin,
    paddingHorizontal: doubleBaseMargin,
    borderBottomWidth: 1,
    borderBottomColor: color.lineOrDivider,
  },
  picture: { width: pictureSize, height: pictureSize, borderRadius: baseMargin },
  glyph: { width: pictureSize, alignItems: 'center' },
  texts: { flex: 1, gap: metrics.smallMargin },
  title: theme.title.large,
  subtitle: theme.normal.normal,
  beside: { textAlign: 'auto' },
  alone: { textAlign: 'center' },
});
