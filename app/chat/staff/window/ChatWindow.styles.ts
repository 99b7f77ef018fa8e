/*
 * Lays out the staff chat window: a page that fills the screen, the centred text of an empty list,
 * tool buttons 36 wide by 44 high, and a foot as high as the bottom safe area.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const text = { fontFamily: typography.type.normal, fontSize: 16 } as const;
const TOOL = 44;

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1, backgroundColor: color.white },
  empty: { ...text, textAlign: 'center', color: color.titleTextColor },
  tool: { width: TOOL - 8, height: TOOL, alignItems: 'center', justifyContent: 'center' },
  foot: { height: metrics.bottomHeightSafeAreaView },
});
