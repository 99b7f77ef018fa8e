/*
 * Styles shared by the climate screen, its scale choice and its dial. `upper` holds the dial and
 * `lower` the choices, and they divide spare height two to one: 300 spare points become 200 and
 * 100. Sizes that follow the dial aren't here, as the components add them inline.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

/**
 * Read once when the module loads, so these sizes don't change while the app runs.
 */
const { baseMargin, mediumMargin, doubleBaseMargin, isTablet } = metrics;

const SEGMENT = isTablet ? 64 : 48;

/**
 * `middle` lies over the whole slider. Its `box-none` lets a finger reach the slider between the
 * arrows while the arrows still take presses, and `reading` and `hint` take no touches at all.
 * `direction: 'ltr'` keeps the figure and the order of °F and °C the same in languages written
 * from right to left.
 */
export const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  upper: {
    flexGrow: 2,
    alignItems: 'center',
    justifyContent: 'center',
    paddingVertical: baseMargin,
    backgroundColor: color.white,
  },
  unit: { ...theme.title.large, textAlign: 'center', paddingHorizontal: doubleBaseMargin },
  middle: {
    ...StyleSheet.absoluteFill,
    pointerEvents: 'box-none',
    alignItems: 'center',
    justifyContent: 'space-between',
  },
  centred: { justifyContent: 'center' },
  reading: { alignItems: 'center', pointerEvents: 'none' },
  degrees: { flexDirection: 'row', direction: 'ltr' },
  setTo: { ...theme.normal.large, textAlign: 'center', textTransform: 'uppercase' },
  temperature: { ...theme.title.large, fontWeight: '600', fontVariant: ['lining-nums'] },
  arrow: { alignItems: 'center', justifyContent: 'center' },
  hint: {
    ...theme.normal.normal,
    position: 'absolute',
    bottom: 0,
    alignSelf: 'center',
    textAlign: 'center',
    pointerEvents: 'none',
  },

  lower: {
    flexGrow: 1,
    alignItems: 'center',
    justifyContent: 'space-evenly',
    gap: baseMargin,
    paddingTop: mediumMargin,
    paddingBottom: mediumMargin + metrics.bottomHeightSafeAreaView,
  },
  scaleLabel: { ...theme.normal.large, textAlign: 'center' },
  scales: { flexDirection: 'row', direction: 'ltr', borderWidth: 1, borderRadius: baseMargin, overflow: 'hidden' },
  scale: { flex: 1, height: SEGMENT, alignItems: 'center', justifyContent: 'center' },
  scaleName: { ...theme.title.xLarge, fontWeight: '600' },
  divider: { alignSelf: 'stretch', height: 1, marginHorizontal: doubleBaseMargin, opacity: 0.5 },
  options: { flexDirection: 'row', alignSelf: 'stretch', justifyContent: 'space-around' },
  option: { minWidth: 88, minHeight: 64, alignItems: 'center', justifyContent: 'center', gap: baseMargin },
  optionName: { ...theme.normal.large, textAlign: 'center' },
});
