/*
 * Shows the signed-in member's brand card on a screen held in portrait, with texts turned to run
 * along the card's long side. The account and the presets come from the store; brandCard turns the
 * account into the look and texts of the card. On an iPhone whose presets allow it, the wallet
 * pass is fetched as soon as the screen opens, and the button under the card hands over the path
 * that came back. Until an account is there, the page stands without a card.
 */
import { type ReactNode, useEffect, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { platformName } from '#/platform/device/device';
import { lockToPortrait, unlockOrientations } from '#/platform/device/orientation';
import { isRTL } from '#/platform/direction';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { AppText } from '#/widgets/AppText';
import { BusyLayer } from '#/widgets/BusyLayer';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TopBar } from '#/widgets/top-bar/TopBar';
import { AppleWalletButton } from '../wallet/AppleWalletButton';
import { addToWallet, getPkPass } from '../wallet/wallet-pass';
import { brandCard } from './brand-card';
import { styles } from './LoyaltyCard.styles';

/** A part of the card whose lines run along its long side: they are read with the phone turned clockwise. */
function Turned({ part, children }: { part: 'upper' | 'lower'; children: ReactNode }) {
  // A placeholder until the first layout has been measured.
  const [size, setSize] = useState({ width: 1, height: 1 });
  // Width and height change places because the box is laid out before it is rotated. A half that
  // is 150 wide and 300 high gets a box 300 wide and 150 high, which fills that half exactly once
  // turned about its centre.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) =>
    setSize({ width: layout.height, height: layout.width });
  // The empty first half keeps the texts in the right half of the card; the mirrored row undoes
  // the right-to-left order. After the turn, the left end of a line points to the card's bottom
  // and the right end to its top. So the upper part aligns to the right and the lower part to the
  // left, which is "end" and "start" in English but the reverse in Arabic.
  return (
    <View style={[styles.part, styles[part], isRTL() && styles.mirrored]}>
      <View style={styles.half} />
      <View onLayout={measure} style={[styles.half, styles.middle]}>
        <View style={[styles.turned, size, isRTL() === (part === 'upper') ? styles.atStart : styles.atEnd]}>
          {children}
        </View>
      </View>
    </View>
  );
}

/** The pass for the phone's wallet comes while the card already shows. */
function useWalletPass(isWanted: boolean) {
  const [path, setPath] = useState<string>();
  // True from the first render when a pass is wanted, so the busy layer shows at once. Without a
  // wanted pass the effect leaves early and would never lower it, so it has to start as false.
  const [isLoading, setLoading] = useState(isWanted);
  useEffect(() => {
    if (!isWanted) return;
    // The flag goes down after a failure too; the path then stays undefined.
    getPkPass()
      .then(setPath)
      .finally(() => setLoading(false));
  }, [isWanted]);
  return { path, isLoading };
}

/** The member's card as large as the screen, for the front desk to read. */
export function LoyaltyCard({ navigation }: Pick<ScreenProps<'LoyaltyCard'>, 'navigation'>) {
  const person = useAppSelector(({ account }) => account.info);
  const presets = useAppSelector(switchLevelPresets);
  // Decides both the fetch and the button, so the button never shows without a pass having been
  // asked for.
  const hasWallet =
    platformName === 'ios' && !metrics.isTablet && Boolean(presets?.app_feature_enable_brand_loyalty_apple_wallet);
  const { path, isLoading } = useWalletPass(hasWallet);
  const background = getPresetByKey(null, presets, 'app_top_nav_bg_color', color.primary);

  // Held upright while mounted: the phone is turned to read the card, and the screen must not turn
  // along with it. Leaving the screen gives the other orientations back.
  useEffect(() => {
    lockToPortrait();
    return () => {
      unlockOrientations();
    };
  }, []);

  // The path goes to the wallet only if the card has a number; brandCard gives an empty string for
  // a missing one, which counts as false.
  const card = person && brandCard(person);
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: background }]}>
      <StatusBarStyle screenName="open-webview" backgroundColor={background} />
      <TopBar
        title={translate('LOYALTY_CARD').toUpperCase()}
        resourceType="Brand"
        primaryColor={getPresetByKey(null, presets, 'app_use_color_primary')}
        navigation={navigation}
      />
      <View style={styles.page}>
        <View style={styles.space}>
          {card && (
            <View style={[styles.card, { backgroundColor: card.background }]}>
              <ImagesComponent source={card.picture} resizeMode="fill" style={styles.picture} />
              <Turned part="upper">
                {card.until && (
                  <AppText noTranslate upperCase style={styles.text}>
                    {`${translate('EXPIRED_CARD')}. \u2066${card.until}\u2069`}
                  </AppText>
                )}
              </Turned>
              <Turned part="lower">
                <AppText noTranslate upperCase numberLines={2} style={styles.name}>
                  {`${person.first_name ?? ''} ${person.last_name ?? ''}`}
                </AppText>
                <AppText noTranslate upperCase style={styles.text}>
                  {card.number}
                </AppText>
              </Turned>
            </View>
          )}
        </View>
        <View style={styles.foot}>
          {hasWallet && (
            <AppleWalletButton
              width="50%"
              height={55}
              fontSizeAddTo={14}
              fontSizeAppleWallet={16}
              onPress={() => addToWallet(card?.number ? path : undefined)}
            />
          )}
        </View>
        {isLoading && (
          <BusyLayer
            isPassable
            color={getPresetByKey(null, presets, 'app_loading_icon_color', color.primary)}
            veil={color.blackOpacity40Percent}
          />
        )}
      </View>
    </SafeAreaView>
  );
}
