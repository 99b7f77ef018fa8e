import { Image } from 'expo-image';
import { getImageUrl } from '#/core/backend/image-url';
import { getPresetByKey } from '#/core/presets';
import { useAppSelector } from '#/core/state/store';
import { color } from '#/theme/color';
import type { Picture } from '#/theme/image-registry';
import { Icon } from './Icon';
import { keyPictures } from './key-pictures';

/** "Icon" and "IonIcon" are the icon fonts, "Image" is a picture of the app's own, "Graphic" a picture's address. */
export type KeyFace =
  | { iconType?: 'Icon' | 'IonIcon'; icon?: string }
  | { iconType: 'Svg'; icon: keyof typeof keyPictures }
  | { iconType: 'Image'; icon: Picture | '' }
  | { iconType: 'Graphic'; icon: string };

/** What icons and texts on the keys of room controls and TV remotes are drawn in. */
export const useKeyColor = () =>
  useAppSelector(({ property }) =>
    getPresetByKey(property.presets, undefined, 'app_home_tvremote_icon_color', color.white),
  );

function pictureOf(face: KeyFace, width: number): Picture | undefined {
  switch (face.iconType) {
    case 'Svg':
      return keyPictures[face.icon];
    case 'Image':
      return face.icon || undefined;
    case 'Graphic':
      return { uri: getImageUrl(face.icon, { width }) };
  }
}

export function KeyIcon({ size, iconColor, ...face }: KeyFace & { size: number; iconColor?: string }) {
  const presetColor = useKeyColor();
  const tint = iconColor || presetColor;
  const picture = pictureOf(face, size);
  if (picture) {
    return <Image source={picture} contentFit="contain" tintColor={tint} style={{ width: size, height: size }} />;
  }
  const font = face.iconType === 'IonIcon' ? 'ion-icon' : 'font-awesome';
  return <Icon type={font} name={String(face.icon)} size={size} color={tint} />;
}
