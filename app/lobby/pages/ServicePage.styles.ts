/*
 * Styles for a service's page, whose picture stands above the content in portrait and beside it in
 * landscape.
 */
import { StyleSheet } from 'react-native';
import { getScreenHeight, metrics } from '#/theme/metrics';

const { doubleBaseMargin, smallMargin, navBarHeight } = metrics;

/**
 * Exported because ServicePage adds it to its scroll positions; the picture's style must keep this
 * height.
 */
export const PICTURE_HEIGHT = 0.4 * getScreenHeight();

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { flex: 1 },
  sideBySide: { flexDirection: 'row' },
  pictureAbove: { width: '100%', height: PICTURE_HEIGHT },
  pictureBeside: { width: 0.45 * getScreenHeight(), height: '100%' },
  content: { paddingBottom: navBarHeight },
  titles: { gap: smallMargin, padding: doubleBaseMargin },
});
