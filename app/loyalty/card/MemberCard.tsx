/*
 * Draws a member's card from what memberCard makes of the account and the presets, and offers the
 * actions that fit the membership. Fields that memberCard leaves undefined drop out of the layout,
 * so the rules on what may show live there and not here. The buttons lead to the benefits of the
 * tier, to the payment of the fee or to the phone's wallet. Saving to the wallet marks itself as
 * busy in the store, which also keeps a second tap from starting it again.
 */
import { Pressable, View } from 'react-native';
import type { AccountInfo } from '#/account/account-records';
import { accountActions } from '#/account/account-slice';
import { getImageUrl } from '#/core/backend/image-url';
import { isSingleApp, switchLevelData } from '#/core/levels';
import type { Presets } from '#/core/records';
import { findNodeByTag } from '#/core/service-tree';
import { currentState, getStore, useAppSelector } from '#/core/state/store';
import { type TranslationKey, translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import { platformName } from '#/platform/device/device';
import { isRTL } from '#/platform/direction';
import { color } from '#/theme/color';
import { getScreenHeight, getScreenWidth, metrics } from '#/theme/metrics';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { AppleWalletButton } from '../wallet/AppleWalletButton';
import { addToWallet, getPkPass } from '../wallet/wallet-pass';
import { styles } from './MemberCard.styles';
import { memberCard, tierOf } from './member-card';

interface Props {
  person: AccountInfo;
  /**
   * Without presets no flag is on, so little more than the default colours remains.
   */
  presets?: Presets | null;
  /** Staff look at a member's card. */
  isShownOnly?: boolean;
}

/** The page of a tier is the hotel's in an app for one hotel, else the brand's. */
function openBenefits(person: AccountInfo, presets?: Presets | null) {
  // The tree and the route below depend on the same check and must change together, or a hotel's
  // page would open on the brand's route.
  const { property } = currentState();
  const tree = isSingleApp() ? property.guestServices : switchLevelData().guestServices;
  // A member without a tier sees the page of the first one: "0" looks for membership_tier_1, while
  // "2" looks for membership_tier_2.
  const tier = tierOf(person);
  navigate(isSingleApp() ? 'TopFullPage' : 'TopBrandFullPage', {
    node: findNodeByTag(tree?.lobby, `membership_tier_${tier === '0' ? 1 : tier}`),
    parent: null,
    presets,
    backTo: 'UserProfile',
  });
}

interface LabelledProps {
  /**
   * Text that is ready to show, not a key: the caller translates it where needed, and "member #"
   * goes in as it is.
   */
  label: string;
  value: string;
  /**
   * The text colour of the member's tier, so that it stays readable on the tier's background.
   */
  ink: string;
}

const Labelled = ({ label, value, ink }: LabelledProps) => (
  <View>
    <AppText noTranslate upperCase color={ink} style={styles.label}>
      {label}
    </AppText>
    <AppText noTranslate upperCase numberLines={1} color={ink} style={styles.value}>
      {value}
    </AppText>
  </View>
);

/** Dates are read from the left, also among Arabic texts. */
const Dated = ({ label, date, ink }: { label: TranslationKey; date: string; ink: string }) => (
  <AppText noTranslate upperCase color={ink} style={styles.label}>
    {`${translate(label)}. \u2066${date}\u2069`}
  </AppText>
);

interface ButtonProps {
  label: TranslationKey;
  background?: string;
  onPress: () => void;
}

/**
 * The label goes to the text as a key, without the noTranslate that ready texts carry. The touch
 * area reaches 8 beyond the button on each side.
 */
const CardButton = ({ label, background = color.black, onPress }: ButtonProps) => (
  <Pressable
    role="button"
    hitSlop={8}
    onPress={onPress}
    style={({ pressed }) => [styles.button, { backgroundColor: background }, pressed && styles.pressed]}
  >
    <AppText numberLines={2} style={styles.buttonText}>
      {label}
    </AppText>
  </Pressable>
);

/**
 * Sizes the wallet button by the kind of card, the device and the orientation. A phone of 390 by
 * 800 gives 117 by 32 on a card that counts points, and 117 by 34.4 on another.
 */
function walletSize(isLandscape: boolean, isPointBased: boolean) {
  const width = getScreenWidth(isLandscape);
  if (isPointBased) {
    // Upright, these shares equal the least width of the card's other buttons, and so does the
    // height below.
    const share = metrics.isTablet ? (isLandscape ? 0.15 : 0.2) : 0.3;
    return { width: width * share, height: getScreenHeight(isLandscape) * 0.04 };
  }
  if (!metrics.isTablet) return { width: width * 0.3, height: getScreenHeight(isLandscape) * 0.043 };
  // On a tablet the height follows from the width as well: 800 wide upright gives 200 by 45.6, and
  // 1200 wide in landscape gives 156 by 39.6.
  return isLandscape ? { width: width * 0.13, height: width * 0.033 } : { width: width * 0.25, height: width * 0.057 };
}

/** The profile shows that something is under way. */
async function saveToWallet() {
  const show = (isBusy: boolean) => getStore()?.dispatch(accountActions.requestAppleWallet(isBusy));
  // A tap while an earlier one is still being handled does nothing.
  if (currentState().account.appleWalletFetching) return;
  // Raised before the first await, so that the whole time of fetching and adding counts as busy.
  show(true);
  try {
    // The pass is asked for at the tap, not when the card appears.
    await addToWallet(await getPkPass());
  } finally {
    // Lowered after a failure too; otherwise the check at the top would turn down each later tap.
    show(false);
  }
}

/**
 * One colour for the badge and the payment button, so that they are seen to belong together.
 */
const OWED = '#e89355';

/** A member's card in the brand's own programme. */
export function MemberCard({ person, presets, isShownOnly }: Props) {
  // Read from the store so that turning the device renders the card again with new sizes.
  const isLandscape = useAppSelector(({ metaInfo }) => Boolean(metaInfo.isLandscape));
  const card = memberCard(person, presets);
  const { ink } = card;
  const height = getScreenHeight(isLandscape);
  // The code is square and must fit in both directions. At 390 by 800 the limits are 113.1 and
  // 104, so it is 104 wide; with its padding of 6 around it, that stays within the band's 149.6.
  const side = Math.min(getScreenWidth(isLandscape) * 0.29, height * 0.13);
  // These are undefined or a filled text, never an empty one, so they can stand before && in the
  // markup. The picture can be an empty string, which React Native would not accept outside a
  // text, hence its Boolean.
  const hasDetails = card.name || card.number || card.since || card.until;

  // The empty views stand in for a missing logo or missing points: with a single child in the row,
  // space-between would move the tier or the code to the start. Points of "0" still show, because
  // they arrive as text. The wallet button asks for a confirmed membership even on a card that
  // counts points.
  return (
    <View style={{ backgroundColor: card.background }}>
      <View style={[styles.head, { minHeight: height * 0.065 }]}>
        {card.logo ? (
          <ImagesComponent
            source={{ uri: getImageUrl(card.logo) }}
            resizeMode="contain"
            contentPosition={isRTL() ? 'right' : 'left'}
            style={styles.logo}
          />
        ) : (
          <View />
        )}
        <View style={styles.standing}>
          {card.owesFee && (
            <View style={[styles.badge, { backgroundColor: OWED }]}>
              <AppText style={styles.badgeText}>PENDING_PAYMENT</AppText>
            </View>
          )}
          {card.tier && (
            <AppText noTranslate upperCase numberLines={1} color={ink} style={styles.tier}>
              {card.tier}
            </AppText>
          )}
        </View>
      </View>
      <View style={[styles.band, { height: height * 0.187 }]}>
        {Boolean(card.picture) && (
          <ImagesComponent source={{ uri: getImageUrl(card.picture) }} style={styles.picture} />
        )}
        {card.points ? (
          <View>
            <AppText noTranslate style={styles.points}>
              {card.points}
            </AppText>
            <AppText style={styles.pointsLabel}>POINTS</AppText>
          </View>
        ) : (
          <View />
        )}
        {card.code && (
          <View style={styles.tile}>
            <ImagesComponent
              source={{ uri: card.code }}
              accessibilityLabel={translate('MEMBERSHIP_CARD')}
              resizeMode="contain"
              style={{ width: side, height: side }}
            />
          </View>
        )}
      </View>
      {hasDetails && (
        <View style={styles.details}>
          <View style={styles.column}>
            {card.name && <Labelled label={translate('NAME')} value={card.name} ink={ink} />}
            {card.since && <Dated label="SINCE" date={card.since} ink={ink} />}
          </View>
          <View style={styles.column}>
            {card.number && <Labelled label="member #" value={card.number} ink={ink} />}
            {card.until && <Dated label="EXPIRED_CARD" date={card.until} ink={ink} />}
          </View>
        </View>
      )}
      <View style={styles.line} />
      {!isShownOnly && (
        <View style={styles.buttons}>
          {card.hasBenefits && <CardButton label="VIEW_BENEFITS_USER" onPress={() => openBenefits(person, presets)} />}
          {card.owesFee && (
            <CardButton label="MAKE_PAYMENT" background={OWED} onPress={() => navigate('MembershipPayment')} />
          )}
          {platformName === 'ios' && card.isConfirmed && (
            <AppleWalletButton {...walletSize(isLandscape, card.isPointBased)} onPress={saveToWallet} />
          )}
        </View>
      )}
    </View>
  );
}
