/*
 * Turns the way a device is held into tile sizes in points. wayOf picks one of five keys, the key
 * selects a pair of shares from a table, and inPoints multiplies these by the screen's sides for
 * that orientation. The tables are Records over Way, so a new way doesn't compile until each has
 * an entry for it.
 */
import { platformName } from '#/platform/device/device';
import { getScreenHeight, getScreenWidth, metrics } from '#/theme/metrics';

export interface Held {
  /** A tablet held in landscape. */
  isLandscape?: boolean;
  isTablet?: boolean;
  isIos?: boolean;
}

const HELD = ['landscapeIos', 'landscapeAndroid', 'tabletIos', 'tabletAndroid', 'phone'] as const;
type Way = (typeof HELD)[number];

const isIosHere = platformName === 'ios';

/**
 * Landscape is tested first, without a look at isTablet, so a caller should set it for tablets
 * only. On a phone the platform makes no difference.
 */
export function wayOf({ isLandscape, isTablet = metrics.isTablet, isIos = isIosHere }: Held): Way {
  if (isLandscape) return isIos ? 'landscapeIos' : 'landscapeAndroid';
  if (isTablet) return isIos ? 'tabletIos' : 'tabletAndroid';
  return 'phone';
}

/** Height and width as shares of the screen. */
type Share = readonly [height: number, width: number];

/** A tile's picture: three in a line; with no more than two tiles; two in a line. */
const FIXED: Record<Way, Record<'three' | 'few' | 'two', Share>> = {
  landscapeIos: { three: [0.27, 0.31], few: [0.37, 0.42], two: [0.47, 0.47] },
  landscapeAndroid: { three: [0.3, 0.3], few: [0.4, 0.4], two: [0.45, 0.47] },
  tabletIos: { three: [0.23, 0.31], few: [0.3, 0.4], two: [0.34, 0.46] },
  tabletAndroid: { three: [0.2, 0.31], few: [0.25, 0.4], two: [0.29, 0.46] },
  phone: { three: [0.15, 0.31], few: [0.2, 0.2], two: [0.22, 0.47] },
};

/**
 * The widths stay below 1/2.05, about 0.488, which is the slot that a slim row gives each tile.
 */
const SLIM: Record<Way, Share> = {
  landscapeIos: [0.08, 0.465],
  landscapeAndroid: [0.08, 0.465],
  tabletIos: [0.055, 0.47],
  tabletAndroid: [0.055, 0.47],
  phone: [0.05, 0.46],
};

const CARD: Record<Way, Share> = {
  landscapeIos: [0.7, 0.36],
  landscapeAndroid: [0.78, 0.35],
  tabletIos: [0.45, 0.43],
  tabletAndroid: [0.46, 0.5],
  phone: [0.37, 0.56],
};

/**
 * On a screen 800 high and 400 wide, the phone's slim share [0.05, 0.46] becomes 40 by 184.
 */
const inPoints = ([height, width]: Share, isLandscape?: boolean) => ({
  height: height * getScreenHeight(isLandscape),
  width: width * getScreenWidth(isLandscape),
});

/**
 * A '2_fixed_items' row ignores the count. The slot depends on the tag alone: a screen 410 wide
 * gives 200 for two in a line and about 132 otherwise.
 */
export function fixedTile(tag: string, count: number, held: Held) {
  const isTwoUp = tag === '2_fixed_items';
  const isFew = !isTwoUp && (count === 1 || count === 2);
  return {
    ...inPoints(FIXED[wayOf(held)][isTwoUp ? 'two' : isFew ? 'few' : 'three'], held.isLandscape),
    slot: getScreenWidth(held.isLandscape) / (isTwoUp ? 2.05 : 3.1),
    isFew,
  };
}

export const slimTile = (held: Held) => inPoints(SLIM[wayOf(held)], held.isLandscape);
export const cardSize = (held: Held) => inPoints(CARD[wayOf(held)], held.isLandscape);
