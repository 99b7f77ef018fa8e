/*
 * Draws the request button's picture in one tint and one size, choosing between two pictures by a
 * style read from the store.
 */
import { Image } from 'expo-image';
import { useAppSelector } from '#/core/state/store';
import { imageRegistry } from '#/theme/image-registry';
import alertPicture from '#/widgets/pictures/request_alert.svg';
import { requestIconStyle } from './top-bar-buttons';

interface Props {
  iconColor?: string;
  iconSize?: number | `${number}%`;
}

/** The picture of a guest's requests, as the hotel chose it. */
export function MyRequestIcon({ iconColor = '#ffffff', iconSize = '100%' }: Props) {
  // Any value other than exactly 'Alert', a missing one included, gives the bell.
  const isAlert = useAppSelector(requestIconStyle) === 'Alert';
  return (
    <Image
      source={isAlert ? alertPicture : imageRegistry.bell_icon_3}
      contentFit="contain"
      tintColor={iconColor}
      style={{ width: iconSize, height: iconSize }}
    />
  );
}
