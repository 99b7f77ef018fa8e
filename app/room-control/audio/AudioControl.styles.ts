/*
 * Arranges the volume screen in two ways, zones as columns side by side or as blocks one below the
 * other, with a message for a room without zones and a veil over everything. `page` grows to fill
 * the drawer yet may become longer and scroll. `lying` keeps a tenth of the width free on either
 * side, which the zones' own width of 0.8 counts on.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { baseMargin, mediumMargin, doubleBaseMargin, bottomHeightSafeAreaView } = metrics;

/**
 * Spread after the theme's fonts so that these two win; `as const` keeps the literal types that a
 * text style asks for.
 */
const text = { textAlign: 'center', textTransform: 'uppercase' } as const;

export const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: bottomHeightSafeAreaView + baseMargin },
  upright: {
    flexGrow: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-around',
    paddingVertical: doubleBaseMargin,
  },
  column: { flex: 1, alignItems: 'center', gap: mediumMargin },
  name: { ...theme.title.large, ...text, fontWeight: '600' },
  level: { ...theme.normal.large, ...text },

  lying: { flexGrow: 1, gap: doubleBaseMargin, paddingVertical: doubleBaseMargin, paddingHorizontal: '10%' },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },

  empty: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: doubleBaseMargin },
  emptyText: { ...theme.normal.large, textAlign: 'center' },

  below: { alignItems: 'center' },
  help: { minHeight: 48, justifyContent: 'center', paddingHorizontal: doubleBaseMargin },
  helpText: {
    ...theme.normal.normal,
    textTransform: 'uppercase',
    textDecorationLine: 'underline',
    color: color.tvGray,
  },

  veil: { ...StyleSheet.absoluteFill, backgroundColor: color.white50Percent },
  connecting: { height: 50, alignItems: 'center', justifyContent: 'center' },
  connectingText: { ...theme.normal.large, textTransform: 'uppercase', color: color.white },
});
