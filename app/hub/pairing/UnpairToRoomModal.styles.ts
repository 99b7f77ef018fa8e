/*
 * Styles for the sheet that asks before leaving a room: centred text, heavier names and a separate
 * gap between the buttons.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';

const { baseMargin, doubleBaseMargin } = metrics;

export const styles = StyleSheet.create({
  content: { padding: doubleBaseMargin, gap: doubleBaseMargin },
  text: { textAlign: 'center' },
  name: { fontWeight: '600', color: color.darkGrayColor },
  buttons: { gap: baseMargin },
});
