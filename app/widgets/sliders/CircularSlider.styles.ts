/*
 * Styles for the round dial: the ring fills it and centres the knob, which the component then
 * shifts from the middle by a transform.
 */
import { StyleSheet, type ViewStyle } from 'react-native';

/** A browser would take a finger's move for scrolling. */
const keepsTouch = { touchAction: 'none' } as ViewStyle;

export const styles = StyleSheet.create({
  dial: { alignItems: 'center', justifyContent: 'center' },
  ring: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    userSelect: 'none',
    ...keepsTouch,
  },
  picture: StyleSheet.absoluteFill,
  knob: { position: 'absolute', cursor: 'pointer', boxShadow: '0 1px 4px rgba(0, 0, 0, 0.35)' },
});
