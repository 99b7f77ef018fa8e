/*
 * Places the round chat button in the lower end corner and the unread count on its upper edge.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';

const { icons, isTablet } = metrics;
const SIZE = isTablet ? icons.xl - 5 : icons.xl * 0.8;
/**
 * A third of the bubble, but at least 20: a bubble of 48 gets 20 instead of 16, one of 66 gets 22.
 */
const BADGE = Math.max(SIZE / 3, 20);

export const styles = StyleSheet.create({
  bubble: {
    position: 'absolute',
    bottom: '14%',
    end: isTablet ? SIZE / 2 : 12,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: '0 4px 16px rgba(0, 0, 0, .35)',
  },
  unread: {
    position: 'absolute',
    top: 0,
    end: 0,
    minWidth: BADGE,
    height: BADGE,
    paddingHorizontal: 4,
    borderRadius: BADGE / 2,
    overflow: 'hidden',
    fontSize: 11,
    lineHeight: BADGE,
    textAlign: 'center',
    backgroundColor: color.white,
  },
});
