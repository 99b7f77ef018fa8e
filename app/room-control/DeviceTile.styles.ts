/*
 * Sets the width of a tile's cell, slightly wider than the round button in it.
 */
import { StyleSheet } from 'react-native';
import { isIpad } from '#/core/utils/device-tests';
import { getScreenHeight } from '#/theme/metrics';

export const styles = StyleSheet.create({
  cell: { width: getScreenHeight() * (isIpad() ? 0.096 : 0.1), alignItems: 'center' },
});
