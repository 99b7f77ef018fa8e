/*
 * Styles of the guest's chat window, from the page that fills the screen down to the strip at its
 * foot.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

/**
 * Spread first into notice, welcome and readOnly, so that sizes and colours written after it win;
 * empty takes it as it is.
 */
const text = {
  fontFamily: typography.type.normal,
  fontSize: 16,
  lineHeight: 24,
  textAlign: 'center',
  color: color.titleTextColor,
} as const;

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1, backgroundColor: color.white },
  messages: { flex: 1 },
  notice: {
    ...text,
    fontSize: 14,
    lineHeight: 20,
    paddingVertical: 8,
    paddingHorizontal: metrics.mediumMargin,
    backgroundColor: color.lightGrayPicker,
  },
  empty: text,
  welcome: { ...text, fontSize: 20, lineHeight: 30, color: color.darkGrayColor },
  readOnly: {
    ...text,
    padding: metrics.mediumMargin,
    borderTopWidth: 1,
    borderTopColor: color.lineOrDivider,
  },
  foot: { height: metrics.bottomHeightSafeAreaView },
});
