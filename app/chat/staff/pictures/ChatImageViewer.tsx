/*
 * Shows a room's pictures as pages with a download button. Pressing it asks for permission, saves
 * the picture and tells the outcome in an alert; a failure on the way ends in an alert as well.
 */
import { useState } from 'react';
import { Pressable } from 'react-native';
import { spokenName } from '#/i18n/spoken-names';
import type { ScreenProps } from '#/navigation/screen-props';
import { maySavePictures, savePicture } from '#/platform/pictures/save-picture';
import { showAlert } from '#/platform/touch/alert';
import { color } from '#/theme/color';
import { BusyLayer } from '#/widgets/BusyLayer';
import { Icon } from '#/widgets/icons/Icon';
import { PicturePages } from '#/widgets/image-viewer/PicturePages';
import { styles } from './ChatImageViewer.styles';

const PERMISSION = 'Save Image Permission';
const EXPLANATION = {
  title: PERMISSION,
  message: 'Your permission is required to save images to your device',
  buttonNegative: 'Cancel',
  buttonPositive: 'OK',
};

const tell = (title: string, message: string) => showAlert(title, message, [{ text: 'OK' }]);
/**
 * Anything can be thrown: an Error gives its message, any other value is printed as it is.
 */
const tellFailure = (title: string, error: unknown) =>
  tell(title, `Failed to save Image: ${error instanceof Error ? error.message : error}`);

/** All pictures of a staff chat's room, large; each can be kept. */
export function ChatImageViewer({ navigation, route }: ScreenProps<'ChatImageViewer'>) {
  // Without an imageIndex the last picture opens, so three pictures start at index 2.
  const {
    imageUrls = [],
    imageIndex = imageUrls.length - 1,
    backgroundColor,
    closeColor = 'white',
  } = route.params ?? {};
  const [isSaving, setSaving] = useState(false);

  // onPress doesn't wait for this promise, so both stages catch their own errors; a refusal
  // returns before anything is saved.
  async function save(url: string) {
    try {
      if (!(await maySavePictures(EXPLANATION))) return tell(PERMISSION, 'Grant Me Permission to save Image');
    } catch (error) {
      return tellFailure(PERMISSION, error);
    }
    // Raised after the permission is settled, so the busy layer stands for the saving itself.
    setSaving(true);
    try {
      await savePicture(url);
      tell('Save Image', 'Image Saved Successfully');
    } catch (error) {
      tellFailure('Save Image', error);
    }
    // Reached after success and failure alike, as the catch above doesn't throw again; otherwise
    // the button would stay disabled.
    setSaving(false);
  }

  return (
    <>
      <PicturePages
        isHigh
        imageUrls={imageUrls}
        first={imageIndex}
        backgroundColor={backgroundColor}
        closeColor={closeColor}
        onClose={() => navigation.goBack()}
        toolFor={(url) => (
          <Pressable
            role="button"
            aria-label={spokenName('download')}
            disabled={isSaving}
            style={styles.save}
            onPress={() => save(url)}
          >
            <Icon name="download" size={30} color={closeColor} />
          </Pressable>
        )}
      />
      {isSaving && <BusyLayer isPassable veil="rgba(0, 0, 0, .4)" color={color.primary} />}
    </>
  );
}
