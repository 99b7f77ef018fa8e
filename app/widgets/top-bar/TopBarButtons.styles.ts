/*
 * The measures of the button row, the disc behind some icons and the unread badge. `ownStyles` is
 * laid over `button` for the few buttons that need other spacing, and a button without an entry
 * there keeps the common one.
 */
import { StyleSheet, type ViewStyle } from 'react-native';
import { metrics } from '#/theme/metrics';
import type { TopBarButton } from './top-bar-buttons';

const { baseMargin, doubleBaseMargin, navBarHeight, icons } = metrics;

/**
 * The radius of `disc` is half its side, which makes it a circle. `badge` has 7 for a height of
 * 14, so one digit sits in a circle and a longer number widens it to a pill.
 */
export const styles = StyleSheet.create({
  blank: { width: 40 },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', minWidth: 24, height: navBarHeight },
  pressed: { opacity: 0.4 },
  button: { height: '100%', justifyContent: 'center', paddingHorizontal: baseMargin },
  disc: {
    width: icons.large,
    height: icons.large,
    borderRadius: icons.large / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  sign: { width: icons.small, height: icons.small },
  badge: {
    position: 'absolute',
    top: 4,
    end: -2,
    minWidth: 14,
    height: 14,
    borderRadius: 7,
    paddingHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
  },
  badgeText: { fontSize: 10, lineHeight: 14 },
});

/** Where single buttons differ. */
export const ownStyles: Partial<Record<TopBarButton, ViewStyle>> = {
  'alert-mark': { paddingStart: 0, paddingEnd: baseMargin },
  'search-hotel': { paddingHorizontal: doubleBaseMargin },
  'edit-profile': { paddingHorizontal: doubleBaseMargin },
  'close-button': { paddingStart: 0, paddingEnd: baseMargin, marginTop: -5 },
};
