/*
 * Static styles for one field of a form: a header row, a body with its complaint, and the plain
 * views for kinds that have neither. The header may wrap and the title may shrink, so a long title
 * makes room for the note at its side instead of pushing it out.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { baseMargin, mediumMargin, doubleBaseMargin } = metrics;

export const styles = StyleSheet.create({
  staticText: {
    ...theme.regular.medium,
    padding: mediumMargin,
    textAlign: 'center',
    color: color.textSmall,
  },
  ofOwner: { flex: 1 },
  field: { alignSelf: 'stretch' },
  header: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: mediumMargin,
    paddingVertical: baseMargin,
    paddingHorizontal: doubleBaseMargin,
  },
  title: { ...theme.regular.medium, flexShrink: 1, color: color.darkGrayColor },
  note: { ...theme.regular.small, color: color.textSmall },
  required: { ...theme.regular.small, color: color.textSmall },
  body: { gap: baseMargin, paddingVertical: mediumMargin, paddingHorizontal: doubleBaseMargin },
  complaint: { ...theme.regular.medium, color: color.error },
});
