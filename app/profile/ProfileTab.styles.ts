/*
 * Lays out the profile tab and its sign-out button, which takes 90% of the width up to 480 and has
 * larger text on a tablet.
 */
import { StyleSheet } from 'react-native';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

export const styles = StyleSheet.create({
  page: { flex: 1 },
  signOut: { width: '90%', maxWidth: 480, alignSelf: 'center', marginTop: 28 },
  signOutText: {
    fontFamily: typography.type.regular,
    fontSize: metrics.isTablet ? 18 : 16,
    ...typography.style.userProfile.textButtonSignout,
  },
});
