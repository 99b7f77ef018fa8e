import { type TranslationKey, translate } from '#/i18n/translate';
import { osVersion, platformName } from '#/platform/device/device';
import { checkPermission, type PermissionKind, requestPermission } from '#/platform/permissions';
import { tell } from './tell';

const tellRefusal = (title: TranslationKey, message: TranslationKey) => tell(translate(title), translate(message));

/**
 * True when the permission is there already. Otherwise the person is asked, and the next attempt finds the answer: the
 * system's dialog and a picker must not open over each other.
 */
async function permission(kind: PermissionKind, title: TranslationKey, detail: TranslationKey, waitForAnswer = true) {
  try {
    if (await checkPermission(kind)) return true;
    const answer = requestPermission(kind).then((granted) => {
      if (!granted) tellRefusal(title, detail);
    });
    if (waitForAnswer) await answer;
    else answer.catch(() => {});
  } catch {
    tell('Permission Error', 'Something went wrong about permission');
  }
  return false;
}

/** Android asks for pictures apart from other files since version 13. */
const asksForMedia = () => platformName === 'android' && Number.parseInt(osVersion, 10) >= 13;

export const permissionGallery = () =>
  asksForMedia()
    ? permission('gallery', 'MEDIA_PERMISSION', 'MEDIA_PERMISSION_DETAIL')
    : permission('gallery', 'GALLERY_PERMISSION', 'GALLERY_PERMISSION_DETAIL', false);

export const permissionCamera = async () =>
  (await permissionGallery()) && permission('camera', 'CAMERA_PERMISSION', 'CAMERA_PERMISSION_DETAIL');
