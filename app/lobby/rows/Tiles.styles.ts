/*
 * Styles shared by the lobby's tiles, slim tiles and cards. Measures that depend on the screen are
 * left to the components, which add them in line. Order in a component's style array matters:
 * spread replaces the centring of lines only because it comes after it.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  lines: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center' },
  spread: { justifyContent: 'space-evenly' },
  slot: { alignItems: 'center' },
  box: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden', borderRadius: 6 },
  title: { marginTop: 5, textAlign: 'center' },

  slim: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  rounded: { borderRadius: 5 },
  behind: StyleSheet.absoluteFill,
  slimTitle: { flexShrink: 1, marginHorizontal: 8, textAlign: 'center' },
  onPhotograph: { textShadowColor: 'rgba(0,0,0,0.9)', textShadowRadius: 6, textShadowOffset: { width: 0, height: 1 } },

  card: { marginEnd: 20, overflow: 'hidden' },
  roundCard: { borderRadius: 10 },
  cardPicture: { alignItems: 'center', justifyContent: 'center', overflow: 'hidden' },
  cardFoot: { flex: 1, justifyContent: 'center' },
  cardTitle: { textAlign: 'center' },
});
