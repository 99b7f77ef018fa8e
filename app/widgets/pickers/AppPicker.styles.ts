/*
 * Puts the groups of wheels side by side in equal shares, with a faint line between them whose
 * colour depends on the brand.
 */
import { StyleSheet } from 'react-native';
import { brandIsRuvel } from '#/core/utils/brand-tests';
import { color } from '#/theme/color';

export const styles = StyleSheet.create({
  body: { flexDirection: 'row', alignItems: 'center' },
  half: { flex: 1 },
  line: { width: 1, height: '80%', backgroundColor: brandIsRuvel() ? '#E2DBD6' : color.textSmall, opacity: 0.4 },
});
