/*
 * Shows a card with one row per channel category and takes the guest's choice. The rows and the
 * current category come from the hub state, while the hotel's presets supply the colours. What a
 * press does depends on the route's modalType: for 'TvChannels' the category is stored before the
 * card closes, for other types the card just closes.
 */
import { ScrollView, TouchableOpacity, View } from 'react-native';
import { useAppDispatch, useAppSelector } from '#/core/state/store';
import { hubActions } from '#/hub/hub-slice';
import type { ChannelCategory } from '#/hub/tv-channels';
import type { ScreenProps } from '#/navigation/screen-props';
import { color } from '#/theme/color';
import { buttonStylePreset, hotelColor } from '#/theme/preset-looks';
import { theme } from '#/theme/theme';
import { typography } from '#/theme/typography';
import { AppButton } from '#/widgets/AppButton';
import { AppText } from '#/widgets/AppText';
import { ModalCard } from '#/widgets/ModalCard';
import { styles } from './TvModals.styles';
import { useCardSize } from './use-card-size';

/** Which of the channels the remotes list. */
export function TvChannelModal({ navigation, route }: ScreenProps<'TvChannelModal'>) {
  const { modalType, modalTitle = '' } = route.params ?? {};
  const dispatch = useAppDispatch();
  // The fallback stands outside the selector, so the selector returns the stored value itself; a
  // new empty array made inside it would count as a change on each store update.
  const categories = useAppSelector(({ hub }) => hub.channelCategories) ?? [];
  const current = useAppSelector(({ hub }) => hub.currentChannelCategory?.key);
  const presets = useAppSelector(({ property }) => property.presets);
  const isForTv = modalType === 'TvChannels';
  // With || an empty preset also falls back to the dark grey, which ?? would let through.
  const marked = presets?.app_home_list_item_title_color || '#3c3c3c';
  const { listText, textButton } = typography.style.tvChannel;

  function choose(category: ChannelCategory) {
    if (isForTv) dispatch(hubActions.setCurrentChannelCategory(category));
    navigation.goBack();
  }

  return (
    <ModalCard title={modalTitle} onClose={navigation.goBack} {...useCardSize()}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.list}>
        {categories.map((category) => {
          // Outside 'TvChannels' no row is marked, even if its key equals the stored one: with
          // 'News' stored, opening for 'Others' leaves the News row plain.
          const isCurrent = isForTv && category.key === current;
          return (
            <TouchableOpacity
              key={category.key}
              role="button"
              aria-pressed={isCurrent}
              onPress={() => choose(category)}
              style={styles.row}
            >
              <AppText noTranslate style={[styles.rowText, listText, isCurrent && { color: String(marked) }]}>
                {category.label}
              </AppText>
            </TouchableOpacity>
          );
        })}
      </ScrollView>
      <View style={styles.button}>
        <AppButton
          preset={buttonStylePreset()}
          label="CANCEL"
          size="85%"
          bgColor={hotelColor(presets, 'app_home_color_primary', color.primary)}
          textStyle={[theme.title.medium, textButton]}
          onPress={navigation.goBack}
        />
      </View>
    </ModalCard>
  );
}
