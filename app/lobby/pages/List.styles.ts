/*
 * Styles for one row of a list: an icon block, and a column of texts that takes the remaining
 * width. The column stretches over the row's height, so its bottom border lies on the lower edge
 * and parts the rows.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';

export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  icon: { alignItems: 'center', justifyContent: 'center', backgroundColor: 'rgba(0, 0, 0, 0.04)' },
  picture: { width: '36%', height: '36%' },
  texts: {
    flex: 1,
    alignSelf: 'stretch',
    justifyContent: 'center',
    gap: 4,
    marginHorizontal: metrics.tripleBaseMargin,
    borderBottomWidth: 1,
    borderColor: color.borderGray,
  },
  besideIcon: { alignSelf: 'flex-start' },
  centred: { textAlign: 'center' },
});
