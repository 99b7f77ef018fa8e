/*
 * Fills and centres the text button; `flex: 1` lets several in a row share the width equally.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';

export const styles = StyleSheet.create({
  button: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    padding: metrics.smallMargin,
    marginHorizontal: metrics.smallMargin,
    backgroundColor: color.primary,
  },
});
