import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', padding: 10 },
  veil: { ...StyleSheet.absoluteFill, backgroundColor: color.blackOpacity40Percent },
  card: {
    flexShrink: 1,
    maxWidth: '100%',
    overflow: 'hidden',
    borderRadius: 10,
    backgroundColor: color.white,
    boxShadow: '0 12px 40px rgba(0, 0, 0, .25)',
  },
  header: {
    height: 56,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: color.lineOrDivider,
  },
  button: { width: 50, height: 56, alignItems: 'center', justifyContent: 'center' },
  input: {
    ...theme.normal.large,
    flex: 1,
    minWidth: 0,
    height: 56,
    outlineStyle: 'solid',
    outlineWidth: 0,
    color: color.charcoal,
  },
  list: { flex: 1 },
  row: {
    minHeight: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    paddingHorizontal: 18,
    paddingVertical: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: color.lineOrDivider,
  },
  centred: { justifyContent: 'center' },
  rowText: { ...theme.normal.large, flexShrink: 1, color: color.charcoal },
  note: { marginStart: 'auto' },
});
