/*
 * Centres a rounded card over a veil that covers the whole screen. The header's sides and the
 * cross share a width of 52, so the title stays centred with or without the cross.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';

/**
 * `content` may shrink, which keeps tall children within the card's height limit.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: metrics.doubleBaseMargin },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: color.blackOpacity50Percent },
  card: {
    maxWidth: '100%',
    flexShrink: 1,
    overflow: 'hidden',
    borderRadius: metrics.mediumMargin,
    backgroundColor: color.white,
    boxShadow: '0 12px 40px rgba(0, 0, 0, .25)',
  },
  header: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1.5,
    borderBottomColor: color.backgroundGray,
  },
  side: { width: 52 },
  title: { flex: 1, textAlign: 'center' },
  close: { width: 52, height: 52, alignItems: 'center', justifyContent: 'center' },
  content: { flexShrink: 1 },
});
