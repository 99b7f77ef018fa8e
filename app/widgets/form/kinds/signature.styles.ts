/*
 * Styles for the signature box: a centred frame that holds either the hint with its sign or the
 * signed picture. The picture is laid over the whole frame, so it takes no part in the layout and
 * the box keeps its size.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { getScreenWidth, metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

/**
 * Worked out once, when the module loads. A screen 400 wide gives 280, and a minimum height of 280
 * / 2.5 = 112.
 */
const width = 0.7 * getScreenWidth();

export const signSize = 28;

export const styles = StyleSheet.create({
  box: {
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: metrics.smallMargin,
    width,
    minHeight: width / 2.5,
    padding: metrics.baseMargin,
    borderWidth: 1,
    borderRadius: metrics.baseMargin,
    borderColor: color.borderGray,
    backgroundColor: color.white,
  },
  picture: { ...StyleSheet.absoluteFill },
  hint: { ...theme.regular.medium, color: color.titleTextColor, textAlign: 'center' },
});
