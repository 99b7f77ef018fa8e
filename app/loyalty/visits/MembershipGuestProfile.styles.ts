/*
 * Styles the page where staff write a note about a member's visit, with wider margins and a larger
 * header text on tablets.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

/**
 * Shared by the header and the note, so that both keep the same distance from the sides.
 */
const EDGE = metrics.isTablet ? 32 : 20;

/**
 * The note starts 120 high with its text at the top, which Android would otherwise center.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1, backgroundColor: color.white },
  header: { paddingVertical: 14, paddingHorizontal: EDGE },
  headerText: { fontFamily: typography.type.regular, fontSize: metrics.isTablet ? 15 : 13, letterSpacing: 1 },
  note: {
    minHeight: 120,
    margin: EDGE,
    padding: 14,
    borderWidth: 1,
    borderRadius: 8,
    borderColor: color.borderGray,
    fontFamily: typography.type.regular,
    fontSize: 16,
    textAlignVertical: 'top',
    color: color.black,
  },
});
