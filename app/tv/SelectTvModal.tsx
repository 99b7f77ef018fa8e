/*
 * Shows a button for each TV that `findTvs` returns; pressing one puts that TV in the store and
 * closes the modal. The choice travels through the hub state, not through navigation parameters,
 * so any screen that selects it can react.
 */
import { useEffect, useState } from 'react';
import { ScrollView } from 'react-native';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { findTvs } from '#/hub/find-devices';
import { type DeviceEntry, hubActions } from '#/hub/hub-slice';
import { translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { buttonStylePreset, hotelColor } from '#/theme/preset-looks';
import { theme } from '#/theme/theme';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { ModalCard } from '#/widgets/ModalCard';
import { styles } from './TvModals.styles';
import { useCardSize } from './use-card-size';

/** Which of the room's TVs the remote drives. */
export function SelectTvModal({ navigation }: ScreenProps<'SelectTvModal'>) {
  const dispatch = useAppDispatch();
  const [tvs, setTvs] = useState<readonly DeviceEntry[]>([]);
  // The list is empty on the first render and filled once after mounting. It is a snapshot: TVs
  // found later appear only when the modal is opened again.
  useEffect(() => setTvs(findTvs()), []);
  const face = useAppSelector(({ property }) =>
    hotelColor(property.presets, 'app_home_color_primary', color.tvDarkGray),
  );

  function choose(tv: DeviceEntry) {
    dispatch(hubActions.setCurrentTv(tv));
    navigation.goBack();
  }

  // `key` identifies each button, so it must be unique among the TVs. It also serves as the spoken
  // label where `label` is null or undefined.
  return (
    <ModalCard title={translate('DEVICE')} onClose={navigation.goBack} {...useCardSize()}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        <AppText preset="INSTRUCTION" style={styles.instruction}>
          SELECT_DEVICE
        </AppText>
        {tvs.map((tv) => (
          <AppButton
            key={tv.key}
            preset={buttonStylePreset()}
            noTranslateText
            label={tv.label}
            accessibilityLabel={tv.label ?? tv.key}
            size="80%"
            bgColor={face}
            textStyle={theme.title.medium}
            onPress={() => choose(tv)}
          />
        ))}
      </ScrollView>
    </ModalCard>
  );
}
