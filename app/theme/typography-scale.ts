import { type ScreenFacts, scaleBy, screenFacts, sidesOf } from './metrics';

/** Texts grow with the device in steps of their own, which differ from those of `metrics`. */
export function typographyScale({ pixelRatio, platform, ...size }: ScreenFacts) {
  const { short, long, isTablet } = sidesOf(size);
  const onPhone = short / (platform === 'ios' && pixelRatio === 3 ? 340 : 360);
  const onTablet = platform === 'ios' ? long / 600 : short / 520;
  return scaleBy(isTablet ? onTablet : onPhone, pixelRatio);
}

export const normalize = typographyScale(screenFacts);

export const normalizeAll = <Name extends string>(sizes: Record<Name, number>) =>
  Object.fromEntries(Object.entries<number>(sizes).map(([name, size]) => [name, normalize(size)])) as typeof sizes;
