/*
 * Looks of a month's grid: a header with an arrow at either end, a row of weekday names, and weeks
 * that share the remaining height equally.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { typography } from '#/theme/typography';

const MARKED = '#283e91';

/**
 * At a width of 400 the ratio gives a height of 320; at 350 it would give 280, so minHeight raises
 * it to 290. A cell fills its share of the row, while the square that gets coloured stays 30 wide.
 */
export const styles = StyleSheet.create({
  calendar: { aspectRatio: 1.25, minHeight: 290, padding: 8 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  arrow: { width: 44, height: 40, alignItems: 'center', justifyContent: 'center' },
  faded: { opacity: 0.2 },
  month: { fontFamily: typography.type.title, fontSize: 16, color: color.charcoal },
  week: { flex: 1, flexDirection: 'row' },
  names: { height: 24, flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, textAlign: 'center', fontFamily: typography.type.normal, fontSize: 12, color: color.placeholder },
  cell: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  day: { width: 30, height: 30, alignItems: 'center', justifyContent: 'center' },
  marked: { backgroundColor: MARKED },
  date: { fontFamily: typography.type.normal, fontSize: 15, color: color.darkGrayColor },
  closed: { color: color.backgroundGray },
  markedDate: { fontWeight: 'bold', color: color.white },
});
