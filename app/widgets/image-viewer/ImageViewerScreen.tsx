/*
 * Turns the parameters of a route into full-screen pages. Missing ones count as no pictures and a
 * start at index 0, absent colours fall to the pages' defaults, and closing goes back.
 */
import type { ScreenProps } from '#/navigation/screen-props';
import { PicturePages } from './PicturePages';

export interface ImageViewerParams {
  imageUrls?: { url: string }[];
  /** The one shown first. */
  imageIndex?: number;
  backgroundColor?: string;
  closeColor?: string;
}

export function ImageViewerScreen({ navigation, route }: Pick<ScreenProps<'ImageViewer'>, 'navigation' | 'route'>) {
  const { imageUrls = [], imageIndex = 0, ...colors }: ImageViewerParams = route.params ?? {};
  return <PicturePages {...colors} imageUrls={imageUrls} first={imageIndex} onClose={() => navigation.goBack()} />;
}
