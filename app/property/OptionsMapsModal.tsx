/*
 * Offers to open the address from the route params in the browser or, on iOS, as an Apple Maps
 * link. Both buttons go through open(), which closes the modal and records the choice only once
 * the link has opened.
 */
import { Pressable } from 'react-native';
import { accountActions } from '#/account/account-slice';
import { getPresetByKey } from '#/core/presets';
import { currentState, useAppDispatch, useAppSelector } from '#/core/state/store';
import { appleMapLink } from '#/core/utils/web-addresses';
import { spokenName } from '#/i18n/spoken-names';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { platformName } from '#/platform/device/device';
import { openLink } from '#/platform/pages/links';
import { showAlert } from '#/platform/touch/alert';
import { color } from '#/theme/color';
import { getScreenWidth } from '#/theme/metrics';
import { AppButton } from '#/widgets/AppButton';
import { ModalCard } from '#/widgets/ModalCard';
import { styles } from './OptionsMapsModal.styles';

/**
 * Worked out once, as the module loads: a screen 400 wide gives 340, and one 600 wide stops at
 * 420.
 */
const width = Math.min(getScreenWidth() * 0.85, 420);

/** Which app shows a place on the map. A signed-in guest is asked once. */
export function OptionsMapsModal({ navigation, route }: ScreenProps<'OptionsMapsModal'>) {
  const dispatch = useAppDispatch();
  const url = route.params?.url ?? '';
  // The brand's presets count only while the property has none.
  const bgColor = useAppSelector(({ property, brand }) =>
    getPresetByKey(null, property.presets ?? brand.presets, 'app_home_color_primary', color.primary),
  );
  const close = () => navigation.goBack();

  async function open(link: string, choice: 'browser' | 'apple_map') {
    try {
      await openLink(link);
    } catch {
      // The modal stays open and nothing is recorded, so the person can try the other choice.
      return showAlert(translate('CANNOT_OPEN_THE_PAGE'));
    }
    close();
    // Read after the await, because an account taken from the render could be out of date by now.
    if (currentState().account.info) dispatch(accountActions.typeOfMap(choice));
  }

  const button = { preset: 'ROUNDED_BUTTON', size: '75%', uppercase: true, textStyle: styles.label, bgColor } as const;
  return (
    <ModalCard title={spokenName('selectMap')} width={width} maxHeight={360} onClose={close}>
      <Pressable tabIndex={-1} onPress={close} style={styles.content}>
        <AppButton {...button} label="BROWSER" onPress={() => open(url, 'browser')} />
        {platformName === 'ios' && (
          <AppButton {...button} label="APPLE_MAP" onPress={() => open(appleMapLink(url), 'apple_map')} />
        )}
        <AppButton {...button} label="CANCEL" onPress={close} />
      </Pressable>
    </ModalCard>
  );
}
