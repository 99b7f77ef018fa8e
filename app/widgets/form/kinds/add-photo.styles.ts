/*
 * Lays out the picture field: a wrapping row of square pictures, the dark layer that covers a
 * picture while it can be removed, and the texts and sample.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { getScreenWidth, metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

/**
 * Taken once, when the module loads: on a screen 400 wide, a picture is 140 on each side.
 */
const side = 0.35 * getScreenWidth();
const { baseMargin } = metrics;

export const signSize = 32;

export const styles = StyleSheet.create({
  field: { gap: baseMargin },
  pictures: { flexDirection: 'row', flexWrap: 'wrap', gap: baseMargin },
  picture: { width: side, height: side, borderRadius: baseMargin },
  removing: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: baseMargin,
    backgroundColor: color.blackOpacity60Percent,
  },
  warning: { ...theme.regular.medium, color: color.error },
  hint: { ...theme.regular.medium, color: color.textSmall },
  sample: { width: '100%', height: 0.4 * getScreenWidth() },
  edit: { borderWidth: 1, borderColor: color.borderGray },
});
