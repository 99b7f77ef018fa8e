/*
 * Builds the styles by spreading shared text and screen styles first and adding local properties
 * after them. The order matters: a flex, margin or colour written after a spread overrides what
 * the theme or the typography sets, and moving it before the spread could undo it. `textInput` and
 * `indicator` are the theme's own styles without changes, so an edit in the theme shows here
 * directly.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';

/**
 * `images.large` is both the width and the height of `iconHotel`, and half of it is the radius,
 * which makes the picture a circle. A new size has to change all three together.
 */
const { baseMargin, smallMargin, doubleBaseMargin, sevenBaseMargin, images } = metrics;
/**
 * These groups are spread after the theme's text styles, so where both set a font or size, the
 * typography wins. In `topbarText` just the start padding is set after them.
 */
const { listSearch, searchHotel, exploreScroller } = typography.style;

/** The searchable lists: languages, hotels, residences, home towns and nationalities. */
export const styles = StyleSheet.create({
  container: { ...theme.screen.mainContainer, backgroundColor: color.white },
  listContent: { flex: 3, flexDirection: 'column', marginTop: baseMargin, backgroundColor: color.white },
  row: {
    flex: 1,
    flexDirection: 'row',
    marginHorizontal: baseMargin,
    paddingVertical: doubleBaseMargin,
    borderBottomWidth: 1,
    borderBottomColor: color.lineOrDivider,
    backgroundColor: color.white,
  },
  titleLabel: {
    ...theme.title.medium,
    ...listSearch.textTitle,
    flex: 0.4,
    marginBottom: smallMargin,
    color: color.talvenBlack,
  },
  labelView: { flex: 0.2, flexDirection: 'row' },
  label: { ...theme.regular.small, ...listSearch.textDetail, flex: 0.7, color: color.seeAllColor },
  elapsedTimeLabel: {
    ...theme.regular.small,
    flex: 0.3,
    textAlign: 'right',
    color: color.titleTextColor,
    backgroundColor: color.white,
  },
  avatarImgView: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.white,
  },
  iconHotel: {
    width: images.large,
    height: images.large,
    borderRadius: images.large / 2,
    borderWidth: 2,
    borderColor: color.lineOrDivider,
  },
  avatarItemMainLocation: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    marginTop: -15,
    backgroundColor: color.transparent,
  },
  viewIndicator: { ...theme.viewIndicator, backgroundColor: color.blackOpacity40Percent },
  indicator: theme.indicator,
  viewSearchStyle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    width: '100%',
    height: sevenBaseMargin,
    elevation: 4,
  },
  textInput: theme.title.large,
  textInputStyle: {
    ...theme.regular.large,
    borderBottomWidth: 0.5,
    borderColor: searchHotel.textSearchColor,
    color: searchHotel.textSearchColor,
  },
  cancel: { ...theme.title.large, textAlign: 'center' },
  topbarTextView: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'flex-start',
    width: '80%',
    paddingBottom: baseMargin,
    borderBottomWidth: 2,
    borderBottomColor: 'rgba(255, 255, 255, 0.9)',
    backgroundColor: color.transparent,
  },
  topbarText: { ...theme.title.normal, ...exploreScroller.searchCountryText, paddingStart: baseMargin },
});
