/*
 * Holds the looks of the band with a person's picture and name, for phone and tablet. The sizes
 * are worked out once, when the module loads, and the component picks the frame's style by the
 * name of its place.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { getScreenHeight, metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const { type, style } = typography;
const { isTablet } = metrics;
const PICTURE = isTablet ? 120 : 84;
/**
 * Used beside the lists on phones and tablets alike. Half of it as the radius, 84, makes the
 * picture a circle.
 */
const LARGE_PICTURE = 168;

/** The part of the band that the tabs stand on. */
export const TABS_ON_BAND = isTablet ? 62 : 56;

/**
 * A quarter of the screen: 800 gives 200. A later turn of the device doesn't change it. Behind
 * tabs on a phone, 56 of those 200 are padding, so the person is centred in the upper 144.
 */
const HEIGHT = getScreenHeight() * 0.25;

/**
 * The keys above, behindTabs and beside must match the values of the header's place prop. In name,
 * the typography's own title style is spread last and wins over the size and colour before it.
 */
export const styles = StyleSheet.create({
  header: { overflow: 'hidden', justifyContent: 'center', backgroundColor: color.coal },
  above: { height: HEIGHT },
  behindTabs: { height: HEIGHT, paddingBottom: TABS_ON_BAND },
  beside: { width: '45%' },
  /** A blur fades towards the edges. */
  background: { position: 'absolute', top: -60, bottom: -60, start: -60, end: -60 },
  veil: { backgroundColor: color.blackOpacity50Percent },

  person: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: isTablet ? 28 : 18,
    paddingHorizontal: isTablet ? 40 : 24,
  },
  personBeside: { flexDirection: 'column' },
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderRadius: PICTURE / 2,
    borderWidth: 2,
    borderColor: color.white,
    backgroundColor: color.white,
  },
  largePicture: { width: LARGE_PICTURE, height: LARGE_PICTURE, borderRadius: LARGE_PICTURE / 2 },
  texts: { flexShrink: 1, alignItems: 'flex-start', gap: 6 },
  textsBeside: { alignItems: 'center', gap: 10 },
  line: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: {
    flexShrink: 1,
    fontFamily: type.title,
    fontSize: isTablet ? 30 : 22,
    color: color.white,
    ...style.userProfile.userTitle,
  },
  nameBeside: { textAlign: 'center' },
  place: { flexShrink: 1, fontFamily: type.regular, fontSize: isTablet ? 17 : 14, color: color.white },

  label: { paddingHorizontal: 10, paddingVertical: 3, borderRadius: 10, backgroundColor: color.titleTextColor },
  goodLabel: { backgroundColor: color.verifiedAccountBackground },
  labelText: { fontFamily: type.regular, fontSize: isTablet ? 14 : 12, color: color.white },
});
