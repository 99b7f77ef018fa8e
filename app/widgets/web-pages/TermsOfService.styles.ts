/*
 * Styles a card of 80% by 85% in the middle of the screen, with a fixed header over a body that
 * fills the rest. In loyaltyTitle the brand's style is spread between weight and colour: it may
 * change the weight, but the title stays white.
 */
import { StyleSheet } from 'react-native';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';

const { baseMargin, doubleSection } = metrics;

export const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  card: {
    width: '80%',
    height: '85%',
    overflow: 'hidden',
    borderRadius: baseMargin,
    backgroundColor: color.white,
  },
  header: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1.5,
    borderBottomColor: color.backgroundGray,
  },
  side: { width: doubleSection },
  title: { ...theme.title.large, flex: 1, textAlign: 'center', color: color.cardTitle },
  loyaltyTitle: {
    fontWeight: 'normal',
    ...typography.style.termsOfService.cardTitleMiddleDezStyle,
    color: color.white,
  },
  note: { marginVertical: baseMargin },
  content: { flex: 1, margin: baseMargin },
});
