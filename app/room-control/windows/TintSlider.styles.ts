/*
 * Styles for the tint slider and the names beside it. Sizes derive from the thumb's diameter,
 * which the component also uses to turn a finger's position into a level, so both must use the
 * same constant.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

/** The thumb's diameter. */
export const THUMB = 64;
const TRACK = 6;
const GOLD = '#C9A227';

/** A browser would take a finger's move for scrolling. */
const keepsTouch = { touchAction: 'none' } as ViewStyle;

/**
 * `column-reverse` puts the first level at the bottom, as on the slider. The track's margin of
 * half a thumb, 32, ends it where the thumb's center stops, and the slider is wider than the thumb
 * so that a finger beside it still counts.
 */
export const styles = StyleSheet.create({
  control: { flexDirection: 'row', justifyContent: 'center' },
  marks: { flexDirection: 'column-reverse', alignSelf: 'flex-start' },
  mark: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-end',
    gap: metrics.mediumMargin,
    paddingHorizontal: metrics.baseMargin,
  },
  name: { ...theme.title.large, color: color.white },
  shownName: { fontWeight: '700' },
  dot: { width: 18, height: 18, borderRadius: 9, borderWidth: 3, borderColor: GOLD, backgroundColor: color.white },
  slider: {
    width: THUMB + 2 * metrics.doubleBaseMargin,
    alignItems: 'center',
    cursor: 'pointer',
    userSelect: 'none',
    ...keepsTouch,
  },
  track: { flex: 1, width: TRACK, borderRadius: TRACK / 2, marginVertical: THUMB / 2, backgroundColor: color.white },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    borderWidth: 3,
    borderColor: GOLD,
    backgroundColor: color.black,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
