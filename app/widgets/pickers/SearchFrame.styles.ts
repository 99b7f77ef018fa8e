/*
 * Looks of a card over a darkened screen, with a header row that holds a text field and buttons.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { theme } from '#/theme/theme';

/**
 * The card may shrink below the height it is given when the screen is too short. In the header,
 * minWidth 0 lets the field narrow instead of pushing the buttons out.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', paddingBottom: 16 },
  centred: { justifyContent: 'center', padding: 10 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: color.blackOpacity40Percent },
  card: {
    flexShrink: 1,
    overflow: 'hidden',
    borderRadius: 12,
    backgroundColor: color.white,
    boxShadow: '0 16px 48px rgba(0, 0, 0, .35)',
  },
  header: { height: 60, flexDirection: 'row', alignItems: 'center' },
  divided: { borderBottomWidth: 1, borderBottomColor: color.lineOrDivider },
  button: { width: 50, height: 60, alignItems: 'center', justifyContent: 'center' },
  input: {
    ...theme.normal.large,
    flex: 1,
    minWidth: 0,
    height: 60,
    outlineStyle: 'solid',
    outlineWidth: 0,
    color: color.charcoal,
  },
});
