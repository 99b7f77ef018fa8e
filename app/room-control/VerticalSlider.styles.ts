/*
 * Lays out the slider so that its parts agree: margins of half a thumb leave the track as tall as
 * the thumb's way, 200 at a height of 236, and the fill's edge then meets the thumb's centre.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { color } from '#/theme/color';

/** The thumb's diameter. */
export const THUMB = 36;
const TRACK = 8;

/** A browser would take a finger's move for scrolling. */
const keepsTouch = { touchAction: 'none' } as ViewStyle;

export const styles = StyleSheet.create({
  slider: { width: 56, alignItems: 'center', cursor: 'pointer', userSelect: 'none', ...keepsTouch },
  track: {
    flex: 1,
    width: TRACK,
    marginVertical: THUMB / 2,
    justifyContent: 'flex-end',
    borderRadius: TRACK / 2,
    overflow: 'hidden',
    backgroundColor: '#DBDBDB',
  },
  filled: { backgroundColor: color.blackOpacity75Percent },
  thumb: {
    position: 'absolute',
    width: THUMB,
    height: THUMB,
    borderRadius: THUMB / 2,
    borderWidth: 2,
    borderColor: color.white,
    backgroundColor: color.borderGray,
    boxShadow: '0 1px 4px rgba(0, 0, 0, 0.35)',
  },
});
