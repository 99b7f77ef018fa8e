/*
 * Holds the looks of the profile's sections, rows and strip of guests, shared by the list and its
 * row component. Tablet or phone sizes are chosen once, when the module loads.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const { type, style } = typography;
/**
 * Its parts are spread last into headerText, label and smallText, so a size or colour given there
 * replaces the one before it.
 */
const { userProfile } = style;
const { isTablet } = metrics;
/**
 * Shared by headers, rows and guests, which keeps their edges in line.
 */
const EDGE = isTablet ? 32 : 20;
/**
 * The picture's width; the column around it is 116 wide, which leaves the name some more room.
 */
const GUEST = 84;

/**
 * In a row, start takes at most 60% of the width and end fills what is left. There the value alone
 * may shrink, so a long one gives way to the button and the arrow. Rows have a minimum height, not
 * a fixed one, and grow with larger text.
 */
export const styles = StyleSheet.create({
  list: { flex: 1, backgroundColor: color.white },
  content: { paddingBottom: metrics.bottomHeightSafeAreaView + 24 },

  header: {
    paddingHorizontal: EDGE,
    paddingTop: 22,
    paddingBottom: 10,
    backgroundColor: color.lightGrayPicker,
    borderBottomWidth: 1,
    borderBottomColor: color.lineOrDivider,
  },
  headerText: {
    fontFamily: type.regular,
    fontSize: isTablet ? 15 : 13,
    letterSpacing: 1,
    color: color.titleTextColor,
    ...userProfile.headerListText,
  },

  row: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: isTablet ? 64 : 56,
    paddingVertical: 10,
    paddingHorizontal: EDGE,
    borderBottomWidth: 1,
    borderBottomColor: color.lineOrDivider,
  },
  pressed: { backgroundColor: color.lightGrayPicker },
  start: { maxWidth: '60%', alignItems: 'flex-start', gap: 4 },
  label: {
    fontFamily: type.regular,
    fontSize: isTablet ? 18 : 16,
    color: color.coal,
    ...userProfile.itemListTextTitle,
  },
  mark: { flexDirection: 'row', alignItems: 'center', gap: 4 },
  markText: { fontFamily: type.regular, fontSize: isTablet ? 14 : 12 },
  end: { flex: 1, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end', gap: 12 },
  chevron: { minWidth: 0 },
  value: { flexShrink: 1, fontFamily: type.regular, fontSize: isTablet ? 17 : 15, color: color.titleTextColor },
  small: { paddingHorizontal: 14, paddingVertical: 7, borderWidth: 1, borderRadius: 20 },
  smallText: { fontFamily: type.regular, fontSize: isTablet ? 15 : 13, ...userProfile.buttonAddVerify },

  guests: { gap: 24, paddingHorizontal: EDGE, paddingVertical: 20 },
  guest: { width: GUEST + 32, alignItems: 'center', gap: 10 },
  guestPicture: { width: GUEST, height: GUEST, borderRadius: GUEST / 2 },
  guestName: { fontFamily: type.regular, fontSize: 15, color: color.coal },
});
