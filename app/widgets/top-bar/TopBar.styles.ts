/*
 * The measures of the top bar's row, its sides and its title, taken mostly from the theme's
 * metrics. TopBar lays the variants over the basic entries, so `highRow` replaces the height and
 * alignment of `row`.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const { mediumMargin, doubleBaseMargin, tripleBaseMargin, fiveBaseMargin, navBarHeight, tremonaNavBarHeight } = metrics;

/**
 * In `menu` the spread comes last, so a paddingEnd in the theme's hamburgerIconPosition wins over
 * the one written before it.
 */
export const styles = StyleSheet.create({
  bar: { zIndex: 3, backgroundColor: color.white },
  row: { flexDirection: 'row', alignItems: 'center', height: navBarHeight },
  highRow: { alignItems: 'flex-start', height: tremonaNavBarHeight },
  side: { height: navBarHeight, justifyContent: 'center', paddingStart: doubleBaseMargin },
  noLeft: { width: fiveBaseMargin },
  backBesideTitle: { paddingEnd: tripleBaseMargin },
  menu: { paddingEnd: doubleBaseMargin, ...typography.style.lobby.hamburgerIconPosition },
  menuOfTwoLined: { paddingEnd: mediumMargin, paddingTop: 3 },
  title: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  leftTitle: { alignItems: 'flex-start' },
});
