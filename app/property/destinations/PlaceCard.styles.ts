/*
 * Styles for a white card that floats over a dimmed screen, with a header for typing and rows of
 * results below. The veil is positioned absolutely, so it takes no room and leaves the card's
 * place to the normal flow.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { theme } from '#/theme/theme';

/**
 * Both card and list may shrink, so a long list stays within the screen and scrolls inside the
 * card. In the input, minWidth 0 lets the text field narrow between its two cells of 50, and the
 * zero outline hides the browser's focus ring on the web.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', paddingBottom: 16 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: color.blackOpacity40Percent },
  card: {
    flexShrink: 1,
    maxWidth: 620,
    overflow: 'hidden',
    borderRadius: 14,
    backgroundColor: color.white,
    boxShadow: '0 16px 48px rgba(0, 0, 0, .35)',
  },
  header: { height: 60, flexDirection: 'row', alignItems: 'center' },
  divided: { borderBottomWidth: 1.5, borderBottomColor: color.lineOrDivider },
  sign: { width: 50, alignItems: 'center' },
  input: {
    ...theme.normal.large,
    flex: 1,
    minWidth: 0,
    height: 45,
    outlineStyle: 'solid',
    outlineWidth: 0,
    color: color.charcoal,
  },
  close: { width: 50, height: 60, alignItems: 'center', justifyContent: 'center' },
  list: { flexShrink: 1 },
  rows: { paddingBottom: 12 },
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 18,
    paddingVertical: 8,
  },
  pressed: { backgroundColor: color.lightGrayPicker },
  mark: { width: 32, height: 32, borderRadius: 16 },
  name: { ...theme.normal.large, flexShrink: 1, color: color.charcoal },
  country: { ...theme.title.large, flexShrink: 1, color: color.charcoal },
  heading: { paddingTop: 14 },
  none: { ...theme.normal.large, padding: 28, textAlign: 'center', color: color.titleTextColor },
});
