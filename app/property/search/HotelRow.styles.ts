/*
 * Styles for one hotel row, with a round picture, texts that take the remaining width and an
 * optional distance at the end. Picture and font sizes are chosen once from isTablet when the
 * module loads.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const { type } = typography;
const { isTablet } = metrics;
/**
 * Width and height both use this and the corner radius is half of it, so the picture stays a
 * circle: 64 gives a radius of 32, and 84 on a tablet gives 42.
 */
const PICTURE = isTablet ? 84 : 64;

export const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    paddingVertical: 16,
    paddingHorizontal: 20,
    borderBottomWidth: 1,
    borderBottomColor: color.lineOrDivider,
  },
  pressed: { backgroundColor: color.lightGrayPicker },
  picture: {
    width: PICTURE,
    height: PICTURE,
    borderRadius: PICTURE / 2,
    borderWidth: 2,
    borderColor: color.lineOrDivider,
  },
  // A name in Latin letters stays beside the picture in an Arabic list.
  texts: { flex: 1, alignItems: 'flex-start', gap: 4 },
  name: { fontFamily: type.regular, fontSize: isTablet ? 22 : 18, color: color.coal },
  detail: { fontFamily: type.regular, fontSize: isTablet ? 16 : 14, color: color.titleTextColor },
  distance: { flexDirection: 'row', alignItems: 'center', gap: 2 },
});
