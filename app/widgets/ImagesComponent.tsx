import { Image, type ImageContentFit, type ImageProps } from 'expo-image';
import { urlIsSvg } from '#/core/utils/links';
import type { Picture } from '#/theme/image-registry';

/** Milliseconds that a picture takes to appear. */
const FADE = 1600;

interface Props extends Omit<ImageProps, 'source' | 'contentFit' | 'resizeMode' | 'transition'> {
  source?: Picture | null;
  resizeMode?: ImageContentFit;
  /** Paints a remote vector picture; others keep their own colours. */
  color?: string;
  /** Fades the picture in when it has loaded. */
  useAnimated?: boolean;
}

/** A picture of the registry, or a remote one. One that can't be had leaves its place empty. */
export function ImagesComponent({ source, resizeMode = 'cover', color, useAnimated, ...props }: Props) {
  const address = typeof source === 'object' ? source?.uri : undefined;
  const isPaintedIcon = color && address?.includes('http') && urlIsSvg({ uri: address });
  return (
    <Image
      accessibilityLabel=""
      cachePolicy="memory-disk"
      {...props}
      // Never the earlier picture under a new address.
      key={address}
      source={source}
      contentFit={isPaintedIcon ? 'contain' : resizeMode}
      tintColor={isPaintedIcon ? color : props.tintColor}
      transition={useAnimated ? FADE : 0}
    />
  );
}
