/*
 * Fixes the looks of the side menu's header and rows when the module is first read, so the brand
 * and device tests run once and their answers hold until the module is read again. Most text
 * styles are layered from the theme, then the brand's typography, then local values, and a later
 * layer wins over an earlier one.
 */
import { StyleSheet } from 'react-native';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import { isIpad } from '#/core/utils/device-tests';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';

const { baseMargin, doubleBaseMargin, smallMargin, fiveBaseMargin, sixBaseMargin, icons } = metrics;
/**
 * Spread after the theme's values, so a brand can replace them. What follows the spread, such as a
 * line height or colour, wins over the brand in turn; leftMenuTitle spreads one more brand style
 * last, which can therefore change even its colour.
 */
const brand = typography.style.leftDrawer;

/**
 * Centres the name and hotel texts vertically and drops their top margin; in any other case they
 * start at the top, one baseMargin down.
 */
const isCentred = brandIsRuvel() && isIpad();

/** Also behind the status bar. */
const behindHeader = { position: 'absolute', top: -50, bottom: 0, start: 0, end: 0 } as const;

/**
 * Header sizes follow from the drawer's width: at 375 wide, 25 / 9 gives a height of 135, and the
 * body takes 80% of that, 108. Its three columns, 25%, 60% and 15%, fill the row exactly, so
 * widening one means narrowing another. In the rows, the icon box and the end box are both 57
 * wide.
 */
export const styles = StyleSheet.create({
  container: { ...theme.screen.mainContainer, backgroundColor: color.white },
  mainHeader: { width: '100%', aspectRatio: 25 / 9, justifyContent: 'flex-end' },
  backgroundHeader: { ...behindHeader, backgroundColor: color.white, overflow: 'hidden' },
  ruvelHeader: { backgroundColor: '#1A1C1E' },
  backgroundImage: { flex: 1 },
  overlay: { ...behindHeader, backgroundColor: color.black, opacity: 0.5 },

  bodyHeader: { flexDirection: 'row', height: '80%', marginTop: doubleBaseMargin },
  bodyProfileIcon: { width: '25%', alignItems: 'center', justifyContent: 'center' },
  dataProfileIcon: { width: '75%', aspectRatio: 1 },
  pressedIcon: { opacity: 0.6 },
  profileImageStyle: {
    width: '100%',
    height: '100%',
    borderRadius: isIpad() ? metrics.longMargin : metrics.sevenBaseMargin,
  },
  dataProfileDetail: {
    width: '60%',
    alignItems: 'flex-start',
    justifyContent: isCentred ? 'center' : 'flex-start',
    marginTop: isCentred ? 0 : baseMargin,
  },
  bodyEditIcon: { width: '15%', alignItems: 'center' },
  dataEditIcon: {
    width: '90%',
    aspectRatio: 1,
    alignItems: 'center',
    justifyContent: 'center',
    marginTop: baseMargin,
  },
  leftMenuTextUser: { ...theme.title.medium, ...brand.textUser, paddingBottom: smallMargin },
  leftMenuTextHotel: {
    ...theme.regular.small,
    ...brand.textHotel,
    lineHeight: theme.title.normal.fontSize,
    paddingBottom: smallMargin,
  },
  leftMenuTextRole: { ...theme.title.small, lineHeight: theme.title.normal.fontSize, paddingBottom: smallMargin },
  leftMenuTextHotelRoom: {
    ...theme.title.normal,
    ...brand.textHotelRoom,
    lineHeight: theme.title.large.fontSize,
    paddingBottom: smallMargin,
  },

  onPicture: { color: color.white },
  onWhite: { color: color.blackOpacity75Percent },

  scrollView: { flex: 1, backgroundColor: color.white },
  row: { flexDirection: 'row', alignItems: 'center', paddingStart: doubleBaseMargin, borderBottomWidth: 1 },
  listItem: { minHeight: fiveBaseMargin, backgroundColor: color.leftMenuRowbg, borderBottomColor: color.borderGray },
  groupRow: { minHeight: sixBaseMargin, borderBottomColor: color.leftMenuBorderBottom },
  pressed: { backgroundColor: color.lightGrayPicker },
  /** The text's own width decides where it begins: a Latin title stands right in an Arabic menu. */
  rowTitle: { flex: 1, alignItems: 'flex-start', marginStart: baseMargin },
  leftMenuTitle: {
    ...theme.title.medium,
    ...brand.leftMenuTitle,
    color: color.blackOpacity75Percent,
    ...brand.textTitleHotelDrawer,
  },
  leftMenuSubTitle: { ...theme.title.medium, ...brand.leftMenuSubtitle, color: color.blackOpacity75Percent },
  endIcon: { width: 57, alignItems: 'center' },

  viewLeftIcon: { width: 57, aspectRatio: 1, alignItems: 'center', justifyContent: 'center' },
  viewLeftIconSpace: { width: baseMargin, aspectRatio: 1 },
  leftIconFastImage: { width: icons.large, aspectRatio: 1 },
  leftIconImage: metrics.isAndroidLandscape
    ? { width: icons.medium, height: icons.medium }
    : { width: 0.85 * icons.large, height: 0.85 * icons.large },
});
