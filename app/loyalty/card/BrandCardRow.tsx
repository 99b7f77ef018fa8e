/*
 * Draws a member's loyalty card in small beside the figures that belong to it, with a button to
 * the full card below. Everything shown is derived from `person` through `brandCard` on each
 * render, and the colours come from the hotel's presets with the theme as fallback. The component
 * keeps no state, and it renders nothing when the programme is off or the person has no card.
 */
import { View } from 'react-native';
import type { AccountInfo } from '#/account/account-records';
import { getPresetByKey } from '#/core/presets';
import type { Presets } from '#/core/records';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { styles } from './BrandCardRow.styles';
import { brandCard, hasBrandCard } from './brand-card';

interface Props {
  /** A translation key. */
  title: string;
  /**
   * Decides whether there is a card at all and supplies its number, level, nights and balance.
   */
  person: AccountInfo;
  presets?: Presets | null;
}

/** The card of the loyalty provider's programme in the profile: how far the member is, and the way to the whole card. */
export function BrandCardRow({ title, person, presets }: Props) {
  // This must come before `brandCard`, so that card data is derived only for somebody who has a
  // card. Missing presets count as the programme being off.
  if (!presets?.app_feature_enable_brand_loyalty_program || !hasBrandCard(person)) return null;
  const card = brandCard(person);
  // Looks a colour up by its preset key; the second argument is what the block uses when the hotel
  // sets none.
  const tint = (key: string, fallback: string) => getPresetByKey(null, presets, key, fallback);
  // Shared by the texts, the dividing line and the button's border, so that they stand out
  // together against the hotel's background.
  const ink = tint('app_brand_text_top_nav', color.white);

  // Without a next level there are no nights to count towards, so `figures` stays undefined and
  // the balance is shown alone in larger type. The labels are translated here, which is why they
  // are rendered with `noTranslate`. They also serve as React keys and so must differ from each
  // other. The third entry, the level's name, exists in the first row alone and goes on a line of
  // its own under the label.
  const figures = card.nextLevel
    ? [
        [translate('NIGHTS_UNTIL'), card.nightsUntil, translate(card.nextLevel)],
        [translate('NIGHTS_STAYED'), card.nightsStayed],
        [translate('BALANCE'), card.balance],
      ]
    : undefined;

  // The number, date and values are data and skip translation, whereas `title`, BALANCE and VIEW
  // are handed over as keys.
  return (
    <View style={{ backgroundColor: tint('app_top_nav_bg_color', color.grayBackgroundShadow) }}>
      <View style={styles.top}>
        <View style={[styles.card, { backgroundColor: card.background }]}>
          <ImagesComponent source={imageRegistry.membershipCardSmall} resizeMode="fill" style={styles.picture} />
          <AppText noTranslate style={styles.cardText}>{`#${card.number}`}</AppText>
          {card.until && <AppText noTranslate style={styles.cardText}>{`EXP ${card.until}`}</AppText>}
        </View>
        <View style={styles.figures}>
          {figures ? (
            figures.map(([label, value, level]) => (
              <View key={label} style={styles.figure}>
                <View style={styles.label}>
                  <AppText noTranslate upperCase color={ink} style={styles.small}>
                    {label}
                  </AppText>
                  {level && (
                    <AppText noTranslate upperCase color={ink} style={styles.small}>
                      {level}
                    </AppText>
                  )}
                </View>
                <AppText noTranslate color={ink} style={styles.value}>
                  {value}
                </AppText>
              </View>
            ))
          ) : (
            <>
              <AppText upperCase color={ink} style={styles.balance}>
                BALANCE
              </AppText>
              <AppText noTranslate color={ink} style={styles.balance}>
                {card.balance}
              </AppText>
            </>
          )}
        </View>
      </View>
      <View style={[styles.line, { backgroundColor: ink }]} />
      <View style={styles.foot}>
        <AppText upperCase color={ink} style={styles.title}>
          {title}
        </AppText>
        <AppButton
          preset="ROUNDED_BUTTON"
          label="VIEW"
          size="30%"
          maxFontSizeMultiplier={1}
          // The brand's colour may be that of the whole block.
          style={[styles.view, { borderColor: ink }]}
          textStyle={styles.viewText}
          bgColor={tint('app_brand_color_primary', color.primary)}
          onPress={() => navigate('LoyaltyCard')}
        />
      </View>
    </View>
  );
}
