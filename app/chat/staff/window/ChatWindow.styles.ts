import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const text = { fontFamily: typography.type.normal, fontSize: 16 } as const;
const TOOL = 44;

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: metrics.navBarHeight,
    borderBottomWidth: 1,
    borderBottomColor: color.seeAllColor,
  },
  side: { width: 90, height: '100%', paddingHorizontal: metrics.mediumMargin, justifyContent: 'center' },
  end: { alignItems: 'flex-end' },
  done: { ...text, fontFamily: typography.type.title },
  title: { ...text, flex: 1, fontSize: 18, textAlign: 'center' },
  page: { flex: 1, backgroundColor: color.white },
  empty: { ...text, textAlign: 'center', color: color.titleTextColor },
  tool: { width: TOOL - 8, height: TOOL, alignItems: 'center', justifyContent: 'center' },
  foot: { height: metrics.bottomHeightSafeAreaView },
});
