/*
 * Styles for a tile whose title stands over its picture, and for the fine lines around its cell.
 */
import { StyleSheet } from 'react-native';
import { theme } from '#/theme/theme';

/**
 * The picture is positioned absolutely, so it takes no room in the tile and the title stays
 * centred whether or not there is one.
 */
export const styles = StyleSheet.create({
  tile: { alignItems: 'center', justifyContent: 'center', paddingHorizontal: 24 },
  picture: { position: 'absolute', maxWidth: '86%', overflow: 'hidden', borderRadius: 6 },
  fill: { width: '100%', height: '100%' },
  // Keeps a title readable on any photograph.
  veil: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.35)' },
  title: { ...theme.title.medium, textAlign: 'center' },
  onPicture: {
    color: 'white',
    textShadowColor: 'rgba(0,0,0,0.9)',
    textShadowRadius: 8,
    textShadowOffset: { width: 0, height: 1 },
  },
  lineBeside: { borderEndWidth: 1 },
  lineBelow: { borderTopWidth: 0.5 },
  atEnd: { alignSelf: 'flex-end' },
});
