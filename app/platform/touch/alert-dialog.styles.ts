/*
 * The looks of the browser's alert: a veil over the whole window with a card in its middle. The
 * veil is plain CSS for a dialog element, the rest are React Native styles for what lies within.
 */
import type { CSSProperties } from 'react';
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

/** The dialog itself fills the window, so that a tap beside the card reaches it. */
export const veil: CSSProperties = {
  position: 'fixed',
  inset: 0,
  width: '100%',
  height: '100%',
  maxWidth: 'none',
  maxHeight: 'none',
  boxSizing: 'border-box',
  margin: 0,
  padding: metrics.doubleBaseMargin,
  border: 0,
  display: 'flex',
  alignItems: 'center',
  justifyContent: 'center',
  background: color.blackOpacity50Percent,
};

/**
 * Without "as const", textAlign would widen to string, which a text style doesn't accept.
 */
const text = { fontFamily: typography.type.normal, textAlign: 'center' } as const;

/**
 * The names default, cancel and destructive must match the values of a button's style, by which
 * the dialog looks them up. At its widest the card leaves 340 - 2 * 24 = 292 for the buttons: two
 * of 120 with a gap of 10 fit in a row, a third wraps. Only the message shrinks, so a long one
 * scrolls while title and buttons stay in sight.
 */
export const styles = StyleSheet.create({
  card: {
    width: '100%',
    maxWidth: 340,
    maxHeight: '100%',
    padding: 24,
    borderRadius: 16,
    backgroundColor: color.white,
    boxShadow: '0 12px 40px rgba(0, 0, 0, .25)',
  },
  title: { ...text, fontSize: 18, lineHeight: 24, fontWeight: '600', color: color.darkGrayColor },
  message: { flexGrow: 0, flexShrink: 1, marginTop: 8 },
  messageText: { ...text, fontSize: 15, lineHeight: 22, color: color.charcoal },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: 10, marginTop: 24 },
  button: {
    flexGrow: 1,
    flexBasis: 120,
    minHeight: 44,
    paddingVertical: 10,
    paddingHorizontal: 16,
    justifyContent: 'center',
    borderRadius: 22,
    borderWidth: 1,
    borderColor: color.primary,
    backgroundColor: color.primary,
  },
  default: {},
  cancel: { borderColor: color.backgroundGray, backgroundColor: color.white },
  destructive: { borderColor: color.fire, backgroundColor: color.fire },
  buttonText: { ...text, fontSize: 15, fontWeight: '600', color: color.white },
  cancelText: { color: color.darkGrayColor },
});
