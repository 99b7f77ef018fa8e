/*
 * Holds the looks shared by the pages of the tablet's set-up and by the room picker's wheel. Bar
 * height, safe area and screen width come from the theme's metrics.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { getScreenWidth, metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

/**
 * Read once, as the module loads; the styles below keep these values.
 */
const { navBarHeight, bottomHeightSafeAreaView } = metrics;

/**
 * The content is at most 640 wide and centred: a screen of 1000 leaves 180 on either side, and the
 * padding of 40 leaves 560 inside. In a fact the label keeps its width and the value gives way.
 */
export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  content: {
    width: '100%',
    maxWidth: 640,
    alignSelf: 'center',
    gap: 24,
    paddingHorizontal: 40,
    paddingTop: 40,
    paddingBottom: 40,
  },
  foot: { backgroundColor: color.primary, paddingBottom: bottomHeightSafeAreaView },
  button: { height: navBarHeight * 1.4 },

  title: { ...theme.normal.medium, textAlign: 'center', color: color.titleTextColor },
  name: { ...theme.title.large, textAlign: 'center', color: color.titleTextColor },
  strong: { ...theme.title.medium, textAlign: 'center', color: color.titleTextColor },
  id: { ...theme.normal.normal, textAlign: 'center', color: color.titleTextColor },

  room: {
    minWidth: getScreenWidth() / 2,
    height: 50,
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 30,
    borderColor: color.grayBackgroundShadow,
  },

  wheel: { width: '64%', alignSelf: 'center' },

  facts: { gap: 10 },
  fact: { flexDirection: 'row', alignItems: 'baseline', justifyContent: 'space-between', gap: 12 },
  label: { ...theme.normal.medium, flexShrink: 0, color: color.titleTextColor },
  value: { ...theme.normal.medium, flexShrink: 1, fontWeight: '600', color: color.black },

  device: { gap: 10, padding: 20, borderWidth: 1, borderRadius: 16, borderColor: color.borderGray },
  own: { ...theme.normal.medium, color: color.primary },
  small: { alignSelf: 'flex-end', width: '50%' },
  choice: theme.normal.medium,
  choices: { alignItems: 'center', gap: 8 },
});
