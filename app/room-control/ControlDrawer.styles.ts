/*
 * Lays out the frame of a room control and the notice at its foot. The notice adds the bottom safe
 * area to its own padding, because the drawer's SafeAreaView leaves that edge out. Its text takes
 * the width that the retry key doesn't need.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { baseMargin, doubleBaseMargin, bottomHeightSafeAreaView } = metrics;

export const styles = StyleSheet.create({
  drawer: { flex: 1 },
  body: { flex: 1 },
  notice: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingStart: doubleBaseMargin,
    paddingBottom: bottomHeightSafeAreaView,
    backgroundColor: color.white,
    borderTopWidth: 1,
    borderTopColor: color.lineOrDivider,
  },
  noticeText: { flex: 1, ...theme.normal.normal, paddingVertical: baseMargin, color: color.darkGrayColor },
  retry: { minHeight: 48, justifyContent: 'center', paddingHorizontal: doubleBaseMargin },
  retryText: { ...theme.normal.normal, fontWeight: '600', color: color.primary },
});
