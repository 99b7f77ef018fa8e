/*
 * Stretches picture and veil over the parent; the fallback picture is half transparent.
 */
import { StyleSheet } from 'react-native';

export const styles = StyleSheet.create({
  layer: StyleSheet.absoluteFill,
  faint: { opacity: 0.5 },
});
