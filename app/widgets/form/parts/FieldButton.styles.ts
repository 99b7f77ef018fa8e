/*
 * Styles for a bordered button made of one or more parts, such as a date beside a time. The parts
 * grow to fill the row and wrap onto a new line when they don't fit.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { baseMargin, mediumMargin, smallMargin } = metrics;

/**
 * Signs drawn as glyphs are as high as the theme's extra large text.
 */
export const signSize = theme.regular.xLarge.fontSize;

/**
 * The list style has to follow part, whose direction it turns round: the sign is first in the
 * markup, yet ends up last on the row.
 */
export const styles = StyleSheet.create({
  button: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignContent: 'stretch',
    minHeight: 52,
    borderWidth: 1,
    borderRadius: baseMargin,
    borderColor: color.borderGray,
    backgroundColor: color.white,
  },
  fixed: { backgroundColor: color.backgroundUserStatus },
  part: {
    flexDirection: 'row',
    alignItems: 'center',
    flexGrow: 1,
    gap: baseMargin,
    paddingVertical: baseMargin,
    paddingHorizontal: mediumMargin,
  },
  next: { borderStartWidth: 1, borderColor: color.borderGray },
  /** Its sign stands at the end. */
  list: { flexDirection: 'row-reverse', justifyContent: 'space-between' },
  text: { ...theme.regular.large, flexShrink: 1, color: color.darkGrayColor, paddingVertical: smallMargin / 2 },
  placeholder: { color: color.titleTextColor },
  picture: { width: 29, height: 29 },
});
