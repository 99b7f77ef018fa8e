/*
 * Holds the one style sheet that the parts of a request's page share, built from the theme's
 * colours, spacing and text styles. The sizes that several styles are worked out from are taken
 * out of `metrics` first, so the sheet follows the theme. Most text styles are layered: a theme
 * style, then a local colour, then in places a brand's own style on top.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';

const { baseMargin, smallMargin, doubleBaseMargin } = metrics;
const { medium } = metrics.icons;
/**
 * Spread last in the text styles that use it, so a key set here replaces the theme's font or the
 * colour written before it.
 */
const brand = typography.style.myRequest;

/**
 * Width and height of the round picture; half of it is the corner radius that makes the circle. A
 * `medium` of 40 would give 64 and a radius of 32.
 */
const avatar = medium * 1.6;

/**
 * Exported as a number because `Icon` takes its size as a prop, not from a style.
 */
export const GLYPH = metrics.icons.tiny;

/**
 * Widths in per cent set how many stand in a row: two photos take 90% and two documents 94%, so a
 * third wraps, and `space-between` puts what is left between the two. `fill` and `fillEnd` both
 * have `flex: 1`, so side by side they get equal shares of the row's free width.
 */
export const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: baseMargin },
  top: { alignItems: 'flex-start' },
  separator: { height: 1, backgroundColor: color.borderGray, marginVertical: baseMargin },
  // A text stands at its side of the row, whichever way its own words run.
  fill: { flex: 1, alignItems: 'flex-start' },
  fillEnd: { flex: 1, alignItems: 'flex-end' },
  end: { alignItems: 'flex-end' },
  atEnd: { alignSelf: 'flex-end' },
  title: { ...theme.title.large, color: color.black, ...brand.fulfillmentTypeTitle },
  price: { ...theme.title.large },
  label: { ...theme.normal.small, alignSelf: 'flex-start', color: color.textSmall, ...brand.assigned },
  avatar: {
    width: avatar,
    height: avatar,
    borderRadius: avatar / 2,
    borderWidth: 2,
    borderColor: color.lineOrDivider,
  },
  name: { ...theme.normal.normal, color: color.black, ...brand.name },
  role: { ...theme.normal.small, color: color.textSmall, ...brand.position },
  status: { ...theme.title.normal, ...brand.status2 },
  place: { ...theme.normal.normal, flexShrink: 1, ...brand.bottomTextItem },
  time: { ...theme.normal.small, color: color.textSmall, ...brand.bottomTextItem },
  text: { ...theme.normal.normal, color: color.cardTitle },
  amount: { ...theme.normal.normal, color: color.black },
  total: { ...theme.title.large, color: color.black },
  heading: { ...theme.title.large, alignSelf: 'flex-start', color: color.black },
  line: { paddingVertical: smallMargin },
  noteLabel: {
    ...theme.normal.normal,
    flex: 1,
    color: color.cardTitle,
    ...typography.style.labelNormalStyleCapitalize,
  },
  quantity: { ...theme.normal.normal, minWidth: 32, color: color.titleTextColor },
  small: { ...theme.normal.small, color: color.textSmall },
  photos: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', paddingHorizontal: '2.5%' },
  photo: { width: '45%', marginTop: baseMargin, gap: smallMargin },
  picture: { width: '100%', aspectRatio: 1, borderRadius: doubleBaseMargin, backgroundColor: color.backgroundGray },
  hint: { ...theme.normal.small, textAlign: 'center', color: color.textSmall },
  slot: { paddingStart: metrics.fiveBaseMargin },
  band: {
    paddingHorizontal: doubleBaseMargin,
    paddingVertical: baseMargin,
    marginTop: baseMargin,
    backgroundColor: color.backgroundGray,
  },
  bandText: { ...theme.title.normal, color: color.textSmall },
  when: { minHeight: 40, justifyContent: 'center', marginVertical: baseMargin },
  whenText: { ...theme.normal.normal, fontSize: 14, color: color.textSmall },
  documents: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', marginTop: doubleBaseMargin },
  document: { width: '47%', gap: smallMargin },
  documentBox: {
    height: '75%',
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.placeholder,
    borderRadius: smallMargin,
  },
  documentPicture: { width: '50%', height: '50%' },
  check: { position: 'absolute', top: 5, end: 5 },
  chat: { alignItems: 'center', gap: baseMargin, padding: doubleBaseMargin },
  chatText: { ...theme.normal.normal, textAlign: 'center', color: color.titleTextColor, ...brand.sentenceBottom },
});
