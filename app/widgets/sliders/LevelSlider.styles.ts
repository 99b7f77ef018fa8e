/*
 * Styles for the straight slider in two sets with the same keys, upright and lying, so the
 * component can swap one for the other.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { color } from '#/theme/color';

/** The thumb's diameter. */
export const THUMB = 36;
const TRACK = 8;
const BREADTH = 56;

/** A browser would take a finger's move for scrolling. */
const keepsTouch = { touchAction: 'none' } as ViewStyle;
const slider = { alignItems: 'center', cursor: 'pointer', userSelect: 'none', ...keepsTouch } as const;
/**
 * Clips the filled part to the track's round ends.
 */
const track = { flex: 1, borderRadius: TRACK / 2, overflow: 'hidden' } as const;

const thumb = {
  position: 'absolute',
  width: THUMB,
  height: THUMB,
  borderRadius: THUMB / 2,
  borderWidth: 2,
  borderColor: color.white,
  boxShadow: '0 1px 4px rgba(0, 0, 0, 0.35)',
} as const;

/**
 * The margins of 18, half a thumb, let the thumb's middle reach both ends of the track.
 */
export const upright = StyleSheet.create({
  slider: { ...slider, width: BREADTH },
  track: { ...track, width: TRACK, marginVertical: THUMB / 2, justifyContent: 'flex-end' },
  thumb,
});

export const lying = StyleSheet.create({
  slider: { ...slider, height: BREADTH, flexDirection: 'row' },
  track: { ...track, height: TRACK, marginHorizontal: THUMB / 2, flexDirection: 'row' },
  thumb,
});
