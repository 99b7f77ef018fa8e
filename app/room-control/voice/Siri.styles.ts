/*
 * Styles that the two pages about voice commands share: the one with the button that adds the
 * shortcut, and the list of phrases.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { baseMargin, doubleBaseMargin } = metrics;
/**
 * A least height, so a title that takes several lines makes its row taller instead of being cut.
 */
const ROW = 100;
/**
 * The square clips what it holds (`overflow: 'hidden'`), which gives a picture the rounded corners
 * too.
 */
const ICON = 60;

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  picture: { width: '100%', height: '100%' },
  page: { alignItems: 'center', gap: doubleBaseMargin, padding: doubleBaseMargin },
  text: { textAlign: 'center' },
  resting: { opacity: 0.4 },

  heard: { ...theme.normal.large, textAlign: 'center', padding: baseMargin, color: color.tvGray },
  row: {
    minHeight: ROW,
    flexDirection: 'row',
    alignItems: 'center',
    gap: doubleBaseMargin,
    paddingHorizontal: doubleBaseMargin,
    borderBottomWidth: 1,
    borderBottomColor: color.lineOrDivider,
  },
  icon: {
    width: ICON,
    height: ICON,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: baseMargin,
    overflow: 'hidden',
  },
  title: { ...theme.title.large, flex: 1 },
  phrase: { ...theme.normal.large, flex: 1, textAlign: 'center', fontStyle: 'italic' },
});
