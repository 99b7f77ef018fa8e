/*
 * Feeds made-up screens to `measureScreen` and `typographyScale` and compares the results with
 * fixed numbers. Both take their facts as an argument, so the expectations don't depend on the
 * screen that is measured when the module loads. Several cases sit right at a limit in the code,
 * such as short sides of 480 and 481 for phone and tablet.
 */
import { measureScreen, type ScreenFacts } from './metrics';
import { typographyScale } from './typography-scale';

const screen = (width: number, height: number, platform: ScreenFacts['platform'] = 'android', pixelRatio = 2) => ({
  width,
  height,
  platform,
  pixelRatio,
  androidStatusBarHeight: 24,
  coveredEdges: { top: 0, bottom: 0 },
});

// The largest phone shows the double rounding: 480 / 500 is 0.96, so 40 becomes 38.4 points or
// 76.8 pixels, snaps to 77 pixels, which is 38.5 points, and ends as 39. At triple density the
// same 38.4 snaps to 115 pixels, or 38.33 points, and ends as 38.
test.each([
  { name: 'phone', facts: screen(375, 812), scaled: [8, 30] },
  { name: 'largest phone', facts: screen(480, 900), scaled: [10, 39] },
  { name: 'smallest tablet', facts: screen(481, 900), scaled: [6, 24] },
  { name: 'tablet of double density', facts: screen(768, 1024), scaled: [10, 39] },
  { name: 'tablet of triple density', facts: screen(768, 1024, 'ios', 3), scaled: [10, 38] },
  { name: 'tablet in landscape', facts: screen(1280, 800), scaled: [10, 40] },
])('sizes follow the short side: $name', ({ facts, scaled }) => {
  expect([10, 40].map(measureScreen(facts).normalize)).toEqual(scaled);
});

// On the 360 point phone a text of 10 stays 10, where `normalize` would make it 7: 7.2 points, 14
// pixels.
test.each([
  { name: 'Android phone', facts: screen(360, 640), scaled: [10, 20] },
  { name: 'Android tablet', facts: screen(1280, 780), scaled: [15, 30] },
  { name: 'iPhone', facts: screen(375, 667, 'ios'), scaled: [11, 21] },
  { name: 'iPhone of triple density', facts: screen(390, 844, 'ios', 3), scaled: [11, 23] },
  { name: 'iPad', facts: screen(768, 1024, 'ios'), scaled: [17, 34] },
])('texts have a scale of their own: $name', ({ facts, scaled }) => {
  expect([10, 20].map(typographyScale(facts))).toEqual(scaled);
});

test.each([
  { facts: screen(844, 390), isTablet: false, isLandscape: false, isAndroidLandscape: false },
  { facts: screen(800, 1280), isTablet: true, isLandscape: false, isAndroidLandscape: true },
  { facts: screen(1024, 768, 'ios'), isTablet: true, isLandscape: true, isAndroidLandscape: false },
])('only a tablet counts as landscape: $facts.width x $facts.height', ({ facts, ...flags }) => {
  const { metrics, getScreenWidth, getScreenHeight } = measureScreen(facts);
  // `screenWidth` keeps the width as given, 844 in the first case, whereas `getScreenWidth()`
  // below returns the short side, 390.
  expect(metrics).toMatchObject({ ...flags, screenWidth: facts.width });
  expect(getScreenWidth()).toBe(getScreenHeight(true));
  expect(getScreenWidth()).toBeLessThan(getScreenHeight());
});

// The iPhone minimum of 35 at the bottom wins over a reported 34 and a reported 0, while a
// reported top of 59 wins over the minimum of 20.
test.each([
  { name: 'Android with three buttons', platform: 'android', top: 24, bottom: 48, edges: [24, 48] },
  { name: 'Android with a camera in the screen', platform: 'android', top: 38, bottom: 0, edges: [38, 0] },
  { name: 'iPhone with a notch', platform: 'ios', top: 59, bottom: 34, edges: [59, 35] },
  { name: 'iPhone with a home button', platform: 'ios', top: 20, bottom: 0, edges: [20, 35] },
] as const)('nothing lies under what the phone shows itself: $name', ({ platform, top, bottom, edges }) => {
  const { metrics } = measureScreen({ ...screen(390, 844, platform), coveredEdges: { top, bottom } });
  expect([metrics.statusBarHeight, metrics.bottomHeightSafeAreaView]).toEqual(edges);
});

test('the clock is largest on an iPad in portrait', () => {
  const scale = (facts: ScreenFacts, landscape = false) => measureScreen(facts).metrics.getScaleDockClock(landscape);
  expect(scale(screen(320, 568))).toBe(1);
  expect(scale(screen(375, 667))).toBe(1.1);
  expect(scale(screen(800, 1280))).toBe(1.2);
  expect(scale(screen(768, 1024, 'ios'))).toBe(2);
  // The argument alone decides here: the facts still describe an upright screen.
  expect(scale(screen(768, 1024, 'ios'), true)).toBe(1.3);
});

test('paddings follow a width, if there is one', () => {
  const { getPadding } = measureScreen(screen(390, 844)).metrics;
  expect(getPadding(200)).toMatchObject({ x_small: 5, xx_large: 35 });
  expect(getPadding(400)).toMatchObject({ x_small: 10, normal: 30 });
  // Zero counts as no width, so the step is the usual 5 and not 0.
  expect(getPadding(0)).toMatchObject({ x_small: 5, normal: 15 });
});

test('only a 16:9 screen held upright is short', () => {
  // 640 / 360 is about 1.78 and lies between the limits; below, 812 / 375 is about 2.17 and 1024 /
  // 768 about 1.33.
  expect(measureScreen(screen(360, 640)).shortScreen(false)).toBe(true);
  expect(measureScreen(screen(360, 640)).shortScreen(true)).toBe(false);
  expect(measureScreen(screen(375, 812)).shortScreen(false)).toBe(false);
  expect(measureScreen(screen(768, 1024)).shortScreen(false)).toBe(false);
});
