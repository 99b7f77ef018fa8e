/*
 * Shows the card that tells somebody to upgrade, with one button that leads to the app's page in
 * the store. The page, the brand's colour and the button's look are all selected from the state,
 * so the component takes no props. It has no condition of its own: whoever mounts it decides when
 * it shows.
 */
import { ScrollView, View } from 'react-native';
import { openAppStore } from '#/core/state/open-store';
import type { RootState } from '#/core/state/root';
import { useAppSelector } from '#/core/state/store';
import { translate } from '#/i18n/translate';
import { platformName } from '#/platform/device/device';
import { color } from '#/theme/color';
import { buttonStylePreset } from '#/theme/preset-looks';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { ModalCard } from '#/widgets/ModalCard';
import { styles } from './UpgradeAppModal.styles';

type StoreIds = { ios?: string; android?: string } | undefined;

/** The app's page in this platform's store: the hotel's own, else its brand's. */
const storePage = ({ brand, property }: RootState) => {
  // The order of this array makes the hotel's ids come before the brand's. Either side may have no
  // presets yet, which gives `undefined` here and is skipped below.
  const [own, ofBrand] = [property, brand].map(({ presets }) => presets?.app_store_download_id as StoreIds);
  // The choice is made per platform, not per record: if the hotel has only `{ ios: 'a' }` and the
  // brand has `{ android: 'b' }`, an Android device gets 'b'.
  return String(own?.[platformName] || ofBrand?.[platformName] || '');
};

/** An app that the backend no longer talks to has one way to go on. */
export function UpgradeAppModal() {
  const page = useAppSelector(storePage);
  const brandColor = useAppSelector((state) => state.brand.presets?.app_brand_color_primary);
  const buttonStyle = useAppSelector(buttonStylePreset);

  return (
    <ModalCard title={translate('CONFIRM_UPGRADE').toUpperCase()}>
      <ScrollView style={styles.body} contentContainerStyle={styles.scroll}>
        <AppText preset="INSTRUCTION" style={styles.text}>
          UPGRADE_TEXT
        </AppText>
      </ScrollView>
      <View style={styles.footer}>
        <AppButton
          label="GO_TO_STORE"
          uppercase
          preset={buttonStyle}
          size="80%"
          bgColor={String(brandColor || color.primary)}
          onPress={() => openAppStore(page)}
        />
      </View>
    </ModalCard>
  );
}
