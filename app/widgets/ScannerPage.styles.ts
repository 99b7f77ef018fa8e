/*
 * Centres the scanner page's content on black, with a gap between the items. The reason's text is
 * limited to 420 in width, so its lines stay short on wide screens.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics, normalize } from '#/theme/metrics';
import { typography } from '#/theme/typography';

export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: color.black },
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: metrics.doubleBaseMargin },
  reason: {
    maxWidth: 420,
    paddingHorizontal: metrics.doubleBaseMargin,
    fontFamily: typography.type.regular,
    fontSize: normalize(20),
    textAlign: 'center',
    color: color.white,
  },
});
