/*
 * Lets the user choose between camera and library and hands the first picture to the caller. The
 * iOS app shows a native action sheet, anything else an alert, and both lead to the same two
 * functions. If no picture comes back the callback isn't called, and a failure while getting one
 * is shown to the user.
 */
import { ActionSheetIOS } from 'react-native';
import { tell } from '#/core/tell';
import { translate } from '#/i18n/translate';
import { isBrowser, platformName } from '#/platform/device/device';
import { canBeAsked, checkPermission, requestPermission } from '#/platform/permissions';
import { choosePhotos, type Photo, takePhoto } from '#/platform/pictures/photos';
import { showAlert } from '#/platform/touch/alert';

const SIZE = { width: 640, height: 640, quality: 0.75 };

async function isCameraAllowed() {
  try {
    if (await checkPermission('camera')) return true;
    // Learned before asking, as a refusal can change the answer. Who refuses just now gets no
    // hint; who could no longer be asked is sent to the settings.
    const isOpen = await canBeAsked('camera');
    if (await requestPermission('camera')) return true;
    if (!isOpen) tell('Camera Permission', 'Please change allow camera or photos access in settings');
  } catch {
    tell('Camera Permission Error', 'Something went wrong about camera permission');
  }
  return false;
}

/** Asks where the picture comes from, and hands it over. */
export function pickPicture(onPicture: (photo: Photo) => void) {
  async function pick(getPhotos: () => Promise<Photo[]>) {
    try {
      const [photo] = await getPhotos();
      if (photo) onPicture(photo);
    } catch (error) {
      const { code, message } = error as { code?: string; message?: string };
      showAlert('Error', code || message || translate('SOMETHING_WRONG'));
    }
  }
  const take = async () => (await isCameraAllowed()) && pick(() => takePhoto(SIZE));
  const choose = () => pick(() => choosePhotos(SIZE));

  if (platformName === 'ios' && !isBrowser) {
    const options = ['Take Photo', 'Choose from Library', 'Cancel'];
    // The index follows the order of options, so take and choose must stand in the same order.
    // Cancel is 2, finds no function and does nothing.
    ActionSheetIOS.showActionSheetWithOptions(
      { title: 'Select', tintColor: '#5493e0', options, cancelButtonIndex: 2 },
      (index) => [take, choose][index]?.(),
    );
    return;
  }
  const buttons = [
    { text: 'Cancel', style: 'cancel' },
    { text: 'Choose from Library', onPress: choose },
    { text: 'Take Photo', onPress: take },
  ] as const;
  showAlert('Select', '', [...buttons], { cancelable: true });
}
