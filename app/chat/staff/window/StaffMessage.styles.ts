/*
 * Sets the looks of a staff message: the line around the unread label, the picture, and the sheet
 * laid over it while it uploads, whose radius of 15 matches the picture's so that the corners
 * meet.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

export const styles = StyleSheet.create({
  unread: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.baseMargin,
    marginTop: metrics.mediumMargin,
    paddingHorizontal: metrics.baseMargin,
  },
  line: { flex: 1, height: 1, backgroundColor: color.lineOrDivider },
  unreadText: { fontFamily: typography.type.normal, fontSize: 12, color: color.seeAllColor },
  picture: { width: 200, height: 150, borderRadius: 15 },
  sending: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: metrics.baseMargin,
    borderRadius: 15,
    backgroundColor: color.blackOpacity50Percent,
  },
});
