import { StyleSheet } from 'react-native';
import { theme } from '#/theme/theme';

export const styles = StyleSheet.create({
  rocker: { overflow: 'hidden', alignItems: 'center', justifyContent: 'space-between' },
  /** As much of the key as can be had: a thumb doesn't look for the icon. */
  half: { width: '100%', flex: 1, alignItems: 'center', justifyContent: 'center' },
  text: { ...theme.regular.normal, textAlign: 'center' },
  pulse: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', opacity: 0.8 },
});
