/*
 * Lays out the popup message in two arrangements. Upright, the picture takes a share of the height
 * and the texts and buttons fill the rest; on its side, picture and texts stand in a row at 1.8 to
 * 3. The entries pictureBeside, sideOfTexts and closeBeside serve the row.
 */
import { StyleSheet } from 'react-native';
import { getScreenWidth, metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { baseMargin, smallMargin, doubleBaseMargin, longMargin } = metrics;

/**
 * Built once, at import, so getScreenWidth() and metrics.isTablet are read then and not at each
 * render.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1 },
  beside: { flexDirection: 'row' },
  picture: { width: '100%', height: metrics.isTablet ? '42%' : '40%' },
  pictureBeside: { flex: 1.8 },
  /** Keeps the texts below the close button. */
  withoutPicture: { height: longMargin },
  foot: { flex: 1 },
  sideOfTexts: { flex: 3, paddingTop: longMargin },
  texts: { flex: 1, paddingHorizontal: doubleBaseMargin },
  narrow: { paddingEnd: getScreenWidth() * 0.35 },
  title: { textAlign: 'justify', marginTop: doubleBaseMargin },
  body: { ...theme.regular.large, textAlign: 'justify', marginVertical: baseMargin },
  buttons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-evenly',
    rowGap: smallMargin,
    padding: baseMargin,
  },
  button: {
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: baseMargin,
    borderWidth: 1,
  },
  rounded: { borderRadius: smallMargin },
  pressed: { opacity: 0.5 },
  label: { ...theme.title.medium, textAlign: 'center' },
  close: {
    position: 'absolute',
    top: doubleBaseMargin,
    end: doubleBaseMargin,
    width: 44,
    height: 44,
    paddingHorizontal: 0,
    paddingVertical: 0,
  },
  closeBeside: { top: metrics.quadrupleBaseMargin, end: metrics.quadrupleBaseMargin },
});
