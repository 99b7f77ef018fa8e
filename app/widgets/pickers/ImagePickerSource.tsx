/*
 * Offers camera, gallery and cancel on a sheet and passes the photos to a callback from the
 * route's params. Both sources go through one routine that asks for permission, shows the busy
 * layer, fetches, delivers and closes, in that order. A refusal leaves the sheet open for another
 * choice, while an empty result or an error closes it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { permissionCamera, permissionGallery } from '#/core/permissions';
import type { Presets } from '#/core/records';
import { useAppSelector } from '#/core/state/store';
import { type TranslationKey, translate } from '#/i18n/translate';
import type { ScreenProps } from '#/navigation/screen-props';
import { choosePhotos, type Photo, takePhoto } from '#/platform/pictures/photos';
import { showAlert } from '#/platform/touch/alert';
import { color } from '#/theme/color';
import { metrics } from '#/theme/metrics';
import { buttonStylePreset, hotelColor } from '#/theme/preset-looks';
import { theme } from '#/theme/theme';
import { AppButton } from '#/widgets/AppButton';
import { BusyLayer } from '#/widgets/BusyLayer';
import { styles } from './ImagePickerSource.styles';
import { PickerSheet } from './PickerSheet';

export interface PhotoSourceParams {
  /** The form's field. */
  data?: { title?: string; max_photo?: number | string };
  /** What the field holds already. */
  arrayOfImages?: readonly unknown[] | null;
  presets?: Presets | null;
  isLandscape?: boolean;
  addImage?: (photos: Photo[]) => void;
}

const SIZE = { width: 1500, quality: 0.5 };

/** How many more photos the field takes; a full one begins anew. */
export function photosToChoose({ data, arrayOfImages }: PhotoSourceParams) {
  // Missing, zero or not a number counts as 1. With "5" and 2 photos held the result is 3; with 5
  // held the difference is 0, so it is 5 again.
  const most = Number(data?.max_photo) || 1;
  return Math.max(most - (arrayOfImages?.length ?? 0), 0) || most;
}

/**
 * The sheet's least height as a fraction of the screen: 0.4 on a phone, about 0.56 on a tablet
 * held wide and 0.45 on one held upright.
 */
function shareOfScreen(isLandscape?: boolean) {
  if (!metrics.isTablet) return 0.8 / 2;
  return isLandscape ? 1.5 / 2.7 : 1 / 2.2;
}

/** Photos for a form, from the camera or from the person's own. */
export function ImagePickerSource({
  navigation,
  route,
}: Pick<ScreenProps<'ImagePickerSource'>, 'navigation' | 'route'>) {
  const params = route.params ?? {};
  const { data, presets, isLandscape, addImage } = params;
  const buttonStyle = useAppSelector(buttonStylePreset);
  const [isBusy, setBusy] = useState(false);
  const close = () => navigation.goBack();

  async function add(isAllowed: () => Promise<boolean>, getPhotos: () => Promise<Photo[]>) {
    // A permission request that rejects counts as a refusal.
    if (!(await isAllowed().catch(() => false))) return;
    // Not set back to false, because success and failure alike end in close() below.
    setBusy(true);
    try {
      const photos = await getPhotos();
      // An error thrown by addImage lands in the same catch as one from the camera or gallery.
      if (photos.length) addImage?.(photos);
    } catch {
      showAlert(translate('SORRY'), translate('SOMETHING_WRONG'));
    }
    close();
  }

  const button = (label: TranslationKey, onPress: () => void) => (
    <AppButton
      preset={buttonStyle}
      label={label}
      uppercase
      size="80%"
      resourceType="Property"
      bgColor={hotelColor(presets, 'app_home_color_primary', color.primary)}
      textStyle={theme.title.large}
      onPress={onPress}
    />
  );

  // The number of photos is worked out at the press, for the gallery alone. BusyLayer comes last
  // so that it is drawn over the buttons.
  return (
    <PickerSheet title={data?.title ?? ''} share={shareOfScreen(isLandscape)} onClose={close}>
      <View style={styles.buttons}>
        {button('SELECT_FROM_CAMERA', () => add(permissionCamera, () => takePhoto(SIZE)))}
        {button('SELECT_FROM_GALLERY', () => add(permissionGallery, () => choosePhotos(SIZE, photosToChoose(params))))}
        {button('CANCEL', close)}
      </View>
      {isBusy && <BusyLayer color={color.primary} veil={color.blackOpacity20Percent} />}
    </PickerSheet>
  );
}
