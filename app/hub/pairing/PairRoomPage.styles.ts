/*
 * Styles for the page on which staff look up a pairing code, built from the theme's measures,
 * colours and type.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';

const { baseMargin, mediumMargin, doubleBaseMargin } = metrics;

/**
 * "as const" keeps "center" a literal type; widened to string it wouldn't fit textAlign. The
 * entries below spread it after the theme's text style, so it wins over an alignment set there.
 */
const centred = { textAlign: 'center' } as const;

export const styles = StyleSheet.create({
  page: { alignItems: 'center', gap: mediumMargin },
  header: {
    ...theme.title.large,
    ...centred,
    alignSelf: 'stretch',
    padding: mediumMargin,
    backgroundColor: color.backgroundGray,
  },
  room: {
    width: '60%',
    minHeight: 56,
    justifyContent: 'center',
    borderBottomWidth: 1,
    borderBottomColor: color.darkGrayColor,
  },
  number: { ...theme.title.xxLarge, ...centred, fontVariant: ['lining-nums'], color: color.darkGrayColor },
  hint: { ...theme.normal.normal, ...centred, color: color.darkGrayColor },
  card: { gap: baseMargin, padding: doubleBaseMargin, borderRadius: mediumMargin },
  cardText: { ...theme.normal.large, ...centred },
  code: { ...theme.title.xxxLarge, ...centred, fontWeight: '600', fontVariant: ['lining-nums'] },
});
