/*
 * Looks of a sheet pushed to the bottom of the screen, with a header, a content area that takes up
 * spare height, and a veil behind.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';

/**
 * The title's side padding of 50 equals the width of the cross, so a long title doesn't run under
 * it. maxHeight keeps a growing panel within the screen.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, justifyContent: 'flex-end' },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: color.blackOpacity40Percent },
  panel: { width: '100%', maxHeight: '100%', backgroundColor: color.white },
  header: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: 10,
    borderBottomWidth: 1,
    borderBottomColor: color.grayBackgroundShadow,
  },
  greyHeader: { backgroundColor: color.backgroundGray },
  title: { flexShrink: 1, paddingHorizontal: 50, textAlign: 'center' },
  close: { position: 'absolute', end: 0, top: 0, bottom: 0, width: 50, alignItems: 'center', justifyContent: 'center' },
  content: { flexGrow: 1, flexShrink: 1, justifyContent: 'center', paddingVertical: 8 },
});
