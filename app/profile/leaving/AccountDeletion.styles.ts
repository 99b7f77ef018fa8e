/*
 * Lays out the page that comes before an account is deleted: a centred column of at most 640, and
 * a full-width button below it.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { bottomHeightSafeAreaView: covered, doubleBaseMargin, navBarHeight } = metrics;
const PICTURE = 96;

/**
 * The button grows by the covered height and pads its bottom by as much, which keeps its label
 * within the upper navBarHeight * 1.4.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1, backgroundColor: color.white },
  content: { width: '100%', maxWidth: 640, alignSelf: 'center', padding: doubleBaseMargin, gap: doubleBaseMargin },
  text: { ...theme.regular.large, color: color.darkGrayColor },
  confirmation: { flexDirection: 'row', alignItems: 'center', gap: doubleBaseMargin, minHeight: 56 },
  confirmationText: { flex: 1 },
  person: { alignItems: 'center', gap: metrics.baseMargin, paddingTop: doubleBaseMargin },
  picture: { width: PICTURE, height: PICTURE, borderRadius: PICTURE / 2 },
  button: { height: navBarHeight * 1.4 + covered, paddingBottom: covered },
});
