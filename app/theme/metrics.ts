/*
 * Turns a few facts about a screen into the sizes, margins and orientation helpers of the theme.
 * `measureScreen` does the work from its argument alone, with `sidesOf` for the short and long
 * side and `scaleBy` for rounding. At the end the module reads the device once into `screenFacts`
 * and exports the parts of that single result, so importing it already calls the platform getters.
 */
import { type PlatformName, platformName } from '#/platform/device/device';
import {
  getAndroidStatusBarHeight,
  getCoveredEdges,
  getPixelRatio,
  getScreenSize,
  type Size,
} from '#/platform/device/screen';

/**
 * The whole input of `measureScreen`. `pixelRatio` is a divisor in `scaleBy` and must not be zero.
 * The status bar height counts only off iOS, and the covered edges can raise the top and bottom
 * spaces but never lower them below their minimum.
 */
export interface ScreenFacts extends Size {
  pixelRatio: number;
  platform: PlatformName;
  androidStatusBarHeight: number;
  coveredEdges: { top: number; bottom: number };
}

/** Sizes snap to a physical pixel first, then to a whole point. */
export const scaleBy = (factor: number, pixelRatio: number) => (size: number) =>
  Math.round(Math.round(size * factor * pixelRatio) / pixelRatio);

export function sidesOf({ width, height }: Size) {
  // Sorting the sides makes the result the same for both orientations. A short side of exactly 480
  // is still a phone.
  const short = Math.min(width, height);
  return { short, long: Math.max(width, height), isTablet: short > 480 };
}

export function measureScreen(facts: ScreenFacts) {
  const { width, height, pixelRatio, platform, androidStatusBarHeight, coveredEdges } = facts;
  const { short, long, isTablet } = sidesOf({ width, height });
  const isIos = platform === 'ios';

  // Sizes are drawn for a short side of 500 on phones and 800 on tablets, where the factor is 1. A
  // 375 wide phone gets 0.75, so 40 becomes 30. The factor drops at the tablet limit, from 0.96 at
  // 480 to about 0.6 at 481.
  const normalize = scaleBy(short / (isTablet ? 800 : 500), pixelRatio);

  function getScaleDockClock(landscape: boolean) {
    // The order matters: landscape wins over any length, and each later limit relies on the
    // smaller ones being ruled out.
    if (landscape) return 1.3;
    if (long <= 568) return 1;
    if (long <= 667) return 1.1;
    return isIos && long >= 1024 ? 2 : 1.2;
  }

  // Margins at this level are fixed, while those under `normalizeMargin` scale: on a 375 wide
  // phone `baseMargin` is 10 here and 8 there.
  const metrics = {
    statusBarHeight: Math.max(isIos ? 20 : androidStatusBarHeight, coveredEdges.top),
    marginHorizontal: 10,
    marginVertical: 10,
    section: 25,
    roundedButtonMarginToBeCentered: 105,
    baseMargin: 10,
    mediumMargin: 15,
    platform,
    baseMarginForText: 5,
    doubleBaseMargin: 20,
    doubleHalfMargin: 25,
    tripleBaseMargin: 30,
    tripleHalfMargin: 35,
    fourBaseMargin: 40,
    fiveBaseMargin: 50,
    fiftyfiveBaseMargin: 55,
    sixBaseMargin: 60,
    sevenBaseMargin: 70,
    eightBaseMargin: 80,
    nineBaseMargin: 90,
    longMargin: 100,
    smallMargin: 5,
    doubleSection: 50,
    quadrupleBaseMargin: 40,
    horizontalLineHeight: 1,
    screenWidth: width,
    screenHeight: height,
    isTablet,
    /** A tablet started in landscape. */
    isLandscape: isTablet && width > height,
    /** Any Android tablet, whichever way it is held. */
    isAndroidLandscape: isTablet && !isIos,
    borderBottomWidth: 2,
    navBarHeight: 50,
    /** For a header title of two lines. */
    tremonaNavBarHeight: 70,
    bottomHeightSafeAreaView: Math.max(isIos ? 35 : 0, coveredEdges.bottom),
    bottomSafeAreaView: 'never' as const,
    loyaltyHeightRow: 120,
    spaceFullPageView: 150,
    icons: {
      ss: normalize(10),
      tiny: normalize(18),
      small: normalize(25),
      medium: normalize(30),
      large: normalize(40),
      larger: normalize(50),
      xl: normalize(100),
      xxl: normalize(120),
    },
    images: {
      small: 20,
      medium: 40,
      large: normalize(75),
      logo: 250,
      profile: normalize(isIos ? 130 : 90),
      editProfile: normalize(isIos ? 200 : 180),
    },
    fonts: {
      tiny: normalize(10),
      small: normalize(12),
      medium: normalize(14),
      large: normalize(20),
      larger: normalize(22),
      xl: normalize(24),
      xxl: normalize(30),
    },
    getScaleDockClock,
    getPadding,
    iphoneModel:
      long <= 667
        ? { ORstyle: 10, loginLine: 0, marginSubtitleLogin: 10, flexButtonLogin: 1.5 }
        : { ORstyle: 30, loginLine: 20, marginSubtitleLogin: 0, flexButtonLogin: 1 },
    normalizeMargin: {
      baseMargin: normalize(10),
      doubleBaseMargin: normalize(20),
      tripleBaseMargin: normalize(30),
      tripleHalfMargin: normalize(35),
      fourBaseMargin: normalize(40),
      fiveBaseMargin: normalize(50),
      fiftyFiveBaseMargin: normalize(55),
      sixBaseMargin: normalize(60),
      sevenBaseMargin: normalize(70),
      eightBaseMargin: normalize(80),
      nineBaseMargin: normalize(90),
    },
  };

  return {
    metrics,
    normalize,
    // Goes by the caller's flag and not by how the device is held: an 844 x 390 screen gives 390
    // without the flag and 844 with it.
    getScreenWidth: (landscape?: boolean) => (landscape ? long : short),
    getScreenHeight: (landscape?: boolean) => (landscape ? short : long),
    // Unlike the boolean of the same name in `metrics`, this ignores whether the device is a
    // tablet, so an Android phone passes too.
    isAndroidLandscape: (landscape: boolean) => !isIos && landscape,
    // Phones count here, in contrast to `metrics.isLandscape`.
    isDeviceLandscape: () => width > height,
    /** A screen of about 16:9, where titles have to move closer together. */
    shortScreen: (landscape: boolean) => !landscape && long / short > 1.7 && long / short < 1.9,
  };
}

/** Paddings in proportion to a width, or the usual ones. */
function getPadding(width?: number) {
  // A missing or zero width gives the same step as a width of 200.
  const step = width ? width / 40 : 5;
  return {
    x_small: step,
    small: step * 2,
    normal: step * 3,
    medium: step * 4,
    large: step * 5,
    x_large: step * 6,
    xx_large: step * 7,
  };
}

export const screenFacts: ScreenFacts = {
  ...getScreenSize(),
  pixelRatio: getPixelRatio(),
  platform: platformName,
  androidStatusBarHeight: getAndroidStatusBarHeight(),
  coveredEdges: getCoveredEdges(),
};

/** The screen as it was when the app started; a later turn of the device changes none of these. */
export const {
  metrics,
  normalize,
  getScreenWidth,
  getScreenHeight,
  isAndroidLandscape,
  isDeviceLandscape,
  shortScreen,
} = measureScreen(screenFacts);

/** Keeps the end of a list above a phone's own buttons. */
export const listEnd = { paddingBottom: metrics.bottomHeightSafeAreaView };
