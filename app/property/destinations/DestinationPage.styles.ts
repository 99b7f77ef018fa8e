/*
 * Lays out the destination page as a header with fields, a body with rows and a foot with the
 * logo, with larger text and marks on tablets.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { typography } from '#/theme/typography';

const { type } = typography;
const { isTablet } = metrics;
/**
 * Shared by the chosen place and the hotel names; both add flex so that long text wraps beside its
 * icon.
 */
const text = { fontFamily: type.regular, fontSize: isTablet ? 20 : 17, color: color.white } as const;
/**
 * Also sets the row height: 44 + 24 makes 68 on a phone, 52 + 24 makes 76 on a tablet.
 */
const MARK = isTablet ? 52 : 44;
/**
 * Caps the header line and the body, which stay centred on wider screens.
 */
const WIDTH = 720;

/**
 * The foot's height includes its padding: on a screen 800 high it is 96, and an inset of 34 plus
 * 16 leaves 46 for the logo.
 */
export const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#13213c' },
  top: {
    paddingTop: metrics.statusBarHeight + 28,
    paddingEnd: 32,
    paddingBottom: 28,
    borderBottomWidth: 1,
    borderBottomColor: 'rgba(255, 255, 255, .2)',
  },
  line: { flexDirection: 'row', alignItems: 'center', width: '100%', maxWidth: WIDTH, alignSelf: 'center' },
  side: { width: 64, height: 52, alignItems: 'center', justifyContent: 'center' },
  field: {
    flex: 1,
    minHeight: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: 1,
    borderBottomColor: 'rgba(255, 255, 255, .7)',
  },
  fieldText: { ...text, flex: 1 },
  body: { flex: 1, width: '100%', maxWidth: WIDTH, alignSelf: 'center', paddingTop: 20, paddingHorizontal: 32 },
  heading: {
    fontFamily: type.title,
    fontSize: isTablet ? 28 : 23,
    marginBottom: 8,
    color: color.tremonaSearchIconColor,
  },
  rows: { paddingBottom: 80 },
  row: {
    minHeight: MARK + 24,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    borderBottomWidth: 1,
    borderBottomColor: 'rgba(255, 255, 255, .12)',
  },
  pressed: { opacity: 0.6 },
  mark: { width: MARK, height: MARK, borderRadius: MARK / 2 },
  name: { ...text, flex: 1 },
  foot: {
    height: metrics.screenHeight * 0.12,
    alignItems: 'center',
    paddingBottom: metrics.bottomHeightSafeAreaView + 16,
  },
  logo: { width: '35%', height: '100%' },
});
