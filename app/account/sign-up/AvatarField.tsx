/*
 * Shows the picture of the form's record, with one button for the app's own pictures and one for a
 * photo. Both sources of a photo run through the same steps: ask leave, get the photo, turn it
 * into text, report the change. The field keeps no state; what it shows comes back to it through
 * the record.
 */
import { Pressable, View } from 'react-native';
import { getImageUrl } from '#/core/backend/image-url';
import { permissionCamera, permissionGallery } from '#/core/permissions';
import { type TranslationKey, translate } from '#/i18n/translate';
import { isBrowser } from '#/platform/device/device';
import { choosePhotos, type Photo, takePhoto } from '#/platform/pictures/photos';
import { photoAsText } from '#/platform/pictures/picture-text';
import { showAlert } from '#/platform/touch/alert';
import { imageRegistry, pictureNamed } from '#/theme/image-registry';
import { AppText } from '#/widgets/AppText';
import { ImagesComponent } from '#/widgets/ImagesComponent';
import type { FormChanges } from './account-form';
import { styles } from './SignUp.styles';

const SIZE = { width: 640, height: 640, quality: 0.75 };

const SmallButton = ({ label, onPress }: { label: TranslationKey; onPress: () => void }) => (
  <Pressable role="button" style={styles.small} onPress={onPress}>
    <AppText style={styles.smallText}>{label}</AppText>
  </Pressable>
);

/**
 * A picture just chosen goes before the stored one, and without either the usual one stands in.
 * Names that begin with "avatar" are looked up among the app's pictures; others become an image
 * address.
 */
function shownPicture({ avatar, picture }: FormChanges) {
  const url = avatar?.url || picture;
  if (!url) return imageRegistry.avatarMale1;
  return url.startsWith('avatar') ? pictureNamed(url) : { uri: getImageUrl(url) };
}

interface Props {
  record: FormChanges;
  onSelectAvatar: () => void;
  onChange: (changes: FormChanges) => void;
}

/** The person's face, or the picture that stands for it. */
export function AvatarField({ record, onSelectAvatar, onChange }: Props) {
  // Takes functions, not promises, so the camera or gallery opens only after leave was given. A
  // refusal, a failed question and an empty list end quietly; a failure in getting or converting
  // the photo brings the alert.
  async function add(isAllowed: () => Promise<boolean>, getPhotos: () => Promise<Photo[]>) {
    try {
      if (!(await isAllowed().catch(() => false))) return;
      const [photo] = await getPhotos();
      // The text is awaited before the change is reported, so path and text arrive together and a
      // failed conversion leaves the form as it was.
      if (photo) onChange({ avatar: { url: photo.path }, picture: await photoAsText(photo) });
    } catch {
      showAlert(translate('ERROR'), translate('SOMETHING_WRONG'));
    }
  }
  const choose = () => add(permissionGallery, () => choosePhotos(SIZE));

  function upload() {
    // Its own dialog offers the camera as well.
    if (isBrowser) return choose();
    showAlert(translate('SELECT_AVATAR'), undefined, [
      { text: translate('SELECT_FROM_CAMERA'), onPress: () => add(permissionCamera, () => takePhoto(SIZE)) },
      { text: translate('SELECT_FROM_GALLERY'), onPress: choose },
      { text: translate('CANCEL'), style: 'cancel' },
    ]);
  }

  return (
    <View style={styles.avatar}>
      <AppText style={styles.text}>UPLOAD_PICTURE_TEXT</AppText>
      <ImagesComponent source={shownPicture(record)} style={styles.picture} />
      <View style={styles.pair}>
        <SmallButton label="SELECT_AVATAR" onPress={onSelectAvatar} />
        <SmallButton label="UPLOAD_PICTURE" onPress={upload} />
      </View>
    </View>
  );
}
