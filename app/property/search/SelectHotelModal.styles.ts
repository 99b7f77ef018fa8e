/*
 * Styles for the card that offers nearby hotels, including the divider between entries and the
 * fade over the bottom edge.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';

/**
 * fade lies on top of the scrolling content, so its pointerEvents must stay 'none' for touches to
 * reach the entries beneath. The two line views share the free width equally, which keeps the word
 * between them centred.
 */
export const styles = StyleSheet.create({
  content: { gap: 16, paddingTop: 24, paddingHorizontal: 24, paddingBottom: metrics.sevenBaseMargin },
  text: { textAlign: 'center' },
  entry: { alignItems: 'center', gap: 12, paddingVertical: 12, borderRadius: 12 },
  pressed: { backgroundColor: color.lightGrayPicker },
  picture: { width: '100%', height: theme.lobby.lobbyLogoHeight },
  or: { flexDirection: 'row', alignItems: 'center', gap: 12, marginTop: 16 },
  line: { flex: 1, height: 1, backgroundColor: color.lineLocationDetector2 },
  orText: { fontFamily: typography.type.regular, fontSize: 13, color: color.orTextColorLocationDetector },
  fade: { position: 'absolute', bottom: 0, start: 0, end: 0, height: 80, pointerEvents: 'none' },
});
