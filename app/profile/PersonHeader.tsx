/*
 * Shows a person's picture, name, identity label and location over a blurred and darkened copy of
 * the picture. The person comes in as a prop, while the location and the brand's presets are read
 * from the store. The place decides the frame, and beside the lists it also turns the row into a
 * column with a larger picture.
 */
import { StyleSheet, View } from 'react-native';
import type { AccountInfo } from '#/account/account-records';
import { getImageUrl } from '#/core/backend/image-url';
import { switchLevelPresets } from '#/core/levels';
import { isSubAccount } from '#/core/roles';
import { useAppSelector } from '#/core/state/store';
import { isValidURL } from '#/core/utils/links';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { Icon } from '#/widgets/icons/Icon';
import { styles } from './PersonHeader.styles';

/** "Utrecht, Netherlands": where the phone is, while it may know. */
function LocationLine() {
  // Returns a finished string and not a fresh object, so equal places compare as equal.
  const place = useAppSelector((state) => {
    const { city, state: region, country } = state.account.currentLocation ?? {};
    // Checked although a location may be in the store: a sub-account, or a phone without the
    // permission, gets no line.
    if (isSubAccount(state) || state.location.gpsPermission !== 'granted') return '';
    // A region with the same name as its city is dropped, so that Utrecht isn't said twice.
    // Missing parts leave no stray comma: with a country alone, the line is just the country.
    const rest = [region !== city && region, country].filter(Boolean).join(' ');
    return [city, rest].filter(Boolean).join(', ');
  });
  if (!place) return null;
  return (
    <View style={styles.line}>
      <Icon name="map-marker" size={15} color={color.white} />
      <AppText noTranslate numberLines={1} style={styles.place}>
        {place}
      </AppText>
    </View>
  );
}

function IdentityLabel({ isVerified }: { isVerified: boolean }) {
  return (
    <View style={[styles.label, isVerified && styles.goodLabel]}>
      <AppText numberLines={1} style={styles.labelText}>
        {isVerified ? 'IDENTITY_VERIFIED' : 'VERIFY_IDENTITY'}
      </AppText>
    </View>
  );
}

/** Strong enough to leave only the colours. */
const BLUR = 40;

interface Props {
  person: AccountInfo;
  /** Of the picture among the lists; the tabs stand on the lower edge of a band. */
  place: 'beside' | 'above' | 'behindTabs';
}

/** Who this is, in front of their own picture. */
export function PersonHeader({ person, place }: Props) {
  const isBeside = place === 'beside';
  const { title, first_name, last_name, avatar, user_loyalty } = person;
  // Without presets this is false, and both the label and the shield stay away.
  const showsIdentity = useAppSelector((state) =>
    Boolean(switchLevelPresets(state)?.app_feature_enable_save_id_verification_to_profile),
  );
  // Only an exact true counts; a person without loyalty data is shown as not verified.
  const isVerified = user_loyalty?.identity_verified === true;
  // One source serves the blurred background and the round picture, so both fall back to the same
  // avatar when the address isn't valid.
  const picture = isValidURL(avatar?.url) ? { uri: getImageUrl(avatar?.url) } : imageRegistry.avatarMale1;

  // Later siblings are drawn over earlier ones: the blur, then the veil that darkens it, then the
  // person. With the veil last, the picture and the texts would be dimmed too.
  return (
    <View style={[styles.header, styles[place]]}>
      <ImagesComponent source={picture} blurRadius={BLUR} style={styles.background} />
      <View style={[StyleSheet.absoluteFill, styles.veil]} />
      <View style={[styles.person, isBeside && styles.personBeside]}>
        <ImagesComponent source={picture} style={[styles.picture, isBeside && styles.largePicture]} />
        <View style={[styles.texts, isBeside && styles.textsBeside]}>
          <View style={styles.line}>
            <AppText noTranslate role="heading" numberLines={2} style={[styles.name, isBeside && styles.nameBeside]}>
              {[title, first_name, last_name].filter(Boolean).join(' ')}
            </AppText>
            {showsIdentity && isVerified && (
              <Icon type="ion-icon" name="shield-checkmark" size={18} color={color.greenCheck} />
            )}
          </View>
          {showsIdentity && <IdentityLabel isVerified={isVerified} />}
          <LocationLine />
        </View>
      </View>
    </View>
  );
}
