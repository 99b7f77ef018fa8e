import { Pressable, View } from 'react-native';
import type { AccountInfo } from '#/account/account-records';
import { getImageUrl } from '#/core/image-url';
import { isSingleApp, switchLevelData } from '#/core/levels';
import type { Presets } from '#/core/records';
import { findNodeByTag } from '#/core/service-tree';
import { currentState, useAppSelector } from '#/core/store';
import { type TranslationKey, translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import { isRTL } from '#/platform/direction';
import { color } from '#/theme/color';
import { getScreenHeight, getScreenWidth } from '#/theme/metrics';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { styles } from './MemberCard.styles';
import { memberCard, tierOf } from './member-card';

interface Props {
  person: AccountInfo;
  presets?: Presets | null;
  /** Staff look at a member's card. */
  isShownOnly?: boolean;
}

/** The page of a tier is the hotel's in an app for one hotel, else the brand's. */
function openBenefits(person: AccountInfo, presets?: Presets | null) {
  const { property } = currentState();
  const tree = isSingleApp() ? property.guestServices : switchLevelData().guestServices;
  const tier = tierOf(person);
  navigate(isSingleApp() ? 'TopFullPage' : 'TopBrandFullPage', {
    node: findNodeByTag(tree?.lobby, `membership_tier_${tier === '0' ? 1 : tier}`),
    parent: null,
    presets,
    backTo: 'UserProfile',
  });
}

interface LabelledProps {
  label: string;
  value: string;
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

const OWED = '#e89355';

/** A member's card in the brand's own programme. */
export function MemberCard({ person, presets, isShownOnly }: Props) {
  const isLandscape = useAppSelector(({ metaInfo }) => Boolean(metaInfo.isLandscape));
  const card = memberCard(person, presets);
  const { ink } = card;
  const height = getScreenHeight(isLandscape);
  const width = getScreenWidth(isLandscape);
  const hasDetails = card.name || card.number || card.since || card.until;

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
              style={{ width: width * 0.29, height: height * 0.13 }}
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
        </View>
      )}
    </View>
  );
}
