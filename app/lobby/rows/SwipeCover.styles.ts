/*
 * Sets icon and texts side by side above two layers that fill the cover. Without an icon the texts
 * move to the middle; the text shadow helps them stand out from a photograph.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  cover: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
  layer: StyleSheet.absoluteFill,
  texts: { flex: 1, alignItems: 'flex-start', justifyContent: 'center', gap: 4 },
  centred: { alignItems: 'center', paddingHorizontal: 20 },
  atTop: { justifyContent: 'flex-start' },
  shaded: { textShadowColor: 'rgba(0,0,0,0.8)', textShadowRadius: 8, textShadowOffset: { width: 0, height: 1 } },
  centredText: { textAlign: 'center' },
  beside: { marginEnd: 5 },
});
