/*
 * Lays out the bar for writing a message: a rounded field that takes the free width, beside a
 * round button. Both rest on the bar's lower edge, so the button stays down while the field grows.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

/**
 * One line of text fills it: 22 of line height and 11 of padding above and below make 44. The
 * input's maxHeight of 132 follows from the same sum, five lines and the padding.
 */
const HEIGHT = 44;

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: metrics.smallMargin,
    paddingVertical: 8,
    paddingHorizontal: metrics.baseMargin,
    borderTopWidth: 1,
    borderTopColor: color.lineOrDivider,
    backgroundColor: color.white,
  },
  input: {
    flex: 1,
    minWidth: 0,
    minHeight: HEIGHT,
    maxHeight: 132,
    paddingVertical: 11,
    paddingHorizontal: 16,
    borderRadius: HEIGHT / 2,
    backgroundColor: '#f2f2f2',
    fontFamily: typography.type.normal,
    fontSize: 16,
    lineHeight: 22,
    textAlignVertical: 'center',
    color: color.darkGrayColor,
    // A browser's field grows only when it is told to.
    ...({ fieldSizing: 'content', outlineWidth: 1, outlineColor: color.seeAllColor } as object),
  },
  send: { width: HEIGHT, height: HEIGHT, borderRadius: HEIGHT / 2, alignItems: 'center', justifyContent: 'center' },
  turned: { transform: [{ scaleX: -1 }] },
});
