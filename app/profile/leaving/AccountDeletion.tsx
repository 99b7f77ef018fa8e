/*
 * Shows what deletion means, a switch to confirm it, and the picture and email of the account in
 * question. The switch is the gate: the button stays disabled until it is on, and then calls
 * navigationToDeleteAccount. Nothing is deleted here and no request is sent. The account comes
 * from the store and may be absent, so everything that reads it copes with that.
 */
import { useEffect, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { getImageUrl } from '#/core/backend/image-url';
import { switchLevelPresets } from '#/core/levels';
import { getPresetByKey } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { navigate } from '#/navigation/navigation-service';
import type { ScreenProps } from '#/navigation/screen-props';
import { navigationToDeleteAccount } from '#/navigation/web-pages';
import { color } from '#/theme/color';
import { imageRegistry } from '#/theme/image-registry';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { OnOffSwitch } from '#/widgets/fields/OnOffSwitch';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import { StatusBarStyle } from '#/widgets/StatusBarStyle';
import { TopBar } from '#/widgets/top-bar/TopBar';
import { useSignedOut } from '../use-profile';
import { styles } from './AccountDeletion.styles';

/** Makes sure that somebody means it, before the page that deletes their account opens. */
export function AccountDeletion({ navigation }: ScreenProps<'AccountDeletion'>) {
  // Local state, so each new mount starts with the switch off and an earlier confirmation isn't
  // carried over.
  const [isSure, setSure] = useState(false);
  const person = useAppSelector(({ account }) => account.info);
  const barColor = useAppSelector((state) =>
    getPresetByKey(null, switchLevelPresets(state), 'app_top_nav_bg_color', color.primary),
  );
  const tint = useAppSelector((state) =>
    getPresetByKey(null, switchLevelPresets(state), 'app_brand_color_primary', color.primary),
  );
  // A picture of their own goes through getImageUrl. Somebody without one gets avatarMale5, and
  // avatarMale1 stands in when there is no account at all.
  const picture = person?.avatar?.url
    ? { uri: getImageUrl(person.avatar.url) }
    : imageRegistry[person ? 'avatarMale5' : 'avatarMale1'];

  useSignedOut();
  // biome-ignore lint/correctness/useExhaustiveDependencies: only for somebody who comes here without an account
  useEffect(() => {
    // The empty dependency list makes this look at the first render only: an account that vanishes
    // later doesn't run it again. The page is still rendered once before the effect, hence the
    // optional chaining on person below.
    if (!person) navigate('Auth');
  }, []);

  // The bottom edge is left out on purpose, as the button's own padding fills that area. The bar's
  // colour lies behind the whole screen and shows at the top inset, while the scroll view paints
  // the page white.
  return (
    <SafeAreaView edges={['top', 'left', 'right']} style={[styles.screen, { backgroundColor: barColor }]}>
      <StatusBarStyle screenName="account-deletion" backgroundColor={barColor} />
      <TopBar
        title={translate('DELETE_ACCOUNT')}
        resourceType="Brand"
        primaryColor={barColor}
        backTo="EditProfile"
        navigation={navigation}
      />
      <ScrollView style={styles.page} contentContainerStyle={styles.content}>
        <AppText maxFontSizeMultiplier={2} style={styles.text}>
          DELETE_ACCOUNT_DESCRIPTION
        </AppText>
        <View style={styles.confirmation}>
          <AppText maxFontSizeMultiplier={2} style={[styles.text, styles.confirmationText]}>
            DELETE_ACCOUNT_CONFIRM_TEXT
          </AppText>
          <OnOffSwitch
            label={translate('DELETE_ACCOUNT_CONFIRM_TEXT')}
            value={isSure}
            tint={tint}
            onChange={() => setSure(!isSure)}
          />
        </View>
        <View style={styles.person}>
          <ImagesComponent source={picture} style={styles.picture} />
          <AppText noTranslate style={styles.text}>
            {person?.email}
          </AppText>
        </View>
      </ScrollView>
      <AppButton
        preset="FULL_WIDTH_BUTTON"
        label="CONTINUE"
        uppercase
        disabled={!isSure}
        bgColor={isSure ? tint : color.tabGrayColor}
        textButtonColor={color.white}
        style={styles.button}
        onPress={navigationToDeleteAccount}
      />
    </SafeAreaView>
  );
}
