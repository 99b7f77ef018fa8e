/*
 * Dresses one message: the row places it on its side of the conversation, the line puts the time
 * beside the bubble, and further styles are laid over these for one's own, pending or failed
 * messages. MessageBubble lists them in arrays where the later entry wins, so each variant names
 * just what it changes.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

/**
 * The clock icon of a message being sent takes this grey through styles.time.color.
 */
const GREY = '#aaa';
const text = { fontFamily: typography.type.normal } as const;

/**
 * A small corner points to the sender's side. As own is laid over bubble, it has to set the start
 * corner back to 18 before the end corner's 4 can stand alone.
 */
export const styles = StyleSheet.create({
  row: {
    alignItems: 'flex-start',
    marginTop: metrics.baseMargin,
    paddingStart: metrics.baseMargin,
    // Others' messages leave room for one's own.
    paddingEnd: '10%',
  },
  ownRow: { alignItems: 'flex-end', paddingStart: '10%', paddingEnd: metrics.baseMargin },
  following: { marginTop: 3 },
  name: { ...text, marginStart: metrics.mediumMargin, marginBottom: 2, fontSize: 12, color: GREY },
  line: { flexDirection: 'row', alignItems: 'flex-end', gap: 6, maxWidth: '100%' },
  ownLine: { flexDirection: 'row-reverse' },
  bubble: {
    flexShrink: 1,
    maxWidth: 520,
    overflow: 'hidden',
    paddingVertical: 8,
    paddingHorizontal: 14,
    borderRadius: 18,
    borderBottomStartRadius: 4,
    backgroundColor: '#efefef',
  },
  dark: { backgroundColor: color.titleTextColor },
  own: { borderBottomStartRadius: 18, borderBottomEndRadius: 4 },
  pending: { backgroundColor: color.seeAllColor },
  bare: { paddingVertical: 0, paddingHorizontal: 0, borderRadius: 15, backgroundColor: color.transparent },
  text: { ...text, fontSize: 16, lineHeight: 22, color: color.darkGrayColor },
  ownText: { color: color.white },
  time: { ...text, fontSize: 11, lineHeight: 20, color: GREY },
  again: {
    width: 24,
    height: 24,
    borderRadius: 12,
    overflow: 'hidden',
    backgroundColor: color.error,
    fontFamily: typography.type.title,
    fontSize: 16,
    lineHeight: 24,
    textAlign: 'center',
    color: color.white,
  },
  failed: { ...text, marginTop: 2, fontSize: 12, color: color.error },
});
