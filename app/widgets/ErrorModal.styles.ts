/*
 * Lays out the message card: the text's area can shrink and scroll, so a long message doesn't push
 * the button out of the card.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';

const { doubleBaseMargin, longMargin, doubleSection, navBarHeight } = metrics;

/**
 * `minHeight` keeps a short or empty message from collapsing the card.
 */
export const styles = StyleSheet.create({
  body: { flexGrow: 0, flexShrink: 1 },
  message: {
    minHeight: longMargin + doubleSection,
    justifyContent: 'center',
    padding: doubleBaseMargin,
  },
  text: { textAlign: 'center' },
  button: { alignItems: 'center', paddingBottom: doubleBaseMargin },
  foot: { height: navBarHeight },
  footButton: { backgroundColor: color.transparent },
  footText: { color: color.white },
});
