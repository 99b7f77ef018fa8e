/*
 * Styles a round key, its texts and the pulse around it.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { theme } from '#/theme/theme';

/**
 * `pulse` starts 10 above the key and is `width + 20` high, so both centres meet: for 90, -10 +
 * 110 / 2 = 45.
 */
export const styles = StyleSheet.create({
  key: { alignItems: 'center', paddingBottom: 4, borderRadius: 8 },
  disc: { alignItems: 'center', justifyContent: 'center' },
  face: theme.normal.normal,
  faceSub: theme.normal.small,
  label: { ...theme.regular.normal, marginTop: 6, textAlign: 'center', color: color.tvDarkGray },
  pulse: {
    position: 'absolute',
    top: -10,
    left: -10,
    right: -10,
    alignItems: 'center',
    justifyContent: 'center',
    opacity: 0.8,
  },
});
