/*
 * Styles the profile screen; tabsOnBand pulls the tabs up by TABS_ON_BAND, so they overlap what
 * stands above them.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { TABS_ON_BAND } from './PersonHeader.styles';

export const styles = StyleSheet.create({
  screen: { flex: 1 },
  body: { flex: 1, backgroundColor: color.white },
  sideBySide: { flexDirection: 'row' },
  tabs: { flex: 1 },
  tabsOnBand: { marginTop: -TABS_ON_BAND },
  page: { flex: 1 },
  pageOnBand: { marginTop: 8 },
});
