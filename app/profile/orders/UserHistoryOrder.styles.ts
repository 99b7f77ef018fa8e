/*
 * Styles shared by the list of past orders, the page behind an entry and the body for member
 * events, so a change to page or band shows on both screens.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { baseMargin, doubleBaseMargin, mediumMargin } = metrics;

/**
 * Both list and detail add the safe area to their bottom padding, so that the last content can be
 * scrolled clear of it. In landscape, landscapeEnd follows list in the style array and replaces
 * that padding with longMargin alone.
 */
export const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  band: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: baseMargin,
    minHeight: 44,
    paddingHorizontal: mediumMargin,
    backgroundColor: color.lineOrDivider,
  },
  bandText: { ...theme.title.normal, color: color.textSmall },
  list: { padding: mediumMargin, paddingBottom: mediumMargin + metrics.bottomHeightSafeAreaView },
  landscapeEnd: { paddingBottom: metrics.longMargin },
  nothing: {
    flex: 1,
    justifyContent: 'center',
    alignItems: 'center',
    gap: doubleBaseMargin,
    padding: doubleBaseMargin,
  },
  nothingText: { textAlign: 'center' },
  error: { ...theme.normal.normal, textAlign: 'center', padding: baseMargin, color: color.titleTextColor },
  detail: {
    width: '100%',
    maxWidth: 720,
    alignSelf: 'center',
    padding: mediumMargin,
    paddingBottom: doubleBaseMargin + metrics.bottomHeightSafeAreaView,
  },
  end: { alignSelf: 'flex-end' },
  notes: { marginTop: baseMargin, padding: mediumMargin, borderWidth: 1, borderRadius: 10 },
});
