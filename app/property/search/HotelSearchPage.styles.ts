/*
 * Styles shared by the hotel search page and the search field that its screen places in the
 * coloured bar. The bar and the list stack in a column, with the list taking the height that is
 * left.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

/**
 * The zIndex of search lifts its shadow above the list that follows it. The transparent border of
 * field reserves the width that focused later colours, so focusing does not shift the text.
 * Because rows and footer both grow, a notice under an empty list is centred in the free height.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1, backgroundColor: color.white },
  search: {
    height: metrics.sevenBaseMargin,
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 20,
    boxShadow: '0 2px 8px rgba(0, 0, 0, .25)',
  },
  field: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    width: '100%',
    maxWidth: 820,
    height: 46,
    marginBottom: 10,
    paddingHorizontal: 16,
    borderRadius: 23,
    borderWidth: 1,
    borderColor: color.transparent,
    backgroundColor: 'rgba(255, 255, 255, .14)',
  },
  fieldText: { flex: 1, fontFamily: typography.type.regular, fontSize: 16, color: color.white },
  focused: { borderColor: color.white },
  input: {
    flex: 1,
    height: '100%',
    outlineStyle: 'solid',
    outlineWidth: 0,
    fontFamily: typography.type.regular,
    fontSize: 16,
    color: typography.style.searchHotel.textSearchColor,
  },
  list: { flex: 1 },
  rows: { flexGrow: 1, width: '100%', maxWidth: 860, alignSelf: 'center', paddingBottom: 50 },
  footer: { flexGrow: 1, justifyContent: 'center' },
});
